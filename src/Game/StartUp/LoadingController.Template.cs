/*
 * Builds the curtain between scenes and hands the controller the parts that its loading and tip
 * code later fades, fills or hides.
 */
namespace Lumaren.Game;

public sealed partial class LoadingController
{
    [Template("Prefabs/UI/Map/UILoading")]
    internal static SceneObject Template()
    {
        // Made before the tree, so that the Into calls below can store the tip's parts in it.
        var loading = new LoadingController { curtain = new Group() };
        return new Box("Loading")
        {
            new Canvas { Layer = Layer.Effects, Order = 2 },
            loading,
            loading.curtain,
            new TapArea(),
            new LoadingPicture(GameSetting.IDHospital),
            new Box("Tip", (1062, 60), at: (0, 84), anchor: Anchor.Bottom)
            {
                new Frame("ui/tip", (80, 80)),
                new Caption("", Lettering.Heading with { Size = 30 }, (1000, 48)).Into(out loading.txtTip),
            }.Into(out loading.tipRoot),
            new Caption("Loading", Lettering.Button, (600, 60), at: (0, 16), anchor: Anchor.Bottom),
        };
    }

    /// <summary>
    /// The caption starts empty, so a tip must be chosen for it to show text.
    /// </summary>
    [Sample("Prefabs/UI/Map/UILoading")]
    internal static void Sample(LoadingController loading) => loading.ShowTips(true);
}
