using System.Globalization;

namespace Lumaren.Game;

/// <summary>A file in the player's folder into which reports are written, anew with each start. It never leaves this device.</summary>
internal sealed class DiaryFile
{
    private readonly string _path;

    private bool _isKept = true;

    public DiaryFile(string name)
    {
        _path = Path.Combine(GameFolders.Data, name);
        Keep(() =>
        {
            Directory.CreateDirectory(GameFolders.Data);
            File.WriteAllText(_path, "");
        });
    }

    /// <summary>Adds a line: what happened, and what it tells.</summary>
    public void Write(string what, string details) =>
        Keep(() => File.AppendAllText(_path, string.Create(CultureInfo.InvariantCulture, $"{Clock.RealTime:0.00} {what}: {details}\n")));

    /// <summary>Without room on the disk the rest of the diary is left out, and the game goes on.</summary>
    private void Keep(Action write)
    {
        if (!_isKept)
        {
            return;
        }
        try
        {
            write();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            _isKept = false;
            Log.Error($"No more is written into {_path}", failure);
        }
    }
}
