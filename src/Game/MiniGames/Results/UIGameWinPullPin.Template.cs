/*
 * Builds the win popup and gives it the card and the pointer that its claim code works with. The
 * popup is made first, because the card needs its OnClaim as a callback.
 */
namespace Lumaren.Game;

public sealed partial class UIGameWinPullPin
{
    /// <summary>The lucky pointer.</summary>
    public MoveLuckyGameWin lucky = null!;

    private WonCard _card = null!;

    [Template("Prefabs/UI/Gameplay/UIGWMiniGamePullPin")]
    internal static SceneObject Template()
    {
        var popup = new UIGameWinPullPin { closeOutSide = false };
        popup._card = new WonCard(popup.OnClaim)
        {
            new MoveLuckyGameWin(GameSetting.ListBonusReward, GameSetting.SpeedRandom, at: (150, -120)).Into(out popup.lucky),
        };
        // Until the button is let go, the pointer would be two fields further on.
        popup._card.Claim.Pressed += popup.lucky.Stop;
        return new PopupScreen(popup, popup._card);
    }

    [Sample("Prefabs/UI/Gameplay/UIGWMiniGamePullPin", Seconds = 2)]
    internal static void Sample(UIGameWinPullPin popup) => popup._card.Show(120, 2);

    protected override void UpdateUI()
    {
        // While the pointer is inactive, OnLateFrame leaves the plain amounts standing and OnClaim
        // adds nothing.
        lucky.Active = HasLuckyBar;
        _card.Show(_AddCoin, _AddGem);
    }
}
