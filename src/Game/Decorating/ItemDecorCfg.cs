using System.Globalization;

namespace Lumaren.Game;

/// <summary>A place for a decoration.</summary>
public sealed class ItemDecorCfg
{
    private static readonly Vector2 s_edge = new(12, 8);

    public int ID;
    public string Name = "";
    public string NameBubble = "";
    public int Star;
    public int CoinsChange;
    public int Options;
    public int LevelUnlock;

    /// <summary>"x,y,z" from the middle of the village. Without it, a decoration stands where the drawing of its map has the mark for it.</summary>
    public string Pos_options_1 = "";

    public string Pos_options_2 = "";
    public int isDone;

    /// <summary>Where the table wants it to stand, if it says so; always within the village.</summary>
    public Vector2? Place => Pos_options_1.Split(',') is [var x, var y, ..]
        && float.TryParse(x, CultureInfo.InvariantCulture, out var right) && float.TryParse(y, CultureInfo.InvariantCulture, out var up)
        && !float.IsNaN(right + up)
            ? Vector2.Clamp(new(right, up), -s_edge, s_edge)
            : null;
}
