using System.Diagnostics;
using System.IO.Compression;

namespace Lumaren.Desktop.Tests;

/// <summary>Wine with a disk of its own, on which a player has unpacked the game, and a screen that shows everything at 150 %.</summary>
internal sealed class WindowsComputer : IDisposable
{
    private const string DotsPerInch = "144";

    private readonly string _disk = Directory.CreateTempSubdirectory("lumaren-").FullName;

    public WindowsComputer(string package)
    {
        ZipFile.ExtractToDirectory(package, Home);
        Do("wine", "reg", "add", @"HKCU\Control Panel\Desktop", "/v", "LogPixels", "/t", "REG_DWORD", "/d", DotsPerInch, "/f");
        ShutDown();
    }

    private string Home => Path.Combine(_disk, "Spiele für Zoë");

    /// <summary>Starts the game: a program and its words.</summary>
    public string[] Start(params string[] options) => Command("wine", [Path.Combine(Home, "Lumaren", "Lumaren.exe"), .. options]);

    public void Dispose()
    {
        ShutDown();
        Directory.Delete(_disk, recursive: true);
    }

    /// <summary>Ends what Wine runs beside the game: it writes to the disk, and keeps the screen that it has begun with, or none.</summary>
    private void ShutDown() => Do("wineserver", "--kill");

    private void Do(string program, params string[] words)
    {
        var command = Command(program, words);
        using var process = Process.Start(command[0], command[1..]);
        process.WaitForExit();
    }

    private string[] Command(string program, params string[] words) =>
        ["env", $"WINEPREFIX={Path.Combine(_disk, "wine")}", "WINEDEBUG=-all", "WINEDLLOVERRIDES=mscoree,mshtml=", program, .. words];
}
