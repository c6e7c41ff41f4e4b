using System.Globalization;

namespace Lumaren.Game;

/// <summary>What a gift may hold, on a small paper: one thing, or two below each other. What was taken is stamped.</summary>
public sealed class PrizeTile : Box
{
    public static readonly (float X, float Y) Usual = (150, 142);

    private readonly Box _stamp = new("Stamp", (60, 60), at: (12, -12), anchor: Anchor.BottomRight) { new Image("gifts/stamp") { KeepShape = true } };

    private readonly Frame _paper = new("ui/tile", (80, 80));

    /// <param name="prize">A row of a table of prizes; boosts are drawn only when it is taken.</param>
    public PrizeTile(ConfigRewardData prize) : this(PartsOf(prize))
    {
    }

    public PrizeTile(IReadOnlyList<GameRewardItem> rewards) : this([.. rewards.Select(Part)])
    {
    }

    private PrizeTile(IReadOnlyList<(Picture? Icon, string Text)> parts) : base("Prize", Usual)
    {
        Add(_paper);
        if (parts is [var only])
        {
            Add(new Halo(96, at: (0, 20)));
            Add(Show(only.Icon, 80, (0, 20)));
            Add(new Caption(only.Text, Lettering.Number, (134, 40), at: (0, -45)));
        }
        else
        {
            for (var i = 0; i < parts.Count; i++)
            {
                var height = 60 * ((parts.Count - 1) / 2f - i);
                Add(Show(parts[i].Icon, 54, (-38, height)));
                Add(new Caption(parts[i].Text, Lettering.Number with { Size = 28 }, (78, 40), at: (32, height)));
            }
        }
        Add(_stamp);
        IsTaken = false;
    }

    /// <summary>Nobody knows what it will be.</summary>
    public static PrizeTile Surprise() => new([(Pictures.Get("missions/mission-gift"), "?")]);

    public bool IsTaken
    {
        get => _stamp.Active;
        set => _stamp.Active = value;
    }

    /// <summary>Pictures of the shop are larger than icons.</summary>
    private static Box Show(Picture? icon, float size, (float X, float Y) at) => new("Icon", (size, size), at) { new Image(icon) { KeepShape = true } };

    /// <summary>This is what comes next.</summary>
    public bool IsNext
    {
        set => _paper.Colour = value ? Palette.Butter : Colour.White;
    }

    private static IReadOnlyList<(Picture?, string)> PartsOf(ConfigRewardData prize)
    {
        List<(Picture?, string)> parts = [.. prize.With([]).Select(Part)];
        if (prize.Boost > 0)
        {
            parts.Add((Pictures.Get("shop/boosts"), string.Create(CultureInfo.InvariantCulture, $"x{prize.Boost}")));
        }
        return parts;
    }

    private static (Picture?, string) Part(GameRewardItem reward)
    {
        var type = (REWARD_TYPE)reward.type;
        return (GameUtils.GetRewardIcon(type, REWARD_SIZE.LARGE, reward.quantity), GameUtils.GetRewardQuantityFormat(type, reward.quantity));
    }
}
