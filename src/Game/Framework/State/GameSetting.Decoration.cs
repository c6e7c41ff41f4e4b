namespace Lumaren.Game;

// The seasonal decoration of the interface and the weather.
public static partial class GameSetting
{
    /// <summary>1 lets the decoration's times count.</summary>
    public static int IDRemote;

    public static int IDRemoteWeather;
    public static int IDDecorUI;
    public static int FlagDownload;
    public static string Url_DecorUI = "";
    public static string TimeStartUI = "";
    public static string TimeEndUI = "";
    public static string TimeStartWeather = "";
    public static string TimeEndWeather = "";

    public static int GetTimeCountDownRemoteUi() => SecondsUntil(TimeEndUI);

    public static int GetTimeStartRemoteUi() => SecondsUntil(TimeStartUI);

    public static int GetTimeCountDownRemoteWeather() => SecondsUntil(TimeEndWeather);

    public static int GetTimeStartRemoteWeather() => SecondsUntil(TimeStartWeather);

    /// <summary>Whole seconds from now, negative for the past; -1 without a decoration or a date.</summary>
    private static int SecondsUntil(string time) =>
        IDRemote == 1 && DateTimeUtils.TryParseExactFormatMM(time, out var moment)
            ? (int)(moment - TimeUtils.FestiveTime).TotalSeconds
            : -1;
}
