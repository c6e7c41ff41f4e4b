/*
 * Starts the game twice on one PreferenceStore. The first run leaves a save at level 15, then the
 * values of one store, except the lives, are replaced by a wrong one. The second run reads that
 * save and must still reach the map and a running level.
 */
namespace Lumaren.Game.Tests.StartUp;

/// <summary>Saves get damaged, and some players change them by hand.</summary>
public sealed class WrongNumberTests
{
    [Theory]
    [InlineData("hospital1_f", "-1000")]
    [InlineData("hospital1_f", "1E+30")]
    [InlineData("hospital1_f", "\"NaN\"")]
    [InlineData("currency_i", "-1000")]
    [InlineData("currency_i", "2147483647")]
    [InlineData("hospital1_s", "{ \"numDoctor\": -3, \"IdGender\": [7] }")]
    public void Wrong_numbers_keep_neither_the_map_nor_a_level_from_opening(string store, string wrong)
    {
        var progress = new PreferenceStore();
        Play(progress, before: static () => DataManager.Instance.GetDataWorldmap(1).Level = 15);
        var values = Json.Read<Dictionary<string, object>>(progress.GetText(store, ""));
        var isText = store.EndsWith("_s", StringComparison.Ordinal);
        // Without lives there is nothing to play.
        foreach (var key in values.Keys.Where(static key => key != "player_heart"))
        {
            // Values in a store whose name ends in "_s" are themselves JSON kept as text, so the
            // wrong one goes in as a string. Elsewhere it is parsed first: "-1000" becomes a
            // number, and only the quoted NaN stays text.
            values[key] = isText ? wrong : Json.Read<object>(wrong);
        }
        progress.Set(store, Json.Write(values));
        Play(progress, before: static () => { });
    }

    private static void Play(PreferenceStore progress, Action before)
    {
        using var game = HeadlessGame.Start(progress: progress);
        game.World.Resize(1280, 720);
        before();
        GameStart.OpenDownloads();
        game.Run(seconds: 4);
        Assert.True(GameUtils.InSceneMap());
        GameStart.PlayLevel();
        game.Run(seconds: 1);
        game.Tap("Common/Play");
        game.Run(seconds: 6);
        Assert.True(GameSetting.IsRunning);
    }
}
