namespace Lumaren.Play.Players;

/// <summary>What a player taps: a point of a thing, in units above its foot.</summary>
internal sealed record Tap(SceneObject Thing, float Height)
{
    /// <summary>The visit of the nurse that follows from it, if there is one.</summary>
    public Visit? Visit { get; init; }

    /// <summary>The body of someone who waits.</summary>
    public static Tap On(CusObject patient) => new(patient.Object, 0.6f);

    /// <summary>
    /// The foot of a station, where nobody stands before it. A bed's can lie behind the hat of whoever lies in the next one, and that of
    /// a checkup behind the hair of the first in line.
    /// </summary>
    public static Tap On(Devices station) => new(station.Object, station is DevicesBed or DevicesCheckup ? 0.7f : 0.25f);

    /// <summary>Sends the nurse.</summary>
    public static Tap For(Visit visit) =>
        On(visit.Machine == 2 ? SterilizationArea.Instance!._may2 : DevicesController.Instance._Devices_All[visit.Station]!) with { Visit = visit };
}
