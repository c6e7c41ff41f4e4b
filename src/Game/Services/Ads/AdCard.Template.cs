/*
 * Builds the advertisement's scene tree around one AdCard, made first because each Into stores a
 * part in its fields and both buttons call its Close. The captions stay empty until Show fills
 * them. Claim and the cross share one handler, since Close judges by the time left, not by the
 * button.
 */
namespace Lumaren.Game;

public sealed partial class AdCard
{
    [Template("Prefabs/UI/Map/UIAdCard")]
    internal static SceneObject Template()
    {
        var ad = new AdCard();
        return new Box("Ad")
        {
            // Above the curtain: the next scene loads behind it.
            new Canvas { Layer = Layer.Effects, Order = 3 },
            new Group(),
            ad,
            new TapArea(),
            new Veil(Veil.Night),
            new Card(null, (980, 760), closes: false)
            {
                new Box("Picture", (900, 520), at: (0, -40), anchor: Anchor.Top) { new Image("ads/cocoa") }.Into(out ad.imgAd),
                new Caption("", Lettering.Heading, (880, 64), at: (0, 118), anchor: Anchor.Bottom).Into(out ad.txtAd),
                new Caption("", Lettering.Body, (700, 44), at: (0, 54), anchor: Anchor.Bottom).Into(out ad.txtTime),
                new PushButton("Common/Claim", at: (0, 24), anchor: Anchor.Bottom) { Tapped = ad.Close }.Into(out ad.btnClaim),
                new RoundButton("ui/close-white", ButtonColour.Coral, at: (20, 41), anchor: Anchor.TopRight) { Tapped = ad.Close }
                    .Into(out ad.btnClose),
            },
        };
    }

    /// <summary>
    /// The callback does nothing but must not be null, because IsOver takes a null one for an ad
    /// already closed.
    /// </summary>
    [Sample("Prefabs/UI/Map/UIAdCard")]
    internal static void Sample(AdCard ad) => ad.Show(pays: true, static _ => { });
}
