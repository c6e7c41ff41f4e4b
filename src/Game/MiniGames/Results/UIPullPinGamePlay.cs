namespace Lumaren.Game;

/// <summary>The only thing that a mini-game shows over itself: the way home.</summary>
public sealed class UIPullPinGamePlay : Component
{
    public static UIPullPinGamePlay? Instance { get; private set; }

    [Template("Prefabs/UI/Gameplay/UIGameplayMiniGame")]
    internal static SceneObject Template()
    {
        var screen = new UIPullPinGamePlay();
        return new Box("MiniGame")
        {
            screen,
            new RoundButton("ui/home-white", at: (-28, -18), anchor: Anchor.TopRight) { Name = "Home", Tapped = BtnRetry },
        };
    }

    /// <summary>Takes it away with its game.</summary>
    public static void Remove()
    {
        if (Instance.Exists())
        {
            Instance.Object.Destroy();
        }
    }

    protected override void OnEnable()
    {
        if (Instance.Exists() && Instance != this)
        {
            Object.Destroy();
            return;
        }
        Instance = this;
    }

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;

    /// <summary>The game answers as it answers Escape.</summary>
    private static void BtnRetry() => World.Find<IBackKey>()?.OnBackKey();
}
