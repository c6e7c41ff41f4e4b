using System.Globalization;
using Lumaren.Server.Mails;
using Lumaren.Server.Teams;

namespace Lumaren.Server.Village;

/// <summary>How villagers and their teams are called in the language of whoever reads of them.</summary>
internal sealed class VillageNames(Villagers villagers, Translations translations)
{
    /// <summary>What a team is called in all languages, one a line.</summary>
    public string AllOf(int team) => string.Join('\n', translations.Languages.Select(language => translations.Say(language, Name(team))).Distinct());

    /// <summary>A villager's name in letters, for readers of any language. No player can be called like that.</summary>
    public static string Mark(long villager) => $"\n{Words.Digits((int)villager)}";

    /// <summary>Such a name as it is read; all others stay as they are.</summary>
    public string Read(string name, string language) =>
        name.StartsWith('\n') && int.TryParse(name, NumberStyles.AllowLeadingSign | NumberStyles.AllowLeadingWhite, CultureInfo.InvariantCulture, out var id)
            && villagers.Find(id, language) is { } villager ? villager.Name : name;

    public Person Translate(Person person, string language) =>
        villagers.Find(person.Id, language) is { } villager ? person with { Name = villager.Name } : person;

    /// <param name="roster">Any team.</param>
    /// <param name="language">Of whoever reads it.</param>
    /// <param name="isListed">Among others, where no face tells that it belongs to the village.</param>
    public Roster Translate(Roster roster, string language, bool isListed = false)
    {
        var team = roster.Team;
        if (team.Village > 0)
        {
            var name = translations.Say(language, Name(team.Village));
            team = team with
            {
                Name = isListed ? translations.Say(language, "Village/marked").Replace("{[0]}", name, StringComparison.Ordinal) : name,
                Description = translations.Say(language, $"Village/team{team.Village}_about"),
            };
        }
        return new(team, [.. roster.Members.Select(member => Translate(member, language))]);
    }

    private static string Name(int team) => $"Village/team{team}_name";
}
