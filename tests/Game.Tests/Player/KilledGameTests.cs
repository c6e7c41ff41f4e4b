/*
 * Plays one won level to the end while SavedMoments records the progress at each save, then starts
 * a new game from each recorded state and compares the outcomes. Both kinds of run finish through
 * GoOn, which opens what still waits on the map, so their belongings can be compared as text.
 */
namespace Lumaren.Game.Tests.Player;

public sealed class KilledGameTests
{
    /// <summary>A level is won, its keys open a box on the result screen, and the player goes on to the map.</summary>
    [Fact]
    public void Whenever_the_game_is_killed_the_next_one_has_all_that_was_won_or_nothing_of_it()
    {
        var moments = new SavedMoments();
        int first;
        string before, after;
        using (var game = Start(moments))
        {
            var map = DataManager.Instance.GetDataWorldmap(1);
            (map.Level, map.TotalKeys) = (6, BoxGoals.Keys - 1);
            // Taken one key short of a box, so the two keys collected in the level are enough to
            // open it.
            before = Belongings();
            GameStart.PlayLevel();
            game.Run(0.6);
            game.Tap("Common/Play");
            game.Run(1.5);
            // Saves before this one belong to the start and the way into the level, and are not
            // tried.
            first = moments.Count;
            (GameSetting.Mode, GameSetting.Type, GameSetting.Goal1, GameSetting.GoalLevel) = (LevelMode.ReachTheGoal, GoalType.Coins, 100, 100);
            (GameSetting._CoinCusFinish, GameSetting.collectedKey) = (120, 2);
            game.Run(9);
            game.Tap("Common/Continue");
            game.Run(4);
            after = GoOn(game);
        }
        Assert.NotEqual(before, after);

        var found = new HashSet<string>();
        for (var moment = first; moment < moments.Count; moment++)
        {
            using var next = Start(moments.At(moment));
            found.Add(GoOn(next));
        }
        // A half-saved win would add a third text and fail here. So would a run in which no moment
        // led to the full win, since the sequence would then be empty.
        Assert.Equal([after], found.Where(each => each != before));
    }

    private static HeadlessGame Start(PreferenceStore progress)
    {
        var game = HeadlessGame.Start(progress: progress);
        game.World.Resize(1280, 720);
        return game;
    }

    /// <summary>Opens the map, and every box that waits there.</summary>
    private static string GoOn(HeadlessGame game)
    {
        // Called for its effect, as its result is dropped and CurrentSceneMap is read right after.
        GameSetting.GetCurrentSceneMap();
        game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        for (var seconds = 0; seconds < 12; seconds++)
        {
            game.Run(1);
            // Looks again after each second, because a box can be closed only once its button is
            // on, and another may follow.
            if (RewardBox.Instance is { btnTapToContinue: { IsOn: true } done })
            {
                done.Click();
            }
        }
        return Belongings();
    }

    private static string Belongings() => Preferences.GetText("world1_i") + Preferences.GetText("currency_i");
}
