using Lumaren.Play.Players;

namespace Lumaren.Play.Teaching;

// What sets people apart: somebody is curious, and a newcomer knows little.
internal sealed partial class Pupil
{
    private const float BetweenClicks = 0.2f;

    /// <summary>By then somebody has come, or the level doesn't go on.</summary>
    private const float UntilFirst = 10;

    /// <summary>Somebody who is curious clicks one station three times and another one, before anybody has come. Then he looks who comes.</summary>
    public void TryStations(Random chance)
    {
        var stations = Array.FindAll(WardView.Stations._Devices_All, static station => station is { IsTappable: true });
        chance.Shuffle(stations);
        foreach (var station in (Devices[])[stations[0]!, stations[0]!, stations[0]!, stations[1]!])
        {
            _player.Do(Tap.On(station));
            _game.Run(BetweenClicks);
        }
        for (var seconds = UntilFirst; seconds > 0 && !WardView.Patients.Exists(static patient => patient.isInBar); seconds -= Frame)
        {
            _game.Run(Frame);
        }
        _game.Run(Reaction);
    }

    private bool IsKnown(Tap tap) => _known is null || (!IsTaught && _known.Contains(KindOf(tap.Thing)));

    /// <summary>What it is. A bed is clicked for several reasons, and whoever knows one of them doesn't know the others.</summary>
    private static string KindOf(SceneObject thing)
    {
        var patient = WardView.Patients.Find(patient => patient.Object == thing || patient._CusOrder.ShownSign == thing);
        var bed = thing.Get<DevicesBed>() ?? (patient is { isSleep: true } ? WardView.Stations._Devices_Bed[patient.id_Bed] : null);
        return bed is not null ? ReasonFor(bed) : patient is not null ? nameof(CusObject) : thing.Get<Devices>()?.GetType().Name ?? thing.Name;
    }

    private static string ReasonFor(DevicesBed bed) => bed switch
    {
        { isBedClean: true } => "cleaning a bed",
        { _cus._CusOrder: { isOderDoctor: true, isClickOderDoctor: false } } => "calling a doctor",
        { _cus.Lst_IdOrder: [var order, ..] } when WardView.IsVisit(order) => "sending to a machine",
        _ => "bringing something",
    };
}
