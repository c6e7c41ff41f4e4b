using Lumaren.Play.MiniGames;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Events;

/// <summary>One run of the rush, from the map on.</summary>
/// <param name="Hospital">Where it takes place.</param>
/// <param name="Level">How far the player has come.</param>
/// <param name="Seed">The same seed gives the same game.</param>
/// <param name="Habits">How he plays.</param>
internal sealed record RushTrial(int Hospital, int Level, int Seed, Habits Habits) : IJob<RushResult>
{
    private const int Longest = 600;
    private const double UntilCurtainOpens = 4;

    public IEnumerable<RushResult> Do() => [Play()];

    private RushResult Play()
    {
        try
        {
            using var game = HeadlessGame.Start(Seed);
            game.World.Resize(1280, 720);
            SurvivalTrial.Prepare(Hospital, Level);
            EventEmergencyRushManager.Begin(new()
            {
                id = 1,
                id_event = Hospital,
                time_from = DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime().AddDays(-1)),
                time_to = DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime().AddDays(1)),
            });
            GameSetting.isCheckAutoShowPopup = true;
            GameSetting.GetCurrentSceneMap();
            game.World.Scenes.Load(GameSetting.CurrentSceneMap);
            game.Run(0.5);
            RushRun.Start();
            game.Run(UntilCurtainOpens);
            game.Tap("Common/Play");
            game.Run(UntilCurtainOpens);
            game.Tap("Common/Play");
            return Run(game);
        }
        catch (Exception failure)
        {
            return new(0, 0, 0, failure.ToString());
        }
    }

    private RushResult Run(HeadlessGame game)
    {
        while (!GameSetting.IsRunning)
        {
            game.Run(0.1);
        }
        var player = new Player(game, Habits, Seed);
        var seconds = 0f;
        for (; UIController.Instance.OpenPopups.Count == 0 && seconds < Longest; seconds += 1 / 60f)
        {
            player.Step();
        }
        return new((int)seconds, GameSetting._CoinCusFinish, GameSetting.ControlPlus + 1, seconds < Longest ? null : "never ends: " + player.Describe());
    }
}
