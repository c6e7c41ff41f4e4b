namespace Lumaren.Game.Tests.Screens;

/// <summary>A text on the screen, and where its letters stand in pixels of the window.</summary>
internal sealed record WrittenText(string Place, Label Label, string Text, float Size, Area Letters, string Layer)
{
    private const float LeastShare = 0.8f;

    /// <summary>Texts that can be seen.</summary>
    /// <param name="world">The game, after it was drawn.</param>
    /// <param name="shape">Of the window: the same place is another one there.</param>
    public static List<WrittenText> All(World world, string shape)
    {
        var times = new Dictionary<string, int>();
        return [.. world.Roots.SelectMany(static root => root.FindAll<Label>())
            .Where(static label => label is { IsOn: true, Hidden: false, Text.Length: > 0 })
            .Select(label =>
            {
                var name = label.Object.ToString()!;
                var time = times[name] = times.GetValueOrDefault(name) + 1;
                return new WrittenText($"{shape} {name} {time}", label, label.Text, label.SeenSize, LettersOf(label), LayerOf(label.Object));
            })];
    }

    /// <summary>What is wrong with it, if anything is.</summary>
    public string? Fault(WrittenText? english)
    {
        var (size, box) = (Label.ContentSize, (Box)Label.Object);
        return Label.LeastSize > 0 && (size.X > box.Size.X + 1 || size.Y > Math.Max(box.Size.Y, Label.Size * Label.LineHeight) + 1) ? $"{this} is too long"
            : IsOutside(Letters.Centre) && !IsInList(box) ? $"{this} is outside the window"
            : Label.BreaksWords && Text.All(static letter => letter < '\u3000') ? $"{this} has a broken word"
            : english is not null && Size < LeastShare * english.Size - 0.1f ? $"{this} is {Size:0} high, and in English {english.Size:0}"
            : null;
    }

    public static IEnumerable<(WrittenText Lower, WrittenText Upper)> Overlaps(IReadOnlyList<WrittenText> texts) =>
        from i in Enumerable.Range(0, texts.Count)
        from j in Enumerable.Range(i + 1, texts.Count - i - 1)
        where texts[i].Layer == texts[j].Layer && Overlap(texts[i], texts[j])
        select (texts[i], texts[j]);

    /// <summary>Whether the same two do so in English: then one covers the other on purpose.</summary>
    public static bool Overlaps(Dictionary<string, WrittenText> english, (WrittenText Lower, WrittenText Upper) pair) =>
        english.TryGetValue(pair.Lower.Place, out var lower) && english.TryGetValue(pair.Upper.Place, out var upper) && Overlap(lower, upper);

    /// <summary>Buttons that reach over this text without being its own, each by its place.</summary>
    public IEnumerable<string> Covers(IReadOnlyList<(ChunkyButton Button, Area Area)> buttons) => buttons
        .Where(each => Overlap(Letters, each.Area) && !IsIn(Label.Object, each.Button) && LayerOf(each.Button) == Layer)
        .Select(each => $"{Place} under {each.Button}");

    /// <summary>All buttons, and where they stand in pixels of the window.</summary>
    public static List<(ChunkyButton Button, Area Area)> Buttons(World world) => [.. world.Roots.SelectMany(static root => root.FindAll<Button>())
        .Where(static button => button.IsOn).Select(static button => button.Object).OfType<ChunkyButton>()
        .Select(static button => (button, InWindow(button, button.Area)))];

    /// <summary>Buttons that reach beyond the window, where no list can bring them in.</summary>
    public static IEnumerable<string> ButtonsCutByWindow(World world) => Buttons(world)
        .Where(static each => !IsInList(each.Button) && (IsOutside(new(each.Area.Left, each.Area.Bottom)) || IsOutside(new(each.Area.Right, each.Area.Top))))
        .Select(static each => $"{each.Button}");

