namespace Lumaren.Game;

public sealed partial class LoadingController
{
    [Template("Prefabs/UI/Map/UILoading")]
    internal static SceneObject Template()
    {
        var loading = new LoadingController { curtain = new Group() };
        return new Box("Loading")
        {
            new Canvas { Layer = Layer.Effects, Order = 2 },
            loading,
            loading.curtain,
            new TapArea(),
            new LoadingPicture(GameSetting.IDHospital),
            new Box("Tip", (1200, 48), at: (0, 104), anchor: Anchor.Bottom)
            {
                new Caption("", Lettering.Shout with { Size = 30 }, (1200, 48)).Into(out loading.txtTip),
            }.Into(out loading.tipRoot),
            new Caption("Loading", Lettering.Button, (600, 60), at: (0, 36), anchor: Anchor.Bottom),
        };
    }

    [Sample("Prefabs/UI/Map/UILoading")]
    internal static void Sample(LoadingController loading) => loading.ShowTips(true);
}
