using System.Runtime.InteropServices;

namespace Lumaren.Play.Players;

/// <summary>
/// What a player sees of the ward, and how it will be once the nurse has been everywhere that she was sent.
/// </summary>
internal sealed class WardView
{
    public const int Tools = 4;
    public const int Steriliser = 8;
    public const int Bin = 12;
    public const int Counter = 13;
    public const int Heater = 14;

    /// <summary>Where records are written and samples tested, in the hospitals that have that instead of more machines.</summary>
    public const int RecordsDesk = 7;
    public const int LabStation = 10;

    /// <summary>The wish for a test, and the sample that the nurse takes for it at the bed.</summary>
    public const int Test = 10;
    public const int Sample = 100;

    /// <summary>The visits that the nurse still has before her.</summary>
    private readonly List<Visit> _visits = [];

    public static DevicesController Stations => DevicesController.Instance;

    public static DevicesCounterTest? Lab => Stations.Get<DevicesCounterTest>(LabStation);

    public static List<CusObject> Patients => CusController.Instance._ListCus;

    /// <summary>What will lie on the tray.</summary>
    public List<int> Tray { get; } = [];

    /// <summary>What will still be wanted, and where, in the order in which the patients came.</summary>
    public List<Wish> Wishes { get; } = [];

    public IReadOnlyList<Visit> Visits => _visits;

    public bool HasRoom => Tray.Contains(0);

    /// <summary>Someone could be put to bed.</summary>
    public static bool HasBed => Array.Exists(
        Stations._Devices_Bed, static bed => bed is { isUnlock: true, isReady_Bed: true, isStart_Bed: false, isBedSoS: false });

    /// <summary>The nurse has been sent somewhere.</summary>
    public void Remember(Visit visit) => _visits.Add(visit);

    /// <summary>Looks again.</summary>
    public void Look()
    {
        var ahead = NurseController.Instance._l_End.Count;
        if (_visits.Count > ahead)
        {
            _visits.RemoveRange(0, _visits.Count - ahead);
        }
        Tray.Clear();
        Tray.AddRange(NurseController.Instance.nurseMovement._lstIDMedicine_Tray);
        Wishes.Clear();
        foreach (var patient in Patients)
        {
            // At the counter and in bed; machines are visited by the patients themselves.
            foreach (var item in patient.isCheckOrder ? patient.Lst_IdOrder : patient.Lst_OrderCheck)
            {
                if (item != 0 && !IsVisit(item))
                {
                    Wishes.Add(new Wish(item, patient.isCheckOrder ? Stations._Devices_Bed[patient.id_Bed]!.Id_Devices : Counter));
                }
            }
        }
        _visits.ForEach(Foresee);
    }

    /// <summary>The patient has to go to a machine for this.</summary>
    public static bool IsVisit(int order) => order is 2 or RecordsDesk or LabStation && Stations.Get<DevicesCDFI>(order) is not null;

    /// <summary>The station where a thing is to be had.</summary>
    public static int StationOf(int item) => item switch
    {
        > Sample => LabStation,
        > 70 => RecordsDesk,
        _ => item,
    };

    /// <summary>How many of a thing the nurse will find at its station.</summary>
    public int Stock(int item)
    {
        var station = StationOf(item);
        var there = Stations._Devices_All[station] switch
        {
            DevicesMedicalRecord desk => desk is { _isWork: true, _isReady: false } && desk.Id_Medicine == item ? 1 : 0,
            DevicesCounterTest lab => lab._isWork ? 0 : lab.Lst_IDMedicine.Count(result => result == item),
            var goods => goods!._Min,
        };
        return there - _visits.Count(visit => visit.Station == station && visit.Purpose == Purpose.Take && visit.Item == item);
    }

    public bool IsPlanned(int station) => _visits.Exists(visit => visit.Station == station);

    private void Foresee(Visit visit)
    {
        switch (visit.Purpose)
        {
            case Purpose.Take when HasRoom:
                Tray[Tray.IndexOf(0)] = visit.Item;
                break;
            case Purpose.Bring when visit.Station == Steriliser:
                Empty(Tools);
                break;
            case Purpose.Bring when visit.Station == LabStation:
                Tray.RemoveAll(static item => item == Sample);
                Tray.AddRange(new int[NurseController.Instance.nurseMovement._lstIDMedicine_Tray.Length - Tray.Count]);
                break;
            case Purpose.Bring when visit.Item == Test:
                Wishes.Remove(new Wish(Test, visit.Station));
                Tray[Math.Max(0, Tray.IndexOf(0))] = Sample;
                break;
            case Purpose.Bring:
                foreach (var wish in Wishes.FindAll(wish => wish.Place == visit.Station && Tray.Contains(wish.Item)))
                {
                    if (Empty(wish.Item))
                    {
                        Wishes.Remove(wish);
                    }
                }
                break;
            case Purpose.ThrowAway:
                CollectionsMarshal.AsSpan(Tray).Clear();
                break;
        }
    }

    private bool Empty(int item)
    {
        var place = Tray.IndexOf(item);
        if (place >= 0)
        {
            Tray[place] = 0;
        }
        return place >= 0;
    }
}
