namespace Lumaren.Game;

/// <summary>Asks before a running level is given up. Mostly a life goes with it, and a heart breaks on the screen.</summary>
public abstract class LeavingController : PopWindowsBase
{
    private const float UntilLeft = 2;

    private static readonly (float, float) s_button = (230, 84);

    public Button btnCancel = null!;
    public Button btnQuit = null!;
    public BreakingHeart animHeart = null!;

    /// <summary>The question.</summary>
    public Label txtContent = null!;

    private bool _isLeaving;
    private bool _hasWarned;

    /// <summary>Events and mini-games have lives of their own.</summary>
    protected abstract bool CostsLife { get; }

    /// <summary>Whoever cannot lose lives for a while keeps this one, too.</summary>
    protected bool TakesLife => CostsLife && !HeartController.CheckHasTimeInfinity();

    public override void OnClickBtnOutside()
    {
        if (!_isLeaving)
        {
            base.OnClickBtnOutside();
        }
    }

    public override void OnBackKey()
    {
        if (!_isLeaving)
        {
            OnHide(false);
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowPause(false);
    }

    protected override void OnDisable()
    {
        ShowPause(true);
        base.OnDisable();
    }

    protected override void UpdateUI()
    {
        if (LevelBoost.IsAnyPaid)
        {
            txtContent.Term = TakesLife ? "Level/QuitBoosts" : "Level/QuitBoostsFree";
        }
        else if (!TakesLife)
        {
            txtContent.Term = "Level/QuitFree";
        }
    }

    /// <summary>Takes the ward away.</summary>
    protected abstract void Leave();

    protected static PopupScreen Make(LeavingController popup, string title, string question, string leave) => new(popup, new Box("Panel")
    {
        new SideFigure("sorry", at: (-364, -330)),
        // So high that a second click on its buttons does not open it anew: there is no "Leave" and no "Restart" of the pause behind them.
        new Card(title, (560, 560), closes: false, at: (110, 90))
        {
            new BreakingHeart(at: (0, 122)).Into(out popup.animHeart),
            new Caption(question, Lettering.Heading, (500, 160), at: (0, -60)).Into(out popup.txtContent),
            new PushButton(leave, ButtonColour.Coral, size: s_button, at: (-125, 36), anchor: Anchor.Bottom) { Tapped = () => popup.OnClickBtnQuit() }.Into(out popup.btnQuit),
            new PushButton("Level/KeepPlaying", size: s_button, at: (125, 36), anchor: Anchor.Bottom) { Tapped = () => popup.OnHide(false) }.Into(out popup.btnCancel),
        },
    });

    /// <summary>The pause waits unseen until its question is answered.</summary>
    private static void ShowPause(bool isSeen)
    {
        if (UIController.Instance.GetActiveUIPopup(UIController.PausePopup) is not { } pause || pause.Object.Get<Group>() is not { } look)
        {
            return;
        }
        pause.Object.StopTweens(atEnd: true);
        if (isSeen)
        {
            look.FadeTo(1, 0.12f).With(Ease.Linear).OnRealTime();
        }
        else
        {
            Afterimage.Leave(pause.uiCanvas);
            look.Opacity = 0;
        }
    }

    /// <summary>The player has made up his mind.</summary>
    protected virtual void OnClickBtnQuit()
    {
        if (!_hasWarned && EventRacingManager.CanPlayEvent() && EventRacingManager.score >= 1)
        {
            _hasWarned = true;
            UIController.Instance.InitUIWarningEventRacing(OnClickBtnQuit);
            return;
        }
        _isLeaving = true;
        btnCancel.Interactable = btnQuit.Interactable = false;
        GameSetting.SetLevelLose();
        Deeds.LevelLost();
        UIController.Instance.DestroyUIPopup(UIController.PausePopup);
        Run(BreakHeart());
    }

    private IEnumerator<Wait> BreakHeart()
    {
        // On the map nobody knows any more what was played.
        var takesLife = TakesLife;
        if (takesLife)
        {
            animHeart.Break();
            yield return Wait.Seconds(UntilLeft);
        }
        // He may have left the window, too, and comes back to another ward.
        GameController.Instance!.GiveLifeBack();
        Leave();
        if (takesLife)
        {
            HeartController.MinusHeart(raiseEvents: true);
        }
        OnHide(true);
    }
}
