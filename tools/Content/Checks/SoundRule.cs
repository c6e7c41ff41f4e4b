using System.Text.RegularExpressions;

namespace Lumaren.Content;

/// <summary>Each member of the game's AudioType has one sound, and there is no sound that nobody can play.</summary>
internal sealed partial class SoundRule : IRule
{
    public IEnumerable<ContentException> Faults(Library library)
    {
        if (library.Code.FirstOrDefault(static file => file.Path.EndsWith("/AudioType.cs", StringComparison.Ordinal)) is not { } code)
        {
            yield break;
        }
        var members = Member().Matches(code.Text).ToDictionary(static member => member.Groups[1].Value, static member => member.Groups[1].Index);
        var sounds = library.In("sounds").Where(static file => file.Path.EndsWith(".json", StringComparison.Ordinal))
            .DistinctBy(static file => file.Path).SelectMany(static file => ScoreNode.Read(file)["sounds"]?.Children ?? []).ToLookup(static sound => sound.Name);
        foreach (var missing in members.Keys.Where(member => member != "None" && !sounds.Contains(member)))
        {
            yield return code.ErrorAt(members[missing], $"there is no sound \"{missing}\"");
        }
        foreach (var sound in sounds)
        {
            if (!members.ContainsKey(sound.Key))
            {
                yield return sound.First().Error($"AudioType has no \"{sound.Key}\"");
            }
            foreach (var second in sound.Skip(1))
            {
                yield return second.Error($"\"{sound.Key}\" is there twice");
            }
        }
    }

    [GeneratedRegex(@"^\s+(\w+)(?: = \d+)?,?\s*$", RegexOptions.Multiline)]
    private static partial Regex Member();
}
