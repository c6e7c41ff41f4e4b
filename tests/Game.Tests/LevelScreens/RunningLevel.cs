/*
 * Starts the whole game without a window, sets the level and taps its way into play, so that tests
 * meet a level as a player would. Time passes when Run is called, and a tap may need some of it
 * before its effect is seen. The static members read the game's shared state and are of use while
 * an instance lives.
 */
namespace Lumaren.Game.Tests.LevelScreens;

/// <summary>A level that the player has just begun by taps.</summary>
internal sealed class RunningLevel : IDisposable
{
    public const int MaxLives = 5;

    private readonly HeadlessGame _game = HeadlessGame.Start();

    /// <summary>
    /// With begins: false it stops at the screen before the level, where boosts can still be
    /// chosen.
    /// </summary>
    public RunningLevel(int level = 10, bool begins = true)
    {
        _game.World.Resize(1280, 720);
        Map.Level = level;
        GameStart.PlayLevel();
        _game.Run(0.6);
        if (begins)
        {
            Tap("Common/Play");
            Run(1.5);
            Assert.True(GameSetting.IsRunning);
        }
    }

    public HeadlessGame Game => _game;

    public static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);

    public static DataModel Player => DataManager.GetDataModel();

    public static int Lives => HeartController.GetCurrentHeart();

    public static bool IsOpen(string screen) => UIController.Instance.IsActivePopup("Prefabs/UI/" + screen);

    public void Tap(string name) => _game.Tap(name);

    public void Press(Key key) => _game.Press(key);

    public void Run(double seconds) => _game.Run(seconds);

    /// <summary>Goes on without buying anything.</summary>
    public void PassUpgrades()
    {
        Assert.True(IsOpen("Gameplay/UIUpgrade"));
        Tap("Common/Play");
        Run(0.5);
    }

    /// <summary>The level ends now, with a goal that was reached or missed.</summary>
    public void End(bool isWon)
    {
        (GameSetting.Type, GameSetting._CoinCusFinish) = (GoalType.Coins, isWon ? 120 : 3);
        // Against a goal of 100, the 120 coins of a win reach it and the 3 of a loss do not.
        GameSetting.GoalLevel = 100;
        GameSetting.isEndGame = true;
        if (isWon)
        {
            GameController.Instance!.InitGameWin();
        }
        else
        {
            GameController.Instance!.InitGameLose();
        }
        Run(0.5);
    }

    public void Dispose() => _game.Dispose();
}
