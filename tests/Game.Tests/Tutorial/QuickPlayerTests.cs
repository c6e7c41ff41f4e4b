/*
 * Plays levels in a headless game and checks that lessons keep up with a player who acts early,
 * late or out of turn. Begin starts a level through the map's Play button, Tap clicks where a
 * station or patient lies in the window, and RunUntil advances the game until a condition on
 * Words, the patients or the tray holds. The conditions read static singletons, so they mean
 * something only while _game is alive. Two tests put a lesson made by Telling in place of the
 * game's own, which must happen after Begin.
 */
namespace Lumaren.Game.Tests.Tutorial;

/// <summary>Lessons are true for whoever is quicker than they are, or does something else.</summary>
public sealed class QuickPlayerTests : IDisposable
{
    private const double Frame = 1 / 60.0;

    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so each case starts with its own
    /// game and Dispose ends it.
    /// </summary>
    private readonly HeadlessGame _game = HeadlessGame.Start(isNewcomer: true);

    private static TutorialManage Lessons => TutorialManage.Instance!;

    private static List<CusObject> Patients => CusController.Instance._ListCus;

    /// <summary>What is said now.</summary>
    private static string? Words =>
        Lessons.tutorialConversation.Object.Active ? TutorialManage.ListTutorial[Lessons.idStep].conversation?.I2KeyConversation : null;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Whoever_taps_the_first_patient_before_the_hand_does_is_taught_what_comes_next(int frames)
    {
        Begin(level: 1);
        // The list pattern also demands that exactly one patient is there.
        RunUntil(static () => Patients is [{ isStartCusTimeWait: true }]);
        // Moves the tap to the frame in which waiting begins, or one or two frames later, as the
        // hand may appear just then.
        for (; frames > 0; frames--)
        {
            _game.Run(Frame);
        }
        Tap(Patients[0].Object);
        Assert.True(Patients[0].isSleep);
        RunUntil(static () => Words == "Lessons/Doctor");
    }

    [Fact]
    public void Whoever_has_fetched_the_pills_is_not_sent_for_them()
    {
        Begin(level: 1);
        Tap(StationNumber.Pills);
        Tap(StationNumber.FirstBed);
        var said = new List<string?>();
        // The condition also acts: on each frame it notes the words and follows the hand through
        // the first two lessons. So said holds what was seen on the whole way to "Lessons/Bring".
        RunUntil(() =>
        {
            said.Add(Words);
            if (Words is "Lessons/FirstPatient" or "Lessons/Doctor")
            {
                Tap(Lessons.tutorialTarget.Shown.First());
            }
            return Words == "Lessons/Bring";
        });
        Assert.DoesNotContain("Lessons/Pills", said);
        Tap(StationNumber.FirstBed);
        RunUntil(static () => Words == "Lessons/CleanBed");
    }

    [Fact]
    public void Nothing_flashes_between_two_steps_that_follow_at_once()
    {
        Begin(level: 1);
        foreach (var words in (string[])["Lessons/FirstPatient", "Lessons/Doctor", "Lessons/Pills"])
        {
            RunUntil(() => Words == words);
            Tap(Lessons.tutorialTarget.Shown.First());
        }
        // Nor does another hint think that it is its turn.
        Assert.Equal((null, true, true), (Words, Lessons.hasTutorial, Lessons.tutorialTarget.objBlur.Hidden));
        // One frame is the longest gap allowed. Before it the words are gone but hasTutorial still
        // holds.
        _game.Run(Frame);
        Assert.Equal("Lessons/Bring", Words);
    }

    [Fact]
    public void Nobody_is_kept_waiting_for_a_tray_that_is_empty_already()
    {
        Begin(level: 4);
        // Empties the tray before the lesson about it could begin.
        Tap(StationNumber.Bin);
        RunUntil(static () => Patients is [{ isInBar: true }]);
        Tap(Patients[0].Object);
        _game.Run(1);
        Tap(StationNumber.FirstBed);
        RunUntil(static () => Patients[0].isCheckOrder);
        // More patients being let in shows that the level goes on and waits for no lesson.
        RunUntil(static () => CusController.Instance.MaxCusInit == 3);
        Assert.Null(Words);
    }

    [Fact]
    public void Whoever_empties_the_tray_is_not_told_to_while_the_lid_is_open()
    {
        Begin(level: 4);
        RunUntil(static () => Patients is [{ isInBar: true }]);
        Tap(Patients[0].Object);
        _game.Run(1);
        Tap(StationNumber.FirstBed);
        RunUntil(static () => Patients[0].isCheckOrder);
        Tap(StationNumber.Bin);
        // The assertion sits in the condition, so words on a single frame before the tray is [0,
        // 0] fail the test.
        RunUntil(static () =>
        {
            Assert.Null(Words);
            return NurseController.Instance.nurseMovement._lstIDMedicine_Tray is [0, 0];
        });
    }

