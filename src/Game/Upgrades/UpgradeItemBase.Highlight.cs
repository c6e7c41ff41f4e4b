namespace Lumaren.Game;

// How the screen points at what is best, and how a new rank is celebrated.
public abstract partial class UpgradeItemBase
{
    private const float TurnTime = 3;

    private float _turnTime;
    private bool _hasHand;

    /// <summary>Points at this item, or no longer.</summary>
    /// <param name="active">The ribbon says that it is the best.</param>
    /// <param name="highly">It shines, and ads can make it cheaper.</param>
    /// <param name="showHand">A hand taps its button; never beside that of a lesson.</param>
    public void ShowRecommend(bool active, bool highly, bool showHand)
    {
        isRecommend = active && highly;
        _hasHand = isRecommend && showHand && !TutorialManage.HoldsMap;
        _turnTime = 0;
        (objHand.Active, _light.Enabled) = (_hasHand, false);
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

    /// <summary>Hand and light take turns: together they would be too much for a card that is to be read.</summary>
    protected override void OnFrame()
    {
        if (isRecommend && (_turnTime += Clock.RealDelta) > TurnTime)
        {
            _turnTime = 0;
            _light.Enabled = !_light.Enabled;
            objHand.Active = _hasHand && !_light.Enabled;
        }
    }
}