    /// <summary>Buttons that grow under the pointer beyond the side of their list.</summary>
    public static IEnumerable<string> ButtonsCutByList(World world) =>
        from each in Buttons(world)
        where ListAround(each.Button) is { } list && IsCut(each.Area, InWindow(list, list.Area))
        select $"{each.Button} in its list";

    /// <summary>Counters of the top bar that lie over each other, with their icons, which reach beyond the left end.</summary>
    public static IEnumerable<string> CoveredCounters(World world)
    {
        const float Icon = 28;
        var counters = world.Roots.SelectMany(static root => root.FindAll<Label>()).Where(static label => label.IsOn)
            .Select(static label => label.Object.Parent).OfType<Counter>().ToList();
        return from lower in counters
               from upper in counters.SkipWhile(counter => counter != lower).Skip(1)
               where LayerOf(lower) == LayerOf(upper) && Overlap(AreaOf(lower), AreaOf(upper))
               select $"{lower} lies under {upper}";

        static Area AreaOf(Counter counter) => InWindow(counter, new(counter.Area.Left - Icon, counter.Area.Bottom, counter.Area.Width + Icon, counter.Area.Height));
    }

    public override string ToString() => $"\"{Text}\" on {Label.Object}";

    private static bool Overlap(WrittenText one, WrittenText other) => Overlap(one.Letters, other.Letters);

    private static bool Overlap(Area a, Area b)
    {
        const float Touch = 3;
        return Math.Min(a.Right, b.Right) - Math.Max(a.Left, b.Left) > Touch && Math.Min(a.Top, b.Top) - Math.Max(a.Bottom, b.Bottom) > Touch;
    }

    /// <summary>Around the capital letters of all lines.</summary>
    private static Area LettersOf(Label label)
    {
        const float Capital = 0.7f;
        var (box, size) = ((Box)label.Object, label.ContentSize);
        var air = label.SeenSize * (label.LineHeight - Capital) / 2;
        var start = new Vector2(box.Area.Left, box.Area.Bottom) + (box.Area.Size - size) * label.Align.Min;
        return InWindow(box, new(start.X, start.Y + air, size.X, size.Y - 2 * air));
    }

    private static Area InWindow(Box box, Area area)
    {
        var camera = World.Current.Camera;
        var (from, to) = (
            camera.ToWindow(Vector2.Transform(new(area.Left, area.Bottom), box.Matrix)),
            camera.ToWindow(Vector2.Transform(new(area.Right, area.Top), box.Matrix)));
        return new(Math.Min(from.X, to.X), Math.Min(from.Y, to.Y), Math.Abs(to.X - from.X), Math.Abs(to.Y - from.Y));
    }

    /// <summary>One popup may cover another, and what a list has scrolled away may lie behind its neighbours.</summary>
    private static string LayerOf(SceneObject thing)
    {
        for (var each = thing; ; each = each.Parent!)
        {
            if (each.Parent is not { Parent: not null } || each.Get<Clipping>() is not null || each.Get<PopWindowsBase>() is not null)
            {
                return each.ToString()!;
            }
        }
    }

    private static bool IsOutside(Vector2 point) =>
        point.X < 0 || point.Y < 0 || point.X > World.Current.Camera.Window.X || point.Y > World.Current.Camera.Window.Y;

    private static bool IsIn(SceneObject? thing, SceneObject whole) => thing is not null && (thing == whole || IsIn(thing.Parent, whole));

    /// <summary>One that goes up and down.</summary>
    private static Box? ListAround(SceneObject? thing) =>
        thing is null ? null : thing.Get<ScrollView>() is { Horizontal: false } list ? (Box)list.Object : ListAround(thing.Parent);

    private static bool IsCut(Area button, Area list)
    {
        var grown = button.Width * (Hover.Grown - 1) / 2;
        return button.Left - grown < list.Left || button.Right + grown > list.Right;
    }

    private static bool IsInList(SceneObject? thing) => thing is not null && (thing.Get<Clipping>() is not null || IsInList(thing.Parent));
}
