/*
 * Announces a race and takes the player into it. OnStart already asks to join, without warnings,
 * while the player reads. Join and the close button both end in OnClickBtnPlay, which opens the
 * board at once if JoinEvent is 1 and otherwise asks again, this time with warnings. UpdateUI
 * fills the sign and text of the race's kind, which are empty until then.
 */
namespace Lumaren.Game;

/// <summary>Tells of a new race. Whoever has read it takes part.</summary>
public sealed class EventRacingIntroController : OneScreen<EventRacingIntroController>
{
    private const float UntilInfo = 1;

    private readonly Icon icon = new((Picture?)null, 96);
    private readonly Label txtContent = Lettering.Heading.Write("");

    public PushButton btnPlay = null!;

    public override LiveEvent Event => EventRacingManager.Event;

    protected override bool CoversMap => true;

    [Template("Prefabs/UI/Map/UIEventRacingIntro")]
    internal static SceneObject Template()
    {
        var popup = new EventRacingIntroController();
        return new PopupScreen(popup, new Card("EventRacing/Event_name2", (980, 800), at: (0, -24))
        {
            new RaceStart(1.43f, at: (0, 126)),
            new EventClock(EventRacingManager.Event, at: (0, -74)).Times(1.16f),
            new Box("Kind", (900, 110), at: (0, -142))
            {
                new Row(20) { Align = Anchor.Centre },
                new Box("Sign", (110, 110)) { new Halo(110), popup.icon },
                new Box("Text", (0, 96)) { popup.txtContent, new FitText(720) },
            },
            new Caption("EventRacing/Village", Lettering.Body, (820, 60), at: (0, -222)),
            new PushButton("EventRacing/Join", size: (360, 100), at: (0, 34), anchor: Anchor.Bottom) { Name = "JoinRace", Tapped = popup.OnClickBtnPlay, PopsIn = true }.Into(out popup.btnPlay),
        });
    }

    /// <summary>Closing it joins, too.</summary>
    public override void OnClickBtnClose() => OnClickBtnPlay();

    /// <summary>
    /// A tap beside the card does nothing, so it can't skip the joining that the close button does.
    /// </summary>
    public override void OnClickBtnOutside() { }

    protected override void OnStart()
    {
        EventRacingManager.JoinGroup(showNoticeWarning: false, null);
        // At the first showing the rules open by themselves a second later. The mark is set right
        // away, so later showings leave them out.
        if (EventRacingManager.FirstTimeShowIntro == 0)
        {
            this.InvokeSafe(UIController.Instance.InitUIEventRacingInfo, UntilInfo);
            DataSyncUtils.ByItself(static () => EventRacingManager.FirstTimeShowIntro = 1);
        }
    }

    protected override void UpdateUI() => ShowKind();

    internal void ShowKind()
    {
        icon.Image.Picture = Pictures.Get(RaceKind.Icon);
        txtContent.SetTextI18n(RaceKind.Term);
    }

    /// <summary>Whoever waits for this screen waits for the board, too.</summary>
    private void OnClickBtnPlay()
    {
        if (EventRacingManager.JoinEvent == 1)
        {
            UIController.Instance.InitUIEventRacing(onHideCallBack);
            // Has to come before OnHide below, or this screen would still hold the callback it has
            // just passed to the board.
            onHideCallBack = null;
        }
        else
        {
            // The screen hides without waiting for the answer. The callback stays with it, and a
            // board opened by a late answer gets none. The lambda is static and so doesn't depend
            // on this closed screen.
            EventRacingManager.JoinGroup(showNoticeWarning: true, static () =>
            {
                // The player may be in a level by now.
                if (UIController.Instance.IsOnMap)
                {
                    UIController.Instance.InitUIEventRacing();
                }
            });
        }
        OnHide(true);
    }
}
