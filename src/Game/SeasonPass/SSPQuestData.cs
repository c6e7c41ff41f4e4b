namespace Lumaren.Game;

/// <summary>A quest of the day.</summary>
public sealed class SSPQuestData
{
    public int ID;
    public int Goal;
    public int Point;
    public string Keyi2 = "";

    /// <summary>The picture on its card.</summary>
    public string Icon = "";
}
