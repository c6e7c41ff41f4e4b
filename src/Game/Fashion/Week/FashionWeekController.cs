namespace Lumaren.Game;

/// <summary>
/// The gifts of the fashion week, one behind the other, and how far the emeralds have led. The first time it tells what the week
/// is about.
/// </summary>
public sealed partial class FashionWeekController : OneScreen<FashionWeekController>
{
    private const float UntilPages = 0.3f;

    /// <summary>Until then the gifts are seen from the first one on.</summary>
    private const int FirstToMove = 4;

    /// <summary>After so many gifts something shows itself that is sold.</summary>
    private const int GiftsUntilPacks = 3;
    private const int GiftsUntilEmeralds = 5;

    public override LiveEvent Event => DataFashionWeek.Event;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showBoost = true };

    protected override bool CoversMap => true;

    private static DataFashionWeek Store => DataManager.GetDataModel().fashionWeek;

    private static bool IsKnown => Store.IntroFashionweek == 1;

    private static bool IsOver => DataFashionWeek.Event.SecondsLeft <= 0;

    public override void OnClickBtnClose()
    {
        Remember();
        EventManager.RaiseOnCheckShowNotiEvent();
        base.OnClickBtnClose();
        MapButtonController.Instance?.ShowFeatures();
    }

    /// <summary>Whoever taps beside it may have meant a gift.</summary>
    public override void OnClickBtnOutside() { }

    /// <summary>The player has taken a gift and seen it. Now and then he sees what is sold as well.</summary>
    internal void GoOn()
    {
        if (!this.Exists() || IsOver)
        {
            return;
        }
        if (Store.AutoShowFashionweekIAP >= GiftsUntilPacks && Store.SetFashionweekIAP < DataFashionWeek.FreePack && DataFashionWeek.Packs is not null)
        {
            DataSyncUtils.ByItself(static () => Store.AutoShowFashionweekIAP = 0);
            OnClickBtnClose();
            UIController.Instance.InitUIFashionWeekIAP(onLoaded: static popup => popup.typeShow = TYPE_POPUP.AUTO_SHOW);
        }
        else if (Store.AutoShowFashionweekIAPEmerald >= GiftsUntilEmeralds && Store.Next is not null && DataFashionWeek.Emeralds is not null)
        {
            DataSyncUtils.ByItself(static () => Store.AutoShowFashionweekIAPEmerald = 0);
            DataFashionWeek.FirstTimeShowPopupIAPEmerald = true;
            OnClickBtnClose();
            UIController.Instance.InitUIFashionWeekIAPEmerald(TYPE_POPUP.AUTO_SHOW);
        }
    }

    /// <summary>Tells what is in a box.</summary>
    internal void ShowBubble(Box from, IReadOnlyList<GameRewardItem> rewards) =>
        UIController.Instance.ShowBubbleReward(BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.REWARD, bubbles, from.Position, new(0, 50), rewards);

    protected override void OnStart()
    {
        if (!IsKnown && Store.HowToPlayFashionweek == 0)
        {
            this.InvokeSafe(ShowPages, UntilPages);
        }
    }

    protected override void UpdateUI()
    {
        DataSyncUtils.ByItself(Store.LoadRank);
        Rebuild();
        this.InvokeRepeatingSafe(FollowTime, Wait.RealSeconds(1), Wait.RealSeconds(1));
    }

    /// <summary>Begins anew.</summary>
    internal void Rebuild()
    {
        (intro.Active, week.Active) = (!IsKnown, IsKnown);
        btnPlay.Label.Term = IsKnown ? "Common/Play" : "FashionWeek/Start";
        progress.Show();
        btnEmeralds.Active = IsKnown && !IsOver && Store.Next is not null && DataFashionWeek.Emeralds is not null;
        UIUtils.Destroy(tiers);
        foreach (var tier in DataFashionWeek.Tiers)
        {
            tiers.Add(new ItemFashionWeek(this, tier));
        }
        row.Content.Size = new(ItemFashionWeek.Way * DataFashionWeek.Tiers.Count, row.Content.Size.Y);
        // What waits to be taken is never left behind.
        var first = Math.Min(Store.EmeraldRank, DataFashionWeek.Tiers.TakeWhile(static tier => Store.HasClaimed(tier.Level)).Count() + 1);
        row.GlideTo(new(first >= FirstToMove ? ItemFashionWeek.Way * (first - 1) : 0, 0));
    }

    /// <summary>It closes at its end, but not before the player has taken and seen the gifts that he has reached.</summary>
    private void FollowTime()
    {
        if (!IsOver)
        {
            return;
        }
        btnEmeralds.Active = false;
        if (!DataSyncUtils.ByItself(DataFashionWeek.CanClaimReward) && UIController.Instance.currentPopup == Object)
        {
            CloseAtEnd();
        }
    }

    private static void Remember() => DataSyncUtils.ByItself(static () => Store.IntroFashionweek = 1);

    internal void ShowPages()
    {
        DataSyncUtils.ByItself(static () => Store.HowToPlayFashionweek = 1);
        pages.Open();
    }

    /// <summary>Goes on to the gifts, and from there to the next level.</summary>
    private void OnClickBtnPlay()
    {
        Analytics.TrackFashionWeekStarted();
        if (GameSetting.STATE_GAME == StateGame.GAMEPLAY)
        {
            OnHide(true);
        }
        else if (!IsKnown)
        {
            Remember();
            Rebuild();
        }
        else
        {
            onHideCallBack = null;
            OnHide(false);
            MapButtonController.Instance?.ClickBtnPlay();
        }
    }

    /// <summary>Whoever waits for this screen to close waits until the player has come back from there.</summary>
    private void OnClickBtnEmeralds()
    {
        var closed = HandOverCallBack();
        UIController.Instance.InitUIFashionWeekIAPEmerald(TYPE_POPUP.CLICK_OPEN, () => UIController.Instance.InitUIFashionWeek(closed));
        OnHide(false);
    }
}
