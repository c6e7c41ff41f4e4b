namespace Lumaren.Game;

/// <summary>
/// Fills the road: at even distances something comes, never twice in a row on the same lane. How much of each kind a run holds
/// is settled at its start, and neither obstacles nor gifts come in crowds.
/// </summary>
public sealed class SpawnItemMinigameRun : OneInScene<SpawnItemMinigameRun>
{
    private const float StepTime = 0.02f;

    /// <summary>The last stretch stays free.</summary>
    private const float FreeAtEnd = 3;

    private readonly Dictionary<RunnerShare, float> _quotas = [];
    private readonly Dictionary<RunnerShare, int> _spawned = [];
    private float _untilNext;
    private int _lastLane;
    private int countDie;
    private int countReward;

    /// <summary>What the first lesson speaks of.</summary>
    public SceneObject? itemTutDie { get; private set; }

    public SceneObject? itemTutReward { get; private set; }

    /// <summary>Everything that has come in this run.</summary>
    public List<ItemSpawn> lstItemSpawn { get; } = [];

    private static MiniGameRunController Game => MiniGameRunController.Instance!;

    private static ItemMiniGameRun Data => Game.data;

    /// <summary>A new run begins on an empty road.</summary>
    public void RestartGame()
    {
        (_lastLane, countDie, countReward) = (0, 0, 0);
        lstItemSpawn.Clear();
        _spawned.Clear();
        var places = Game.totalTimeWin / Game.durationSpawnItem / 100;
        _quotas[RunnerShare.Obstacle] = Data.percentDie * places;
        _quotas[RunnerShare.Point] = Data.percentPoint * places;
        _quotas[RunnerShare.Gem] = Data.percentGem * places;
        _quotas[RunnerShare.Coin] = Data.percentCoin * places;
        _quotas[RunnerShare.Boost] = Data.percentBoostGP * places;
        _quotas[RunnerShare.Shield] = Data.percentBoostMiniGame * places;
    }

    /// <summary>Clears the road: of everything, or only of what stands in the way.</summary>
    public void Clear(bool onlyObstacles)
    {
        foreach (var item in lstItemSpawn.Where(item => item.Exists() && (onlyObstacles ? item.IsObstacle : !item.IsTaken)))
        {
            item.Object.Destroy();
        }
    }

    /// <summary>The first lesson needs something to avoid before the sledge, and something to take beside it.</summary>
    public void ShowExamples()
    {
        const float InSight = 6;
        itemTutDie = Place(ItemSpawn.Make(RunnerItem.All[0], 2, RunnerItem.All[0].Picture, size: 1).At(InSight, RunnerRoad.Lane(2)));
        itemTutDie.Add(new SceneObject("Sign") { new Sprite(Pictures.Get("runner/keep-clear")) { Order = RunnerRoad.Order + 1 } });
        itemTutReward = Place(ItemSpawn.Make(RunnerItem.All[1], 1).At(InSight + 3, RunnerRoad.Lane(1)));
        itemTutReward.Add(new SceneObject("Sign") { new Sprite(Pictures.Get("runner/take")) { Order = RunnerRoad.Order + 1 } });
    }

    protected override void OnStart()
    {
        _untilNext = Game.durationSpawnItem;
        Run(Spawn());
    }

    private IEnumerator<Wait> Spawn()
    {
        while (true)
        {
            yield return Wait.Physics;
            // Nothing comes in the way of the first lesson.
            if (Game.IsStill || Game.timeplay + FreeAtEnd >= Game.totalTimeWin || !MiniGameRunController.IsTaught)
            {
                continue;
            }
            _untilNext -= StepTime;
            if (_untilNext <= 0)
            {
                _untilNext = Game.durationSpawnItem;
                SpawnItem();
            }
        }
    }

    private void SpawnItem()
    {
        var lane = Chance.Range(1, _lastLane == 0 ? RunnerRoad.Lanes + 1 : RunnerRoad.Lanes);
        _lastLane = _lastLane != 0 && lane >= _lastLane ? lane + 1 : lane;
        Place(Choose(_lastLane));
    }

    private SceneObject Choose(int lane)
    {
        var isOver = IsSpent(RunnerShare.Point) && IsSpent(RunnerShare.Gem) && IsSpent(RunnerShare.Coin) && IsSpent(RunnerShare.Shield);
        var fitting = isOver ? [] : Array.FindAll(RunnerItem.All, Fits);
        if (fitting.Length == 0)
        {
            // Whatever is left of the road is hard going. Gifts that only waited for the end of their row may come again.
            countReward = 0;
            return ItemSpawn.Make(RunnerItem.All[0], lane, RunnerItem.All[0].Picture, size: 1);
        }
        var item = fitting[Chance.Range(0, fitting.Length)];
        _spawned[item.Share] = _spawned.GetValueOrDefault(item.Share) + 1;
        (countDie, countReward) = item.IsObstacle ? (countDie + 1, 0) : (0, countReward + 1);
        return ItemSpawn.Make(item, lane);
    }

    private bool Fits(RunnerItem item) =>
        !IsSpent(item.Share) && item.IsKnown && (item.IsObstacle ? countDie < Data.maxItemDie : countReward < Data.maxItemReward);

    private bool IsSpent(RunnerShare share) => _spawned.GetValueOrDefault(share) >= _quotas[share];

    private SceneObject Place(SceneObject thing)
    {
        World.Place(thing, Object);
        lstItemSpawn.Add(thing.Get<ItemSpawn>()!);
        return thing;
    }
}
