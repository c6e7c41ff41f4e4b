/*
 * Presents the gifts of the first pass, one popping up after the other. The stairs behind it take
 * part: OnStart has the gold gifts shown as locked, and closing the screen has them unlocked. Both
 * steps are skipped if the stairs are not open.
 */
namespace Lumaren.Game;

/// <summary>Shows what the gold pass has opened. When it closes, the locks on the stairs spring open.</summary>
public sealed partial class RewardSSPController : OneScreen<RewardSSPController>
{
    private const float FirstPause = 0.5f;
    private const float Pause = 0.05f;
    private const float GrowTime = 0.2f;

    public override LiveEvent Event => SeasonPassManager.Event;

    public override void OnClickBtnClose()
    {
        SeasonPassController.Instance?.ShowUnLock();
        base.OnClickBtnClose();
    }

    /// <summary>Whoever taps in haste shall not miss it.</summary>
    public override void OnClickBtnOutside() { }

    protected override void OnStart()
    {
        SeasonPassController.Instance?.ShowLockGold();
        txtContent.SetTextI18n("SeasonPass/Claim_rewardVIP", I18nExtension.Text(I18nExtension.GetTextI18n(SeasonPassManager.Name)));
        // The place sets the delay: tile 0 starts after 0.5 seconds, tile 4 after 0.5 + 0.05 * 4 =
        // 0.7, and each takes 0.4 to grow.
        foreach (var (place, reward) in SeasonPassManager.Passes[0].Rewards.Index())
        {
            var tile = new Tile((REWARD_TYPE)reward.type, reward.quantity);
            var item = new Box("Item", Tile.Usual) { tile };
            groupReward.Add(item);
            // Hidden before its wait begins, or the tile would stand there in full size until its
            // turn.
            tile.LocalScale = Vector2.Zero;
            new Sequence(tile).Wait(FirstPause + Pause * place).Append(tile.ScaleTo(1.12f, GrowTime)).Append(tile.ScaleTo(1, GrowTime).With(Ease.OutBack)).OnRealTime();
        }
    }
}
