namespace Lumaren.Game;

/// <summary>A wagon of the treasure train with its chest. The first one opens; the others tell what they hold, and that they wait.</summary>
public sealed class ItemEventEndless : Box
{
    /// <summary>From one wagon to the next.</summary>
    public const float Way = 226;

    /// <summary>Wagons stand so far above the middle of the scene.</summary>
    public const float Track = 10;

    /// <summary>The middle between a chest and its button.</summary>
    public const float Ground = -56;

    /// <summary>All parts of the train were drawn around the same height.</summary>
    public static readonly Vector2 Drawn = new(156);

    private static readonly (float, float) s_button = (206, 84);

    private readonly EventEndLessController _train;
    private readonly Box _chest = new("Chest", (Way, Way), at: (0, Track - Ground));

    public ItemEventEndless(EventEndLessController train, ItemEndlessData row) : base("Chest" + row.IDTask, (Way, 420), anchor: Anchor.Left)
    {
        (_train, modelItem) = (train, row);
        btnClaim = row.Product is { } product
            ? MarketPrice.Button(product, s_button, train.Hint)
            : new PushButton(row.IsFree ? "Common/Free" : "Pay/Buy", size: s_button) { Name = "Take" + row.IDTask, Tapped = row.IsOpen ? ClickClaim : train.Hint };
        btnClaim.At = new(0, -114);
        if (!row.IsOpen)
        {
            btnClaim.Colour = ButtonColour.Off;
            btnClaim.Face.Add(new Icon("train/train-lock", 56, at: (16, 28), anchor: Anchor.TopRight));
        }
        _chest.Add(new Image(row.IsFree ? "train/train-free" : "train/train-paid") { DrawnFor = Drawn });
        _chest.Add(new Button { Tapped = row.IsOpen ? ClickClaim : () => train.ShowReward(this) });
        Add(_chest);
        Add(btnClaim);
    }

    /// <summary>What it holds.</summary>
    public ItemEndlessData modelItem { get; }

    public PushButton btnClaim { get; }

    /// <summary>Draws the eye to it.</summary>
    internal void Zoom() => new Sequence(_chest).Append(_chest.ScaleTo(1.12f, 0.15f)).Append(_chest.ScaleTo(1, 0.25f).With(Ease.OutBack));

    /// <summary>Sells what it holds. No button does so until somebody notes which chests were taken.</summary>
    public void ClickBuy()
    {
        if (modelItem.Product is { } product)
        {
            new StorePurchase(product, "EventEndLess", "IAP_EventEndless", "Buy_IAP_EventEndless")
            {
                TypeShow = _train.typeShow,
                Bought = Report,
                Closed = () => _train.BeginAnew(this),
            }.Start();
        }
    }

    private void ClickClaim()
    {
        foreach (var reward in modelItem.Rewards)
        {
            GameUtils.SaveGameRewardType((REWARD_TYPE)reward.type, reward.quantity, "EndlessTrain", TYPE_ECONOMY.EARN, "Reward_EndlessTrain", raiseEvents: false);
        }
        _train.Collect(this);
        Report();
    }

    private void Report() => Analytics.TrackEventEndlessTrain(("Type", "ClaimRewardTask" + Words.Digits(modelItem.IDTask)));
}
