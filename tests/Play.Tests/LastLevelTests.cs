/*
 * Plays the last level to a win and then taps on through the screens that follow, until the
 * chooser of hospitals is open. The test looks once a second for a button that leads on, which
 * FindWayOn picks by name, and presses Escape on other popups over the map. IsAtChooser ends the
 * search, and a minute without it fails the test.
 */
using Lumaren.Engine;
using Lumaren.Game;
using Lumaren.Play.Balancing;
using Lumaren.Play.Players;

namespace Lumaren.Play.Tests;

public sealed class LastLevelTests
{
    private const int Last = 220;

    [Fact]
    public void Whoever_wins_the_last_level_of_all_comes_to_the_chooser_of_hospitals()
    {
        using var level = new LevelGame(new LevelRun(Hospital: 4, Last, Seed: 1, Habits.Perfect, [.. Enumerable.Repeat(10_000, 59)]));
        DataManager.Instance.GetDataWorldmap(1).HospitalUnlocked = 4;
        TutorialManage.SetTutorial("Tutorial-PlayEndless", 0);
        while (!level.IsOver)
        {
            level.Step();
        }
        // A lost level would lead to other screens, and the search below would fail for the wrong
        // reason.
        Assert.True(level.Result().IsWon);

        for (var seconds = 0; seconds < 60 && !IsAtChooser; seconds++)
        {
            level.Game.Run(1);
            // A button that leads on goes before Escape. Escape is kept for the map, and spares
            // the two popups named below, since closing them could cut off the way to the chooser.
            if (FindWayOn(level.Game) is { } button)
            {
                level.Game.TapAt(level.Game.World.Camera.ToWindow(button.Position));
            }
            else if (GameUtils.InSceneMap() && UIController.Instance.OpenPopups is [.., { Name: not nameof(UICompleted) and not nameof(MapNavigationController) }])
            {
                // Gifts and offers can wait.
                level.Game.Press(Key.Back);
            }
        }
        Assert.True(IsAtChooser);
        // The level still counts up to 221, though no level follows.
        Assert.Equal(Last + 1, DataManager.Instance.GetDataWorldmap(1).Level);
    }
    private static bool IsAtChooser => UIController.Instance.IsActivePopup("Prefabs/UI/Map/UIMapNavigation");

    private static SceneObject? FindWayOn(HeadlessGame game) => game.World.Roots.SelectMany(static root => root.FindAll<TapTarget>())
        .FirstOrDefault(static each => each is { IsOn: true, Interactable: true, Clicked: not null, Object.Name: "GameWin/NoThanks" or "Common/Continue" or "Continue" })?.Object;
}
