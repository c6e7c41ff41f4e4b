namespace Lumaren.Game;

/// <summary>Praises whoever has played the last hospital to its end, and leads to the chooser.</summary>
public sealed class UICompleted : PopWindowsBase
{
    private const float UntilAnswer = 0.5f;

    public PushButton BtnCountinue = null!;

    protected override bool CoversMap => true;

    [Template("Prefabs/UI/Map/UICompleted")]
    internal static SceneObject Template()
    {
        var popup = new UICompleted { closeOutSide = false };
        return new PopupScreen(popup, new Card("Completed/Title", (700, 700), closes: false)
        {
            new SideFigure("proud", at: (0, -84)) { LocalScale = new(174) },
            new Caption("Completed/Content", Lettering.Heading, (620, 100), at: (0, -152)),
            new PushButton("Common/Continue", size: PushButton.Large, at: (0, 34), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnClose }
                .Into(out popup.BtnCountinue),
        });
    }

    public override void OnClickBtnClose()
    {
        // The chooser takes over; nothing else is shown on this visit.
        onHideCallBack = null;
        base.OnClickBtnClose();
        MapButtonController.Instance?.ClickBtnMap(idNewHos: GameSetting.IDHospital);
        TutorialManage.Instance?.InitStepTutorialMap(isMap: true, 21, null);
    }

    protected override void OnStart()
    {
        BtnCountinue.Active = false;
        this.InvokeSafe(() => BtnCountinue.Active = true, UntilAnswer);
    }
}
