using System.Runtime.InteropServices;
using System.Text;

namespace Lumaren.Desktop;

/// <summary>
/// Which language the player's system speaks, and where it is, "de-CH". .NET would know, but this game ships without its tables
/// of cultures.
/// </summary>
internal static partial class SystemLocale
{
    private const int Longest = 85;
    private const uint Utf8 = 0x08000100;
    private const string Mac = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";

    /// <returns>Nothing if the system does not say.</returns>
    public static string Read()
    {
        try
        {
            return Tidy(OperatingSystem.IsWindows() ? ReadWindows() : OperatingSystem.IsMacOS() ? ReadMac() : ReadVariables(Environment.GetEnvironmentVariable));
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            return "";
        }
    }

    /// <summary>The first of them that says anything holds.</summary>
    internal static string ReadVariables(Func<string, string?> variable) =>
        new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(variable).FirstOrDefault(static value => value is { Length: > 0 }) ?? "";

    /// <summary>"de_CH.UTF-8@euro" is "de-CH", and "C" is no language.</summary>
    internal static string Tidy(string locale)
    {
        var name = locale.Split('.', '@')[0].Replace('_', '-');
        return name is "C" or "POSIX" ? "" : name;
    }

    private static string ReadWindows()
    {
        Span<ushort> name = stackalloc ushort[Longest];
        var length = GetUserDefaultLocaleName(name, Longest);
        return length > 1 ? new(MemoryMarshal.Cast<ushort, char>(name[..(length - 1)])) : "";
    }

    private static string ReadMac()
    {
        var locale = CFLocaleCopyCurrent();
        Span<byte> name = stackalloc byte[Longest];
        var isRead = CFStringGetCString(CFLocaleGetIdentifier(locale), name, Longest, Utf8);
        CFRelease(locale);
        return isRead != 0 ? Encoding.UTF8.GetString(name[..name.IndexOf((byte)0)]) : "";
    }

    [LibraryImport("kernel32.dll")]
    private static partial int GetUserDefaultLocaleName(Span<ushort> name, int length);

    [LibraryImport(Mac)]
    private static partial nint CFLocaleCopyCurrent();

    [LibraryImport(Mac)]
    private static partial nint CFLocaleGetIdentifier(nint locale);

    [LibraryImport(Mac)]
    private static partial byte CFStringGetCString(nint text, Span<byte> into, nint length, uint encoding);

    [LibraryImport(Mac)]
    private static partial void CFRelease(nint thing);
}
