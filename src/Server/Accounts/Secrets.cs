using System.Security.Cryptography;
using System.Text;

namespace Lumaren.Server.Accounts;

/// <summary>What is kept of secrets: enough to know them again, not enough to use them.</summary>
internal static class Secrets
{
    private const int Rounds = 600_000;
    private const int Size = 32;

    /// <summary>A new secret that nobody can guess.</summary>
    public static string Make() => RandomNumberGenerator.GetHexString(2 * Size, lowercase: true);

    /// <summary>Random secrets cannot be guessed, so this may be fast.</summary>
    public static byte[] Hash(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));

    public static byte[] MakeSalt() => RandomNumberGenerator.GetBytes(Size);

    /// <summary>Passwords can be guessed, so each guess shall take its time.</summary>
    public static byte[] HashPassword(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, Size);

    public static bool AreEqual(byte[] one, byte[] other) => CryptographicOperations.FixedTimeEquals(one, other);
}
