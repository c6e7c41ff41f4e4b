namespace Lumaren.Play.Sharing;

/// <summary>
/// A player goes with his device from his own server to a friend's, and back. In each place he leaves as he likes, and whenever he
/// returns, he finds what he had there.
/// </summary>
internal sealed class Journey(DevicePair home, DevicePair friend, Random chance)
{
    private const int Stays = 6;

    private readonly (string Name, DevicePair Place, bool HasName)[] _servers = [("", home, chance.Next(2) == 0), ("friend", friend, chance.Next(2) == 0)];

    /// <summary>What he had on each server when he left it.</summary>
    private readonly string[][] _had = [[], []];

    /// <returns>What he has missed.</returns>
    public IEnumerable<string> Go()
    {
        var farewell = Farewell.None;
        for (var stay = 0; stay < Stays; stay++)
        {
            var (server, had) = (stay % 2, _had[stay % 2]);
            var found = Play(server, "", Evening.Looking, Farewell.None);
            // Whoever has won nothing yet is not asked before something richer takes its place.
            if (had.Sum(Deed.LevelsOf) > 0 && had.Except(found).ToArray() is { Length: > 0 } missing)
            {
                yield return $"{Where(server)} {string.Join(' ', missing)} is gone after he has been {Where(1 - server)}, and there: {farewell}";
            }
            farewell = (Farewell)chance.Next(3);
            var left = Play(server, $"{"hf"[server]}{stay}", Evening.Calm, farewell);
            _had[server] = farewell == Farewell.Deletes ? [] : left;
        }
    }

    private string Where(int server) => _servers[server].Name.Length > 0 ? "at a friend's" : "at home";

    /// <returns>What he has done, as far as the device knows.</returns>
    private string[] Play(int server, string name, Evening kind, Farewell farewell)
    {
        var (serverName, place, hasName) = _servers[server];
        home.Sleep();
        friend.Sleep();
        var evening = home.Evening(0, name, chance.Next(), kind) with
        {
            Server = place.Server,
            ServerName = serverName,
            HasName = hasName,
            IsBack = true,
            Farewell = farewell,
        };
        return home.Play(0, evening, null).Last(static seen => seen.What == SightingKind.End).Deeds;
    }
}
