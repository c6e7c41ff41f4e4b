namespace Lumaren.Game;

/// <summary>The gifts of the collection: a card for each rank with its three gifts. The one in the middle tells more.</summary>
public sealed partial class FashionQuest : OneScreen<FashionQuest>
{
    private IEnumerable<ItemFashionQuest> Cards => Content.Children.OfType<ItemFashionQuest>();

    /// <summary>Brings a card into the middle, counted from 1, as far as the strip reaches.</summary>
    public void SetPos(int index)
    {
        if (Cards.ElementAtOrDefault(Math.Min(index, FashionCollection.Ranks) - 1) is { } card)
        {
            scroll.Focus(card);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        for (var rank = 1; rank <= FashionCollection.Ranks; rank++)
        {
            Content.Add(new ItemFashionQuest(rank));
        }
    }

    protected override void OnStart() => SetPos(DataManager.GetDataModel().fashion.CurrentRank);

    protected override void OnFrame()
    {
        var middle = scroll.Object.Position.X;
        var focused = Cards.MinBy(card => Math.Abs(card.Position.X - middle));
        foreach (var card in Cards)
        {
            card.Focus(card == focused);
        }
    }
}
