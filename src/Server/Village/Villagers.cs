using Lumaren.Server.Teams;

namespace Lumaren.Server.Village;

/// <summary>Everybody who lives in the village. Among players they have negative numbers, so that nobody takes them for people.</summary>
internal sealed class Villagers(ContentStore content)
{
    private readonly Lazy<Dictionary<int, Villager>> _all = new(() => content.Rows<Villager>("Villagers"));

    private readonly Lazy<Dictionary<int, VillageTeam>> _teams = new(() => content.Rows<VillageTeam>("Village_Teams"));

    public IReadOnlyDictionary<int, Villager> All => _all.Value;

    public IReadOnlyDictionary<int, VillageTeam> Teams => _teams.Value;

    /// <summary>What others see of one of them.</summary>
    /// <param name="id">His number among players.</param>
    /// <param name="language">In which language his name is written.</param>
    public Person? Find(long id, string language = "") => id < 0 && All.GetValueOrDefault((int)-id) is { } villager
        ? new(id, language.StartsWith("ja", StringComparison.Ordinal) ? villager.Kana : villager.Name) { Avatar = villager.Portrait }
        : null;
}
