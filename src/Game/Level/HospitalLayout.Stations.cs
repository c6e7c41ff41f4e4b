namespace Lumaren.Game;

// Which piece of furniture is which station.
internal sealed partial class HospitalLayout
{
    private const int CustomerPlaces = 5;

    /// <summary>Where several machines clean tools at one station, these are they.</summary>
    private readonly List<DevicesSterilizer> _sterilizers = [];

    private void AddStations(DevicesController stations)
    {
        foreach (var pieces in _room.Pieces.Where(static piece => piece.Data.ContainsKey("station"))
            .GroupBy(static piece => (Station: Number(piece.Data["station"]), Machine: piece.Data.GetValueOrDefault("machine"))))
        {
            var id = pieces.Key.Station;
            var main = pieces.First(static piece => !piece.Data.ContainsKey("part"));
            var stand = Mark($"stand-{id}");
            var station = MakeStation(id, _points[Number(stand.Data["point"])]);
            station.ID_Order = Orders.OfStation(station.Id_Devices);
            station.NursePose = PoseOf(stand.Data.GetValueOrDefault("look"));
            station._ID_TableDevices = Row(main, "upgrade");
            station._ID_TableRevenue = Row(main, "revenue");
            foreach (var piece in pieces)
            {
                station.Look.Add(piece.Data.GetValueOrDefault("part", StationLook.Main), _things[piece]);
                FitToPatients(station, piece);
            }
            if (MakeStock(station) is { } stock)
            {
                (stock.Order, stock.Stands) = (main.Order, true);
                station.Look.Stock = stock;
                _things[main].Add(stock);
            }
            _things[main].Add(station);
            if (pieces.Key.Machine is null)
            {
                stations.Add(station);
            }
            else
            {
                _sterilizers.Add((DevicesSterilizer)station);
            }
        }
    }

    private Devices MakeStation(int id, SceneObject point) => id switch
    {
        StationNumber.Ultrasound or StationNumber.MassageChair => MakeMachine(id, point),
        StationNumber.Steriliser when _room.Pieces.Any(static piece => piece.Data.ContainsKey("machine")) => new DevicesSterilizer
        {
            Id_Devices = id,
            _PointDevices = point,
            IDMachines = _sterilizers.Count + 1,
        },
        StationNumber.HeartTest => new DevicesECG
        {
            Id_Devices = id,
            _PointDevices = point,
            _PointCus = Place("patient-11"),
            audioStart = AudioType.Sound_ECG_start,
            audioWorking = AudioType.Sound_ECG_working,
            audioEnd = AudioType.Sound_ECG_end,
        },
        StationNumber.Pharmacy => new DevicesMedicineStore
        {
            Id_Devices = id,
            _PointDevices = point,
            _PointStart = Place("customer-arrive"),
            _NextPoint = [.. Enumerable.Range(0, CustomerPlaces).Select(place => Place($"customer-{place}"))],
        },
        StationNumber.WaterRack => new DevicesWaterVending { Id_Devices = id, _PointDevices = point },
        StationNumber.Oxygen => new DevicesOxi
        {
            Id_Devices = id,
            _PointDevices = point,
            audioStart = AudioType.Sound_Steam_Start,
            audioWorking = AudioType.Sound_Steam_Working,
            audioEnd = AudioType.Sound_Steam_Stop,
        },
        StationNumber.Mill => new DevicesSepara
        {
            Id_Devices = id,
            _PointDevices = point,
            audioStart = AudioType.Sound_water_machine_start,
            audioWorking = AudioType.Sound_Vitamin_Start,
            audioEnd = AudioType.Sound_Vitamin_Stop,
        },
        StationNumber.XRay or StationNumber.HeartScanner when _hospital == 1 => MakeMachine(id, point),
        StationNumber.RecordsDesk => new DevicesMedicalRecord
        {
            Id_Devices = id,
            _PointDevices = point,
            audioStart = AudioType.Sound_document_machine,
        },
        StationNumber.Lab => new DevicesCounterTest { Id_Devices = id, _PointDevices = point },
        StationNumber.Pills or StationNumber.Syrup or StationNumber.Bandages or StationNumber.Balm => new TypeMedicine
        {
            Id_Devices = id,
            _PointDevices = point,
            audioStart = AudioType.Take_Item,
        },
        StationNumber.Tools or StationNumber.Clamps or StationNumber.Scalpels => new DevicesTools
        {
            Id_Devices = id,
            _PointDevices = point,
            audioStart = AudioType.Take_Item,
        },
        StationNumber.Water => new DevicesWater
        {
            Id_Devices = id,
            _PointDevices = point,
            audioStart = AudioType.Sound_water_machine_start,
            audioWorking = AudioType.Sound_water_machine_working,
            audioEnd = AudioType.Sound_water_machine_end,
        },
        StationNumber.Steriliser => new DevicesNeedlesPasteurize
        {
            Id_Devices = id,
            _PointDevices = point,
            audioStart = AudioType.Sound_Sterilizer_start,
            audioWorking = AudioType.Sound_Sterilizer_working,
            audioEnd = AudioType.Sound_Sterilizer_end,
        },
        StationNumber.Bin => new DevicesTrashCan { Id_Devices = id, _PointDevices = point },
        StationNumber.Heater => MakeStove(id, point),
        StationNumber.CheckupCounter => new DevicesCounterCheckup
        {
            Id_Devices = id,
            _PointDevices = point,
            _point_CusCheckup = Place("checkup-patient"),
            _point_FinishCheckup = Place("checkup-after"),
        },
        StationNumber.OrderMachine => new DevicesAnOrder
        {
            Id_Devices = id,
            _PointDevices = point,
            _PointCusStart = Place("patient-30-enters"),
            _PointCus = Place("patient-30"),
        },
        StationNumber.Evaluation => MakeEvaluation(id, point),
        StationNumber.FirstRobot or StationNumber.SecondRobot => new DevicesMedicalRobot
        {
            Id_Devices = id,
            _PointDevices = point,
            _point_CusCheckup = Place($"patient-{id}"),
            _point_FinishCheckup = Place($"patient-{id}-after"),
        },
        >= StationNumber.FirstBed and <= StationNumber.LastBed => new DevicesBed
        {
            Id_Devices = id,
            _PointDevices = point,
            _PosOnBed = Place($"bed-{StationNumber.BedOf(id)}-lie"),
            _PosOutBed = Place($"bed-{StationNumber.BedOf(id)}-leave"),
            audioStart = AudioType.Sound_appear_green_circle,
        },
        _ => throw new InvalidDataException($"The drawing of hospital {_hospital} has a station {id}, and nothing tells what that does."),
    };

