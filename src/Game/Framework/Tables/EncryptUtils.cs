/*
 * Turns text into Base64 of its AES-encrypted UTF-8 bytes and back again. The password is hashed,
 * then stretched together with the salt into key and initialisation vector, so neither is stored
 * with the data. Both directions go through Cipher and must agree on password, salt and iteration
 * count.
 */
using System.Security.Cryptography;
using System.Text;

namespace Lumaren.Game;

/// <summary>The cipher of the live data files: AES-256-CBC with a key derived from the data set's password and salt.</summary>
public static class EncryptUtils
{
    /// <summary>
    /// Part of the data format: with another count, files encrypted before can no longer be read.
    /// </summary>
    private const int Iterations = 1000;

    public static string EncryptStringDefault(string data) => EncryptText(data, GameSecrets.Current.DataPassword);

    public static string DecryptStringDefault(string data) => DecryptText(data, GameSecrets.Current.DataPassword);

    public static string EncryptText(string input, string password) =>
        Convert.ToBase64String(AES_Encrypt(Encoding.UTF8.GetBytes(input), KeyMaterial(password)));

    public static string DecryptText(string input, string password) =>
        Encoding.UTF8.GetString(AES_Decrypt(Convert.FromBase64String(input), KeyMaterial(password)));

    public static byte[] AES_Encrypt(byte[] bytesToBeEncrypted, byte[] passwordBytes)
    {
        using var cipher = Cipher(passwordBytes);
        return cipher.EncryptCbc(bytesToBeEncrypted, cipher.IV);
    }

    public static byte[] AES_Decrypt(byte[] bytesToBeDecrypted, byte[] passwordBytes)
    {
        using var cipher = Cipher(passwordBytes);
        return cipher.DecryptCbc(bytesToBeDecrypted, cipher.IV);
    }

    /// <summary>
    /// The byte methods expect this hash; raw password bytes passed to them would give a different
    /// key.
    /// </summary>
    private static byte[] KeyMaterial(string password) => SHA256.HashData(Encoding.UTF8.GetBytes(password));

    private static Aes Cipher(byte[] passwordBytes)
    {
        var salt = Convert.FromHexString(GameSecrets.Current.DataSalt);
        // One stream of derived bytes: the key comes first, the initialisation vector after it.
        var derived = Rfc2898DeriveBytes.Pbkdf2(passwordBytes, salt, Iterations, HashAlgorithmName.SHA1, 48);
        var cipher = Aes.Create();
        // Of the 48 bytes, 32 make the 256-bit key and the last 16 fill one AES block.
        cipher.Key = derived[..32];
        cipher.IV = derived[32..];
        return cipher;
    }
}
