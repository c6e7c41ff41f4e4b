namespace Lumaren.Content;

/// <summary>
/// Turns the files of one folder of content/ into what the game loads. To add a kind of content, write an importer and
/// name it in <see cref="Importers"/>. Importers run side by side, so they keep no state.
/// </summary>
public abstract class Importer
{
    /// <summary>The folder of content/ that it reads, with everything below.</summary>
    public abstract string Folder { get; }

    /// <summary>
    /// Folders and files of code, seen from this tool, that shape the results. When they change, the results are made anew.
    /// </summary>
    public virtual IReadOnlyList<string> Code => [CodeFolder, "Importing", "Drawing", "Packing"];

    /// <summary>What the engine reads, it often also writes.</summary>
    protected static string EngineFolder => "../../src/Engine";

    /// <summary>Each importer has its code in a folder of the same name: "Rooms" for rooms/.</summary>
    protected string CodeFolder => char.ToUpperInvariant(Folder[0]) + Folder[1..];

    /// <summary>
    /// Files with the same answer are imported together, and again when one of them changes. Usually they share their name up
    /// to the first dot: people.svg and people.animations.json are both "people".
    /// </summary>
    /// <param name="path">The path below <see cref="Folder"/>.</param>
    public virtual string UnitOf(string path)
    {
        var name = path.LastIndexOf('/') + 1;
        var dot = path.IndexOf('.', name);
        return dot < 0 ? path : path[..dot];
    }

    /// <summary>The files of each unit, by its name.</summary>
    /// <param name="paths">All paths below <see cref="Folder"/>.</param>
    public virtual ILookup<string, string> Units(IReadOnlyList<string> paths)
    {
        var shared = paths.Where(IsShared).ToList();
        return paths.Where(path => !IsShared(path)).GroupBy(UnitOf)
            .SelectMany(group => group.Concat(shared), static (group, path) => (group.Key, Path: path))
            .ToLookup(static item => item.Key, static item => item.Path);
    }

    /// <summary>Whether all units get this file with their own.</summary>
    /// <param name="path">The path below <see cref="Folder"/>.</param>
    public virtual bool IsShared(string path) => false;

    /// <summary>
    /// Adds the results to the unit. Whatever is wrong in a file is thrown as an
    /// <see cref="SourceFile.Error(string, int, int)"/> of this file.
    /// </summary>
    public abstract void Import(Unit unit);
}
