namespace Lumaren.Content;

/// <summary>Builds may run side by side; their content is made by one at a time, and the next finds it done.</summary>
internal static class OneAtATime
{
    public static IDisposable Wait(string output)
    {
        var path = Path.TrimEndingDirectorySeparator(Path.GetFullPath(output)) + ".lock";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        while (true)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException)
            {
                Thread.Sleep(50);
            }
        }
    }
}
