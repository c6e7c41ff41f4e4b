namespace Lumaren.Game;

/// <summary>
/// How long what a screen shows still stands. When that is over it stays so, though the next one may have begun: the player sees
/// the old one.
/// </summary>
/// <param name="seconds">As many are left now.</param>
public sealed class ShownTime(int seconds)
{
    private readonly DateTime _end = TimeUtils.StableServerTime.AddSeconds(seconds);

    public bool IsOver => SecondsLeft <= 0;

    private int SecondsLeft => (int)(_end - TimeUtils.StableServerTime).TotalSeconds;

    public override string ToString() => IsOver ? I18nExtension.GetTextI18n("Offer/Ended") : GameUtils.GetTimeStringUIMap(SecondsLeft);
}
