using Lumaren.Engine;
using NWaves.Audio;
using NWaves.Signals;

namespace Lumaren.Content;

/// <summary>Writes sounds so that their author can hear them without the game.</summary>
internal static class Listening
{
    /// <param name="scores">One file of scores, or the folder of all.</param>
    /// <param name="output">The folder for the WAV files.</param>
    /// <returns>0, or 1 after telling what is wrong.</returns>
    public static int Write(string scores, string output)
    {
        var folder = Directory.Exists(scores) ? scores : Path.GetDirectoryName(Path.GetFullPath(scores))!;
        var files = Directory.GetFiles(folder, "*.json").Select(static path => new SourceFile($"sounds/{Path.GetFileName(path)}", File.ReadAllBytes(path)))
            .ToLookup(static file => new SoundImporter().IsShared(Path.GetFileName(file.Path)));
        Directory.CreateDirectory(output);
        try
        {
            foreach (var file in files[false].Where(file => folder == scores || file.Path.EndsWith(Path.GetFileName(scores), StringComparison.Ordinal)))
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
