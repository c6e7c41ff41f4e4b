/*
 * Builds the packages for all systems in one run. The loop compiles one system after the other,
 * while Write puts each package together in a background task. The exit code is 2 for a wrong
 * start, 1 if a package is too large and 0 otherwise; a task that fails throws at the final await.
 */
using Lumaren.Pack;
using Lumaren.Pack.Layouts;
using Lumaren.Pack.Writing;

if (args.Length > 0 || !File.Exists("Lumaren.slnx"))
{
    Console.Error.WriteLine("Pack makes what players get, for all systems, in artifacts/packages. It takes no options, and starts in the folder of Lumaren.slnx.");
    return 2;
}
const long MostBytes = 200_000_000;
const string Output = "artifacts/packages";
var version = typeof(PackedFile).Assembly.GetName().Version!.ToString(3);
var emblem = IconFile.Largest(File.ReadAllBytes("src/Desktop/Icon.ico"));
if (Directory.Exists(Output))
{
    Directory.Delete(Output, recursive: true);
}
Directory.CreateDirectory(Output);

// While one system's game is compressed, the next one's is compiled.
var writing = new List<Task<bool>>();
foreach (var system in new[] { "linux-x64", "win-x64", "osx-arm64", "osx-x64" })
{
    // Each system has its own folder, since tasks still read the earlier ones while this compiles.
    var game = PublishedGame.Make(system, $"artifacts/published/{system}");
    var licences = LicenceTexts.Collect("content/fonts", "artifacts/obj/Desktop/project.assets.json").ToArray();
    if (system.StartsWith("osx-", StringComparison.Ordinal))
    {
        var processor = system == "osx-arm64" ? "apple" : "intel";
        Write($"macos-{processor}.zip", to => Archive.WriteZip(to, MacLayout.Of(game, licences, version, emblem)));
        continue;
    }
    // Made once as an array, because two tasks go through it for Linux.
    var folder = FolderLayout.Of(game, licences).ToArray();
    var named = folder.Select(static file => file.Below("Lumaren"));
    if (system == "win-x64")
    {
        Write("windows.zip", to => Archive.WriteZip(to, named));
        continue;
    }
    Write("linux.tar.gz", to => Archive.WriteTar(to, named));
    // Takes the folder without "Lumaren" in front, as DebianLayout sets its own place.
    Write("linux.deb", to => DebianPackage.Write(to, DebianLayout.Control(version, folder.Sum(static file => file.Length)), DebianLayout.Of(folder, emblem)));
}
return (await Task.WhenAll(writing)).All(static isSmall => isSmall) ? 0 : 1;

void Write(string name, Action<Stream> write) => writing.Add(Task.Run(() =>
{
    var path = $"{Output}/lumaren-{version}-{name}";
    using var file = File.Create(path);
    write(file);
    Console.WriteLine($"{path}: {file.Length / 1e6:0.0} MB");
    if (file.Length > MostBytes)
    {
        Console.Error.WriteLine($"{path} is too large: players would give up on the way.");
    }
    // Exactly 200,000,000 bytes still pass. A larger package stays on the disk, but makes the run
    // fail.
    return file.Length <= MostBytes;
}));
