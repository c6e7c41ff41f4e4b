namespace Lumaren.Game;

// How the screen points at what is best, and how a new rank is celebrated.
public abstract partial class UpgradeItemBase
{
    private const float HandTime = 3;

    private float _handTime;
    private bool _hasHand;

    /// <summary>Points at this item, or no longer.</summary>
    /// <param name="active">The ribbon says that it is the best.</param>
    /// <param name="highly">It shines, and ads can make it cheaper.</param>
    /// <param name="showHand">A hand taps its button; never beside that of a lesson.</param>
    public void ShowRecommend(bool active, bool highly, bool showHand)
    {
        isRecommend = active && highly;
        _hasHand = isRecommend && showHand && !TutorialManage.HoldsMap;
        _handTime = 0;
        objHand.Active = _hasHand;
        OnSetUI();
    }

    /// <summary>A new rank: the thing pops, sparks fly, and the next best is looked for.</summary>
    public virtual void CompleteUpgrade()
    {
        objIcon.StopTweens();
        objIcon.LocalScale = Vector2.One;
        EffectController.Instance.InsEffect(EffectInit.Upgraded(), objIcon.Position, 1, Object);
        new Sequence(objIcon).Append(objIcon.ScaleTo(1.25f, 0.2f).After(0.15f).With(Ease.Linear)).Call(AudioManager.Sound_Upgrade_Item)
            .Append(objIcon.ScaleTo(1, 0.2f).With(Ease.Linear));
        UpgradeController.Instance?.CheckShowRecommend(false);
        Analytics.TrackUpgrade(isComplete: true, ("IDItem", Words.Digits(id)), ("LevelUpgrade", Words.Digits(currentRank)));
        if (EventWeekLyManager.CanShowEvent())
        {
            Analytics.TrackUpgradeInEventWeekly(id, currentRank);
        }
    }

    /// <summary>The hand comes and goes.</summary>
    protected override void OnFrame()
    {
        if (_hasHand && (_handTime += Clock.RealDelta) > HandTime)
        {
            _handTime = 0;
            objHand.Active = !objHand.Active;
        }
    }
}
