namespace Lumaren.Game;

/// <summary>
/// Chooses one boost for the whole level. Nothing is spent before the level begins; a boost whose time runs is chosen by itself.
/// </summary>
public sealed class BoostButton : Box
{
    private readonly LevelBoost _boost;
    private readonly string _location;
    private readonly ChunkyButton _button;
    private readonly AnimBoostGP _breath = new() { Enabled = false };
    private readonly Badge _count = new();
    private readonly Icon _check = new("ui/check", 44, at: (8, 8), anchor: Anchor.TopRight);
    private readonly Note _note = new("", 116, at: (0, -22), anchor: Anchor.Bottom);

    /// <param name="location">The screen it stands on, for the reports.</param>
    public BoostButton(LevelBoost boost, string location) : base(boost.Type.ToString(), (116, 116))
    {
        (_boost, _location) = (boost, location);
        _button = new ChunkyButton("Boost " + boost.Type, ButtonColour.Violet, (108, 108)) { Tapped = Choose };
        _button.Face.Add(new Icon(boost.Icon, 76) { _breath });
        _button.Face.Add(_count);
        _button.Face.Add(_check);
        Add(_button);
        Add(_note);
    }

    /// <summary>It was switched on here, and has not been paid for.</summary>
    public bool WasChosen { get; private set; }

    public BOOST_TYPE Type => _boost.Type;

    public bool IsLocked => !GameUtils.CheckUnlockFeature(_boost.Row.LevelUnlock);

    /// <summary>There is something to choose: what is free or was paid for before works anyway.</summary>
    private bool IsChoice => !_boost.IsFree && (!_boost.IsOn || WasChosen);

    public void SwitchOn()
    {
        if (!_boost.IsFree)
        {
            _boost.IsOn = WasChosen = true;
            Refresh();
        }
    }

    /// <summary>Takes the choice back.</summary>
    public void Forget()
    {
        if (WasChosen)
        {
            _boost.IsOn = WasChosen = false;
            Refresh();
        }
    }

    /// <summary>Pays for the boost, so that the level may use it.</summary>
    public void Spend()
    {
        if (WasChosen)
        {
            WasChosen = false;
            _boost.Spend();
        }
    }

    /// <summary>Shows whether the boost is chosen, and how many there are.</summary>
    public void Refresh()
    {
        var owned = DataManager.GetDataModel().currency.GetBoost(_boost.Type);
        _button.Colour = IsLocked ? ButtonColour.Off : _boost.IsOn ? ButtonColour.Green : ButtonColour.Violet;
        _check.Active = _breath.Enabled = _boost.IsOn;
        _count.Show(owned);
        _count.Active = !IsLocked && !_boost.IsOn;
        _note.Active = IsLocked || _boost.IsFree;
        if (IsLocked)
        {
            _note.Label.SetTextI18n("Level_short", I18nExtension.Number(_boost.Row.LevelUnlock));
        }
        else if (_boost.IsFree)
        {
            _note.Label.Text = GameUtils.GetShortTimeString(TimeUtils.CountTime(_boost.Until));
        }
        _note.Fit(116);
    }

    private void Choose()
    {
        if (IsLocked)
        {
            var text = I18nExtension.GetTextI18n("Unlock_boost", I18nExtension.Number(_boost.Row.LevelUnlock));
            UIController.Instance.ShowBubbleReward(
                BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, _button, _button.Position + new Vector2(0, 0.5f), strContent: text, sizeBubble: new(400, 100));
        }
        else if (IsChoice && GameUtils.CheckEnoughBoost(_boost.Type))
        {
            _boost.IsOn = WasChosen = !_boost.IsOn;
            Refresh();
            this.StopTweens(atEnd: true);
            LocalScale = new(_boost.IsOn ? 1.15f : 0.9f);
            this.ScaleTo(1, 0.25f).With(Ease.OutBack).OnRealTime();
        }
        else if (IsChoice)
        {
            UIController.Instance.InitUIBuyBoost(_boost.Type, _location);
        }
    }
}
