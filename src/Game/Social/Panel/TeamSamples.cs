namespace Lumaren.Game;

/// <summary>Teams and players for pictures of their screens.</summary>
internal static class TeamSamples
{
    public static readonly List<TeamData> Teams = [.. Enumerable.Range(1, 40).Select(static place => new TeamData
    {
        id = place,
        name = (place % 4) switch { 1 => "Night Owls", 2 => "Schneeglocke", 3 => "みんなの病院", _ => "Mint & Honey" },
        avatar_id = 12 + place * 7 % 38,
        description = "We play late and help early. Cocoa is ready.",
        member = 50 - place,
        score = 12_840 - 311 * place,
        owner_id = 3,
        require_star = 26,
        rank = place,
    })];

    public static readonly List<MemberData> Members = [.. Enumerable.Range(1, 14).Select(static place => new MemberData
    {
        id = place,
        name = (place % 5) switch { 1 => "Ottilie", 2 => "Jonas", 3 => "Wilhelmina-Charlotte", 4 => "さくら", _ => "Noor" },
        avatar_id = 1 + place,
        avatar_frame = 1 + place % 4,
        TotalPoint = 230 - 13 * place,
        TotalLevelNormal = 212 - 13 * place,
        TotalLevelEndLess = 18,
    })];
}
