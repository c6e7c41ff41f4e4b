using System.Text.RegularExpressions;

namespace Lumaren.Content.Tests;

/// <summary>Files move, and the pages that lead newcomers to them must follow.</summary>
public sealed partial class PageTests
{
    private static readonly string[] s_folders = ["content", "src", "tests", "tools"];

    [Fact]
    public void Every_link_leads_somewhere()
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(root.FullName, "Lumaren.slnx")))
        {
            root = root.Parent!;
        }
        var pages = s_folders.SelectMany(folder => Directory.GetFiles(Path.Combine(root.FullName, folder), "*.md", SearchOption.AllDirectories))
            .Append(Path.Combine(root.FullName, "README.md"));
        var faults =
            from page in pages
            from link in Link().Matches(File.ReadAllText(page)).Select(static match => match.Groups[1].Value)
            where !Path.Exists(Path.Combine(Path.GetDirectoryName(page)!, link))
            select $"{Path.GetRelativePath(root.FullName, page)} leads to {link}";
        Assert.Equal("", string.Join('\n', faults));
    }

    /// <summary>What stands behind the words of a link, but for addresses and headings.</summary>
    [GeneratedRegex(@"\]\((?!https?:|#)([^)#]+)")]
    private static partial Regex Link();
}
