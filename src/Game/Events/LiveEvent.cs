namespace Lumaren.Game;

/// <summary>
/// Something that the server's calendar names: it begins, runs and ends, and then another one comes. Its manager has the rules;
/// here the map, notices and screens learn the same of every event: whether it runs, how long, and which one it is.
/// </summary>
/// <param name="Name">What code and reports call it.</param>
/// <param name="Store">Where the player's progress keeps its number and its dates.</param>
/// <param name="Number">What the number is called there.</param>
/// <param name="Start">What the date of its beginning is called there.</param>
/// <param name="End">What the date of its end is called there.</param>
public sealed record LiveEvent(string Name, Func<DataManagerBase> Store, string Number, string Start, string End)
{
    /// <summary>What it needs beside its days: a level, a switch, an answer that was heard since the game began.</summary>
    public Func<bool> IsOpen { get; init; } = static () => true;

    /// <summary>What the date is called from which on it is spoken of, if that is before its beginning.</summary>
    public string? Announced { get; init; }

    /// <summary>What the date is called until which prizes wait after its end.</summary>
    public string? Over { get; init; }

    /// <summary>It counts from the moment on in which the player's game hears of it.</summary>
    public bool BeginsAtOnce { get; init; }

    /// <summary>Another one has begun, or another player has come. What was shown of the last one is no longer true.</summary>
    public Action? Changed { get; init; }

    /// <summary>Which one it is. No number comes twice, and there is none before the first answer.</summary>
    public int ID => Store().GetInt(Number);

    /// <summary>It is there for this player.</summary>
    public bool Runs => IsOpen() && IsNow;

    /// <summary>These are its days, whoever may take part.</summary>
    public bool IsNow => (BeginsAtOnce || TimeUtils.HasBegun(Store().GetString(Start))) && TimeUtils.IsAhead(Store().GetString(End));

    /// <summary>It is spoken of, but has not begun.</summary>
    public bool IsAhead => Announced is not null && TimeUtils.HasBegun(Store().GetString(Announced)) && TimeUtils.IsAhead(Store().GetString(Start));

    /// <summary>It is over, and prizes wait for those who have won some.</summary>
    public bool HasEnded => TimeUtils.HasBegun(Store().GetString(End));

    /// <summary>From the first word about it until the last prize is taken.</summary>
    public bool IsThere => Announced is not null && Over is not null && TimeUtils.HasBegun(Store().GetString(Announced)) && TimeUtils.IsAhead(Store().GetString(Over));

    /// <summary>Whole seconds until it ends, negative when that is over; -1 when nobody knows.</summary>
    public int SecondsLeft => TimeUtils.CountTime(Store().GetString(End));

    /// <summary>The player looks at it. Until he has closed that screen, no other one takes its place.</summary>
    public bool IsOnScreen => UIController.Instance.OpenPopups.Any(screen => screen.Get<PopWindowsBase>()?.Event == this);

    /// <summary>Takes over what the calendar says, with its dates as they travel. That is no deed of the player's.</summary>
    public void Set(int id, string start, string end)
    {
        var isAnother = id != ID;
        DataSyncUtils.ByItself(() =>
        {
            Store().SetInt(Number, id);
            Store().SetString(Start, start);
            Store().SetString(End, end);
            if (isAnother)
            {
                Changed?.Invoke();
            }
        });
    }

    /// <summary>The same for whoever reckons the days himself, like the examples of screens.</summary>
    public void Set(int id, DateTime start, DateTime end) => Set(id, DateTimeUtils.ToStringFormatExact(start), DateTimeUtils.ToStringFormatExact(end));
}
