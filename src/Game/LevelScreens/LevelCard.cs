namespace Lumaren.Game;

/// <summary>
/// A card that tells what a level is about. It closes behind the icons of goal and limit, which fly to their places above the
/// ward; when they have landed, the level begins.
/// </summary>
public abstract class LevelCard : PopWindowsBase
{
    private const float Flight = 0.35f;

    protected bool HasBegun { get; private set; }

    protected void Begin(Icon goal, Icon limit)
    {
        HasBegun = true;
        GameSetting.collectedKey = GameSetting.rewardCoin = GameSetting.rewardGem = 0;
        UIController.Instance.InitUIGameplay();
        Run(FlyToBar(goal, limit));
    }

    private IEnumerator<Wait> FlyToBar(Icon goal, Icon limit)
    {
        var hud = UIGameplay.Instance!;
        goal.MoveTo(Object);
        limit.MoveTo(Object);
        // What was chosen is paid for; nothing on the card answers any more.
        root!.Add(new Group { TakesTaps = false });
        root!.ScaleTo(0, 0.2f).With(Ease.InBack).OnRealTime();
        yield return Wait.RealSeconds(0.2f);
        Fly(limit, hud.txtInfor.Icon, null);
        Fly(goal, hud.progressBar.Icon, StartGame);
    }

    private static void Fly(Icon icon, Icon place, Action? landed)
    {
        icon.ScaleTo(1, Flight);
        EffectController.Instance.FlyObject(icon, place.Position, Flight, 0, landed);
    }

    private void StartGame()
    {
        EventDispatcher.instance.Dispatch(EventName.ScaleIcontyleTopbar);
        GameController.Instance?.PlayGame();
        OnHide(true);
    }
}
