namespace Lumaren.Play.Months;

/// <summary>How a level goes for most people, as it was played.</summary>
/// <param name="Hospital">Its hospital.</param>
/// <param name="Won">How many of a hundred attempts are won.</param>
/// <param name="Coins">What a win pays.</param>
/// <param name="Stars">How many goals are reached by a win, mostly.</param>
internal sealed record LevelOdds(int Hospital, double Won, int Coins, int Stars);
