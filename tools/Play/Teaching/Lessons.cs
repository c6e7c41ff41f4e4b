using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Teaching;

/// <summary>
/// Plays each level that teaches something with three people: one who knows only what lessons have shown, one who knows
/// everything and does not want to wait, and one who tries things out before he is asked to.
/// </summary>
internal sealed class Lessons(PlayOptions options, Report report)
{
    private const int MostAttempts = 5;

    /// <summary>Seconds that the very first lesson may keep somebody who knows it all, and later ones.</summary>
    private const int LongestFirst = 15;
    private const int LongestLater = 4;

    private const int LongestVisit = 30;

    /// <summary>The first press of Play may close a hint.</summary>
    private const int MostPresses = 2;

    /// <summary>So often each level meets somebody who is curious.</summary>
    private const int CuriousRuns = 20;

    private readonly Workers _workers = new(options.Processes);

    public void Run()
    {
        using var workers = _workers;
        // Whoever comes to the next ward remembers what the ones before have shown.
        HashSet<string> known = [];
        for (var hospital = 1; hospital <= MapScene.Count; hospital++)
        {
            TeachIn(hospital, known);
        }
        Evening.Live(report);
        var visits = FindVisits();
        foreach (var lesson in visits)
        {
            using var visitor = new Visitor(lesson);
            report.Add([new("map at level", lesson.Level), new("is taught within", visitor.Learn(), "s", Most: LongestVisit)], lesson.KeySaveTut);
        }
        foreach (var lesson in visits.Where(static lesson => lesson.TypeShow is not (Visitor.InSeason or Visitor.InChat or Visitor.InUpgrades)))
        {
            using var player = new Visitor(lesson);
            report.Add([new("map at level", lesson.Level), new("Play leads on at press", player.Hurry(), "", Most: MostPresses)], lesson.KeySaveTut);
        }
        report.Add([new("first run is taught within", FirstRun.Learn(), "s", Most: LongestVisit)], MiniGameRunController.Lesson);
    }

    private void TeachIn(int hospital, HashSet<string> known)
    {
        List<int> earned = [];
        var lessons = FindLessons(hospital);
        for (var level = Balance.FindLevels(hospital).First; lessons.Exists(lesson => lesson.Level >= level); level++)
        {
            var taught = lessons.FindAll(lesson => lesson.Level == level);
            if (taught.Count > 0)
            {
                Judge(hospital, level, taught, earned, known);
            }
            earned.Add(Pay(hospital, level, earned));
        }
    }

    /// <summary>The lessons that begin when the map opens, on the stairs of the season, in the team's chat, and in the upgrades.</summary>
    private static List<DataTutorialMap> FindVisits()
    {
        using var game = HeadlessGame.Start();
        ConnectDB.LoadTutorial();
        return TutorialManage.TutorialMap.FindAll(static lesson => lesson.TypeShow is 2 or 3 or Visitor.ToSeason or Visitor.InSeason or Visitor.ToTeam or Visitor.InChat or 13 or 21 or 23 or 25 or 28 or 29 or Visitor.InUpgrades);
    }

    private void Judge(int hospital, int level, List<DataTutorialGamePlay> taught, List<int> earned, HashSet<string> known)
    {
        var (attempts, isWon, newcomer) = (0, false, 0f);
        while (!isWon && attempts < MostAttempts)
        {
            attempts++;
            using var pupil = new Pupil(hospital, level, earned, seed: attempts, known);
            if (pupil.Play() is { } fault)
            {
                report.AddFault($"Level {level} {fault}");
            }
            isWon = Pupil.IsWon;
            newcomer = Math.Max(newcomer, pupil.Kept);
            foreach (var lesson in taught.Where(static lesson => lesson.TypeShow == 1 && !TutorialManage.HasTutorial(lesson.KeySaveTut)))
            {
                report.AddFault($"The lesson \"{lesson.KeySaveTut}\" never ends: step {TutorialManage.Instance?.idStep}.");
            }
        }
        using var expert = new Pupil(hospital, level, earned, seed: options.Runs, known: null);
        if (expert.Play() is { } stuck)
        {
            report.AddFault($"Level {level} {stuck}");
        }
        var faults = _workers.DoAll([.. Enumerable.Range(1, CuriousRuns).Select(seed => new CuriousRun(hospital, level, earned, seed))]).Where(static fault => fault.Length > 0).ToList();
        foreach (var fault in faults.GroupBy(static fault => fault))
        {
            report.AddFault($"Level {level}, for {fault.Count()} of {CuriousRuns} who are curious, {fault.Key}");
        }
        report.Add(
            [
                new("level", level),
                new("newcomer wins at", isWon ? attempts : double.NaN, "", 1, level == 1 ? 1 : MostAttempts),
                new("is kept for", newcomer, "s"),
                new("expert is kept for", expert.Kept, "s", Most: level == 1 ? LongestFirst : LongestLater),
                new("curious are held", faults.Count, "", Most: 0),
            ],
            string.Join(", ", taught.Select(static lesson => lesson.KeySaveTut)));
    }

    /// <summary>What a level pays to whoever knows it.</summary>
    private static int Pay(int hospital, int level, List<int> earned) =>
        new LevelRun(hospital, level, Seed: 1, Habits.Person, earned).Do().Sum(static result => result.Coins);

    private static List<DataTutorialGamePlay> FindLessons(int hospital)
    {
        using var game = HeadlessGame.Start();
        return Pupil.LessonsOf(hospital);
    }
}
