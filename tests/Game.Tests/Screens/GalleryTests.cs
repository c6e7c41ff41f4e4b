/*
 * Opens the game's screens in a headless game and checks that their texts find room, that buttons
 * and counters stay in sight, and that no button or part was left unbound. A test starts a
 * HeadlessGame, puts up a screen through Samples.Show or OpenPopupWindows, lets time pass until it
 * has settled, and has WrittenText measure the labels. Fault gives null for a text that fits and a
 * message otherwise. Tests that loop over languages or widths gather the messages and assert once
 * at the end, so a single failure lists them together. Languages and villagers' names are read on
 * first use and then shared.
 */
using System.Reflection;
using System.Text;
using System.Text.RegularExpressions;

namespace Lumaren.Game.Tests.Screens;

public sealed class GalleryTests
{
    /// <summary>
    /// The height that goes with each tested width, so width / 1000 is the shape of the window:
    /// 1334 gives about 4:3 and 2334 about 21:9.
    /// </summary>
    private const int Height = 1000;

    /// <summary>4:3, 16:9 and 21:9.</summary>
    private static readonly int[] s_widths = [1334, 1778, 2334];

    /// <summary>English comes first, as the measure for the others.</summary>
    private static readonly Lazy<IReadOnlyList<string>> s_languages = new(static () => [.. TableLanguage.LoadLocalCfg().Select(static row => row.Name)]);

    /// <summary>
    /// Picks the names straight out of the raw JSON with a pattern that allows no space or one
    /// after the colon. The set drops duplicates and makes the look-up for each label cheap.
    /// </summary>
    private static readonly Lazy<HashSet<string>> s_villagers = new(static () =>
        [.. Regex.Matches(ContentStore.Shared.Read("tables/Villagers.json", Encoding.UTF8.GetString)!, "\"Name\": ?\"([^\"]+)\"").Select(static match => match.Groups[1].Value)]);

    public static TheoryData<string> Paths => [.. Templates.DifferentPaths];

    public static TheoryData<string> AllPaths => [.. Templates.Paths];

    /// <summary>
    /// Each screen opens with its examples, and every text finds room: in all languages, in narrow windows and wide ones, for players
    /// with long names and much money. Nothing lies over another text, and nothing is much smaller than in English.
    /// </summary>
    [Theory]
    [MemberData(nameof(Paths))]
    public void Screens_hold_their_texts(string path)
    {
        // Filled while English runs and read by the languages after it, with the place of a text
        // as key. This rests on English being first in s_languages: a language before it would
        // have nothing to be measured against.
        var english = new Dictionary<string, WrittenText>();
        // What English texts cover, gathered over all its widths. Another language may cover the
        // same at any width, even where English does so only at a different one.
        var covered = new HashSet<string>();
        var all = new List<string>();
        foreach (var language in s_languages.Value)
        {
            // Each language gets a game of its own. Language and riches are set before the screen
            // opens, so that it is written with them from the start.
            using var game = HeadlessGame.Start();
            Words.Language = language;
            game.World.Resize(s_widths[0], Height);
            MakeRich();
            Samples.Show(path);
            game.Run(2);
            // This changes labels that already exist, so it has to come after the screen has
            // opened.
            GiveLongNames(game.World);
            foreach (var width in s_widths)
            {
                // The same open screen is pulled through the three widths, and the short run gives
                // its layout time to follow before anything is measured.
                game.World.Resize(width, Height);
                game.Run(0.05);
                game.World.Draw(new DrawBatch());
                var (texts, buttons) = (WrittenText.All(game.World, $"{width}"), WrittenText.Buttons(game.World));
                if (language == "en")
                {
                    // English is stored before its own faults are sought, so its texts are
                    // compared with English itself, and whatever they cover is already allowed
                    // when Except looks for new covers.
                    texts.ForEach(text => english[text.Place] = text);
                    covered.UnionWith(texts.SelectMany(text => text.Covers(buttons)));
                }
                // Joins three kinds of fault: a text that does not fit by itself or against
                // English, something covered that English leaves free, and two texts that overlap
                // where the English ones do not. A place unknown in English hands null to Fault,
                // which then has no measure to compare with.
                var faults = texts.Select(text => text.Fault(english.GetValueOrDefault(text.Place)))
                    .Concat(texts.SelectMany(text => text.Covers(buttons).Except(covered)))
                    .Concat(WrittenText.Overlaps(texts).Where(pair => !WrittenText.Overlaps(english, pair)).Select(static pair => $"{pair.Lower} lies under {pair.Upper}"));
                // OfType drops the nulls of texts without a fault. The query is lazy and runs
                // here, while the world still has the width it is reported for.
                all.AddRange(faults.OfType<string>().Select(fault => $"{language}, {width} wide: {fault}"));
            }
        }
        Assert.True(all.Count == 0, string.Join('\n', all));
    }

