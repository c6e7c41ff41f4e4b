namespace Lumaren.Play.Lives;

/// <summary>A device with its own save, its own folder, its own clock and its own line to the server.</summary>
internal sealed class Device(Village village) : IDisposable
{
    public string Folder { get; } = Directory.CreateTempSubdirectory("lumaren-life-").FullName;

    public PreferenceStore Progress { get; } = new();

    public Line Line { get; } = new(village);

    /// <summary>By how much its clock differs from the server's.</summary>
    public TimeSpan ClockIsAhead { get; set; }

    public DateTimeOffset Date => village.GetUtcNow() + ClockIsAhead;

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
