/*
 * Finds the player's locale as a name such as "de-CH", or an empty string. Read chooses by
 * operating system: Windows and macOS are asked separately for the language of the system and for
 * the regional setting, and Join merges the two; elsewhere environment variables decide. Tidy
 * brings the differing spellings into one form. The native functions fill stack buffers or return
 * CoreFoundation objects, which the Mac readers release themselves.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Lumaren.Desktop;

/// <summary>
/// Which language the player's system speaks, and where it is, "de-CH". .NET would know, but this game ships without its tables
/// of cultures.
/// </summary>
internal static partial class SystemLocale
{
    /// <summary>
    /// Room in each buffer, with the closing zero: UTF-16 units on Windows, bytes on macOS.
    /// </summary>
    private const int Longest = 85;
    private const uint Utf8 = 0x08000100;
    private const string Mac = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";

    /// <summary>Somebody in Switzerland may have his system speak English.</summary>
    /// <returns>Nothing if the system does not say.</returns>
    public static string Read()
    {
        // Native functions are bound at their first call, so a missing library or function shows
        // only here, and counts as a system that does not say.
        try
        {
            return OperatingSystem.IsWindows() ? Join(ReadWindowsLanguage(), ReadWindows())
                : OperatingSystem.IsMacOS() ? Join(ReadMacLanguage(), ReadMac())
                : Tidy(ReadVariables(Environment.GetEnvironmentVariable));
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            return "";
        }
    }

    /// <summary>The first of them that says anything holds.</summary>
    internal static string ReadVariables(Func<string, string?> variable) =>
        new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(variable).FirstOrDefault(static value => value is { Length: > 0 }) ?? "";

    /// <summary>The language of one and the region of the other: "en-GB" and "de-CH" are "en-CH".</summary>
    internal static string Join(string spoken, string place)
    {
        // The language is the first part and the region the last, so "en-GB" and "zh-Hans-CN" give
        // "en-CN". A place without a region, such as "de", leaves only "en"; without a language
        // the place stands whole.
        var (language, region) = (Tidy(spoken).Split('-')[0], Tidy(place).Split('-'));
        return language.Length == 0 ? Tidy(place) : region.Length > 1 ? $"{language}-{region[^1]}" : language;
    }

    /// <summary>"de_CH.UTF-8@euro" is "de-CH", and "C" is no language.</summary>
    internal static string Tidy(string locale)
    {
        // The cut comes before the comparison, so "C.UTF-8" also ends as no language.
        var name = locale.Split('.', '@')[0].Replace('_', '-');
        return name is "C" or "POSIX" ? "" : name;
    }

    private static string ReadWindows()
    {
        Span<ushort> name = stackalloc ushort[Longest];
        // The length counts the closing zero and is 0 on failure: "de-CH" returns 6, of which 5
        // are kept.
        var length = GetUserDefaultLocaleName(name, Longest);
        return length > 1 ? new(MemoryMarshal.Cast<ushort, char>(name[..(length - 1)])) : "";
    }

    private static string ReadWindowsLanguage()
    {
        Span<ushort> name = stackalloc ushort[Longest];
        // Windows gives the display language as a number, which has to be turned into a name
        // first.
        var length = LCIDToLocaleName(GetUserDefaultUILanguage(), name, Longest, 0);
        return length > 1 ? new(MemoryMarshal.Cast<ushort, char>(name[..(length - 1)])) : "";
    }

    private static string ReadMacLanguage()
    {
        var languages = CFLocaleCopyPreferredLanguages();
        // The array owns its strings, so the first is copied into a managed string before the
        // array is released.
        var first = CFArrayGetCount(languages) > 0 ? ReadMac(CFArrayGetValueAtIndex(languages, 0)) : "";
        CFRelease(languages);
        return first;
    }

    private static string ReadMac()
    {
        var locale = CFLocaleCopyCurrent();
        // The identifier belongs to the locale too, and must be read before the release.
        var name = ReadMac(CFLocaleGetIdentifier(locale));
        CFRelease(locale);
        return name;
    }

    private static string ReadMac(nint text)
    {
        Span<byte> name = stackalloc byte[Longest];
        // Returns 0 if the text does not fit with its closing zero. After success that zero is
        // there, so IndexOf finds the end.
        var isRead = CFStringGetCString(text, name, Longest, Utf8);
        return isRead != 0 ? Encoding.UTF8.GetString(name[..name.IndexOf((byte)0)]) : "";
    }

    [LibraryImport("kernel32.dll")]
    private static partial int GetUserDefaultLocaleName(Span<ushort> name, int length);

    [LibraryImport("kernel32.dll")]
    private static partial ushort GetUserDefaultUILanguage();

    [LibraryImport("kernel32.dll")]
    private static partial int LCIDToLocaleName(uint language, Span<ushort> name, int length, uint flags);

    [LibraryImport(Mac)]
    private static partial nint CFLocaleCopyPreferredLanguages();

    [LibraryImport(Mac)]
    private static partial nint CFArrayGetCount(nint array);

    [LibraryImport(Mac)]
    private static partial nint CFArrayGetValueAtIndex(nint array, nint index);

    [LibraryImport(Mac)]
    private static partial nint CFLocaleCopyCurrent();

    [LibraryImport(Mac)]
    private static partial nint CFLocaleGetIdentifier(nint locale);

    [LibraryImport(Mac)]
    private static partial byte CFStringGetCString(nint text, Span<byte> into, nint length, uint encoding);

    [LibraryImport(Mac)]
    private static partial void CFRelease(nint thing);
}
