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

    /// <summary>How he has left each of them.</summary>
    private readonly Farewell[] _farewells = new Farewell[2];

    /// <returns>What he has missed.</returns>
    public IEnumerable<string> Go()
    {
        for (var stay = 0; stay < Stays; stay++)
        {
            var (server, had) = (stay % 2, _had[stay % 2]);
            var found = Play(server, "", Evening.Looking);
            // Whoever has won nothing yet is not asked before something richer takes its place.
            if (LevelsOf(had) > 0 && had.Except(found).ToArray() is { Length: > 0 } missing)
            {
                yield return $"{Where(server)} {string.Join(' ', missing)} is gone after these farewells: {_farewells[server]} there, then {_farewells[1 - server]} {Where(1 - server)}";
            }
            var farewell = _farewells[server] = (Farewell)chance.Next(Enum.GetValues<Farewell>().Length);
            var left = Play(server, $"{"hf"[server]}{stay}", Evening.Calm, farewell);
            _had[server] = farewell switch
            {
                Farewell.Deletes => [],
                Farewell.Replaced when _servers[server].HasName => Replace(server, $"{"HF"[server]}{stay}"),
                _ => left,
            };
        }
    }

    private static int LevelsOf(string[] deeds) => deeds.Sum(Deed.LevelsOf);

    private string Where(int server) => _servers[server].Name.Length > 0 ? "at a friend's" : "at home";

    /// <summary>On another device he plays as a guest. Then he signs in there, and keeps that hospital.</summary>
    /// <returns>What the first device shows then.</returns>
    private string[] Replace(int server, string name)
    {
        Play(server, name, Evening.Calm, device: 1, isGuest: true);
        Play(server, "", Evening.Looking, Farewell.SignsOut, device: 1);
        return Play(server, "", Evening.Looking);
    }

    /// <returns>What he has done, as far as the device knows.</returns>
    private string[] Play(int server, string name, Evening kind, Farewell farewell = Farewell.None, int device = 0, bool isGuest = false)
    {
        var (serverName, place, hasName) = _servers[server];
        home.Sleep();
        friend.Sleep();
        var evening = home.Evening(device, name, chance.Next(), kind) with
        {
            Server = place.Server,
            ServerName = serverName,
            HasName = hasName && !isGuest,
            TakesServerCopy = device == 0,
            Farewell = farewell,
        };
        return home.Play(device, evening, null).Last(static seen => seen.What == SightingKind.End).Deeds;
    }
}
