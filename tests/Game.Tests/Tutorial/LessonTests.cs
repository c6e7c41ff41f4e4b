/*
 * Checks lessons in the ward and on the map, from the tables they are written in to the taps that
 * end them. Ward tests start a level with Play, which first marks the lesson as not yet seen, and
 * wait with RunUntil until it holds the level. Map tests hand MapFixture a lesson of their own,
 * mostly a single step made by Hint, and let the curtain pass before they look. Whether a lesson
 * is over is read from HasTutorial, which asks for the key it is saved under.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Tutorial;

public sealed class LessonTests
{
    [Fact]
    public void All_lessons_can_be_shown_as_they_are_written()
    {
        using var map = new MapFixture();
        IEnumerable<DataTutorial> ward = Enumerable.Range(1, 4).SelectMany(static hospital => TableReader.Read<List<DataTutorialGamePlay>>($"Tutorials{hospital}"));
        var lessons = ward.Concat(TableReader.Read<List<DataTutorialMap>>("TutorialsMap")).ToList();
        Assert.All(lessons.SelectMany(static lesson => lesson.ListTutorial), static step => Assert.True(TutorialManage.Instance!.IsSound(step), step.conversation?.I2KeyConversation));
        // Lessons are remembered by this key, so two with the same one would count as seen
        // together.
        Assert.Distinct(lessons.Select(static lesson => lesson.KeySaveTut));
    }

    [Theory]
    [InlineData(1778)]
    [InlineData(800)]
    public void A_lesson_that_only_tells_something_goes_at_any_click_which_still_does_what_it_hits(int width)
    {
        using var game = Play(level: 2, "GamePlay1-2-Badge");
        game.World.Resize(width, 1000);
        RunUntil(game, static () => TutorialManage.HoldsLevel);
        // Nobody has read it yet.
        game.TapAt(new(30, 300));
        game.Run(0.6);
        // Nobody can pause what is held already, and the button looks like that.
        Assert.Equal((true, false), (TutorialManage.HoldsLevel, UIGameplay.Instance!.btnPause.Interactable));
        var patient = CusController.Instance._ListCus[0];
        RunUntil(game, () => patient.isInBar);
        // One tap does two things here: it ends the lesson and puts the patient it hits to bed.
        game.TapAt(game.World.Camera.ToWindow(TutorialTarget.PointOf(patient.Object)));
        game.Run(0.5);
        Assert.Equal((false, true), (TutorialManage.HoldsLevel, UIGameplay.Instance!.btnPause.Interactable));
        Assert.True(patient.isSleep);
    }

    [Fact]
    public void A_lesson_finds_the_hospitals_in_the_chooser()
    {
        using var map = new MapFixture(level: 50, isRevealed: true, hospital: 2, lesson: new()
        {
            Level = 50,
            TypeShow = 3,
            KeySaveTut = "Travel",
            ListTutorial =
            [
                new() { TypeClick = 1, idAction = 27, LstTarget = [new() { Pos = 44 }] },
                new() { typeWaitShowStep = 33, LstTarget = [.. new[] { 45, 46, 128, 151 }.Select(static hospital => new Target { Pos = hospital })] },
            ],
        });
        map.Game.Run(MapFixture.Curtain);
        // The first step takes a tap anywhere, and only then does the second step look for its
        // four targets.
        map.Game.TapAt(new(30, 300));
        map.Game.Run(2);
        Assert.Equal(["Hospital1", "Hospital2", "Hospital3", "MapNavigation/Here"], TutorialManage.Instance!.tutorialTarget.Shown.Select(static thing => thing.Name));
    }

    [Fact]
    public void A_hint_ends_where_it_points_and_nowhere_else()
    {
        using var map = new MapFixture(lesson: Hint(new() { LstTarget = [new() { Pos = 28 }] }));
        map.Game.Run(MapFixture.Curtain);
        // The camera's position turned into window coordinates is the middle of the window, which
        // is away from the button.
        map.Game.TapAt(map.Game.World.Camera.ToWindow(map.Game.World.Camera.Position));
        map.Game.Run(0.5);
        Assert.False(TutorialManage.HasTutorial("Hint"));
        // The light is wider than the button.
        var play = MapFixture.Buttons.btnPlay;
        // The point lies 10 units to the right of the button in the button's own space. Its matrix
        // brings it into the world, and the camera from there into the window.
        map.Game.TapAt(map.Game.World.Camera.ToWindow(Vector2.Transform(new(play.Area.Right + 10, play.Area.Centre.Y), play.Matrix)));
        map.Game.Run(0.5);
        Assert.False(TutorialManage.HasTutorial("Hint"));
        map.Game.Tap("Play");
        map.Game.Run(0.5);
        Assert.True(TutorialManage.HasTutorial("Hint"));
    }

    [Fact]
    public void A_lesson_can_press_play_by_itself()
    {
        using var map = new MapFixture(level: 20, lesson: Hint(new() { typeDelayNextStep = 15, timeWaitShowNextStep = 1, LstTarget = [new() { Pos = 28 }] }, level: 20));
        // Nobody taps here. The step waits 1 second after the curtain, and the 2 seconds leave
        // time for the upgrade screen to open.
        map.Game.Run(MapFixture.Curtain + 2);
        Assert.True(MapFixture.IsOpen("Gameplay/UIUpgrade") && TutorialManage.HasTutorial("Hint"));
    }

    [Fact]
    public void A_thing_is_brought_to_the_marked_place_with_its_number()
    {
        using var map = new MapFixture();
        World.Place(new SceneObject("Here") { new TutorialGetPostion(7) }.At(3, 2));
        var thing = World.Place(new SceneObject("Thing"));
        map.Game.Run(0.1);
        // Number 8 belongs to no marked place, so the thing must stay at zero; 7 is the number
        // given to the place at (3, 2).
        EventDispatcher.instance.Dispatch(EventName.GetPositionTut, (8, thing));
        Assert.Equal(Vector2.Zero, thing.Position);
        EventDispatcher.instance.Dispatch(EventName.GetPositionTut, (7, thing));
        Assert.Equal(new Vector2(3, 2), thing.Position);
    }

    [Fact]
    public void A_lesson_that_nobody_could_answer_ends()
    {
        const int Unwritten = 87_000;
        using var map = new MapFixture(lesson: Hint(new() { TypeClick = 1, idAction = Unwritten }));
        map.Game.Run(MapFixture.Curtain);
        // The lesson must end without a tap: nothing may go on blocking the map, and the hand may
        // be shown again.
        Assert.Equal((true, false), (MapButtonController.canShowHand, TutorialManage.Instance!.objBlock.Active));
    }

    [Fact]
    public void A_hint_about_the_map_makes_room_for_what_the_player_opens_instead()
    {
        using var map = new MapFixture(lesson: Hint(new() { LstTarget = [new() { Pos = 28 }] }));
        map.Game.Run(MapFixture.Curtain);
        var hint = TutorialManage.Instance!.Sight;
        Assert.Equal(1, hint.Opacity);

        UIController.Instance.InitUIAchievement(AchievementController.Decorations, null);
        map.Game.Run(1);
        // The hint is only faded out, not ended, so it is back as soon as the popup closes.
        Assert.Equal(0, hint.Opacity);

        UIController.Instance.CloseCurrentPopup();
        map.Game.Run(1);
        Assert.Equal(1, hint.Opacity);
    }

    [Fact]
    public void The_first_missed_goal_explains_the_rescue_and_then_opens_it()
    {
        using var game = Play(level: 7, "NeedMoreCus");
        // Opened this way, without the lesson, the rescue comes at once and must not use the
        // lesson up.
        GameController.Instance!.UseNeedMore(isTut: false);
        Assert.True(MapFixture.IsOpen("Gameplay/UINeedMore"));
        NeedMoreController.Instance!.OnHide(false);
        game.Run(1);

        (GameSetting.GoalLevel, GameSetting.Cus) = (int.MaxValue, 0);
        // The goal is now out of reach and no customers are left, so going on means missing it.
        // The lesson must come first and the rescue only after the tap.
        GameController.Instance.ResumeGame();
        RunUntil(game, static () => TutorialManage.HoldsLevel);
        Assert.False(MapFixture.IsOpen("Gameplay/UINeedMore"));
        game.TapAt(new(30, 300));
        game.Run(0.5);
        Assert.True(MapFixture.IsOpen("Gameplay/UINeedMore") && TutorialManage.HasTutorial("NeedMoreCus"));
    }

    private static DataTutorialMap Hint(ItemStepTutorial step, int level = 1) => new() { Level = level, TypeShow = 3, KeySaveTut = "Hint", ListTutorial = [step] };

    /// <summary>
    /// Returns a level that is already running. The lesson's mark is set to 0 before the level
    /// starts, so that it can come. The caller has to dispose of the game.
    /// </summary>
    private static HeadlessGame Play(int level, string lesson)
    {
        var game = HeadlessGame.Start();
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        TutorialManage.SetTutorial(lesson, 0);
        GameStart.PlayLevel();
        game.Run(1);
        game.Tap("Common/Play");
        RunUntil(game, static () => GameSetting.IsRunning);
        return game;
    }

    /// <summary>
    /// Asks before each step, so a condition that already holds costs no time. It gives up after
    /// 600 steps of 0.1, which is 60 seconds of play.
    /// </summary>
    private static void RunUntil(HeadlessGame game, Func<bool> isDone)
    {
        for (var patience = 600; !isDone(); patience--)
        {
            Assert.True(patience > 0, "It never came to that.");
            game.Run(0.1);
        }
    }
}
