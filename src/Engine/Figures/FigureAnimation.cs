namespace Lumaren.Engine;

/// <summary>A movement of the whole figure or of some of its bones.</summary>
internal sealed class FigureAnimation(string name, float length)
{
    public string Name { get; } = name;

    /// <summary>In seconds at speed 1.</summary>
    public float Length { get; } = length;

    public FigureView View { get; init; }

    public bool Mirrored { get; init; }

    /// <summary>Played once, it goes over into this one, so that nobody freezes in the middle of a step; null: it stays at its end.</summary>
    public FigureAnimation? Rest { get; set; }

    public required Movement[] Movements { get; init; }

    /// <summary>Bones that stand at a fixed place, whatever the build of the person: on a chair, in a bed.</summary>
    public required Fixture[] Fixtures { get; init; }

    public required Change[] Changes { get; init; }

    public required Notice[] Notices { get; init; }

    /// <summary>Slots that lie before all others while this is played: hands in front of the face.</summary>
    public required int[] Over { get; init; }

    /// <summary>A curve and the value of the pose that it drives.</summary>
    public readonly record struct Movement(int Value, Curve Curve);

    public readonly record struct Fixture(int Bone, Vector2 Place);

    /// <summary>From this time on the slot shows another part; -1 for none.</summary>
    public readonly record struct Change(float Time, int Slot, int Part);

    /// <summary>A word that the game hears at this time.</summary>
    public readonly record struct Notice(float Time, string Word);
}
