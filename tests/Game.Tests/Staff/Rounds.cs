using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Staff;

/// <summary>A ward in which everything is open, and a nurse who can be sent around.</summary>
internal static class Rounds
{
    private const int BiggestTray = 3;

    public static NurseMovement Nurse => NurseController.Instance.nurseMovement;

    private static bool IsFree => Nurse is { isNurseReady: true, isNurseBusy: false, isMoving: false } && Queue.Count == 0;

    private static List<int> Queue => NurseController.Instance._l_End;

    /// <summary>Nobody comes, and the nurse's tray holds four things.</summary>
    public static Ward Begin()
    {
        var ward = new Ward(level: 40, static () =>
        {
            (GameSetting.TimeFirstCus, GameSetting.Condition2) = (1000, 0);
            GameData.SetRankUpgrade("RankNurseItem11", BiggestTray);
        });
        ward.Run(0.1);
        return ward;
    }

    /// <summary>Puts these things on the tray.</summary>
    public static void Carry(params ReadOnlySpan<int> items)
    {
        Array.Clear(Nurse._lstIDMedicine_Tray);
        items.CopyTo(Nurse._lstIDMedicine_Tray);
    }

    /// <summary>Taps a station.</summary>
    public static void Send(this Ward ward, int station) => ward.Tap(DevicesController.Instance._Devices_All[station]!);

    /// <summary>Taps a station, and lets the nurse go there and do her work. Tells whether she could do something.</summary>
    public static bool Visit(this Ward ward, int station)
    {
        ward.Send(station);
        var isDismayed = false;
        ward.RunUntil(() =>
        {
            isDismayed |= Nurse.anmin.Playing(0) == "OhNo";
            return IsFree;
        });
        Assert.Equal(station, NurseController.Instance.intStart);
        return !isDismayed;
    }

    /// <summary>Puts a station of another hospital into this ward.</summary>
    public static T Replace<T>(T station) where T : Devices
    {
        var all = DevicesController.Instance;
        all._Devices_All[station.Id_Devices]!.Object.Add(station);
        all.Add(station);
        return station;
    }

    /// <summary>Puts a lab into this ward, which has another machine there.</summary>
    public static DevicesCounterTest PutLab(float workTime = 0) => Replace(new DevicesCounterTest
    {
        Id_Devices = StationNumber.Lab,
        _PointDevices = PointOf(StationNumber.Lab),
        _wordTime = workTime,
        Technician = new Assistant("examiner", new Spot("behind", 0)),
    });

    /// <summary>Where the nurse stands at a station.</summary>
    public static SceneObject PointOf(int station) => DevicesController.Instance._ListPointDevices[station]!;
}
