namespace Lumaren.Game;

/// <summary>The rules of lives: how many there are, when the next one comes, and times without losing any.</summary>
public static class HeartController
{
    private const string KeyTimeHeart = "KeyTimeHeart";
    private const string KeyTimeInfinity = "KeyTimeInfinity";
    private const string KeyInfinityIsUtc = "KeyTimeInfinityIsUtc";
    private const string KeyTimeInfinityBackup = "KeyTimeInfinityBackup";

    /// <summary>Seconds without losing lives that have been won but not yet shown; the top bar lets them begin.</summary>
    public static int TimeSecondsInfinityBackup
    {
        get => Store.GetInt(KeyTimeInfinityBackup, 0);
        set => Store.SetInt(KeyTimeInfinityBackup, value);
    }

    private static DataCurrency Store => DataManager.GetDataModel().currency;

    private static Lease Infinity => new(Store, KeyTimeInfinity);

    /// <summary>Lives follow the clock of this device.</summary>
    private static DateTime Now => Clock.UtcNow.LocalDateTime;

    public static int GetMaxHeart()
    {
        var config = GameConfigManager.Instance.tableGameConfig;
        // Whatever tables say: without a life nobody could play.
        return Math.Max(1, SeasonPassManager.HasGoldPass ? config.MaxHeartSSP : config.MaxHeart);
    }

    /// <summary>Seconds until a lost life comes back.</summary>
    public static int GetRestoreTime() => Math.Max(1, GameConfigManager.Instance.tableGameConfig.RestoreTime);

    public static int GetCurrentHeart() => Store.CurrentHeart;

    public static bool CheckMaxHeart() => GetCurrentHeart() >= GetMaxHeart();

    /// <summary>When the wait for the next life began; empty when nothing is awaited.</summary>
    public static string GetTimeHeart() => Store.GetString(KeyTimeHeart, "");

    public static bool CheckHasTimeHeart() => GetTimeHeart().Length > 0;

    /// <summary>Begins the wait for the next life, unless one is awaited already.</summary>
    public static void SetTimeHeart()
    {
        if (!CheckHasTimeHeart())
        {
            Store.SetString(KeyTimeHeart, DateTimeUtils.ToStringFormatExact(Now));
        }
    }

    public static void DeleteKeyCountTime()
    {
        if (CheckHasTimeHeart())
        {
            Store.SetString(KeyTimeHeart, "");
        }
    }

    /// <summary>Seconds until the next life, 0 when none is awaited.</summary>
    public static int GetTimeRemainHeart() => CheckHasTimeHeart() ? Math.Max(0, Amount.Minus(GetRestoreTime(), SecondsWaited())) : 0;

    /// <summary>Gives the lives that came back since the wait began, also while the game was closed; the next wait begins now.</summary>
    public static void RestoreHeart() => DataSyncUtils.ByItself(GiveWaitedLives);

    private static void GiveWaitedLives()
    {
        if (CheckMaxHeart())
        {
            DeleteKeyCountTime();
            return;
        }
        if (SecondsWaited() < 0)
        {
            // The clock was set back. Nobody waits for a life until it is there again.
            DeleteKeyCountTime();
        }
        // Lives can be missing without a wait: with a gold pass there is room for more.
        SetTimeHeart();
        if (SecondsWaited() / GetRestoreTime() is > 0 and var earned)
        {
            DeleteKeyCountTime();
            AddHeart(earned, true);
            if (!CheckMaxHeart())
            {
                SetTimeHeart();
            }
        }
    }

    /// <summary>Gives lives, never beyond the maximum.</summary>
    public static void AddHeart(int numHeart, bool raiseEvents)
    {
        var most = GetMaxHeart();
        if (Amount.Plus(GetCurrentHeart(), numHeart) < most)
        {
            Store.AddHeart(numHeart, raiseEvents);
        }
        else
        {
            Store.SetHeart(most, raiseEvents);
        }
        RaiseHeart(raiseEvents);
    }

