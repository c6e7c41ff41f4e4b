namespace Lumaren.Game;

/// <summary>A place that is treated by taps. The script of its game says what each of them does.</summary>
public abstract class PointClickBase(CareSpot spot) : Component
{
    /// <summary>The largest places are as wide as that.</summary>
    private const float Reach = 1.1f;

    private readonly TapShape _tap = new(Outline.Circle(Reach));
    private CareWork _work = null!;

    public PointClick pointClick { get; } = spot.Kind;

    /// <summary>The first of three taps is done.</summary>
    public bool isStep1 { get; private set; }

    /// <summary>Only the last tap is left.</summary>
    public bool isClear { get; private set; }

    public bool isComplete { get; private set; }

    /// <summary>Hears taps while it is on, and shows where to tap.</summary>
    public SceneObject btnClick { get; private set; } = null!;

    /// <summary>What happens at each tap; nothing if the script does not know this place.</summary>
    internal abstract CareTap[] Taps { get; }

    /// <summary>Each thing that is done here, and what does it.</summary>
    private IEnumerable<(string Clip, string Tool)> Works => Taps.Select(static tap => tap.Clip).Distinct().Zip(spot.Tools.OfType<string>());

    /// <summary>It waits for a tap, and this would do what is needed.</summary>
    internal string? WantedTool => btnClick is { Active: true } ? ToolFor(Taps[Stage]) : null;

    private int Stage => (isStep1 ? 1 : 0) + (isClear ? 1 : 0);

    private static MiniGameManager Game => MiniGameManager.Instance!;

    private static TopbarMiniGameOld Bar => TopbarMiniGameOld.Instance!;

    /// <summary>The player has tapped here.</summary>
    public virtual void Action()
    {
        if (isComplete)
        {
            return;
        }
        AudioManager.Sound_tap_MiniGame();
        if (Taps.Length > 0)
        {
            var tap = Taps[Stage];
            Advance();
            btnClick.Active = false;
            _work.Play(tap.Clip);
            Game.Credit(tap.Credit);
            Bar.Mark(tap);
            Follow(tap, Taps.IndexOf(tap) + 1);
        }
    }

    /// <summary>The tool with which this place begins a step of the treatment, from 1; nothing if it has no part in it.</summary>
    internal string? ToolOf(int step)
    {
        var first = Array.FindIndex(Taps, tap => tap.Credit == step);
        // What only prepares a step belongs to it.
        while (first > 0 && Taps[first - 1].Credit == 0)
        {
            first--;
        }
        return first < 0 ? null : ToolFor(Taps[first]);
    }

    /// <summary>Its look stays when the place itself is done and gone.</summary>
    internal void Bind(CareLook look, CareDrawing drawing)
    {
        _work = new CareWork(look, comes: true, [.. Works.Select(work => (work.Clip, work.Tool, drawing.Rest(work.Tool) - spot.Place))]);
    }

    protected override void OnCreate()
    {
        _tap.Clicked = Action;
        btnClick = new SceneObject("Tap") { _tap, new Sprite(Pictures.Get("care/tap-here")) { Order = 30 } };
        Object.Add(btnClick);
        btnClick.Active = false;
        Object.Add(_work);
    }

    private string ToolFor(CareTap tap) => Works.First(work => work.Clip == tap.Clip).Tool;

    private void Advance()
    {
        if (Stage == Taps.Length - 1)
        {
            isComplete = true;
        }
        else if (Stage == Taps.Length - 2)
        {
            isClear = true;
        }
        else
        {
            isStep1 = true;
        }
    }

    private void Follow(CareTap tap, int stage)
    {
        if (tap.Refreshes)
        {
            Bar.Run(Bar.DeLayUpdate(After(tap.RefreshAfter)));
        }
        if (tap.BarMoves)
        {
            Bar.Run(Bar.DeLayanim(After(tap.BarAfter)));
        }
        if (tap.Hand > 0)
        {
            Game.SetHand(tap.Hand, After(tap.HandAfter));
        }
        if (tap.Ends)
        {
            Game.CheckEndGame(After(null));
        }
        if (isComplete)
        {
            Run(NextStep1(After(null)));
        }

        float After(int? other) => _work.Length(Taps[(other ?? (tap.After == 0 ? stage : tap.After)) - 1].Clip);
    }

    /// <summary>The place is done.</summary>
    private IEnumerator<Wait> NextStep1(float time)
    {
        yield return Wait.Seconds(time);
        Object.Active = false;
        Object.Destroy();
    }
}
