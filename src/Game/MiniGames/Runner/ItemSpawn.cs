/*
 * One thing on the runner's road, an obstacle or something to pick up, from its making to its end.
 * Make places it on a lane at the road's beginning, Follow gives it the game's speed, and OnFrame
 * destroys it beyond the road's end. When the sledge meets it, CusMinigameRun calls Touch. An
 * obstacle then vanishes after a delay, while anything else runs Fly and is added to the game's
 * Catch when it lands at the top bar.
 */
namespace Lumaren.Game;

/// <summary>Something on the road that comes towards the sledge.</summary>
public sealed class ItemSpawn : Component
{
    private const float PickedAfter = 0.1f;
    private const float FlightTime = 0.5f;
    private const float SizeInFlight = 0.6f;
    private const float Afloat = 0.07f;

    /// <summary>Only what is solid is hit: not the shadow, nor the air around it, nor the snow before an obstacle.</summary>
    private const float Solid = 0.8f;
    private const float SolidObstacle = 0.64f;
    private const float Height = 0.7f;

    private readonly RunnerItem _item;
    private readonly SceneObject _thing;
    private readonly Sprite _glow = new(Pictures.Get("runner/glow")) { Order = RunnerRoad.Order - 1 };
    private readonly Body _body;

    private ItemSpawn(RunnerItem item, int lane, string picture, float size)
    {
        (_item, inline) = (item, lane);
        var icon = new Sprite(Pictures.Get(picture)) { Order = RunnerRoad.Order, Stands = true };
        _thing = new SceneObject("Thing") { icon };
        _thing.LocalScale = new(size);
        // Half the solid width in units. A picture 200 pixels wide at size 1 reaches as far as 80
        // pixels to each side, or 64 if it is an obstacle. The size is multiplied in because only
        // _thing is scaled, not the body.
        Reach = icon.Picture!.Bounds.Width * Picture.UnitsPerPixel * size * (item.IsObstacle ? SolidObstacle : Solid) / 2;
        _body = new Body(Outline.Box(2 * Reach, Height)) { IsZone = true, Falls = true, Gravity = 0, StaysUpright = true };
    }

    /// <summary>The lane on which it lies.</summary>
    public int inline { get; }

    public bool IsObstacle => _item.IsObstacle;

    /// <summary>It has met the sledge.</summary>
    public bool IsTaken { get; private set; }

    /// <summary>Half its length, as the sledge feels it.</summary>
    public float Reach { get; }

    private static MiniGameRunController Game => MiniGameRunController.Instance!;

    internal static SceneObject Make(RunnerItem item, int lane)
    {
        var (picture, size) = (item.Picture, 1f);
        if (item.IsObstacle)
        {
            // An obstacle gets a random look in place of the item's own picture, with a size that
            // depends on the background.
            var (look, day, night) = RunnerItem.Obstacles[Chance.Range(0, RunnerItem.Obstacles.Length)];
            (picture, size) = (look, GameSetting.BackGroundMiniGameRunner == 1 ? day : night);
        }
        return Make(item, lane, picture, size);
    }

    internal static SceneObject Make(RunnerItem item, int lane, string picture, float size)
    {
        var spawned = new ItemSpawn(item, lane, picture, size);
        return new SceneObject("Item") { spawned, spawned._body, spawned._thing }.At(RunnerRoad.Beginning, RunnerRoad.Lane(lane));
    }

    /// <summary>The sledge meets it.</summary>
    /// <param name="isShielded">Nothing stops the sledge now.</param>
    public void Touch(bool isShielded)
    {
        // CusMinigameRun.Meet passes over taken items, so a second contact neither counts nor hits
        // again.
        IsTaken = true;
        if (!IsObstacle)
        {
            AudioManager.PlaySoundKey();
            Run(Fly());
            return;
        }
        AudioManager.Weather_Thunder_random();
        if (!isShielded)
        {
            // The crash may come between two lanes. GoOn puts the sledge back by this value, so it
            // returns on the obstacle's lane.
            Game.line = inline;
        }
        // After a crash it stays for 1 second, longer than the 0.75 until the losing screen is
        // called.
        CallLater(nameof(Touch), isShielded ? 0.05f : 1, Object.Destroy);
    }

    protected override void OnEnable() => Follow();

    protected override void OnStart()
    {
        if (IsObstacle)
        {
            return;
        }
        Object.Add(_glow);
        if (_item.Floats)
        {
            // Only _thing swings; the body keeps its height, so floating doesn't change what is
            // hit.
            _thing.MoveTo(new(0, Afloat), 0.5f).With(Ease.InOutSine).Swing();
        }
    }

    protected override void OnFrame()
    {
        Follow();
        if (Object.Position.X < RunnerRoad.End)
        {
            Object.Destroy();
        }
    }

    private void Follow() => _body.Speed = new(Game.IsStill ? 0 : -Game.speedItem, 0);

    /// <summary>It flies to where it is counted.</summary>
    private IEnumerator<Wait> Fly()
    {
        if (_item.Share == RunnerShare.Shield)
        {
            // The shield works from the moment of contact, while the catch is counted only on
            // landing.
            Game.isHaveBoost = true;
        }
        // The sledge would cover it until it flies.
        _thing.Get<Sprite>()!.Layer = Layer.Popup;
        yield return Wait.Seconds(PickedAfter);
        EffectController.Instance.InsEffect(RunnerEffects.Picked(), Object.Position, timeDestroy: 1);
        // From here on only the flight may move it, so the body is switched off and the floating
        // stopped.
        _body.Enabled = _glow.Enabled = false;
        _thing.StopTweens();
        Object.ScaleTo(SizeInFlight, FlightTime);
        var (game, bar) = (Game, TopbarMinigameRun.Instance!);
        EffectController.Instance.FlyObject(Object, bar.TargetOf(_item).Position, FlightTime, delay: 0, () =>
        {
            game.Catch.Add(_item, game.data);
            bar.Count(_item);
        });
    }
}
