namespace Lumaren.Game;

public sealed partial class LoadingScreen
{
    [Template("Prefabs/UI/Map/UIStart")]
    internal static SceneObject Template()
    {
        var screen = new LoadingScreen { _all = new Group { TakesTaps = false } };
        return new Box("LoadingScreen")
        {
            new Canvas { Layer = Layer.Effects, Order = 3 },
            screen,
            screen._all,
            new LoadingPicture(),
            new Caption("Lumaren", Lettering.Title with { Size = 96, Outline = 9 }, (900, 130), at: (0, -4), anchor: Anchor.Top),
            new Caption("", Lettering.Shout with { Size = 30 }, (1200, 48), at: (0, 104), anchor: Anchor.Bottom).Into(out screen.txtTips),
            new Box("Rim", (776, 40), at: (0, 62), anchor: Anchor.Bottom) { new Frame("ui/track", (60, 24)) { Colour = Palette.DeepTeal } },
            new ProgressBar(760, at: (0, 70), anchor: Anchor.Bottom).Into(out screen.progressBar),
            new Caption("", Lettering.Shout with { Size = 26 }, (400, 40), at: (0, 22), anchor: Anchor.Bottom).Into(out screen.txtPercent),
        };
    }
}