    [Fact]
    public void A_full_tray_that_nobody_wants_goes_into_the_bin_whatever_else_the_nurse_was_sent_to()
    {
        Begin(level: 4);
        // Nine taps are more than the two places of the tray can take, so the bin has to win
        // against whatever is left of them.
        for (var times = 0; times < 9; times++)
        {
            Tap(StationNumber.Syrup);
        }
        RunUntil(static () => Patients is [{ isInBar: true }]);
        Tap(Patients[0].Object);
        _game.Run(1);
        Tap(StationNumber.FirstBed);
        RunUntil(static () => Words == "Lessons/Bin");
        Tap(StationNumber.Bin);
        _game.Run(4);
        Assert.Equal([0, 0], NurseController.Instance.nurseMovement._lstIDMedicine_Tray);
    }

    [Fact]
    public void Words_come_when_they_are_true_and_go_some_time_after_they_have_ceased_to_be()
    {
        Begin(level: 24);
        var bed = DevicesController.Instance._Devices_Bed[1]!;
        TutorialManage.TutorialGamePlay = [Telling("Lessons/Water", "Lessons/CleanBeds")];
        Lessons.InitStepTutorial(isMap: false, 1, null);
        _game.Run(1);
        Assert.Equal((true, "Lessons/Water"), (TutorialManage.HoldsLevel, Words));
        // The step waits for a tap to continue, so this one ends "Lessons/Water". The next step
        // stays silent until a bed needs cleaning.
        Tap(StationNumber.Bin);
        _game.Run(1);
        // Nothing keeps the player meanwhile, nor makes the ward dark.
        Assert.Equal((false, true, null), (TutorialManage.HoldsLevel, Lessons.tutorialTarget.objBlur.Hidden, Words));

        bed.Reset_Bed();
        _game.Run(5);
        Assert.Equal("Lessons/CleanBeds", Words);
        bed.CleanBlanket();
        // The words outlive their cause: they still stand 2 seconds after the cleaning and are
        // gone after 4.
        _game.Run(2);
        Assert.NotNull(Words);
        _game.Run(2);
        Assert.Null(Words);
    }

    [Fact]
    public void One_patient_comes_even_if_a_lesson_holds_the_ward()
    {
        Begin(level: 10);
        TutorialManage.TutorialGamePlay = [Telling("Lessons/Water")];
        Lessons.InitStepTutorial(isMap: false, 1, null);
        // Nobody taps in these 30 seconds, so the lesson still holds the level, yet the first
        // patient must have been let in.
        _game.Run(30);
        Assert.Equal((true, 1), (TutorialManage.HoldsLevel, CusController.Instance.MaxCusInit));
    }

    [Fact]
    public void Who_waits_for_the_cold_can_pause_the_level()
    {
        Begin(level: 20);
        _game.Run(1);
        _game.Press(Key.Back);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGamePause"));
    }

    /// <summary>
    /// Makes one step for each term, each waiting for a tap. Level is read from the running game,
    /// so call this after Begin.
    /// </summary>
    private static DataTutorialGamePlay Telling(params string[] words) => new()
    {
        Level = GameData.OnGetLevel(),
        TypeShow = 1,
        KeySaveTut = "Telling",
        ListTutorial = [.. words.Select(static term => new ItemStepTutorial { isShowTapToContinue = true, conversation = new() { I2KeyConversation = term } })],
    };

    /// <summary>
    /// The level has to be stored before PlayLevel reads the progress. Returns only once the level
    /// runs, so tests can tap stations at once.
    /// </summary>
    private void Begin(int level)
    {
        _game.World.Resize(1280, 720);
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        GameStart.PlayLevel();
        _game.Run(1);
        _game.Tap("Common/Play");
        RunUntil(static () => GameSetting.IsRunning);
    }

    private void Tap(int station) => Tap(DevicesController.Instance._Devices_All[station]!.Object);

    private void Tap(SceneObject thing) => _game.TapAt(_game.World.Camera.ToWindow(TutorialTarget.PointOf(thing)));

    /// <summary>
    /// Asks before each frame, so a condition that already holds costs no time. After 3600 frames,
    /// 60 seconds of the game, the test fails rather than hangs.
    /// </summary>
    private void RunUntil(Func<bool> isDone)
    {
        for (var patience = 3600; !isDone(); patience--)
        {
            Assert.True(patience > 0, "It never came to that.");
            _game.Run(Frame);
        }
    }
}
