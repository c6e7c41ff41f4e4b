using System.Globalization;

namespace Lumaren.Game;

/// <summary>The medal of an achievement, with its sign.</summary>
public sealed class Medal : Box
{
    private readonly Image _metal = new() { DrawnFor = new(110) };
    private readonly Image _sign = new() { DrawnFor = new(64) };

    /// <param name="at">Where it hangs.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    public Medal((float X, float Y) at = default, Anchor? anchor = null) : base("Medal", (124, 124), at, anchor)
    {
        Add(_metal);
        Add(new Box("Picture", (52, 52), at: (0, 8)) { _sign });
    }

    /// <summary>Shows an achievement of which so many levels are reached.</summary>
    public Medal Show(AchievementItemData row, int level)
    {
        _metal.Picture = Pictures.Get(
            level == 0 ? "achievements/medal-none" : level >= row.ListLevel.Count ? "achievements/medal-gold"
            : level * 2 >= row.ListLevel.Count ? "achievements/medal-silver" : "achievements/medal-bronze");
        _sign.Picture = Pictures.Get("achievements/" + row.ID.ToString(CultureInfo.InvariantCulture));
        return this;
    }
}