    /// <summary>Takes a life, except in a time without losing any.</summary>
    /// <returns>Whether there was one to take.</returns>
    public static bool MinusHeart(bool raiseEvents)
    {
        if (CheckHasTimeInfinity())
        {
            return false;
        }
        SetTimeHeart();
        var takes = GetCurrentHeart() >= 1;
        if (takes)
        {
            Store.MinusHeart(1, true);
        }
        RaiseHeart(raiseEvents);
        return takes;
    }

    public static void SetNumHeart(int numHeart)
    {
        var most = GetMaxHeart();
        if (numHeart < most)
        {
            SetTimeHeart();
        }
        Store.SetHeart(Math.Min(numHeart, most), true);
    }

    /// <summary>Whole seconds left without losing lives.</summary>
    public static int GetTotalTimeRemainInfinity()
    {
        if (EndOfInfinity() is not { } end)
        {
            return 0;
        }
        var left = (end - Clock.UtcNow.UtcDateTime).TotalSeconds;
        if (left >= 0)
        {
            return (int)Math.Min(left, int.MaxValue);
        }
        DataSyncUtils.ByItself(DeleteKeyCountInfinity);
        return 0;
    }

    public static bool CheckHasTimeInfinity() => GetTotalTimeRemainInfinity() > 0;

    /// <summary>Lets the time without losing lives run longer: from its end while it runs, from now afterwards.</summary>
    public static void AddTimeSecondsInfinity(int secondsTime, bool raiseEvents)
    {
        var now = Clock.UtcNow.UtcDateTime;
        if (Store.GetInt(KeyInfinityIsUtc) != 1)
        {
            // What an older save has left runs on, on the new clock.
            Infinity.Begin(now, GetTotalTimeRemainInfinity());
            Store.SetInt(KeyInfinityIsUtc, 1);
        }
        Infinity.Extend(now, secondsTime);
        if (raiseEvents)
        {
            DataManagerEvent.RaiseCurrencyEvents(REWARD_TYPE.INFINITY_HEART);
        }
    }

    public static void SetTimeInfinity(int numSecond)
    {
        DeleteKeyCountInfinity();
        AddTimeSecondsInfinity(numSecond, true);
    }

    public static void DeleteKeyCountInfinity() => Infinity.Clear();

    /// <summary>Lets the times that have been won begin, now that the player sees them.</summary>
    public static void BeginInfinityBackup()
    {
        if (TimeSecondsInfinityBackup is > 0 and var seconds)
        {
            DataSyncUtils.ByItself(() =>
            {
                AddTimeSecondsInfinity(seconds, false);
                TimeSecondsInfinityBackup = 0;
            });
        }
    }

    /// <summary>
    /// When the time without losing lives ends, in UTC, so that summer time neither takes nor gives an hour. Older saves have the
    /// device's time. An end that cannot be read lies very long ago; there is none when lives can be lost.
    /// </summary>
    private static DateTime? EndOfInfinity()
    {
        if (Infinity.End(Clock.UtcNow.UtcDateTime) is not { Length: > 0 } text)
        {
            return null;
        }
        DateTimeUtils.TryParseExactFormat(text, out var end);
        return Store.GetInt(KeyInfinityIsUtc) == 1 ? end : end.ToUniversalTime();
    }

    /// <summary>A beginning that cannot be read lies very long ago.</summary>
    private static int SecondsWaited()
    {
        DateTimeUtils.TryParseExactFormat(GetTimeHeart(), out var begun);
        return (int)Math.Clamp((Now - begun).TotalSeconds, int.MinValue, int.MaxValue);
    }

    private static void RaiseHeart(bool raiseEvents)
    {
        if (raiseEvents)
        {
            DataManagerEvent.RaiseCurrencyEvents(REWARD_TYPE.HEART);
        }
    }
}
