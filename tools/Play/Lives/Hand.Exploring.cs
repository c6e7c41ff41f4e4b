namespace Lumaren.Play.Lives;

// What somebody taps who looks at everything: into levels and out of them, and whatever asks to be tapped.
internal sealed partial class Hand
{
    private readonly HashSet<SceneObject> _followed = [];
    private SceneObject? _scrolledTo;

    /// <summary>Follows dots, spends what he has and plays on, instead of closing whatever opens.</summary>
    public bool Explores { get; init; }

    /// <summary>Mini-games that he has tried already; the others attract him.</summary>
    public HashSet<string> Tried { get; init; } = [];

    /// <summary>Something on a screen, or on the map, that has a dot and was not followed since he came.</summary>
    /// <param name="place">Where he looks.</param>
    /// <param name="isDull">What doesn't attract him.</param>
    public SceneObject? NextDot(SceneObject place, Predicate<SceneObject>? isDull = null)
    {
        var dotted = Dots(place).Select(static dot => dot.Parent!).FirstOrDefault(each => !_followed.Contains(each) && isDull?.Invoke(each) != true);
        if (dotted is not null)
        {
            _followed.Add(dotted);
        }
        return dotted;
    }

    /// <summary>Dots are worth another look after the next level.</summary>
    public void ForgetDots() => _followed.Clear();

    /// <returns>False if the screen only wants to be closed.</returns>
    private bool Explore(PopWindowsBase screen)
    {
        var next = screen switch
        {
            GameWinController or GameLoseController => WayOn(screen),
            SellectLevel card => card.btnPlay,
            GoalController goal => goal.btnPlay.Object,
            UpgradeController upgrades => NextUpgrade(upgrades) ?? upgrades.btnPlay,
            UIInfoMinigame offer => offer.btnPlay.Object,
            SelectMiniGameController chooser => NextGame(chooser) ?? chooser.btnClose!.Object,
            AchievementController { claimingReward: true } => screen.Object,
            AchievementController => Claim(screen) ?? NextDecoration(screen) ?? NextDot(screen.Object) ?? screen.btnClose!.Object,
            Mailbox => null,
            _ => Claim(screen),
        };
        if (next is null)
        {
            return false;
        }
        if (next != screen.Object && IsInSight(next))
        {
            Tap(next);
        }
        return true;
    }

    /// <summary>Scrolls to it first, where there is a list around it.</summary>
    private bool IsInSight(SceneObject thing)
    {
        if (_scrolledTo == thing || !ScrollTo(thing))
        {
            return true;
        }
        _scrolledTo = thing;
        return false;
    }

    private static IEnumerable<Dot> Dots(SceneObject place) =>
        place.Children.Where(static child => child.Active).SelectMany(static child => child is Dot dot ? [dot] : Dots(child));

    /// <summary>Whoever has tried a mini-game leaves it as soon as he can, with what it has brought.</summary>
    private static SceneObject? Claim(PopWindowsBase screen) =>
        Buttons(screen).FirstOrDefault(static button => button.Name is "Common/Claim" or "MiniGame/Leave")
        ?? Buttons(screen).FirstOrDefault(static button => button.Name == "Claim");

    private static SceneObject? NextDecoration(PopWindowsBase screen) =>
        Buttons(screen).FirstOrDefault(static button => button.Colour == ButtonColour.Green && button.Name.StartsWith("Decorate", StringComparison.Ordinal));

    /// <summary>What the screen points at, as long as he can pay.</summary>
    private static PushButton? NextUpgrade(UpgradeController upgrades) =>
        upgrades.currentHighlyRecommededItem is { btnUpgrade: { ActiveInScene: true, Colour: not ButtonColour.Off } button } ? button : null;

    private SceneObject? NextGame(SelectMiniGameController chooser)
    {
        var play = Buttons(chooser).FirstOrDefault(static button => button.Colour == ButtonColour.Green && button.Name.StartsWith("Play", StringComparison.Ordinal));
        return play is not null && Tried.Add(KindOf(play)) ? play : NextDot(chooser.Object);
    }

    /// <summary>"PlayRunner", or "Play12" of a kind that the level belongs to.</summary>
    private static string KindOf(PushButton play) =>
        GameConfigManager.Instance.tableGamePullPin.datas.Find(row => play.Name == "Play" + GameSetting.GetExactFormat(row.Level)) is { } row ? "kind " + GameSetting.GetExactFormat(row.ModePin) : play.Name;

    private static IEnumerable<PushButton> Buttons(PopWindowsBase screen) =>
        screen.Object.FindAll<Button>().Select(static button => button.Object).OfType<PushButton>().Where(static button => button.ActiveInScene);
}
