namespace Lumaren.Engine;

/// <summary>
/// The file behind a page. Who asks for a picture will soon draw it, so its page is unpacked meanwhile on another thread.
/// </summary>
internal sealed class PageSource(string path, int width, int height)
{
    private Task<byte[]>? _early;
    private bool _asked;

    public void Prepare()
    {
        if (!_asked && World.IsRunning && World.Current.Options.Background)
        {
            _early = Task.Run(Unpack);
        }
        _asked = true;
    }

    public byte[] Read() => Interlocked.Exchange(ref _early, null)?.Result ?? Unpack();

    private byte[] Unpack()
    {
        try
        {
            return PageFile.Unpack(File.ReadAllBytes(path), width * height * 4);
        }
        catch (Exception failure)
        {
            Log.Error($"The pictures of {path} cannot be read", failure);
            return Placeholder.Pixels(width, height);
        }
    }
}
