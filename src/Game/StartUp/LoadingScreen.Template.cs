/*
 * Builds the start screen that OpenDownloads places under the UI controller, with the tip, bar and
 * percentage that the screen updates until it fades.
 */
namespace Lumaren.Game;

public sealed partial class LoadingScreen
{
    [Template("Prefabs/UI/Map/UIStart")]
    internal static SceneObject Template()
    {
        // The same group goes into the tree and into the field, since Fade works through the
        // field.
        var screen = new LoadingScreen { _all = new Group { TakesTaps = false } };
        // OnCreate writes to both captions, so Into must have set their fields by then.
        return new Box("LoadingScreen")
        {
            new Canvas { Layer = Layer.Effects, Order = 3 },
            screen,
            screen._all,
            new LoadingPicture(GameSetting.IDHospital),
            new Box("Strip", (1062, 116), at: (0, 16), anchor: Anchor.Bottom)
            {
                new Frame("ui/tip", (80, 80)),
                new Caption("", Lettering.Heading with { Size = 30 }, (1000, 48), at: (0, -12), anchor: Anchor.Top).Into(out screen.txtTips),
                new ProgressBar(700, at: (40, 22), anchor: Anchor.BottomLeft).Into(out screen.progressBar),
                new Caption("", Lettering.Heading with { Size = 24 }, (262, 40), at: (-30, 14), anchor: Anchor.BottomRight).Into(out screen.txtPercent),
            },
        };
    }
}
