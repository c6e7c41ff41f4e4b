namespace Lumaren.Game;

/// <summary>
/// A place that is decorated as long as a festival lasts. It looks once, when its screen opens, and its object comes behind
/// all that stands there already.
/// </summary>
/// <param name="objectName">What the drawings of a festival call the thing that belongs here.</param>
public sealed class DecorEvent(string objectName) : Component
{
    /// <summary>What floats in the air has days of its own. It is for the map alone: in the ward, weather means something.</summary>
    public const string Weather = "objWeather";

    public string objectName { get; set; } = objectName;

    /// <summary>The thing is there.</summary>
    public bool isCheck { get; private set; }

    private bool IsOpen => objectName == Weather
        ? GameSetting.IDRemoteWeather != 0 && GameSetting.GetTimeStartRemoteWeather() < 0 && GameSetting.GetTimeCountDownRemoteWeather() >= 1
        : GameSetting.IDRemote != 0 && GameSetting.IDDecorUI != 0 && GameSetting.GetTimeStartRemoteUi() < 0 && GameSetting.GetTimeCountDownRemoteUi() >= 1;

    /// <summary>A place on a screen.</summary>
    /// <param name="objectName">What belongs there.</param>
    /// <param name="at">Where its drawing has its 0,0.</param>
    /// <param name="anchor">The point from which this is measured.</param>
    public static Box Place(string objectName, (float X, float Y) at = default, Anchor? anchor = null) =>
        new("Festival", (0, 0), at, anchor) { new DecorEvent(objectName) };

    public void SetDecorEvent()
    {
        if (!isCheck && IsOpen && DecorDrawing.Make("decorui" + Words.Digits(GameSetting.IDDecorUI), objectName, isInWorld: Object is not Box) is { } thing)
        {
            Object.Add(thing);
            thing.Place = 0;
            isCheck = true;
        }
    }

    protected override void OnCreate() => SetDecorEvent();
}
