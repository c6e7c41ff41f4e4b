/*
 * Chooses a command by the shape of the arguments and returns its exit code: 0 for success, 1 when
 * Tell had errors to print, 2 when no command fits. The plain build comes last and takes exactly
 * two arguments.
 */
using Lumaren.Content;

if (args is ["dump", var content, var folder])
{
    PageDump.Write(content, folder);
    return 0;
}
// The slice at the end also matches nothing, so scale and moments may be left out.
if (args is ["preview", var figure, var skins, var animations, var picture, .. var sizes])
{
    return FigurePreview.Write($"content/figures/{figure}", skins, animations, picture, sizes);
}
if (args is ["listen", var scores, var waves])
{
    return Listening.Write("content/sounds", scores, waves);
}
if (args is ["pack", var news, var bundle])
{
    return Tell(Bundle.Pack(news, bundle));
}
if (args is not [var source, var output])
{
    Console.Error.WriteLine("""
        Content SOURCE OUTPUT        turns the folder content/ into what the game loads
        Content pack SOURCE FILE.zip packs a folder like content/ with newer art in it, for a server: pack winter hos4.zip
        Content dump OUTPUT FOLDER   writes the packed pictures as PNG files
        Content preview FIGURE SKINS ANIMATIONS PICTURE [SCALE] [MOMENTS]
                                     shows how figures move: preview people nurse WalkLeft,idle walk.png (or walk.apng)
        Content listen SCORES FOLDER writes sounds as WAV files: listen rewards /tmp/heard
        """);
    return 2;
}
// Held until the program returns, so the build and the printing of its errors both happen within
// this turn.
using var turn = OneAtATime.Wait(output);
return Tell(new ContentBuild(source, output, Importers.All).Run());

static int Tell(IReadOnlyList<string> errors)
{
    foreach (var error in errors)
    {
        Console.Error.WriteLine(error);
    }
    return errors.Count == 0 ? 0 : 1;
}
