namespace Lumaren.Content;

/// <summary>Every rule that is checked when the content is made.</summary>
internal static class Rules
{
    /// <summary>They ask for nothing that may lie elsewhere.</summary>
    private static readonly IReadOnlyList<IRule> s_forParts = [new LanguageRule(), new SheetRule()];

    private static readonly IReadOnlyList<IRule> s_forAll = [.. s_forParts, new DayRule(), new NameRule(), new SoundRule(), new TermRule()];

    /// <param name="isPart">It lies over other content, which has what this lacks.</param>
    public static IReadOnlyList<string> Check(Library library, bool isPart = false) =>
        [.. (isPart ? s_forParts : s_forAll).AsParallel().AsOrdered().SelectMany(rule => Check(rule, library)).Distinct()];

    /// <summary>A file that cannot be read ends the rule, and is told like any other fault.</summary>
    private static IReadOnlyList<string> Check(IRule rule, Library library)
    {
        try
        {
            return [.. rule.Faults(library).Select(static fault => fault.ToString())];
        }
        catch (ContentException unreadable)
        {
            return [unreadable.ToString()];
        }
    }
}
