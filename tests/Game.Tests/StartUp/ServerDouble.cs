using System.IO.Compression;
using System.Text;

namespace Lumaren.Game.Tests.StartUp;

/// <summary>A server that answers at once with what a test has put there, or with a failure. It remembers what was asked.</summary>
internal sealed class ServerDouble : IServer
{
    public Dictionary<string, Task<byte[]>> Files { get; } = new() { ["/here"] = Text("yes") };

    public List<string> Asked { get; } = [];

    public static Task<byte[]> Nothing => Task.FromException<byte[]>(new HttpRequestException("There is no such file."));

    public static Task<byte[]> Text(string text) => Task.FromResult(Encoding.UTF8.GetBytes(text));

    /// <summary>An answer that never comes.</summary>
    public static Task<byte[]> Silence => new TaskCompletionSource<byte[]>().Task;

    /// <summary>A zip file with these entries.</summary>
    public static Task<byte[]> Zip(params (string Name, string Text)[] entries)
    {
        using var file = new MemoryStream();
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create))
        {
            foreach (var (name, text) in entries)
            {
                using var entry = zip.CreateEntry(name).Open();
                entry.Write(Encoding.UTF8.GetBytes(text));
            }
        }
        return Task.FromResult(file.ToArray());
    }

    public string Name { get; set; } = "";

    /// <summary>It knows nobody.</summary>
    public Task<ServerAnswer> Post(string path, string form, IReadOnlyDictionary<string, string> headers, CancellationToken stop) =>
        Task.FromResult(new ServerAnswer(404, ""));

    public Task<byte[]> Get(string address, CancellationToken stop)
    {
        Asked.Add(address);
        return Files.GetValueOrDefault(address) ?? Nothing;
    }
}
