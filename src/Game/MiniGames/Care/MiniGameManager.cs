namespace Lumaren.Game;

/// <summary>Leads through a treatment by taps: a hand shows where, and all credits together win.</summary>
public sealed class MiniGameManager : OneInScene<MiniGameManager>
{
    private const float UntilHand = 0.5f;
    private const int HiddenPlaces = 3;

    private readonly PointingHand animHand = new();

    public MiniGameManager(CareDrawing drawing, IReadOnlyList<PointClickBase> points)
    {
        lstCLick = [.. Enumerable.Range(1, Steps + 1).Select(step => points.Where((_, i) => drawing.Spots[i].Lists.Contains(step)).ToArray())];
        lstPointRank = [.. points.SelectMany(static point => point.Taps.Where(static tap => tap.Credit > 0).Select(_ => point))];
        Stepin = lstPointRank.SelectMany(static point => point.Taps).Max(static tap => tap.Credit);
    }

    /// <summary>The most steps that a treatment has.</summary>
    public const int Steps = 4;

    /// <summary>One place for each credit that is needed.</summary>
    public IReadOnlyList<PointClickBase> lstPointRank { get; }

    /// <summary>The places of each step, in the order in which the hand shows them, and one more way for the hand alone.</summary>
    public IReadOnlyList<PointClickBase[]> lstCLick { get; }

    /// <summary>Credits of each step.</summary>
    public int[] stepComplete { get; } = new int[Steps];

    /// <summary>How many steps this treatment has.</summary>
    public int Stepin { get; }

    /// <summary>What each step begins with.</summary>
    public string[] Tools => [.. Enumerable.Range(1, Stepin).Select(step => lstPointRank.Select(point => point.ToolOf(step)).First(static tool => tool is not null)!)];

    /// <summary>The place that the hand shows.</summary>
    public PointClickBase? Wanted => lstPointRank.FirstOrDefault(static point => point.btnClick is { Active: true });

    public float Progress => (float)stepComplete.Sum() / lstPointRank.Count;

    /// <summary>A step comes forward.</summary>
    public void Credit(int step)
    {
        if (step > 0)
        {
            stepComplete[step - 1]++;
        }
    }

    /// <summary>The player reaches for a tool: it goes where it is wanted now, as after a tap there. Others stay where they are.</summary>
    public void Take(string tool) => lstPointRank.FirstOrDefault(point => point.WantedTool == tool)?.Action();

    /// <summary>Lets the hand lead through this list, from 1, after so many seconds.</summary>
    public void SetHand(int list, float time) => Run(SetActiveHandLst(list, time));

    /// <summary>Everything that was done until now may be all there is to do. Looks a second after the tool has finished.</summary>
    public void CheckEndGame(float time) => Run(EndGame(time + 1));

    /// <summary>Ends the treatment at once, for those who work on the game: they press End.</summary>
    public void CheatForQA()
    {
        PullPinGameController.Instance?.IsEnding = true;
        Run(Delay());

        static IEnumerator<Wait> Delay()
        {
            yield return Wait.Seconds(0.5f);
            AudioManager.Instance.StopAllMusic();
            UIController.Instance.InitUIGameWinMiniGame();
        }
    }

#if DEBUG
    protected override void OnFrame()
    {
        if (Keys.Pressed(Key.End) && WinMiniGameController.Instance is null && PullPinGameController.Instance is { IsEnding: false })
        {
            CheatForQA();
        }
    }
#endif

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.Add(animHand);
        animHand.Active = false;
    }

    protected override void OnEnable()
    {
        FixUIGame1();
        SetHand(1, UntilHand);
    }

    /// <summary>Shows where to tap next in this list: first everywhere once, then again from the beginning.</summary>
    private IEnumerator<Wait> SetActiveHandLst(int list, float time)
    {
        animHand.Active = false;
        yield return Wait.Seconds(time);
        var points = lstCLick[list - 1];
        if (points.Length == 0 || points[^1] is { isComplete: true, isClear: true })
        {
            yield break;
        }
        var isSecondRound = points[^1].isClear;
        if (Array.Find(points, point => !point.isComplete && (!point.isClear || isSecondRound)) is { } next)
        {
            next.btnClick.Active = true;
            animHand.Active = true;
            animHand.PointAt(next.Object.Position);
        }
    }

    private IEnumerator<Wait> EndGame(float time)
    {
        var isDone = stepComplete.Sum() == lstPointRank.Count;
        PullPinGameController.Instance?.IsEnding = isDone;
        yield return Wait.Seconds(time);
        AudioManager.Instance.StopAllMusic();
        if (isDone)
        {
            PullPinGameController.Instance?.GameWin();
        }
    }

    /// <summary>The second patient of the first game has more to be treated.</summary>
    private void FixUIGame1()
    {
        if (GameSetting.LevelMiniGame == 1 && GameSetting.RankMiniGame == 2)
        {
            Array.ForEach(lstCLick[0][..HiddenPlaces], static point => point.Object.Active = true);
        }
    }
}
