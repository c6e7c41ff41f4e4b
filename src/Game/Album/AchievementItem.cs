/*
 * Draws one achievement as a row of the album and pays out its gems. The constructor reads the
 * stored record once and lays out everything from it; the row does not redraw itself later. A tap
 * on the button runs Claim, which pays, raises the level and starts the flight of the gems. When
 * they land, the album rebuilds its list, and a new row shows the next goal.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>An achievement: its medal, how far the player is, and the gems for its next level.</summary>
public sealed class AchievementItem : Box
{
    private const int HoursPlayed = 20;

    public static readonly (float X, float Y) Usual = (790, 156);

    private readonly AchievementItemData _row;
    private readonly Caption _text = new("", Lettering.Body with { Weight = Weight.Heavy }, (430, 64), at: (160, 26), anchor: Anchor.Left, align: Anchor.Left);
    private readonly Icon _gem = new("ui/gem", 52);
    private readonly PushButton _claim = new("Common/Claim", size: (178, 76), at: (-18, -30), anchor: Anchor.Right);

    public AchievementItem(AchievementItemData row) : base("AchievementItem", Usual)
    {
        _row = row;
        var (record, isDone) = (AchievementManager.RecordOf(row), AchievementManager.IsDone(row));
        // Level counts claimed levels and is also the index of the next goal. With three goals all
        // claimed it is 3, which is past the end, so index 2 is used. A row needs at least one
        // goal.
        var level = Math.Min(record.Level, row.ListLevel.Count - 1);
        var (score, goal) = (isDone ? row.ListLevel[^1] : record.Score, row.ListLevel[level]);
        // This score is kept in seconds but shown in whole hours: 9000 of 36000 becomes 2 of 10.
        // Only the display is shortened; CanClaim compares the stored seconds.
        if (row.ID == HoursPlayed)
        {
            (score, goal) = (score / 3600, goal / 3600);
        }
        var canClaim = AchievementManager.CanClaim(row);
        Add(new Frame(canClaim ? "upgrades/card-best" : "upgrades/card", (80, 80)));
        Add(new Medal(at: (24, 2), anchor: Anchor.Left).Show(row, record.Level));
        _text.Label.SetTextI18n("Achievement/Content" + row.ID.ToString(CultureInfo.InvariantCulture), I18nExtension.Text(Words.Number(goal)));
        Add(_text);
        // The cast keeps the fraction, so 30 of 40 gives 0.75 and not 0. Max avoids a division by
        // zero, and Min stops a score beyond the goal at a full bar.
        var bar = new ProgressBar(250, at: (160, -34), anchor: Anchor.Left) { Value = Math.Min(1, score / (float)Math.Max(1, goal)) };
        Add(bar);
        Add(new Caption($"{Words.Number(score)}/{Words.Number(goal)}", Lettering.Small with { Colour = score >= goal / 2f ? Palette.DeepTeal : Palette.Ink },
            (180, 40), at: (424, -34), anchor: Anchor.Left, align: Anchor.Left));
        AddReward(isDone ? 0 : row.ListGemReward[level], canClaim);
    }

    private void AddReward(int gems, bool canClaim)
    {
        if (gems == 0)
        {
            Add(new Icon("ui/check", 72, at: (-80, 0), anchor: Anchor.Right));
            return;
        }
        // The gems move up to make room for the button below them; without a button they sit in
        // the middle of their plate.
        var y = canClaim ? 40 : 0;
        if (!canClaim)
        {
            Add(new Box("Plate", (120, 64), at: (-46, 0), anchor: Anchor.Right) { new Frame("upgrades/panel", (60, 60)) { Colour = Palette.Paper } });
        }
        Add(new Box("Gems", (120, 56), at: (-46, y), anchor: Anchor.Right)
        {
            new Row(2),
            _gem,
            new Caption(gems.ToString(CultureInfo.InvariantCulture), Lettering.Number, (52, 48), align: Anchor.Left),
        });
        if (canClaim)
        {
            _claim.Tapped = () => Claim(gems);
            Add(_claim);
        }
    }

    /// <summary>The next level has its own goal and its own gems.</summary>
    private void Claim(int gems)
    {
        // Asked again at the tap, since the record may have changed after the row was built.
        if (!AchievementManager.CanClaim(_row))
        {
            return;
        }
        // The check above does not stop a second tap: with goals of 10 and 50 and a score of 60,
        // CanClaim is true again once the level has risen. The old gems would then be paid twice.
        _claim.Active = false;
        AudioManager.PlaySoundGemRiseUp();
        SyncMemory.Give(() =>
        {
            GameUtils.SaveGameRewardType(REWARD_TYPE.GEM, gems, "Reward_Achievement", TYPE_ECONOMY.EARN, "Reward_Achievement", false);
            // Without this step the same goal would stay claimable.
            DataManager.GetDataModel().achievement.AddLevel(_row.ID);
        });
        // A task of the day that counts this ends at midnight, and is the player's doing.
        Deeds.AchievementClaimed();
        AppAnalytics.TrackClaimAchievement(_row.ID, _text.Label.Text, gems);
        AchievementController.Instance?.FlyReward(GameRewardItem.CreateNew(REWARD_TYPE.GEM, gems), _gem.Position);
    }
}
