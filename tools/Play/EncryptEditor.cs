using System.Buffers.Text;
using System.Security.Cryptography;

namespace Lumaren.Play;

/// <summary>
/// Encrypts a folder of tables, as live ones travel to players, and makes them readable again. The password is the one that the game
/// has, see <see cref="GameSecrets"/>.
/// </summary>
internal static class EncryptEditor
{
    public static int EncryptAllFilesInFolder(string folderPath) => Change(folderPath, isEncrypted: false, EncryptUtils.EncryptStringDefault);

    public static int DecryptAllFilesInFolder(string folderPath) => Change(folderPath, isEncrypted: true, EncryptUtils.DecryptStringDefault);

    public static bool IsBase64Encoded(string text) => Base64.IsValid(text);

    /// <summary>What has been changed before stays as it is.</summary>
    private static int Change(string folderPath, bool isEncrypted, Func<string, string> change)
    {
        foreach (var path in Directory.EnumerateFiles(folderPath, "*.json", SearchOption.AllDirectories))
        {
            var text = File.ReadAllText(path);
            if (IsBase64Encoded(text) != isEncrypted)
            {
                continue;
            }
            try
            {
                File.WriteAllText(path, change(text));
            }
            catch (CryptographicException)
            {
                throw new FormatException($"{path} has another password.");
            }
            Console.WriteLine(Path.GetFileName(path));
        }
        return 0;
    }
}
