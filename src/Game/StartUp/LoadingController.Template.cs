namespace Lumaren.Game;

public sealed partial class LoadingController
{
    [Template("Prefabs/UI/Map/UILoading")]
    internal static SceneObject Template()
    {
        var loading = new LoadingController { curtain = new Group() };
        var heart = new Box("Heart", (190, 190), at: (0, 70)) { new Icon("ui/emblem", 190), new Pulse() };
        return new Box("Loading")
        {
            new Canvas { Layer = Layer.Effects, Order = 2 },
            loading,
            loading.curtain,
            new TapArea(),
            new Image(Palette.DeepTeal),
            new Box("Rays", (2600, 2600), at: (0, 70)) { new Image("gift/rays") { Colour = Palette.Mint.WithOpacity(0.25f) }, new Wheel() },
            heart,
            new Caption("Loading", Lettering.Shout, (600, 70), at: (0, -90)),
            new Box("Tip", (900, 120), at: (0, 90), anchor: Anchor.Bottom)
            {
                new Caption("", Lettering.Body with { Colour = Palette.Paper }, (900, 110)).Into(out loading.txtTip),
            }.Into(out loading.tipRoot),
        };
    }

    [Sample("Prefabs/UI/Map/UILoading")]
    internal static void Sample(LoadingController loading) => loading.ShowTips(true);

    /// <summary>Beats like a heart.</summary>
    private sealed class Pulse : Component
    {
        protected override void OnEnable() => Object.ScaleTo(1.12f, 0.45f).With(Ease.InOutSine).Swing();
    }
}