    /// <summary>What a screen says in turn, like one answer or tip after the other, finds the same room.</summary>
    /// <param name="path">The screen, whose example says one of them.</param>
    /// <param name="terms">All that may stand in its place.</param>
    [Theory]
    [InlineData("Prefabs/UI/Map/UIHelpBook", "^Help/.+_answer$")]
    [InlineData("Prefabs/UI/Map/UILoading", "^Tips/")]
    [InlineData("Prefabs/UI/Map/UIAchievementNoti", "^Achievement/.+_Noti$")]
    [InlineData("Prefabs/UI/Map/UIComingSoon", "^MapNavigation/CM_text")]
    [InlineData("Prefabs/UI/Gameplay/UIDetail", "^Upgrade/.+_detail$")]
    [InlineData("Prefabs/UI/Gameplay/UIGameLose", "^GameLose/(PatientLeft|ThrownAway|SoClose|Comfort)$")]
    [InlineData("Prefabs/UI/Social/UIMailbox", "^Mail/.+_text$")]
    [InlineData("Prefabs/UI/Social/UISignIn", "^SignIn/(Content|Missing|Unknown|Wrong|Too_often)$")]
    [InlineData("Prefabs/UI/Social/UIConfirmLogin", "^ConfirmLogin/(Both|Content|Stays)$")]
    [InlineData("Prefabs/UI/Social/UIAccountDeleted", "^Account/(Anew|Stays)$")]
    public void What_is_said_in_turn_finds_room(string path, string terms)
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(s_widths[0], Height);
        Samples.Show(path);
        game.Run(2);
        // Cutting the raw JSON at its quotation marks leaves keys and values as separate pieces,
        // and the pattern, anchored at the start, keeps the terms. No list has to be updated here
        // when a matching term is added to the English texts.
        var said = ContentStore.Shared.Read("texts/en.json", Encoding.UTF8.GetString)!.Split('"').Where(text => Regex.IsMatch(text, terms)).ToList();
        // Finds the label that says one of these terms now, by its term or by its text in the
        // current language. With several the last one counts, and with none Last throws, so the
        // example of the screen must show one.
        var label = game.World.Roots.SelectMany(static root => root.FindAll<Label>()).Last(label => said.Exists(term => term == label.Term || Words.Find(term) == label.Text));
        var english = new Dictionary<string, WrittenText>();
        var faults = new List<string>();
        foreach (var language in s_languages.Value)
        {
            Words.Language = language;
            foreach (var term in said)
            {
                label.Term = term;
                // Measured directly after the term is set, with no time passing. Single throws
                // unless exactly one written text belongs to the label.
                var text = WrittenText.All(game.World, term).Single(text => text.Label == label);
                // Only the first language adds an entry, and later calls change nothing. English
                // is first, so it is compared with itself and then serves as measure for the rest.
                english.TryAdd(term, text);
                faults.AddRange(text.Fault(english[term]) is { } fault ? [$"{language}, {term}: {fault}"] : []);
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Players and their computers are called as they like.</summary>
    [Theory]
    [InlineData("Prefabs/UI/Map/UIEditProfile", "Ada", "ほしのさくらこちゃんです")]
    [InlineData("Prefabs/UI/Social/UIConfirmLogin", "Mira, Laptop", "Wilhelmina M, LAPTOP-LIVINGROOM-4711")]
    public void Long_names_find_room(string path, string shown, string longest)
    {
        using var game = HeadlessGame.Start();
        Samples.Show(path);
        game.Run(2);
        // The example must show this text on exactly one label, otherwise Single throws. Whoever
        // changes the example has to change the test data too.
        game.World.Roots.SelectMany(static root => root.FindAll<Label>()).Single(label => label.Text == shown).Text = longest;
        Assert.Null(WrittenText.All(game.World, "").Single(text => text.Text == longest).Fault(null));
    }

    /// <summary>Whoever leaves an account, or deletes it, reads the whole name by which he signs in.</summary>
    [Theory]
    [InlineData("Prefabs/UI/Map/UIWarningLogOut")]
    [InlineData("Prefabs/UI/Social/UIAccountProgress")]
    public void The_longest_names_to_sign_in_find_room_in_all_languages(string path)
    {
        // Only the first 30 of these 32 characters are used, both for the account and for finding
        // the text again.
        const string Name = "Wilhelmina Magdalena Schwanhuber";
        using var game = HeadlessGame.Start();
        (DataLoginUtils.SyncLoginType, DataManager.Instance.m_DataSocial.fbName) = (1, Name[..30]);
        var faults = new List<string>();
        foreach (var language in s_languages.Value)
        {
            Words.Language = language;
            // Opened anew for each language, after the language is set, so the name is seen within
            // the sentence of that language.
            UIController.Instance.OpenPopupWindows(path);
            game.Run(2);
            var text = WrittenText.All(game.World, "").Single(static text => text.Text.Contains(Name[..30], StringComparison.Ordinal));
            faults.AddRange(text.Fault(null) is { } fault ? [$"{language}: {fault}"] : []);
            // The old popup must be gone before the next one opens, or Single would find the name
            // twice. The extra second leaves time for it to close.
            UIController.Instance.ClearAllPopWindows();
            game.Run(1);
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Players pull their window into any shape, and still have all buttons and counters.</summary>
    [Theory]
    [MemberData(nameof(Paths))]
    public void Windows_of_all_shapes_hold_buttons_and_counters(string path)
    {
        using var game = HeadlessGame.Start();
        Samples.Show(path);
        game.Run(2);
        var faults = new List<string>();
        // One screen goes through all widths in rising order, so a part that fails to follow a
        // resize shows up as well as one that never had room.
        foreach (var width in (ReadOnlySpan<int>)[1334, 1500, 1640, 1660, 1720, 1778, 2334])
        {
            game.World.Resize(width, Height);
            game.Run(0.1);
            faults.AddRange(WrittenText.ButtonsCutByWindow(game.World).Concat(WrittenText.ButtonsCutByList(game.World)).Concat(WrittenText.CoveredCounters(game.World)).Select(fault => $"{width} wide: {fault}"));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>A button without a tap, or a part that nobody has written into the template, is found here and not by a player.</summary>
    [Theory]
    [MemberData(nameof(AllPaths))]
    public void Every_screen_opens_and_has_all_its_parts(string path)
    {
        using var game = HeadlessGame.Start();
        Samples.Show(path);
        // Pages that are only for pictures answer no taps.
        if (!path.StartsWith("Gallery/", StringComparison.Ordinal))
        {
            // Looked at before any time has passed: taps and parts have to be there as soon as the
            // screen is shown.
            var parts = game.World.Roots.SelectMany(static root => root.FindAll<Component>()).ToList();
            Assert.Empty(parts.OfType<Button>().Where(static button => button.Clicked is null).Select(static button => $"{button.Object} does nothing"));
            Assert.Empty(parts.SelectMany(MissingParts));
        }
        // Gallery pages run too, so an exception that comes out of the first half second fails the
        // test for every path.
        game.Run(seconds: 0.5);
    }

    /// <summary>
    /// Names the fields of a component that are declared as a non-nullable SceneObject or Component
    /// and still hold null. A field `Button ok` left empty is reported as "Type.ok", while `Button?
    /// ok` may stay empty. Private fields of a base class are not seen, since reflection does not
    /// return them for the derived type.
    /// </summary>
    private static IEnumerable<string> MissingParts(Component screen)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var nullability = new NullabilityInfoContext();
        return screen.GetType().GetFields(Own)
            .Where(field => (field.FieldType.IsAssignableTo(typeof(SceneObject)) || field.FieldType.IsAssignableTo(typeof(Component)))
                && field.GetValue(screen) is null && nullability.Create(field).WriteState == NullabilityState.NotNull)
            .Select(field => $"{screen.GetType().Name}.{field.Name}");
    }

    /// <summary>Other villagers may stand on the boards.</summary>
    private static void GiveLongNames(World world)
    {
        // Longest by number of characters, not by drawn width. Only labels whose whole text is a
        // villager's name are changed, so a name within a sentence stays.
        var longest = s_villagers.Value.MaxBy(static name => name.Length)!;
        foreach (var label in world.Roots.SelectMany(static root => root.FindAll<Label>()).Where(static label => s_villagers.Value.Contains(label.Text)))
        {
            label.Text = longest;
        }
    }

    private static void MakeRich()
    {
        PlayerProfile.Name = "Wilhelmina M";
        var purse = DataManager.GetDataModel().currency;
        (purse.CurrentGem, purse.TotalSmiles, purse.currentStepSmile) = (54_321, 123, 89);
        // The object itself is dropped; it is made only to set the coins of the current map.
        _ = new DataWorldmap(GameSetting.IDWorldMap) { CurrentCoin = 1_234_567 };
    }
}
