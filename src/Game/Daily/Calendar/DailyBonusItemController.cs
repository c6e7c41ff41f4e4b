using System.Globalization;

namespace Lumaren.Game;

/// <summary>A day of the gift calendar: taken and stamped, today's with its button, or one that is still to come.</summary>
public sealed class DailyBonusItemController : Box
{
    public static readonly (float X, float Y) Usual = (232, 268);

    /// <summary>Its paper is drawn for small tiles.</summary>
    private const float PaperSize = 1.6f;

    private readonly DailyBonusController _calendar;
    private readonly DailyBonusItemData _data;
    private readonly Frame _paper = new("gifts/day-coming", (116, 132));
    private readonly Caption _day = new("", Lettering.Tab, (200, 44), at: (0, -1), anchor: Anchor.Top);
    private readonly Box _gift = new("Gift", (150, 150));
    private readonly Box _stamp = new("Stamp", (84, 84), at: (68, -86)) { new Image("gifts/stamp") { KeepShape = true } };
    private readonly Icon _icon = new((Picture?)null, 112);
    private readonly Caption _quantity = new("", Lettering.Number, (200, 42), at: (0, -72));

    public DailyBonusItemController(DailyBonusController calendar, DailyBonusItemData data) : base("Day", Usual)
    {
        (_calendar, _data) = (calendar, data);
        lstReward = DailyBonusManager.RoundLogin < 1 ? data.Rewards : data.Rewards_2;
        btnClaim = new PushButton("Common/Claim", size: (190, 72), at: (0, 14), anchor: Anchor.Bottom) { Name = "ClaimDay", Tapped = () => OnClickBtnClaim() };
        btnInfoReward = new Button { Tapped = OnClickBtnInfoReward };
        Add(new Box("Paper", (Usual.X / PaperSize, Usual.Y / PaperSize)) { _paper }.Times(PaperSize));
        Add(_day);
        _gift.Add(_icon);
        _gift.Add(_quantity);
        _gift.Add(btnInfoReward);
        Add(_gift);
        Add(_stamp);
        Add(btnClaim);
        if (HasSeveral)
        {
            _icon.Image.Picture = Pictures.Get("ui/gift");
            _icon.LocalScale = new(1.25f);
        }
        else if (lstReward is [var reward])
        {
            _icon.Image.Picture = GameUtils.GetRewardIcon((REWARD_TYPE)reward.type, REWARD_SIZE.LARGE, reward.quantity);
            _quantity.Label.Text = GameUtils.GetRewardQuantityFormat((REWARD_TYPE)reward.type, reward.quantity);
        }
    }

    /// <summary>Takes today's gift.</summary>
    public PushButton btnClaim { get; }

    /// <summary>Tells what is in a gift of several things.</summary>
    public Button btnInfoReward { get; }

    /// <summary>What the day brings.</summary>
    public IReadOnlyList<GameRewardItem> lstReward { get; }

    private bool HasSeveral => lstReward.Count > 1;

    /// <summary>Shows the day as it stands to today.</summary>
    /// <param name="today">Which day is today's.</param>
    /// <param name="isTaken">Today's gift was taken.</param>
    public void Show(int today, bool isTaken = false)
    {
        var isToday = _data.Day == today && !isTaken;
        var isClaimed = _data.Day < today || _data.Day == today && isTaken;
        var picture = isToday ? "gifts/day-today" : isClaimed ? "gifts/day-claimed" : HasSeveral ? "gifts/day-special" : _data.Day == today + 1 ? "gifts/day-tomorrow" : "gifts/day-coming";
        _paper.Picture = Pictures.Get(picture);
        // After the last day of a page others follow.
        var isLast = _data.Day % DailyBonusController.DaysOnPage == 0 && _data.Day < DailyBonusManager.Round;
        _day.Label.SetTextI18n("DailyBonus/Day", I18nExtension.Text(_data.Day.ToString(CultureInfo.InvariantCulture) + (isLast ? "+" : "")));
        btnClaim.Active = isToday;
        _stamp.Active = isClaimed;
        _gift.At = new(0, isToday ? 34 : HasSeveral ? -18 : 0);
        _gift.LocalScale = new(isToday || isClaimed ? 0.8f : 1);
        btnInfoReward.Enabled = HasSeveral && !isToday;
        _icon.StopTweens(atEnd: true);
        if (isToday)
        {
            _icon.MoveTo(new Vector2(0, 8), 0.7f).With(Ease.InOutSine).Swing();
        }
    }

    /// <summary>Takes the gift. It is the player's before anything flies.</summary>
    /// <param name="onClaimFinish">Called when it has been seen.</param>
    public void OnClickBtnClaim(Action? onClaimFinish = null)
    {
        if (!btnClaim.Active)
        {
            return;
        }
        SyncMemory.Give(() =>
        {
            GameUtils.SaveListGameRewardItem(lstReward, "Reward_DailyBonus", TYPE_ECONOMY.EARN, "Reward_DailyBonus", raiseEvents: false);
            DailyBonusManager.SaveDailyBonusState();
        });
        Show(_data.Day, isTaken: true);
        _stamp.LocalScale = new(2);
        _stamp.ScaleTo(1, 0.25f).With(Ease.OutBack);
        Analytics.TrackClaimDailyBonus(_data.Day);
        _calendar.Take(this, onClaimFinish);
    }

    /// <summary>Where the gift stands in the world.</summary>
    public Vector2 GiftPosition => _icon.Position;

    private void OnClickBtnInfoReward()
    {
        btnInfoReward.Enabled = false;
        UIController.Instance.ShowBubbleReward(
            BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.REWARD, this, _gift.Position, new(0, 70), lstReward, onHideCallBack: () => btnInfoReward.Enabled = true);
    }
}
