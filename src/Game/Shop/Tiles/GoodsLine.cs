namespace Lumaren.Game;

/// <summary>One thing in a pack and how much of it there is, where a card has no room for tiles.</summary>
public sealed class GoodsLine : Box
{
    public static readonly (float X, float Y) Usual = (104, 42);

    /// <param name="type">What it is.</param>
    /// <param name="quantity">How much.</param>
    /// <param name="isDoubled">The player gets twice as much.</param>
    public GoodsLine(REWARD_TYPE type, int quantity, bool isDoubled = false) : base("Reward", Usual)
    {
        if (type == REWARD_TYPE.NO_ADS)
        {
            // Nobody can have it twice.
            Add(new Icon(GameUtils.GetRewardIcon(type, REWARD_SIZE.SMALL), 48));
            return;
        }
        Add(new Icon(GameUtils.GetRewardIcon(type, REWARD_SIZE.SMALL, quantity), 38, at: (-33, 0)));
        var text = GameUtils.GetRewardQuantityFormat(type, isDoubled ? 2 * quantity : quantity);
        var hasFormer = isDoubled && type is REWARD_TYPE.COIN or REWARD_TYPE.GEM;
        // Thousands need smaller letters.
        Add(new Caption(text, Lettering.Number with { Size = text.Length switch { > 5 => 21, 5 => 24, _ => 27 } }, (70, 40), at: (24, hasFormer ? -8 : 0), align: Anchor.Left));
        if (hasFormer)
        {
            Add(new FormerAmount(GameUtils.GetRewardQuantityFormat(type, quantity), 20, 66) { Anchor = Anchor.Left, At = new(41, 14) });
        }
    }
}
