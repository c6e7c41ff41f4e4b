namespace Lumaren.Game;

/// <summary>The game's server: files that it hands out, and questions that it answers.</summary>
public interface IServer
{
    /// <summary>Tells servers apart; the game's own has an empty name.</summary>
    string Name { get; }

    /// <summary>Where the player's browser finds it; nothing while it is not there.</summary>
    Uri? Address => null;

    /// <summary>
    /// Fetches a file. It fails when the server does not answer or has no such file.
    /// </summary>
    /// <param name="address">A path on the server, "/files/hospital.json", or a whole address elsewhere.</param>
    /// <param name="stop">Breaks the download off.</param>
    Task<byte[]> Get(string address, CancellationToken stop);

    /// <summary>The same for a large file, while somebody looks on.</summary>
    /// <param name="address">As above.</param>
    /// <param name="progress">Hears which share has come, from 0 to 1; on any thread.</param>
    /// <param name="stop">Breaks the download off.</param>
    Task<byte[]> Get(string address, Action<float> progress, CancellationToken stop) => Get(address, stop);

    /// <summary>The same for what comes from strangers: it fails as soon as there is more than that.</summary>
    /// <param name="address">A whole address.</param>
    /// <param name="most">Bytes.</param>
    /// <param name="stop">Breaks the download off.</param>
    async Task<byte[]> GetSmall(Uri address, int most, CancellationToken stop)
    {
        var file = await Get(address.AbsoluteUri, stop);
        return file.Length <= most ? file : throw new InvalidDataException("It is too large.");
    }

    /// <summary>Sends a form. Whatever goes wrong is part of the answer.</summary>
    /// <param name="path">A path on the server.</param>
    /// <param name="form">The fields, encoded.</param>
    /// <param name="headers">What goes along.</param>
    /// <param name="stop">Breaks it off.</param>
    Task<ServerAnswer> Post(string path, string form, IReadOnlyDictionary<string, string> headers, CancellationToken stop);

    /// <summary>Opens the line to the player's team; nothing if this server has none.</summary>
    /// <param name="headers">What goes along, also when it opens again.</param>
    IChannel? OpenChannel(IReadOnlyDictionary<string, string> headers) => null;
}
