using NWaves.Audio;
using NWaves.Signals;

namespace Lumaren.Content;

/// <summary>Writes sounds so that their author can hear them without the game.</summary>
internal static class Listening
{
    /// <param name="folder">The folder of all scores: "content/sounds".</param>
    /// <param name="scores">How the path of the files to play begins: "rewards", "music/", or nothing for all.</param>
    /// <param name="output">The folder for the WAV files.</param>
    /// <returns>0, or 1 after telling what is wrong.</returns>
    public static int Write(string folder, string scores, string output)
    {
        var files = Directory.GetFiles(folder, "*.json", SearchOption.AllDirectories)
            .Select(path => new SourceFile($"sounds/{Path.GetRelativePath(folder, path)}", File.ReadAllBytes(path)))
            .ToLookup(static file => file.Path.EndsWith(SoundImporter.Instruments, StringComparison.Ordinal));
        Directory.CreateDirectory(output);
        try
        {
            foreach (var file in files[false].Where(file => file.Path.StartsWith($"sounds/{scores}", StringComparison.Ordinal)))
            {
                foreach (var (name, sound) in SoundImporter.Play([file, .. files[true]]))
                {
                    using var wave = File.Create(Path.Combine(output, name + ".wav"));
                    new WaveFile(Channels(sound)).SaveTo(wave);
                }
            }
            return 0;
        }
        catch (ContentException wrong)
        {
            Console.Error.WriteLine(wrong);
            return 1;
        }
    }

    private static DiscreteSignal[] Channels(SoundFile sound) =>
        [.. Enumerable.Range(0, sound.Channels).Select(channel =>
            new DiscreteSignal(sound.Rate, sound.Samples.Where((_, i) => i % sound.Channels == channel).Select(static sample => sample / 32768f)))];
}
