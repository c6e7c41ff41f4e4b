namespace Lumaren.Game;

/// <summary>Writes on a button what a product costs, as soon as the market has told it.</summary>
public sealed class MarketPrice(Func<StoreItemData?> item) : Component
{
    /// <summary>What the button sells now.</summary>
    public StoreItemData? Item => item();

    /// <summary>A button that sells a product, and is called by its name at the store.</summary>
    public static PushButton Button(StoreItemData item, (float X, float Y) size, Action buy)
    {
        var button = new PushButton("Pay/Buy", icon: "shop/token", size: size) { Name = item.Bundle, Tapped = buy };
        button.Add(new MarketPrice(() => item));
        return button;
    }

    /// <summary>Something else is sold by now.</summary>
    public void Write()
    {
        if (Item is { } sold)
        {
            var button = (PushButton)Object;
            button.Label.Term = GameSetting.isLoadIAPDone ? GameSetting.getIAPPriceText(sold.Bundle) : "Pay/Buy";
            // The village's wooden token is the sign of play money.
            button.ShowsIcon = GameSetting.isLoadIAPDone && GameSetting.IAP_Currency.Length == 0;
        }
    }

    protected override void OnEnable()
    {
        EventManager.onRefreshPriceIAP += Write;
        Write();
    }

    protected override void OnDisable() => EventManager.onRefreshPriceIAP -= Write;
}
