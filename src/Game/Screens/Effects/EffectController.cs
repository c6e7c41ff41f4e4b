namespace Lumaren.Game;

/// <summary>Lets rewards fly to their counters, and places short effects.</summary>
public sealed partial class EffectController : SingletonPersistent<EffectController>
{
    private const float UntilCounted = 0.5f;

    private static readonly Vector2 s_iconSize = new(100);

    /// <summary>The colour of a reward's trail and that of its sparks.</summary>
    public static Colour[] GetColor(REWARD_TYPE type) => type switch
    {
        REWARD_TYPE.COIN or REWARD_TYPE.KEY => [Colour.Hex("FDD121"), Colour.Hex("FFF8DA")],
        REWARD_TYPE.GEM => [Colour.Hex("1DCEF5"), Colour.Hex("1DCEF5")],
        REWARD_TYPE.HEART or REWARD_TYPE.INFINITY_HEART => [Colour.Hex("FF4EA0"), Colour.Hex("FFDCEC")],
        _ => [Colour.Hex("07AADB"), Colour.Hex("40B9DE")],
    };

    /// <summary>
    /// Lets a reward fly that was stored with its events held back: six icons of coins or gems, one of anything else.
    /// <paramref name="action"/> is called when they have landed and lets the counters follow.
    /// </summary>
    public void IncreaseCurrency(Vector2 spawnPos, REWARD_TYPE type, Action? action, int id = 0) =>
        Fly(type, spawnPos, GetEndPosition(type), IsCounted(type) ? GiftMoveType.Multi_Bezier_Double : GiftMoveType.Multi_Bezier_Numerous, action, id);

    /// <summary>Lets a reward fly that is already the player's, refreshes its counter, and calls back half a second later.</summary>
    public void CollectRewards(REWARD_TYPE type, Vector2 spawnPos, Action? action) =>
        Fly(type, spawnPos, GetEndPosition(type), IsCounted(type) ? GiftMoveType.Multi_Bezier_Double : GiftMoveType.Bezier, () =>
        {
            if (TopbarMapController.Instance is { } topbar)
            {
                Arrive(type, topbar);
            }
            else
            {
                BeginInfinity(type);
            }
            CallLater(nameof(CollectRewards), UntilCounted, () => action?.Invoke());
        });

    /// <summary>Six icons to any place.</summary>
    public void FlyGemPiggy(REWARD_TYPE type, Vector2 spawnPos, Vector2 posEnd, Action? action) =>
        Fly(type, spawnPos, posEnd, GiftMoveType.Multi_Bezier_Double, action);

    /// <summary>Places an effect, which is gone after some time.</summary>
    public void InsEffect(SceneObject effect, Vector2 position, float timeDestroy, SceneObject? parent = null)
    {
        World.Place(effect, parent).Position = position;
        new Sequence(effect).Wait(timeDestroy).Call(effect.Destroy);
    }

    /// <summary>The counter of a reward; without a top bar, the upper edge of the screen.</summary>
    public static Vector2 GetEndPosition(REWARD_TYPE type)
    {
        if (TopbarMapController.Instance is not { } topbar)
        {
            var camera = World.Current.Camera;
            return camera.Position + new Vector2(0, camera.HalfHeight);
        }
        return topbar.TargetOf(type).Position;
    }

    private static bool IsCounted(REWARD_TYPE type) => type is REWARD_TYPE.COIN or REWARD_TYPE.GEM;

    private static void Fly(REWARD_TYPE type, Vector2 from, Vector2 to, GiftMoveType way, Action? landed, int id = 0)
    {
        var icon = GameUtils.GetRewardIcon(type, REWARD_SIZE.SMALL, id) ?? Pictures.Get("ui/gift");
        RewardSounds.CheckPlaySoundFlying(type);
        AnimationController.Instance.Move(icon, s_iconSize, GetColor(type), from, to, way, landed, value: 1);
    }

    private static void Arrive(REWARD_TYPE type, TopbarMapController topbar)
    {
        switch (type)
        {
            case REWARD_TYPE.COIN:
                topbar.UpdateCoin();
                return;
            case REWARD_TYPE.GEM:
                topbar.UpdateGem();
                return;
            case REWARD_TYPE.HEART or REWARD_TYPE.INFINITY_HEART:
                BeginInfinity(type);
                topbar.UpdateHeart();
                break;
        }
        topbar.PlayBoost();
    }

    /// <summary>A time without losing lives that was won begins when the player sees it arrive.</summary>
    private static void BeginInfinity(REWARD_TYPE type)
    {
        if (type is REWARD_TYPE.HEART or REWARD_TYPE.INFINITY_HEART)
        {
            HeartController.BeginInfinityBackup();
        }
    }
}
