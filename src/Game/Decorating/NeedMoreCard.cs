namespace Lumaren.Game;

/// <summary>The stars do not pay for a decoration; the next level brings one.</summary>
public sealed class NeedMoreCard : OneScreen<NeedMoreCard>
{
    public PushButton btnPlay = null!;

    protected override TopbarState Counters => new(blockClick: true) { showCard = true };

    [Template("Prefabs/UI/Map/UINeedMoreCard")]
    internal static SceneObject Template()
    {
        var popup = new NeedMoreCard();
        return new PopupScreen(popup, new Message("Decorate/More_stars", "ui/star", "Decorate/More_stars_text", "encourage")
        {
            Buttons = { new PushButton("Common/Play", icon: "ui/play-white", size: PushButton.Large) { Tapped = popup.onClickPlay }.Into(out popup.btnPlay) },
        });
    }

    /// <summary>Leads to the next level. Whoever waits for the player to come back from the decorations does so in vain.</summary>
    public void onClickPlay()
    {
        SelectOptionController.Instance?.OnHide(false);
        AchievementController.Instance?.OnHide(false);
        OnHideAnimation(close: true, showNavi: false);
        MapButtonController.Instance?.PlayNumberedLevel();
    }
}
