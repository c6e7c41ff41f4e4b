namespace Lumaren.Content;

/// <summary>Configuration tables: one JSON object or array in each file.</summary>
internal sealed class TableImporter : Importer
{
    public override string Folder => "tables";

    public override void Import(Unit unit)
    {
        var file = unit.Files.Single();
        var table = JsonFile.Compact(file);
        unit.Results[file.Path] = table[0] is (byte)'{' or (byte)'['
            ? table
            : throw file.Error("a table is an object or an array");
    }
}