    private DevicesCDFI MakeMachine(int id, SceneObject point)
    {
        var (start, working, end) = id switch
        {
            StationNumber.XRay => (AudioType.Sound_MRI_start, AudioType.Sound_MRI_working, AudioType.Sound_MRI_end),
            StationNumber.HeartScanner => (AudioType.Sound_ECG_start, AudioType.Sound_ECG_working, AudioType.Sound_ECG_end),
            StationNumber.MassageChair => (AudioType.Sound_start_device_gym1, AudioType.Sound_BPM_start, AudioType.Sound_end_device_gym1),
            _ => (AudioType.Sound_CDFI_start, AudioType.Sound_CDFI_working, AudioType.Sound_CDFI_end),
        };
        return new DevicesCDFI
        {
            Id_Devices = id,
            _PointDevices = point,
            _PointCus = Place($"patient-{id}"),
            audioStart = start,
            audioWorking = working,
            audioEnd = end,
        };
    }

    private DevicesEvaluateTest MakeEvaluation(int id, SceneObject point)
    {
        var rest = Place("technician-rest");
        var technician = new Assistant("pharmacist", rest);
        _places.Add(technician);
        return new DevicesEvaluateTest
        {
            Id_Devices = id,
            _PointDevices = point,
            Technician = technician,
            RestPlace = rest,
            WorkPlace = Place("technician-work"),
        };
    }

    /// <summary>A machine's front slides down to show who stands there, and some have a screen for what they see.</summary>
    private void FitToPatients(Devices station, Scenery.Piece piece)
    {
        var front = station switch { DevicesCDFI machine => machine.Front, DevicesECG machine => machine.Front, _ => null };
        if (front is null)
        {
            return;
        }
        if (piece.Data.TryGetValue("slide", out var height))
        {
            front.SlidesDown = Number(height) / 100f;
        }
        front.Scan ??= MakeExtra(piece, "scan");
        if (station is DevicesECG scanner)
        {
            scanner.Paper ??= MakeExtra(piece, "result");
        }
    }

    /// <summary>Something that is seen on a station only at times; nothing if it is not drawn.</summary>
    private SceneObject? MakeExtra(Scenery.Piece piece, string name)
    {
        if (LocalPictures.Find($"stations/{piece.Name}-{name}") is not { } picture)
        {
            return null;
        }
        var extra = new SceneObject(name) { new Sprite(picture) { Order = piece.Order, Stands = true } };
        extra.Active = false;
        _things[piece].Add(extra);
        return extra;
    }

    /// <summary>The nurse turns to her work as if she walked there.</summary>
    private static string PoseOf(string? look) => look switch
    {
        "up-right" => "WalkUp",
        "down-left" => "WalkLeft",
        "down-right" => "WalkRight",
        _ => "WalkOut",
    };

    /// <summary>The drawing names rows of the upgrade table by their numbers, which begin with 1.</summary>
    private static int Row(Scenery.Piece piece, string table) => piece.Data.TryGetValue(table, out var row) ? Number(row) - 1 : -1;
}
