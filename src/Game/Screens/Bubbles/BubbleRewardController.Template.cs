namespace Lumaren.Game;

public sealed partial class BubbleRewardController
{
    private const float Arrow = 30;
    internal const float Margin = 20;

    private static readonly (float X, float Y) s_cell = (92, 106);
    private static readonly (float X, float Y) s_gap = (12, 10);

    /// <summary>A bubble with some words; without a size it has the usual one.</summary>
    /// <param name="side">The edge with the arrow.</param>
    /// <param name="text">The words.</param>
    /// <param name="size">Size of the paper.</param>
    /// <param name="x">Where on the screen it will stand, from the middle.</param>
    internal static Box WithText(BR_DIRECTION_TYPE side, string text, Vector2 size, float x)
    {
        var (width, height) = size == default ? (400, 160) : (size.X, size.Y);
        return Template(new Tip(text, (width, height), EdgeOf(side, width, x)), EdgeOf(side, width, x));
    }

    /// <summary>A bubble with rewards, in rows of three to five.</summary>
    /// <inheritdoc cref="WithText"/>
    internal static Box WithRewards(BR_DIRECTION_TYPE side, IReadOnlyList<GameRewardItem> rewards, float x)
    {
        var most = rewards.Count switch { < 7 => 3, < 9 => 4, _ => 5 };
        var (columns, rows) = (Math.Min(rewards.Count, most), (rewards.Count + most - 1) / most);
        var size = (X: 160 + (s_cell.X + s_gap.X) * (columns - 1), Y: 150 + (s_cell.Y + s_gap.Y) * (rows - 1));
        var tip = new Tip("", size, EdgeOf(side, size.X, x));
        var grid = new Box("Rewards") { new Grid(s_cell, s_gap) { Columns = most, Align = Anchor.Centre } };
        foreach (var reward in rewards)
        {
            grid.Add(Cell((REWARD_TYPE)reward.type, reward.quantity));
        }
        tip.Add(grid);
        return Template(tip, EdgeOf(side, size.X, x));
    }

    /// <summary>A bubble around a paper that is made already.</summary>
    internal static Box Template(Tip tip, Anchor edge)
    {
        var outwards = edge.Min is { Y: 0 or 1 } ? new Vector2(0, 2 * edge.Min.Y - 1) : new Vector2(2 * edge.Min.X - 1, 0);
        tip.Add(new TapArea());
        // The arrow's tip stands on the point out of which the bubble grows.
        tip.At = (new Vector2(0.5f) - edge.Min) * tip.Size - outwards * Arrow;
        var bubble = new BubbleRewardController { Height = tip.At.Y + tip.Size.Y / 2, root = new Box("Root", (0, 0)) { new Group { Opacity = 0 }, tip } };
        bubble.root.LocalScale = Vector2.Zero;
        return new Box("Bubble", (0, 0)) { new Canvas { Layer = Layer.Popup }, bubble, bubble.root };
    }

    /// <summary>Near the edge of the screen the arrow moves aside, so that the paper stays in sight.</summary>
    internal static Anchor EdgeOf(BR_DIRECTION_TYPE side, float width, float x)
    {
        var room = ((Box)UIController.Instance.Object).Size.X / 2 - Margin - width / 2;
        var aside = Math.Clamp((x - Math.Clamp(x, -room, room)) / width, -0.4f, 0.4f);
        return side switch
        {
            BR_DIRECTION_TYPE.TOP => Anchor.Point(0.5f + aside, 1),
            BR_DIRECTION_TYPE.LEFT => Anchor.Left,
            BR_DIRECTION_TYPE.RIGHT => Anchor.Right,
            _ => Anchor.Point(0.5f + aside, 0),
        };
    }

    internal static Box Cell(REWARD_TYPE type, int quantity)
    {
        var amount = GameUtils.GetRewardQuantityFormat(type, quantity);
        // What has no number has more room.
        var (size, height) = amount.Length > 0 ? (Icon.Usual, 18) : (s_cell.X, 0);
        return new(type.ToString(), s_cell)
        {
            new Icon(GameUtils.GetRewardIcon(type, REWARD_SIZE.SMALL, quantity), size, at: (0, height)),
            new Caption(amount, Lettering.Number, (s_cell.X, 36), at: (0, -35)),
        };
    }
}
