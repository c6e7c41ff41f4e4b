namespace Lumaren.Engine;

/// <summary>
/// Everything that is known about a kind of figure: skeleton, drawing order, animations and skins. One model serves all
/// figures of the kind.
/// </summary>
public sealed class FigureModel
{
    private readonly Picture?[]?[] _pictures = new Picture?[]?[2];
    private int _edition;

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

    /// <summary>How it is drawn beside screens; null for a figure that never stands there.</summary>
    public CloseUp? CloseUp { get; internal set; }

    internal Dictionary<string, FigureSkin> Skins { get; } = [];

    /// <summary>By role and name: a nurse walks in another way than a patient.</summary>
    internal Dictionary<(string Role, string Name), FigureAnimation> Animations { get; } = [];

    internal int ValueCount => NoTurns + 1;

    /// <summary>The number of the value that says how far everybody stands as drawn, without the turns of the skin.</summary>
    internal int NoTurns => Bones.Length * ChannelCount + Legs.Length;

    internal const int ChannelCount = 6;

    internal const int FirstShape = -2;

    /// <summary>All drawings that are seen from the front, each with the skins that show it.</summary>
    public IEnumerable<(FigurePart Part, IReadOnlyList<string> Skins)> SeenFromFront() =>
        Shown(static view => view == FigureView.Front).Select(item => (PartList[item.Key], (IReadOnlyList<string>)[.. item.Distinct()]));

    /// <summary>All drawings, from whatever side they are seen, each with the skins that show it.</summary>
    public IEnumerable<(FigurePart Part, IReadOnlyList<string> Skins)> SeenFromAnywhere()
    {
        var shown = Shown(static _ => true);
        return PartList.Select((part, number) => (part, (IReadOnlyList<string>)[.. shown[number].Distinct()]));
    }

    internal int FindBone(string name) => Array.FindIndex(Bones, bone => bone.Name == name);

    internal int FindSlot(string name) => Array.FindIndex(Slots, slot => slot.Name == name);

    /// <summary>The way to the first place in the files that names a part.</summary>
    public IReadOnlyList<string> WhereShown(FigurePart part) => PartOrigins.GetValueOrDefault(part.ShortName, []);

    /// <summary>The number of a part by its short name; -1 when nobody shows it.</summary>
    internal int FindPart(string name) => PartNumbers.GetValueOrDefault(name, -1);

    /// <summary>The picture of a part, looked up when it is first seen.</summary>
    /// <param name="part">The number of the part.</param>
    /// <param name="isCloseUp">As it is drawn for screens, if it is ever seen there.</param>
    internal Picture Picture(int part, bool isCloseUp)
    {
        if (_edition != ContentStore.Shared.Edition)
        {
            // A bundle may have brought newer drawings.
            (_edition, _pictures[0], _pictures[1]) = (ContentStore.Shared.Edition, null, null);
        }
        var pictures = _pictures[isCloseUp ? 1 : 0] ??= new Picture?[PartList.Count];
        return pictures[part] ??= (isCloseUp ? Pictures.Find(PartList[part].CloseUpPicture) : null) ?? Pictures.Get(PartList[part].Picture);
    }

    /// <summary>The skins that show each part, by its number: they wear it, or one of their animations brings it.</summary>
    private ILookup<int, string> Shown(Predicate<FigureView> isSeen)
    {
        var worn = Skins.Values.SelectMany(skin => skin.Parts.Where(part => isSeen(part.View))
            .GroupBy(static part => (part.Slot, part.View), (_, layers) => (skin.Name, layers.Last().Part)));
        var players = Skins.Values.ToLookup(static skin => skin.Role, static skin => skin.Name);
        var brought = Animations.Where(item => isSeen(item.Value.View))
            .SelectMany(item => item.Value.Changes.SelectMany(change => players[item.Key.Role].Select(skin => (Name: skin, change.Part))));
        return worn.Concat(brought).SelectMany(item => Variants(item.Part), static (item, part) => (item.Name, Part: part))
            .ToLookup(static item => item.Part, static item => item.Name);
    }

    /// <summary>A part with its other shapes, and all that with closed eyes.</summary>
    private IEnumerable<int> Variants(int part)
    {
        int[] shapes = part < 0 ? [] : [part, .. Shapes.Where(shape => shape.ContainsKey(part)).Select(shape => shape[part])];
        return shapes.Concat(shapes.Where(Blinks.ContainsKey).Select(shape => Blinks[shape]));
    }

    /// <summary>The number of the value that says how far a leg leaves the ground to the animation.</summary>
    internal int FreeLeg(int leg) => Bones.Length * ChannelCount + leg;
}
