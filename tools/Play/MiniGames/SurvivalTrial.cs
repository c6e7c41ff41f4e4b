using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>One attempt to hold a ward, from the map on.</summary>
/// <param name="Hospital">Whose ward it is.</param>
/// <param name="Level">How far the player has come.</param>
/// <param name="Seed">The same seed gives the same game.</param>
/// <param name="Habits">How he plays.</param>
/// <param name="HasComforts">He has bought comforts too, for which patients wait longer.</param>
internal sealed record SurvivalTrial(int Hospital, int Level, int Seed, Habits Habits, bool HasComforts = true) : IJob<SurvivalResult>
{
    private const int Longest = 300;

    public IEnumerable<SurvivalResult> Do() => [Play()];

    private SurvivalResult Play()
    {
        try
        {
            using var game = HeldWard.Prepare(Seed, Hospital, Level, HasComforts);
            var (_, fault) = HeldWard.Play(game, Choose, Habits, Seed, Longest);
            return new(GameSetting.isAddCoinGemMinigame, GameSetting.Reached, GameSetting._CoinCusFinish, fault);
        }
        catch (Exception failure)
        {
            return new SurvivalResult(0, 0, 0, failure.ToString());
        }
    }

    private void Choose() => SurvivalRun.Choose(GameConfigManager.Instance.tableGameMinigameEndLess.datas.First(row => row.Hos == Hospital));
}
