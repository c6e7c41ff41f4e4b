namespace Lumaren.Content;

/// <summary>Sounds and music, made from scores. content/sounds/README.md tells how to write one.</summary>
internal sealed class SoundImporter : Importer
{
    /// <summary>Everybody may use what is in this file.</summary>
    public const string Instruments = "instruments.json";

    public override string Folder => "sounds";

    public override IReadOnlyList<string> Code => [CodeFolder, EngineFolder + "/Sound/SoundFile.cs", EngineFolder + "/Sound/BitWriter.cs"];

    public override bool IsShared(string path) => path == Instruments;

    public override void Import(Unit unit)
    {
        foreach (var (name, sound) in Play(unit.Files))
        {
            unit.Results[$"sounds/{name}{SoundFile.Ending}"] = sound.ToBytes();
        }
    }

    /// <summary>All sounds of these scores.</summary>
    public static IEnumerable<(string Name, SoundFile Sound)> Play(IEnumerable<SourceFile> files) =>
        new ScoreReader(files).Read().Select(static score => (score.Name, Master.Play(score)));
}
