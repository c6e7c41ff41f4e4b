namespace Lumaren.Game;

/// <summary>A place for a decoration.</summary>
public sealed class ItemDecorCfg
{
    public int ID;
    public string Name = "";
    public string NameBubble = "";
    public int Star;
    public int CoinsChange;
    public int Options;
    public int LevelUnlock;

    /// <summary>Stays empty: a decoration stands where the drawing of its map has the mark for it.</summary>
    public string Pos_options_1 = "";

    public string Pos_options_2 = "";
    public int isDone;
}
