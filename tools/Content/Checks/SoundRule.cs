/*
 * Compares three places where sounds are named: the scores under sounds/, the members in
 * AudioType.cs and the audio_loop list in tables/Audio.json. Faults gathers the scores into one
 * lookup by name, which both checks share. When the source or the table is absent, its check finds
 * nothing.
 */
using System.Text.RegularExpressions;

namespace Lumaren.Content;

/// <summary>Each member of the game's AudioType has one sound, no sound is left over, and what goes on and on is made for it.</summary>
internal sealed partial class SoundRule : IRule
{
    public IEnumerable<ContentException> Faults(Library library)
    {
        // ToLookup reads all scores at once, before either check begins, and keeps sounds of one
        // name together, so that CompareNames can find doubles.
        var sounds = library.In("sounds").Where(static file => file.Path.EndsWith(".json", StringComparison.Ordinal)).DistinctBy(static file => file.Path)
            .SelectMany(static file => new ScoreReader([file]).Sounds).ToLookup(static sound => sound.Name);
        var code = library.Code.Where(static file => file.Path.EndsWith("/AudioType.cs", StringComparison.Ordinal)).Take(1);
        var table = library.In("tables").Where(static file => file.Path == "tables/Audio.json");
        return code.SelectMany(file => CompareNames(file, sounds)).Concat(table.SelectMany(file => FindBrokenLoops(file, sounds)));
    }

    private static IEnumerable<ContentException> CompareNames(SourceFile code, ILookup<string, ScoreNode> sounds)
    {
        var members = Member().Matches(code.Text).ToDictionary(static member => member.Groups[1].Value, static member => member.Groups[1].Index);
        foreach (var missing in members.Keys.Where(member => member != "None" && !sounds.Contains(member)))
        {
            yield return code.ErrorAt(members[missing], $"there is no sound \"{missing}\"");
        }
        foreach (var unknown in sounds.Where(sound => !members.ContainsKey(sound.Key)))
        {
            yield return unknown.First().Error($"AudioType has no \"{unknown.Key}\"");
        }
        foreach (var second in sounds.SelectMany(static sound => sound.Skip(1)))
        {
            yield return second.Error($"\"{second.Name}\" is there twice");
        }
    }

    /// <summary>
    /// A name without any sound gives an empty group, and so no fault here.
    /// </summary>
    private static IEnumerable<ContentException> FindBrokenLoops(SourceFile table, ILookup<string, ScoreNode> sounds) =>
        (ScoreNode.Read(table)["audio_loop"]?.Children ?? [])
            .Where(name => sounds[name.Text ?? ""].Any(static sound => !ScoreReader.Loops(sound)))
            .Select(static name => name.Error($"the end of \"{name.Text}\" does not fit to its beginning: its score needs \"loop\": true"));

    /// <summary>
    /// A member is a word alone on an indented line, perhaps with a number: "    Coin = 3," gives
    /// Coin. The last \s* also takes a carriage return, which $ would not pass.
    /// </summary>
    [GeneratedRegex(@"^\s+(\w+)(?: = \d+)?,?\s*$", RegexOptions.Multiline)]
    private static partial Regex Member();
}
