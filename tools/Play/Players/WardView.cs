namespace Lumaren.Play.Players;

/// <summary>
/// What a player sees of the ward, and how it will be once the nurse has been everywhere that she was sent.
/// </summary>
internal sealed class WardView
{
    /// <summary>The visits that the nurse still has before her.</summary>
    private readonly List<Visit> _visits = [];

    public static DevicesController Stations => DevicesController.Instance;

    public static DevicesCounterTest? Lab => Stations.Get<DevicesCounterTest>(StationNumber.Lab);

    public static List<CusObject> Patients => CusController.Instance._ListCus;

    /// <summary>What will lie on the tray.</summary>
    public List<int> Tray { get; } = [];

    /// <summary>What will still be wanted, and where, in the order in which the patients came.</summary>
    public List<Wish> Wishes { get; } = [];

    /// <summary>The machines that clean tools, as they will be.</summary>
    public List<Cleaner> Cleaners { get; } = [];

    public IReadOnlyList<Visit> Visits => _visits;

    public bool HasRoom => Tray.Contains(0);

    /// <summary>The mill, as it will be.</summary>
    public Mill Mill { get; private set; }

    /// <summary>Someone could be put to bed.</summary>
    public static bool HasBed => Stations.FreeBed is not null;

    /// <summary>Somebody has breathed a bottle empty there, and nothing goes on until it is taken away.</summary>
    public static DevicesBed? BedWithBottle => Array.Find(Stations._Devices_Bed, static bed => bed is { isCheckOxiFinish: true });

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
                    Wishes.Add(new Wish(item, patient.isCheckOrder ? Stations._Devices_Bed[patient.id_Bed]!.Id_Devices : StationNumber.CheckupCounter));
                }
            }
        }
        if (DevicesMedicineStore.Instance is { _isCusOrder: true } store)
        {
            Wishes.AddRange(store.Lst_IdOrder.Where(static item => item != 0).Select(static item => new Wish(item, StationNumber.Pharmacy)));
        }
        Cleaners.Clear();
        Cleaners.AddRange(Cleaner.Look());
        Mill = Mill.Look();
        _visits.ForEach(Foresee);
    }

    /// <summary>The patient has to go to a machine for this.</summary>
    public static bool IsVisit(int order) => Orders.VisitOf(order) > 0;

    /// <summary>The station where a thing is to be had.</summary>
    public static int StationOf(int item) => Orders.Find(item)!.Station;

    /// <summary>How many of a thing the nurse will find at its station.</summary>
    public int Stock(int item)
    {
        var station = StationOf(item);
        if (station == StationNumber.Steriliser)
        {
            return Cleaners.Count(machine => machine.Clean == item);
        }
        var there = Stations._Devices_All[station] switch
        {
            DevicesMedicalRecord desk => desk is { _isWork: true, _isReady: false } && desk.Id_Medicine == item ? 1 : 0,
            DevicesCounterTest lab => lab._isWork ? 0 : lab.Lst_IDMedicine.Count(result => result == item),
            DevicesECG scanner => scanner.Offers(item) ? 1 : 0,
            var goods => goods!._Min,
        };
        return there - _visits.Count(visit => visit.Station == station && visit.Purpose == Purpose.Take && visit.Item == item);
    }

    /// <summary>The visit that takes what a machine has made, or puts in what becomes it; nothing while that is under way or impossible.</summary>
    public Visit? UseMachine(int item)
    {
        if (item == Mill.Flask)
        {
            return Mill.Use();
        }
        var holding = Cleaners.Find(machine => machine.Clean == item);
        if (holding.Number > 0)
        {
            return new Visit(StationNumber.Steriliser, Purpose.Take, item, holding.Number);
        }
        var idle = Cleaners.Find(static machine => machine is { Works: false, Item: 0 });
        idle = idle.Number > 0 ? idle : Cleaners.Find(machine => !machine.Works && !Wishes.Exists(wish => wish.Item == machine.Item));
        return idle.Number > 0 ? new Visit(StationNumber.Steriliser, Purpose.Bring, Orders.MadeFrom(item), idle.Number) : null;
    }

    public bool IsPlanned(int station) => _visits.Exists(visit => visit.Station == station);

    private void Foresee(Visit visit)
    {
        switch (visit.Purpose)
        {
            case Purpose.Take or Purpose.Bring when visit.Station == StationNumber.Steriliser:
                Clean(visit.Machine);
                break;
            case Purpose.Take or Purpose.Bring when visit.Station == StationNumber.Mill:
                Grind();
                break;
            case Purpose.Bring when visit.Item == OrderNumber.UsedBottle:
                Empty(OrderNumber.UsedBottle);
                break;
            case Purpose.Clean when HasRoom && BedWithBottle?.Id_Devices == visit.Station:
                Tray[Tray.IndexOf(0)] = OrderNumber.UsedBottle;
                break;
            case Purpose.Take when HasRoom:
                Tray[Tray.IndexOf(0)] = visit.Item;
                break;
            case Purpose.Bring when visit.Station == StationNumber.Lab:
                Tray.RemoveAll(static item => item == OrderNumber.BloodSample);
                Tray.AddRange(new int[NurseController.Instance.nurseMovement._lstIDMedicine_Tray.Length - Tray.Count]);
                break;
            case Purpose.Bring when visit.Item == OrderNumber.BloodTest:
                Wishes.Remove(new Wish(OrderNumber.BloodTest, visit.Station));
                Tray[Math.Max(0, Tray.IndexOf(0))] = OrderNumber.BloodSample;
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
                Tray.FindAll(IsRubbish).ForEach(item => Empty(item));
                break;
        }
    }

    /// <summary>She puts in the first tool that she has, and takes what is clean.</summary>
    private void Clean(int number)
    {
        var place = Cleaners.FindIndex(machine => machine.Number == number);
        if (place < 0 || Cleaners[place].Works)
        {
            return;
        }
        var (clean, tool) = (Cleaners[place].Clean, Tray.Find(static item => Orders.CleanOf(item) > 0));
        Empty(tool);
        if (clean > 0 && HasRoom)
        {
            Tray[Tray.IndexOf(0)] = clean;
            clean = 0;
        }
        Cleaners[place] = new(number, tool > 0 ? Orders.CleanOf(tool) : clean, tool > 0 ? Stations._Devices_All[StationNumber.Steriliser]!._wordTime : 0);
    }

    /// <summary>She takes a flask, or puts herbs in if there is none.</summary>
    private void Grind()
    {
        if (Mill is { Flasks: > 0, Seconds: <= 0 } && HasRoom)
        {
            Tray[Tray.IndexOf(0)] = Mill.Flask;
            Mill = Mill with { Flasks = Mill.Flasks - 1 };
        }
        else if (Mill.Flasks == 0 && Empty(Mill.Herbs) && Stations.Get<DevicesSepara>(StationNumber.Mill) is { } mill)
        {
            Mill = new(mill._Max, mill._wordTime);
        }
    }

    private static bool IsRubbish(int item) => item is > 0 and < 20;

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
