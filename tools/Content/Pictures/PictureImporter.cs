using System.Xml.Linq;

namespace Lumaren.Content;

/// <summary>
/// Pictures: a file is one picture, named by its path; or it is a sheet, where every element with data-picture is one, named
/// by its id: ui.svg holds "ui/coin". A value of data-picture takes the place of the id.
/// </summary>
internal sealed class PictureImporter : Importer
{
    private static readonly HashSet<string> s_known = ["data-picture", "data-scale", "data-nine"];

    public override string Folder => "pictures";

    public override void Import(Unit unit)
    {
        foreach (var file in unit.Files)
        {
            if (!file.Path.EndsWith(".svg", StringComparison.Ordinal))
            {
                throw file.Error("pictures are SVG files");
            }
            var drawing = Drawing.Read(file);
            var sheet = drawing.Root.Descendants().Where(static element => element.Attribute("data-picture") is not null)
                .Select(element => (Element: element, Name: NameOf(drawing, element, unit.Name)))
                .ToList();
            foreach (var same in sheet.GroupBy(static item => item.Name).Where(static same => same.Count() > 1))
            {
                throw file.Error($"the picture \"{same.Key}\" is there twice", same.Last().Element);
            }
            unit.Pictures.AddRange(sheet.Count == 0
                ? [drawing.Draw(drawing.Root, unit.Name)]
                : sheet.AsParallel().AsOrdered().Select(item => drawing.Draw(item.Element, item.Name)));
        }
    }

    private static string NameOf(Drawing drawing, XElement element, string sheet)
    {
        foreach (var attribute in element.Attributes())
        {
            var field = attribute.Name.LocalName;
            if (field.StartsWith("data-", StringComparison.Ordinal) && !s_known.Contains(field))
            {
                throw drawing.File.Error($"unknown field {field}", attribute);
            }
        }
        var name = element.Attribute("data-picture")!.Value is { Length: > 0 } given ? given : element.Attribute("id")?.Value;
        return name is null ? throw drawing.File.Error("a picture needs an id", element) : $"{sheet}/{name}";
    }
}
