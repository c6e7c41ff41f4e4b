/*
 * Builds a popup with a ticked postcard for each hospital and a single button that leads on.
 * OnStart hides that button for a moment, and OnClickBtnClose then closes the popup, asks the
 * map's buttons for the chooser and starts a lesson step. Both of these are skipped when their
 * instance is not there.
 */
namespace Lumaren.Game;

/// <summary>Praises whoever has played the last hospital to its end, and leads to the chooser.</summary>
public sealed class UICompleted : PopWindowsBase
{
    /// <summary>
    /// The delay that OnStart gives to InvokeSafe before the button comes back.
    /// </summary>
    private const float UntilAnswer = 0.5f;

    /// <summary>The nurse has the left side.</summary>
    private const float CardPlace = 170;

    public PushButton BtnCountinue = null!;

    protected override bool CoversMap => true;

    [Template("Prefabs/UI/Map/UICompleted")]
    internal static SceneObject Template()
    {
        var popup = new UICompleted { closeOutSide = false };
        var journey = new Box("Journey", (0, 0), at: (0, 116)) { new Row(16) { Align = Anchor.Centre } };
        // Hospitals count from 1, and the number picks the picture, so each one up to
        // MapScene.Count needs its art under hospitals/hospital-n.
        for (var hospital = 1; hospital <= MapScene.Count; hospital++)
        {
            journey.Add(new Box("Postcard", (212, 168))
            {
                new Image($"hospitals/hospital-{hospital}") { KeepShape = true },
                new Icon("season/tick", 56, at: (0, -26), anchor: Anchor.Bottom),
            });
        }
        return new PopupScreen(popup, new Box("Panel")
        {
            new Box("Rays", (1500, 1500), at: (CardPlace, 60)) { new Image("gift/rays") { Colour = Colour.White.WithOpacity(0.45f) }, new Wheel() },
            new SideFigure("win", at: (-560, -330)),
            new Card("Completed/Title", (980, 620), closes: false, at: (CardPlace, 0))
            {
                journey,
                new Caption("Completed/Content", Lettering.Heading, (860, 100), at: (0, -76)),
                new PushButton("Common/Continue", size: PushButton.Large, at: (0, 38), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnClose }
                    .Into(out popup.BtnCountinue),
            },
        }, Veil.Night);
    }

    public override void OnClickBtnClose()
    {
        // The chooser takes over; nothing else is shown on this visit.
        onHideCallBack = null;
        // The callback has to be cleared before this call, or hiding could still set off what was
        // waiting for the popup to close.
        base.OnClickBtnClose();
        // Hands over the current hospital as the one to be pointed out in the chooser.
        MapButtonController.Instance?.ClickBtnMap(idNewHos: GameSetting.IDHospital);
        TutorialManage.Instance?.InitStepTutorialMap(isMap: true, 21, null);
    }

    protected override void OnStart()
    {
        BtnCountinue.Active = false;
        this.InvokeSafe(() => BtnCountinue.Active = true, UntilAnswer);
    }
}
