namespace Lumaren.Game;

/// <summary>
/// Secrets of this device, in a file of the player's folder that only the player's own account may read. By them alone the
/// server knows a guest, so a second file has the same.
/// </summary>
public static class Credentials
{
    /// <summary>The name of each secret by which a server knows the device begins so.</summary>
    public const string Secret = "secret";
    public const int LengthOfSecret = 64;

    private const string Name = "credentials.json";

    private static Dictionary<string, string>? s_all;

    private static string[] Files => [Path.Combine(GameFolders.Data, Name), Path.Combine(GameFolders.Data, Name + ".good")];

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
        Keep(all);
    }

    private static Dictionary<string, string> All()
    {
        if (s_all is null && Files.Select(ReadFile).FirstOrDefault(static file => file is not null) is { } known)
        {
            Keep(known);
            s_all = known;
        }
        return s_all ??= [];
    }

    private static Dictionary<string, string>? ReadFile(string path)
    {
        try
        {
            var all = File.Exists(path) ? Json.Read<Dictionary<string, string>>(File.ReadAllText(path)) : null;
            return all?.Any(IsDamaged) == true ? throw new InvalidDataException("No server takes such a secret.") : all;
        }
        catch (Exception failure)
        {
            Log.Error($"{path} cannot be read", failure);
            return null;
        }
    }

    private static bool IsDamaged(KeyValuePair<string, string> each) =>
        each.Key.StartsWith(Secret, StringComparison.Ordinal) && !(each.Value is { Length: LengthOfSecret } secret && secret.All(char.IsAsciiHexDigit));

    /// <summary>Writes each file that says something else.</summary>
    private static void Keep(Dictionary<string, string> all)
    {
        var text = Json.Write(all);
        try
        {
            foreach (var path in Files.Where(path => !File.Exists(path) || File.ReadAllText(path) != text))
            {
                var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
                if (!OperatingSystem.IsWindows())
                {
                    options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
                }
                var aside = WholeFile.Aside(path);
                File.Delete(aside);
                using (var writer = new StreamWriter(aside, options))
                {
                    writer.Write(text);
                }
                WholeFile.Settle(aside, path);
            }
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error("The credentials could not be kept; they last until the game closes", failure);
        }
    }
}
