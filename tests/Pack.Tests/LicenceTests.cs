namespace Lumaren.Pack.Tests;

public sealed class LicenceTests
{
    /// <summary>These words are written by hand, and must know when a newer library comes.</summary>
    [PackedTheory]
    [InlineData("windows")]
    [InlineData("macos-apple")]
    public void Players_learn_where_the_source_of_their_sound_library_is(string system)
    {
        using var package = MacPackageTests.Open(system);
        string Read(string name) => new StreamReader(package.Entries.Single(file => file.FullName.EndsWith("/licences/" + name, StringComparison.Ordinal)).Open()).ReadToEnd();

        var version = Version.Parse(Read("MonoGame.Library.OpenAL.txt").Split('\n')[0].Split(' ')[1]).ToString(3);
        Assert.Contains($"/{version}\n", Read("OpenAL-Soft.txt"));
    }
}
