namespace Lumaren.Engine;

/// <summary>
/// Everything that is known about a kind of figure: skeleton, drawing order, animations and skins. One model serves all
/// figures of the kind.
/// </summary>
public sealed class FigureModel
{
    private Picture?[]? _pictures;

    internal FigureModel(string name) => Name = name;

    /// <summary>"people".</summary>
    public string Name { get; }

    /// <summary>All drawings that skins and animations show.</summary>
    public IReadOnlyList<FigurePart> Parts => PartList;

    public IEnumerable<string> SkinNames => Skins.Keys;

    internal List<FigurePart> PartList { get; } = [];

    internal Dictionary<string, int> PartNumbers { get; } = [];

    internal Dictionary<string, IReadOnlyList<string>> PartOrigins { get; } = [];

    /// <summary>For the number of a face that of the same face with closed eyes.</summary>
    internal Dictionary<int, int> Blinks { get; } = [];

    /// <summary>
    /// Drawings that take the colour of what the skin shows: for the number of a hand that of the same hand as a fist.
    /// Animations name them by <see cref="FirstShape"/> minus their place in this list.
    /// </summary>
    internal List<Dictionary<int, int>> Shapes { get; } = [];

    internal Bone[] Bones { get; set; } = [];

    internal Leg[] Legs { get; set; } = [];

    internal Slot[] Slots { get; set; } = [];

    /// <summary>For each view the slots from back to front.</summary>
    internal int[][] Orders { get; } = [[], []];

    internal Dictionary<string, FigureSkin> Skins { get; } = [];

    /// <summary>By role and name: a nurse walks in another way than a patient.</summary>
    internal Dictionary<(string Role, string Name), FigureAnimation> Animations { get; } = [];

    internal int ValueCount => NoTurns + 1;

    /// <summary>The number of the value that says how far everybody stands as drawn, without the turns of the skin.</summary>
    internal int NoTurns => Bones.Length * ChannelCount + Legs.Length;

    internal const int ChannelCount = 6;

    internal const int FirstShape = -2;

    internal int FindBone(string name) => Array.FindIndex(Bones, bone => bone.Name == name);

    internal int FindSlot(string name) => Array.FindIndex(Slots, slot => slot.Name == name);

    /// <summary>The way to the first place in the files that names a part.</summary>
    public IReadOnlyList<string> WhereShown(FigurePart part) => PartOrigins.GetValueOrDefault(part.ShortName, []);

    /// <summary>The number of a part by its short name; -1 when nobody shows it.</summary>
    internal int FindPart(string name) => PartNumbers.GetValueOrDefault(name, -1);

    /// <summary>The picture of a part, looked up when it is first seen.</summary>
    internal Picture Picture(int part)
    {
        _pictures ??= new Picture?[PartList.Count];
        return _pictures[part] ??= Pictures.Get(PartList[part].Picture);
    }

    /// <summary>The number of the value that says how far a leg leaves the ground to the animation.</summary>
    internal int FreeLeg(int leg) => Bones.Length * ChannelCount + leg;
}
