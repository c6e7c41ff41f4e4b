namespace Lumaren.Game;

/// <summary>
/// A card that tells what a level is about. It closes behind its signs, which fly to their places above the ward; when they
/// have landed, the level begins.
/// </summary>
public abstract class LevelCard : PopWindowsBase
{
    private const float Flight = 0.35f;

    /// <summary>The ward is open, and the player sees what is asked for.</summary>
    private const int LastStep = 3;

    protected bool HasBegun { get; private set; }

    /// <param name="signs">Goal, limit and conditions, in the order of <see cref="UIGameplay.Signs"/>.</param>
    protected void Begin(params Icon[] signs)
    {
        HasBegun = true;
        GameSetting.rewardCoin = GameSetting.rewardGem = 0;
        AppAnalytics.TrackLevelStart(GameData.OnGetLevel(), LastStep);
        Analytics.TrackLevelBegun();
        ManagerHospital.Instance!.CountTimePlayLevel();
        UIController.Instance.InitUIGameplay();
        // The row below the counters makes room at once, and boosts land with the signs.
        UIGameplay.Instance!.AnimUseBoost();
        Run(FlyToBar(signs));
    }

    /// <summary>Festivals sit on the ribbon and hang from it, and from the lower edge.</summary>
    /// <returns>What hangs from that edge.</returns>
    protected static Box DecorateForFestival(Card card)
    {
        var foot = DecorEvent.Place("objLevelFoot", anchor: Anchor.Bottom);
        card.Add(DecorEvent.Place("objLevelLeft", (-Card.Padding, Ribbon.Height / 2), Anchor.TopLeft));
        card.Add(DecorEvent.Place("objLevelRight", (Card.Padding, -Ribbon.Height / 2), Anchor.TopRight));
        card.Add(foot);
        return foot;
    }

    private IEnumerator<Wait> FlyToBar(Icon[] signs)
    {
        var shown = signs.Zip(UIGameplay.Instance!.Signs).Where(static pair => pair.First.ActiveInScene).ToList();
        foreach (var (sign, place) in shown)
        {
            sign.MoveTo(Object);
            place.LocalScale = Vector2.Zero;
        }
        // What was chosen is paid for; nothing on the card answers any more.
        root!.Add(new Group { TakesTaps = false });
        root!.ScaleTo(0, 0.2f).With(Ease.InBack).OnRealTime();
        foreach (var sign in signs[..2])
        {
            sign.ScaleTo(1.35f, 0.2f).With(Ease.InCubic).OnRealTime();
        }
        yield return Wait.RealSeconds(0.2f);
        // They land together; one of them is enough to say so.
        Action? landed = StartGame;
        foreach (var (sign, place) in shown)
        {
            sign.ScaleTo(place.Size.X / sign.Size.X, Flight);
            EffectController.Instance.FlyObject(sign, place.Position, Flight, 0, landed);
            landed = null;
        }
    }

    private void StartGame()
    {
        EventDispatcher.instance.Dispatch(EventName.ScaleIcontyleTopbar);
        GameController.Instance?.PlayGame();
        OnHide(true);
    }
}
