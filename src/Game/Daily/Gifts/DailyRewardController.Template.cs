/*
 * Builds the gift screen's object tree and a sample state of it. Template makes the controller
 * first, because each Into stores a finished part in one of its fields, which SetUI and ShowTime
 * later write to. The two buttons and the closing caption share one spot, and SetUI leaves only
 * one of them active. Both buttons call OnClickBtnWatch, which tells free from ad by the count of
 * gifts taken.
 */
namespace Lumaren.Game;

public sealed partial class DailyRewardController
{
    /// <summary>What the gifts can be.</summary>
    public PrizeGrid prizes = null!;

    public GiftBox gift = null!;
    public Label txtCount = null!;
    public Label txtTimeCountdown = null!;

    /// <summary>The first gift of the day.</summary>
    public PushButton groupFree = null!;

    /// <summary>The others.</summary>
    public PushButton groupWatch = null!;

    /// <summary>There are no more today.</summary>
    public Caption groupDone = null!;

    [Template("Prefabs/UI/Map/UIDailyReward")]
    internal static SceneObject Template()
    {
        var popup = new DailyRewardController();
        // Tiles keep the order of Prizes, since SetUI stamps them by row number; sorting or
        // filtering here would stamp the wrong ones.
        return new PopupScreen(popup, new GiftStand(880, new Card("DailyReward/Title", (880, 720))
        {
            new Halo(270, at: (-230, -180)),
            new GiftBox(at: (-230, -222))
                .LightsUp(new PrizeGrid(DailyRewardManager.Prizes.Select(static prize => new PrizeTile(prize)), at: (230, 336)).Into(out popup.prizes))
                .Into(out popup.gift),
            new Box("Today", (440, 240), at: (160, -190))
            {
                new Caption("", Lettering.Heading, (440, 46), at: (0, 84)).Into(out popup.txtCount),
                new Icon("ui/clock", 40, at: (-78, 36)),
                new Caption("", Lettering.Counter, (160, 44), at: (28, 36)).Into(out popup.txtTimeCountdown),
                new PushButton("Common/Free", size: PushButton.Large, at: (0, -52)) { Name = "TakeGift", Tapped = popup.OnClickBtnWatch }.Into(out popup.groupFree),
                new PushButton("SL_AdBoost", ButtonColour.Blue, "ui/ad-white", (330, 100), at: (0, -52)) { Name = "WatchGift", Tapped = popup.OnClickBtnWatch }
                    .Into(out popup.groupWatch),
                new Caption("DailyReward/Done", Lettering.Heading, (440, 100), at: (0, -52)).Into(out popup.groupDone),
            },
        }.Into(out popup.btnClose)));
    }

    [Sample("Prefabs/UI/Map/UIDailyReward")]
    internal static void Sample(DailyRewardController popup)
    {
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 12;
        // RandomReward stores its row under count + 1, here 1, and SaveData then raises the count
        // from 0 to 1, so IsDrawn finds it and one tile is stamped.
        DailyRewardManager.ResetData();
        DailyRewardManager.RandomReward();
        DailyRewardManager.SaveData();
        popup.SetUI();
    }
}
