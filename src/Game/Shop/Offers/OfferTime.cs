namespace Lumaren.Game;

/// <summary>A moment in the player's progress, until which an offer stands or its break lasts.</summary>
/// <param name="key">Where the progress keeps it.</param>
/// <param name="store">In which store; without one, in that of purchases.</param>
public sealed class OfferTime(string key, DataManagerBase? store = null)
{
    /// <summary>It has been started, and not forgotten since.</summary>
    public bool IsSet => End.Length > 0;

    /// <summary>What is kept is a date.</summary>
    public bool IsDate => DateTimeUtils.TryParseExactFormat(End, out _);

    /// <summary>It is still to come. What is kept as no date is never.</summary>
    public bool IsRunning => TimeUtils.IsAhead(End);

    /// <summary>It was a moment, and has passed.</summary>
    public bool IsOver => DateTimeUtils.TryParseExactFormat(End, out _) && !IsRunning;

    /// <summary>Whole seconds until then, negative when it is over or was never started.</summary>
    public int SecondsLeft => TimeUtils.CountTime(End);

    private string End => Lease.End(TimeUtils.GetStableServerTime());

    private Lease Lease => new(store ?? DataManager.GetDataModel().iap, key);

    public void Start(int seconds) => Lease.Begin(TimeUtils.GetStableServerTime(), seconds);

    /// <summary>Whether it is still to come. One that was not started starts now.</summary>
    public bool RunsOrStarts(int seconds)
    {
        if (IsSet)
        {
            return IsRunning;
        }
        Start(seconds);
        return true;
    }

    public void Clear() => Lease.Clear();
}
