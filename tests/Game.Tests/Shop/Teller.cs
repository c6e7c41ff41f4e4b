namespace Lumaren.Game.Tests.Shop;

/// <summary>Sells as the village does, or hears what is asked for and never answers.</summary>
internal sealed class Teller : IPurchases
{
    private readonly VillageBank _bank = new();

    public bool IsAsleep { get; set; }

    /// <summary>What it could still say to whoever asked while it slept.</summary>
    public Action<string?>? LateAnswer { get; private set; }

    /// <summary>What was asked for last.</summary>
    public IReadOnlyList<GameRewardItem> Goods { get; private set; } = [];

    public ProductPrice? PriceOf(string product) => _bank.PriceOf(product);

    public void Buy(string product, IReadOnlyList<GameRewardItem> goods, Action<string?> finished)
    {
        Goods = goods;
        if (IsAsleep)
        {
            LateAnswer = finished;
        }
        else
        {
            _bank.Buy(product, goods, finished);
        }
    }
}
