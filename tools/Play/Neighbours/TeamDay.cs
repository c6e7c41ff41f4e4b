namespace Lumaren.Play.Neighbours;

/// <summary>How things stand on the evening of a day.</summary>
/// <param name="Number">Counted from 1.</param>
/// <param name="Members">Who is in the team, the player as well.</param>
/// <param name="Place">The player's place in the world.</param>
/// <param name="Overtaken">Villagers who were before him yesterday.</param>
/// <param name="Wins">Levels that each villager has won since yesterday, but for those who have begun again.</param>
internal sealed record TeamDay(int Number, int Members, int Place, int Overtaken, IReadOnlyList<int> Wins);
