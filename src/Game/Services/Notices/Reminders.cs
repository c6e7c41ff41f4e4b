using System.Collections.Concurrent;
using System.Globalization;

namespace Lumaren.Game;

/// <summary>Calls the player back: plans notices when he leaves the game for something else, and cancels them when he returns.</summary>
public sealed class Reminders : SingletonPersistent<Reminders>
{
    /// <summary>Lives may be back sooner, but nobody is called before all of them are.</summary>
    private const int SecondsToLife = 1800;

    private const int SoonestForLives = 4 * 3600;
    private const int LeastEndless = 3600;
    private const int BeforeEnd = 900;
    private const int FirstForPiggyBank = 25;
    private const int FirstForOffers = 25;
    private const int BeforePiggyBankGoes = 3600;
    private const int BeforeEventEnds = 3600;
    private const int Days = 14;
    private const int Morning = 9;

    /// <summary>The invitations have these numbers, and follow each other in their order.</summary>
    private const int FirstInvitation = 10;
    private const int LastInvitation = 23;

    private const int SoonestForTesters = 120;

    /// <summary>What takes untaken gifts with it when it ends.</summary>
    private static readonly (LiveEvent Event, LocalNotificationEnum Kind)[] s_events =
        [(EventRacingManager.Event, LocalNotificationEnum.Event_Racing), (SeasonPassManager.Event, LocalNotificationEnum.Event_SPP)];

    private readonly ConcurrentQueue<LocalNotificationEnum> _tapped = [];

    private DateTimeOffset _start;
    private DateTimeOffset _since;

    /// <summary>Who shows them.</summary>
    public static INotices? Service { get; set; }

    /// <summary>Brings the game to the front when one is tapped, where the desktop doesn't do so itself. Called on any thread.</summary>
    public static Action? CallGame { get; set; }

    /// <summary>The player looks at what is sold. From some level on that is worth remembering.</summary>
    public static void CheckUserIAP()
    {
        if (GameUtils.CheckUnlockFeature(FirstForOffers))
        {
            Service?.SendTag("User_IAP", "UserIAP");
        }
    }

    protected override void OnStart() => _start = _since = Clock.UtcNow;

    protected override void OnFrame()
    {
        while (_tapped.TryDequeue(out var kind))
        {
            Analytics.CustomEventTracking("Notification_Clicked", ("notification_type", "Local"), ("notification_enum", kind.ToString()), ("notification_id", ""));
        }
    }

    protected override void OnPause(bool paused)
    {
        Service?.CancelAll();
        if (!paused)
        {
            _since = Clock.UtcNow;
            EventManager.RaiseCheckNotiMessageSupport();
            return;
        }
        CountTime();
        if (SettingController.Open_Notification == 1)
        {
            PlanLives();
            PlanInvitations();
            PlanPiggyBank();
            PlanEvents();
        }
        AppAnalytics.SetMaxLevel();
        AppAnalytics.SetMaxRes();
        AppAnalytics.SetRemainingCoins();
        AppAnalytics.SetRemainingGems();
        AppAnalytics.SetRemainingKeys();
    }

    protected override void OnQuit()
    {
        Service?.CancelAll();
        CountTime();
    }

    private void Plan(double seconds, int number, LocalNotificationEnum kind) =>
        Service?.Plan(TimeSpan.FromSeconds(seconds), I18nExtension.GetTextI18n("PushLocal/Push" + number.ToString(CultureInfo.InvariantCulture)), () =>
        {
            _tapped.Enqueue(kind);
            CallGame?.Invoke();
        });

    private void PlanLives()
    {
        var missing = HeartController.GetMaxHeart() - HeartController.GetCurrentHeart();
        if (missing > 0)
        {
            Plan(GameSetting.isUserTest ? SoonestForTesters : Math.Max(missing * SecondsToLife, SoonestForLives), Chance.Range(6, 9), LocalNotificationEnum.Heart_Refill_Full);
        }
        if (HeartController.GetTotalTimeRemainInfinity() is >= LeastEndless and var left)
        {
            Plan(left - BeforeEnd, 29, LocalNotificationEnum.Heart_Infinite);
        }
    }

    /// <summary>Whoever has filled one hears of it before it goes. One that was broken keeps its time, but has nothing to lose.</summary>
    private void PlanPiggyBank()
    {
        if (GameUtils.CheckUnlockFeature(FirstForPiggyBank) && PiggyBankManager.Gem > 0 && PiggyBankManager.Time.SecondsLeft is >= BeforePiggyBankGoes and var left)
        {
            Plan(left - BeforePiggyBankGoes, 28, LocalNotificationEnum.Piggy_Bank);
        }
    }

    private void PlanEvents()
    {
        foreach (var (ending, kind) in s_events.Where(static each => each.Event is { Runs: true, SecondsLeft: > BeforeEventEnds }))
        {
            Plan(ending.SecondsLeft - BeforeEventEnds, Chance.Range(26, 28), kind);
        }
    }

    private void PlanInvitations()
    {
        var now = Clock.UtcNow.LocalDateTime;
        var number = Chance.Range(FirstInvitation, LastInvitation + 1);
        for (var day = 1; day <= Days; day++)
        {
            Plan((now.Date.AddDays(day).AddHours(Morning) - now).TotalSeconds, number, LocalNotificationEnum.Push_Daily_Active);
            number = number == LastInvitation ? FirstInvitation : number + 1;
        }
    }

    /// <summary>Only the time since the player came, or came back.</summary>
    private void CountTime()
    {
        var (common, played) = (DataManager.GetDataModel().common, (int)(Clock.UtcNow - _since).TotalSeconds);
        _since = Clock.UtcNow;
        Preferences.SetInt("time_playingTemp", (int)Math.Max(0, (_since - _start).TotalSeconds));
        DataSyncUtils.ByItself(() => common.SetInt("TimeOnline", Amount.Plus(common.GetInt("TimeOnline"), Math.Max(0, played))));
        AppAnalytics.SetOnlineTimes(common.GetInt("TimeOnline"));
    }
}
