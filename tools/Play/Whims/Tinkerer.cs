/*
 * Plays one random deed per call of FollowWhim on a game that Open has set up. Each deed is noted
 * before it is done, so that the notes still name it if it throws. After the deed the game may run
 * on a little, is opened anew if it is closing, and has its boosts checked. Every choice comes
 * from the one Random, so a draw added or moved anywhere changes all that follows for the same
 * seed.
 */
using Lumaren.Play.Lives;

namespace Lumaren.Play.Whims;

/// <summary>Somebody who does whatever comes to his mind, wherever something answers.</summary>
internal sealed partial class Tinkerer : IDisposable
{
    private const int RememberedDeeds = 25;
    private const int Hour = 3600;

    private static readonly (int Width, int Height)[] s_windows = [(1280, 720), (640, 360), (1024, 768), (2560, 1080), (800, 1000)];

    private readonly Life _life;
    private readonly Random _chance;
    private readonly Queue<string> _deeds = [];
    private HeadlessGame _game = null!;
    private Hand _hand = null!;
    private PaidBoosts _boosts = null!;
    /// <summary>
    /// The screen that was in front at the last whim; only another one counts as just opened.
    /// </summary>
    private PopWindowsBase? _front;

    public Tinkerer(Life life, Random chance)
    {
        (_life, _chance) = (life, chance);
        // Comes first, because it fills the game, the hand and the watch over the boosts, which
        // are null until then.
        Open();
        Shuffle();
        GameStart.OpenDownloads();
    }

    /// <summary>What he has done last.</summary>
    public IReadOnlyCollection<string> Deeds => _deeds;

    /// <summary>
    /// Closes the game that is open now; earlier ones were closed when they were started again. The
    /// life belongs to the caller.
    /// </summary>
    public void Dispose() => _life.CloseGame(_game);

    /// <summary>Does something, and waits for a moment or not at all. Lists that have just opened are the first to be tried.</summary>
    public void FollowWhim()
    {
        if (Hand.Top is { } screen && screen != _front && _chance.Next(3) == 0)
        {
            Note("drags the lists of " + screen.Object.Name);
            _hand.DragLists(screen);
        }
        _front = Hand.Top;
        // The bounds add up, so each case has the difference to the one before: 50 in 100 for a
        // click, 10 for what he is asked, 15 for a drag, 7 for the wheel, 10 for Escape, 3 for the
        // window, 1 for a day and 4 for waiting.
        switch (_chance.Next(100))
        {
            case < 50:
                var button = SomethingToClick();
                Note("clicks " + (button?.Object.Name ?? "beside everything"));
                // Without a button the tap lands anywhere in the window.
                _game.TapAt(PlaceOf(button));
                break;
            case < 60:
                Note("does what he is asked");
                _hand.Tap();
                break;
            case < 75:
                var thing = SomethingToClick();
                Note("drags " + thing?.Object.Name);
                _hand.Drag(PlaceOf(thing), Somewhere());
                break;
            case < 82:
                Note("turns the wheel");
                // The upper bound is left out, so the wheel turns by -5 to 5, and sometimes by 0.
                _game.World.Input.Post(new PointerEvent(PointerAction.Wheel, PlaceOf(SomethingToClick()), _chance.Next(-5, 6)));
                break;
            case < 92:
                Note("presses Escape");
                _game.Press(Key.Back);
                break;
            case < 95:
                var (width, height) = s_windows[_chance.Next(s_windows.Length)];
                Note($"makes the window {width} x {height}");
                _game.World.Resize(width, height);
                break;
            case < 96:
                Note("lets a day pass");
                // A day goes by in 24 steps of an hour rather than in a single one.
                for (var hour = 0; hour < 24; hour++)
                {
                    _game.World.Step(Hour);
                }
                break;
            default:
                Note("waits");
                _game.Run(_chance.Next(5));
                break;
        }
        // Three times in four the next whim follows without a wait.
        _game.Run(_chance.Next(4) == 0 ? _chance.NextDouble() : 0);
        // Escape or a tap may have led out of the game. The same life is opened again, but not
        // shuffled, so purse and lessons stay as the life has them.
        if (_game.World.IsClosing)
        {
            Note("starts the game again");
            _life.CloseGame(_game);
            Open();
            GameStart.OpenDownloads();
        }
        _boosts.Look();
    }

    private void Open()
    {
        _game = _life.OpenGame(new VillageAds());
        _hand = new(_game);
        // Made anew with each game, so that its counts begin with the stock of the game just
        // opened.
        _boosts = new();
        APIServerManager.Social = new SignInCard.Service();
        GDPRController.Service = new ConsentCard.Service();
        SupportChat.Service = new HelpBook.Service();
    }

    /// <summary>Some players are rich, some are about to get a gift, and each has missed other lessons.</summary>
    private void Shuffle()
    {
        var purse = DataManager.GetDataModel().currency;
        // Leaves him 0 to 2 smiles short of the goal, so that the gift is there or close.
        purse.TotalSmiles = BoxGoals.Smiles - _chance.Next(3);
        if (_chance.Next(2) == 0)
        {
            DataManager.Instance.GetDataWorldmap(1).AddCoin(_chance.Next(20_000), false);
            purse.CurrentGem = _chance.Next(500);
        }
        IEnumerable<DataTutorial> ward = TableReader.Read<List<DataTutorialGamePlay>>("Tutorials" + GameSetting.IDHospital);
        // Each lesson of this hospital and of the map is drawn for by itself, so about half of
        // them are set to 0.
        foreach (var lesson in ward.Concat(TableReader.Read<List<DataTutorialMap>>("TutorialsMap")).Where(_ => _chance.Next(2) == 0))
        {
            TutorialManage.SetTutorial(lesson.KeySaveTut, 0);
        }
    }

    /// <summary>A button in front as a rule, but everything else can be clicked, too.</summary>
    private TapTarget? SomethingToClick()
    {
        // With no screen in front, the buttons of the map take its place; where there is no map
        // either, every target that answers is a candidate.
        var front = Hand.Top?.Object ?? (GameUtils.InSceneMap() ? MapButtonController.Instance?.Object : null);
        var targets = (front is null || _chance.Next(4) == 0 ? _game.World.Roots.SelectMany(static root => root.FindAll<TapTarget>()) : front.FindAll<Button>())
            .Where(static target => target is { IsOn: true, Interactable: true }).ToArray();
        // Nothing to click is no failure: PlaceOf turns null into a random place.
        return targets.Length > 0 ? targets[_chance.Next(targets.Length)] : null;
    }

    /// <summary>What lies partly beside the window is touched at its rim.</summary>
    private Vector2 PlaceOf(TapTarget? target) =>
        target is null ? Somewhere() : Vector2.Clamp(_game.World.Camera.ToWindow(target.Object.Position), Vector2.Zero, _game.World.Camera.Window - Vector2.One);

    private Vector2 Somewhere() => new Vector2(_chance.NextSingle(), _chance.NextSingle()) * _game.World.Camera.Window;

    private void Note(string deed)
    {
        _deeds.Enqueue(deed);
        // One goes out for each that comes in beyond 25, so the oldest deed is the one forgotten.
        if (_deeds.Count > RememberedDeeds)
        {
            _deeds.Dequeue();
        }
    }
}
