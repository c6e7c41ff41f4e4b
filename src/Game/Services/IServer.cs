namespace Lumaren.Game;

/// <summary>The game's server, as far as the game asks it for files.</summary>
public interface IServer
{
    /// <summary>
    /// Fetches a file. It fails when the server does not answer or has no such file.
    /// </summary>
    /// <param name="address">A path on the server, "/files/hospital.json", or a whole address elsewhere.</param>
    /// <param name="stop">Breaks the download off.</param>
    Task<byte[]> Get(string address, CancellationToken stop);
}
