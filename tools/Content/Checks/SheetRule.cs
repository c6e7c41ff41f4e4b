namespace Lumaren.Content;

/// <summary>
/// As soon as one picture of a sheet is seen, the whole sheet lies in memory. So what is never seen together belongs on
/// different ones; only rooms are as large as they are.
/// </summary>
internal sealed class SheetRule : IRule
{
    private const float Limit = 48;

    public IEnumerable<ContentException> Faults(Library library) =>
        from unit in library.Index.Units
        let size = unit.Pages.Sum(MegabytesOf)
        where size > Limit && !unit.Name.StartsWith("rooms/", StringComparison.Ordinal)
        select FileOf(unit, library).Error(
            $"the sheet \"{unit.Name}\" needs {size:0} MB of memory, more than {Limit}: split it by what is seen together, as content/README.md tells");

    /// <summary>Four bytes a pixel, and a third more for the smaller copies.</summary>
    private static float MegabytesOf(ContentUnit.StoredPage page) => page.Width * page.Height * 4 / 1e6f * 4 / 3;

    private static SourceFile FileOf(ContentUnit unit, Library library) =>
        library.Files.FirstOrDefault(file => file.Path.StartsWith(unit.Name, StringComparison.Ordinal)) ?? library.In(unit.Name.Split('/')[0]).First();
}
