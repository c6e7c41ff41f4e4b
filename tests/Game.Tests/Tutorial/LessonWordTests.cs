/*
 * Collects each pair of bubble type and term from the lesson tables with a regular expression,
 * then shows every pair in every language in the real bubble and gathers what does not fit. Faults
 * are reported together at the end, so one run names them all.
 */
using System.Text.RegularExpressions;
using Lumaren.Game.Tests.Screens;

namespace Lumaren.Game.Tests.Tutorial;

public sealed partial class LessonWordTests
{
    /// <summary>What is said in lessons, alone in its bubble or by the nurse, fits into it in every language.</summary>
    [Fact]
    public void Lessons_fit_into_their_bubbles()
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(1334, 1000);
        World.Place(TutorialManage.Template());
        var bubble = TutorialManage.Instance!.tutorialConversation;
        bubble.Object.Parent!.Active = true;
        var said = ContentStore.Shared.Files("tables/Tutorials").SelectMany(static file => Said().Matches(ContentStore.Shared.Read(file, System.Text.Encoding.UTF8.GetString)!))
            .Select(static match => (Type: match.Groups[1].Value[0] - '0', Term: match.Groups[2].Value)).Distinct().ToList();
        // Without this, a change in how the tables are written could leave nothing to check and
        // the test would still pass.
        Assert.NotEmpty(said);
        var english = new Dictionary<string, WrittenText>();
        var faults = new List<string>();
        foreach (var language in TableLanguage.LoadLocalCfg().Select(static row => row.Name))
        {
            Words.Language = language;
            foreach (var (type, term) in said)
            {
                bubble.OnTutorial(new() { Type = type, I2KeyConversation = term }, showsNext: false, isSolid: false);
                game.Run(0.3);
                var text = WrittenText.All(game.World, term).Single();
                // Only the first text for a term and type is kept, so the first language in the
                // table is the measure for the others and has to be English.
                english.TryAdd(term + type, text);
                faults.AddRange(text.Fault(english[term + type]) is { } fault ? [$"{language}: {fault}"] : []);
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// No closing brace may stand between type and term, so both come from the same conversation.
    /// The type has to be written before the term.
    /// </summary>
    [GeneratedRegex("\"Type\": ?(\\d)[^}]*\"I2KeyConversation\": ?\"([^\"]+)\"")]
    private static partial Regex Said();
}
