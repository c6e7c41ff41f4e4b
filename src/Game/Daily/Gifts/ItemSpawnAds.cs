namespace Lumaren.Game;

/// <summary>The box that a villager carries. A tap on it, or on him, opens the lucky boxes.</summary>
public sealed class ItemSpawnAds : Component
{
    /// <summary>Where the hands of somebody on the map are.</summary>
    private static readonly Vector2 s_hands = new(0, 0.62f);

    private static readonly Outline s_reach = Outline.Box(1.1f, 1.8f);

    internal static SceneObject Make()
    {
        var box = new ItemSpawnAds();
        return new SceneObject("LuckyBox")
        {
            new Sprite(Pictures.Get("lucky-carried")) { Order = 1 },
            new TapShape(s_reach) { Clicked = box.ShowLuckyBox },
            box,
            new Liveliness("bob 3 0.9"),
        }.At(s_hands.X, s_hands.Y);
    }

    public void ShowLuckyBox()
    {
        if (!UIController.Instance.IsNoActivePopup() || TutorialManage.HoldsMap || SelectOptionController.Instance.Exists())
        {
            return;
        }
        AudioManager.PlaySoundClickBtn();
        UIController.Instance.InitUIAdsRandom();
    }
}
