/*
 * Builds the note about unsaved progress at the top of the screen, with a group that lets taps
 * through and that Show later fades in and out before the whole object is destroyed.
 */
namespace Lumaren.Game;

public sealed partial class NotKeptNote
{
    [Template("Prefabs/UI/UINotKept")]
    internal static SceneObject Template()
    {
        var note = new NotKeptNote { _all = new Group { TakesTaps = false } };
        return new Box("NotKeptNote")
        {
            new Canvas { Layer = Layer.Effects, Order = 4 },
            note,
            note._all,
            new Box("Paper", (800, 96), at: (0, -116), anchor: Anchor.Top)
            {
                new Frame("ui/tip", (80, 80)),
                new Icon("ui/info", 60, at: (52, 0), anchor: Anchor.Left),
                new Caption("Warning/Not_kept", Lettering.Body, (620, 76), at: (46, 0)),
            },
        };
    }
}
