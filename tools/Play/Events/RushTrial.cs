using Lumaren.Play.Balancing;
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

    public IEnumerable<RushResult> Do() => [Play()];

    private RushResult Play()
    {
        try
        {
            using var game = HeldWard.Prepare(Seed, Hospital, Level);
            EventEmergencyRushManager.Begin(new()
            {
                id = 1,
                id_event = Hospital,
                time_from = DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime().AddDays(-1)),
                time_to = DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime().AddDays(1)),
            });
            var (seconds, fault) = HeldWard.Play(game, RushRun.Start, Habits, Seed, Longest);
            return new((int)seconds, GameSetting._CoinCusFinish, GameSetting.ControlPlus + 1, [.. Deeds.Diary!.Select(static each => new DoneDeed(each.Key.Deed, each.Key.What, each.Value))], fault);
        }
        catch (Exception failure)
        {
            return new(0, 0, 0, [], failure.ToString());
        }
    }
}
