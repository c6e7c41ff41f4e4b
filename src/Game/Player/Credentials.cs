namespace Lumaren.Game;

/// <summary>Secrets of this device, in a file of the player's folder that only the player's own account may read.</summary>
public static class Credentials
{
    private static Dictionary<string, string>? s_all;

    private static string Path => System.IO.Path.Combine(GameFolders.Data, "credentials.json");

    public static string Read(string name) => All().GetValueOrDefault(name, "");

    public static void Write(string name, string secret)
    {
        var all = All();
        if (secret.Length == 0)
        {
            all.Remove(name);
        }
        else
        {
            all[name] = secret;
        }
        try
        {
            var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows())
            {
                options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            }
            var aside = WholeFile.Aside(Path);
            File.Delete(aside);
            using (var writer = new StreamWriter(aside, options))
            {
                writer.Write(Json.Write(all));
            }
            File.Move(aside, Path, overwrite: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error("The credentials could not be kept; they last until the game closes", failure);
        }
    }

    private static Dictionary<string, string> All()
    {
        try
        {
            return s_all ??= File.Exists(Path) ? Json.Read<Dictionary<string, string>>(File.ReadAllText(Path)) : [];
        }
        catch (Exception failure)
        {
            Log.Error("The credentials cannot be read; the player signs in again", failure);
            return s_all = [];
        }
    }
}
