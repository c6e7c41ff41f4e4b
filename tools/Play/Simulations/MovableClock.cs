using System.IO.MemoryMappedFiles;

namespace Lumaren.Play.Simulations;

/// <summary>
/// The date of a simulated world, which stands still until it is moved. It lies in a file: all processes that open the same one
/// live through the same weeks.
/// </summary>
internal sealed class MovableClock : IDisposable
{
    private readonly MemoryMappedFile _file;
    private readonly MemoryMappedViewAccessor _view;

    public MovableClock(string path)
    {
        _file = MemoryMappedFile.CreateFromFile(
            new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.ReadWrite),
            mapName: null,
            capacity: sizeof(long),
            MemoryMappedFileAccess.ReadWrite,
            HandleInheritability.None,
            leaveOpen: false);
        _view = _file.CreateViewAccessor(0, sizeof(long));
    }

    public DateTimeOffset Now
    {
        get => new(_view.ReadInt64(0), TimeSpan.Zero);
        set => _view.Write(0, value.UtcTicks);
    }

    public void Dispose()
    {
        _view.Dispose();
        _file.Dispose();
    }
}
