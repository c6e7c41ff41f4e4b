using System.Text.RegularExpressions;

namespace Lumaren.Content;

/// <summary>
/// What code and tables call by name exists. Such a name is written whole, as one literal: "ui/coin", "rooms/hospital1". So
/// every literal that begins with a folder or sheet of content is taken for one.
/// </summary>
internal sealed partial class NameRule : IRule
{
    public IEnumerable<ContentException> Faults(Library library)
    {
        var names = new HashSet<string>();
        foreach (var unit in library.Index.Units)
        {
            names.UnionWith(unit.Pictures.Select(static picture => picture.Name));
            names.UnionWith(unit.Files.Select(static file => file.Path));
            names.UnionWith(unit.Files.Select(static file => Path.ChangeExtension(file.Path, null)));
        }
        var beginnings = names.SelectMany(Beginnings).ToHashSet();
        foreach (var file in library.Code.Concat(library.In("tables")))
        {
            foreach (Match match in Name().Matches(file.Text))
            {
                var name = match.Groups[1].Value;
                if (beginnings.Contains(name[..(name.IndexOf('/') + 1)]) && !names.Contains(name) && !beginnings.Contains(name))
                {
                    yield return file.ErrorAt(match.Index + 1, $"there is no \"{name}\"");
                }
            }
        }
    }

    /// <summary>Literals of this form; comments and texts with inserted values do not count.</summary>
    [GeneratedRegex("""(?<!^\s*//.*)(?<!\$)"([a-z][\w-]*/[\w./-]*)"(?!\w)""", RegexOptions.Multiline)]
    private static partial Regex Name();

    /// <summary>"ui/" of "ui/coin", and all further folders.</summary>
    private static IEnumerable<string> Beginnings(string name)
    {
        for (var slash = name.IndexOf('/'); slash >= 0; slash = name.IndexOf('/', slash + 1))
        {
            yield return name[..(slash + 1)];
        }
    }
}
