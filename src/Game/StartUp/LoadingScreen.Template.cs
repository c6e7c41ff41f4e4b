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
            new Box("Name", (540, 166), at: (0, -8), anchor: Anchor.Top) { new Image("titles/en/Start/Name") { KeepShape = true } },
            new Caption("", Lettering.Shout with { Size = 30 }, (1200, 48), at: (0, 104), anchor: Anchor.Bottom).Into(out screen.txtTips),
            new Box("Rim", (776, 40), at: (0, 62), anchor: Anchor.Bottom) { new Frame("ui/track", (60, 24)) { Colour = Palette.DeepTeal } },
            new ProgressBar(760, at: (0, 70), anchor: Anchor.Bottom).Into(out screen.progressBar),
            new Caption("", Lettering.Shout with { Size = 26 }, (400, 40), at: (0, 22), anchor: Anchor.Bottom).Into(out screen.txtPercent),
        };
    }
}
