namespace Lumaren.Game;

/// <summary>The box that a villager carries. A tap on it, or on him, opens the lucky boxes.</summary>
public sealed class ItemSpawnAds : Component
{
    /// <summary>Just before the feet of whoever carries it: he does not cover it, but whoever walks before him does.</summary>
    private static readonly Vector2 s_place = new(0, -0.05f);

    private static readonly Outline s_reach = Outline.Box(1.1f, 1.8f, new(0, 0.67f));

    internal static SceneObject Make()
    {
        var box = new ItemSpawnAds();
        return new SceneObject("LuckyBox")
        {
            new Sprite(Pictures.Get("lucky-carried")) { Stands = true },
            new TapShape(s_reach) { Clicked = box.ShowLuckyBox },
            box,
            new Liveliness("bob 3 0.9"),
        }.At(s_place);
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
