namespace Lumaren.Pack.Layouts;

/// <summary>For Windows and Linux: one folder with the program, and all the rest in "game".</summary>
internal static class FolderLayout
{
    private const string Rest = "game";

    public static IEnumerable<PackedFile> Of(PublishedGame game, IEnumerable<PackedFile> licences)
    {
        var separator = game.System.StartsWith("win-", StringComparison.Ordinal) ? '\\' : '/';
        return
        [
            new PackedFile(game.ProgramName, Starter.Above(game.Program, $"{Rest}{separator}Lumaren.dll"), isProgram: true),
            .. game.Files.Concat(licences).Select(static file => file.Below(Rest)),
        ];
    }
}
