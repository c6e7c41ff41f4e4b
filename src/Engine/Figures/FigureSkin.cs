namespace Lumaren.Engine;

/// <summary>A look, or a piece of one: which parts are shown, and where this person's joints sit.</summary>
internal sealed class FigureSkin(string name)
{
    public string Name { get; } = name;

    /// <summary>Whose animations this person plays: "nurse"; null when that is left to another skin.</summary>
    public string? Role { get; set; }

    /// <summary>By view, slot and part; part -1 leaves the slot empty.</summary>
    public List<(FigureView View, int Slot, int Part)> Parts { get; } = [];

    public List<(FigureView View, int Bone, Vector2 Place)> Joints { get; } = [];

    /// <summary>Bones that this person keeps turned a little, in radians. From behind, arms and legs turn the other way.</summary>
    public List<(int Bone, float Angle)> Turns { get; } = [];

    public List<(int Bone, float Size)> Sizes { get; } = [];
}
