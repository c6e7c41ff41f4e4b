using System.Text.RegularExpressions;

namespace Lumaren.Content;

/// <summary>
/// Whatever the game says has an English text. Every literal like "Pause/Title", in code or a table, is a term, and so is what a
/// label, a button or a card is given. Where code joins a term with a column, "Upgrade/" + row.NameKey, all that tables write
/// there is one as well.
/// </summary>
internal sealed partial class TermRule : IRule
{
    /// <summary>Screens are called by such names, and pages with examples say what they like.</summary>
    private const string Screens = "Prefabs/";
    private const string Examples = "Gallery/";

    public IEnumerable<ContentException> Faults(Library library)
    {
        if (library.In("texts").FirstOrDefault(static file => file.Path == Language.English) is not { } english)
        {
            return [];
        }
        var terms = Language.Read(english).Texts.Keys.ToHashSet();
        var code = library.Code
            .Where(static file => !file.Path.StartsWith("Server/", StringComparison.Ordinal) && !file.Text.Contains($"\"{Examples}", StringComparison.Ordinal))
            .ToList();
        return code.Concat(library.In("tables")).SelectMany(file => Whole(file, terms)).Concat(InColumns(library, code, terms))
            .Select(missing => missing.File.ErrorAt(missing.Place, $"{english.Path} has no text for \"{missing.Term}\""));
    }

    private static IEnumerable<(SourceFile File, int Place, string Term)> Whole(SourceFile file, HashSet<string> terms) =>
        from match in Term().Matches(file.Text)
        let term = match.Groups["term"]
        let isBeginning = match.Groups["more"].Success
        where !term.Value.StartsWith(Screens, StringComparison.Ordinal)
            && !(isBeginning ? terms.Any(known => known.StartsWith(term.Value, StringComparison.Ordinal)) : terms.Contains(term.Value))
        select (file, term.Index, term.Value);

    private static IEnumerable<(SourceFile File, int Place, string Term)> InColumns(Library library, List<SourceFile> code, HashSet<string> terms)
    {
        var tables = library.In("tables").Where(table => HasPlace(table, library)).ToList();
        foreach (var (beginning, column) in code.SelectMany(static file => Joined().Matches(file.Text))
            .Select(static match => (match.Groups["term"].Value, match.Groups["column"].Value)).Distinct())
        {
            var columns = tables.Select(table => (Table: table, Cells: Regex.Matches(table.Text, $"\"{column}\": \"([^\"]+)\"")))
                .Where(static table => table.Cells.Count > 0).ToList();
            // Tables of many kinds have a "Name"; the one that is meant has texts already.
            var isOnlyOne = columns.DistinctBy(static each => Kind(each.Table)).Count() == 1;
            foreach (var (table, cells) in columns.Where(each => isOnlyOne || each.Cells.Any(cell => terms.Contains(beginning + cell.Groups[1].Value))))
            {
                foreach (var cell in cells.Where(cell => !terms.Contains(beginning + cell.Groups[1].Value)))
                {
                    yield return (table, cell.Groups[1].Index, beginning + cell.Groups[1].Value);
                }
            }
        }
    }

    /// <summary>Nobody reads the table of a hospital that has no room yet.</summary>
    private static bool HasPlace(SourceFile table, Library library) =>
        !table.Path.Contains("upgrade_", StringComparison.Ordinal)
        || library.In("rooms").Any(room => room.Path == $"rooms/hospital{Path.GetFileNameWithoutExtension(table.Path)[^1]}.svg");

    private static string Kind(SourceFile table) => Path.GetFileNameWithoutExtension(table.Path).TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');

    /// <summary>Literals with a slash, and what is shown on the screen; comments do not count.</summary>
    [GeneratedRegex(
        """(?<!^\s*//.*)(?:(?:\bTerm = |\bWords\.Find\(|TextI18n\(|new (?:Card|Caption|Ribbon|PushButton)\()"(?<term>[A-Za-z]{2}[^"]*)"|(?<!\$)"(?<term>[A-Z]\w*[a-z]\w*/[^"\n]*)")(?!\w)(?<more>\s*\+)?""",
        RegexOptions.Multiline)]
    private static partial Regex Term();

    /// <summary>"Upgrade/" + row.NameKey</summary>
    [GeneratedRegex("""(?<!\$)"(?<term>[A-Z]\w*/\w*)" \+ [a-z_][\w.()\[\]]*\.(?<column>\w+)\b(?![.(])""")]
    private static partial Regex Joined();
}
