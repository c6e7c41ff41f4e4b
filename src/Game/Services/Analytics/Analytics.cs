namespace Lumaren.Game;

/// <summary>
/// Reports of what players do. Without a service they go nowhere; a report never fails towards its caller. Names of events and
/// of what they tell are read by others, and stay as they are.
/// </summary>
public static partial class Analytics
{
    public static IAnalytics? Service { get; set; }

    /// <summary>"ABTest" for whoever tries other tables than all the rest.</summary>
    public static string TypeUser { get; set; } = "Normal";

    /// <summary>Testers would spoil the sums.</summary>
    internal static bool IsCounted => !GameSetting.isUserTest && DataLoginUtils.PlayerCountryCode != NotCounted;

    /// <summary>What the service has set for this player, by name; nothing without a service.</summary>
    public static Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() =>
        Service?.GetRemoteConfig() ?? Task.FromResult<IReadOnlyDictionary<string, string>>(new Dictionary<string, string>());

    /// <summary>Something that has no report of its own: steps of the start, buttons. It tells only who, not where.</summary>
    public static void CustomEventTracking(string eventName, params ReadOnlySpan<(string Name, string Value)> parameters) =>
        Post(eventName, Place.Unsaid, parameters);

    /// <summary>Something was bought for the wardrobe, or put on.</summary>
    public static void TrackFashion(params ReadOnlySpan<(string Name, string Value)> parameters) => Send("Fashion", parameters);

    /// <summary>Something of the season pass: a step, a gift, a purchase.</summary>
    public static void TrackSSP(params ReadOnlySpan<(string Name, string Value)> parameters) => Send("SeasionPass", parameters);

    /// <summary>Something of the mission of the week: its beginning, its last step, its end.</summary>
    public static void TrackEventWeekly(params ReadOnlySpan<(string Name, string Value)> parameters) => Send("EventWeekly", parameters);

    /// <summary>Something of the race: joining, milestones, prizes.</summary>
    public static void TrackEventRacing(params ReadOnlySpan<(string Name, string Value)> parameters) => Send("EventRacing", parameters);

    /// <summary>A chest of the treasure train is the player's.</summary>
    public static void TrackEventEndlessTrain(params ReadOnlySpan<(string Name, string Value)> parameters) => Send("EventEndlessTrain", parameters);

    /// <summary>The player goes from the fashion week to a level, or has read what it is about.</summary>
    public static void TrackFashionWeekStarted() => Send("StartFashionWeek");

    /// <summary>The player has founded a team.</summary>
    public static void TrackSocial(string type) => Send("Social", ("Type", type));

    /// <summary>A step of changing name or face, for whoever wants to know where players give up.</summary>
    public static void TrackChangeProfile(string eventName, string state) => Send(eventName, ("State", state));

    /// <summary>The village looks different, for whoever wants to know what players like best.</summary>
    public static void TrackChangeDecor(string type, params ReadOnlySpan<(string Name, string Value)> more) =>
        Send("ChangeDecor", [.. more, ("Type", type), ("User_ID", Words.Digits(DataLoginUtils.SyncUserId))]);

    public static void TrackMail(params ReadOnlySpan<(string Name, string Value)> parameters) => Send("Mail", parameters);

    public static void TrackWelcomeBack(params ReadOnlySpan<(string Name, string Value)> parameters) => Send("WelcomeBack", parameters);

    public static void TrackClaimDailyBonus(int day) => Send("DailyBonus", ("Day", Words.Digits(day)));

    public static void TrackTypeDatabase(string name, int type) => Send("TypeDatabase", (name, Words.Digits(type)));

    /// <summary>A question to the server: that it was asked, and how it went.</summary>
    public static void TrackConnectServer(string nameEvent, State_ConnectServer state) => Send(nameEvent, ("State", state.ToString()));

    /// <summary>Tells where the player stands now, too.</summary>
    private static void Send(string eventName, params ReadOnlySpan<(string Name, string Value)> parameters) =>
        Post(eventName, Place.Reached, parameters);

    /// <summary>Some reports are sent once more under another name as long as there is a race.</summary>
    private static void PostTwice(string eventName, string duringRace, Place place, params ReadOnlySpan<(string Name, string Value)> parameters)
    {
        Post(eventName, place, parameters);
        if (Service is not null && EventRacingManager.CanShowButton())
        {
            Post(duringRace, place, parameters);
        }
    }

    private static void Post(string eventName, Place place, params ReadOnlySpan<(string Name, string Value)> parameters)
    {
        if (Service is not { } service)
        {
            return;
        }
        try
        {
            var all = new Dictionary<string, string>();
            foreach (var (name, value) in parameters)
            {
                all[name] = value;
            }
            if (place != Place.Unsaid)
            {
                all["Level"] = Words.Digits(place == Place.Played ? GameSetting.Num_Levels : GameData.OnGetLevel());
                all["Gym_Id"] = Words.Digits(GameSetting.IDHospital);
                all["WorldMap"] = Words.Digits(GameSetting.IDWorldMap);
            }
            all["User_id"] = Words.Digits(DataLoginUtils.SyncUserId);
            service.Send(eventName, all);
        }
        catch (Exception failure)
        {
            Log.Error($"The report {eventName} was not sent", failure);
        }
    }

    /// <summary>Where something happened.</summary>
    private enum Place
    {
        Unsaid,

        /// <summary>At the level that comes next.</summary>
        Reached,

        /// <summary>In the level that was played last.</summary>
        Played,
    }
}
