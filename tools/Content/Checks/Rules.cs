namespace Lumaren.Content;

/// <summary>Every rule that is checked when the content is made.</summary>
internal static class Rules
{
    private static readonly IReadOnlyList<IRule> s_all =
    [
        new LanguageRule(),
        new NameRule(),
        new SheetRule(),
        new SoundRule(),
        new TermRule(),
    ];

    public static IReadOnlyList<string> Check(Library library) =>
        [.. s_all.AsParallel().AsOrdered().SelectMany(rule => rule.Faults(library)).Select(static fault => fault.ToString())];
}
