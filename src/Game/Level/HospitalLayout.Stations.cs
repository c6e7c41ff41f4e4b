namespace Lumaren.Game;

// Which piece of furniture is which station.
internal sealed partial class HospitalLayout
{
    private void AddStations(DevicesController stations)
    {
        foreach (var pieces in _room.Pieces.Where(static piece => piece.Data.ContainsKey("station"))
            .GroupBy(static piece => Number(piece.Data["station"])))
        {
            var main = pieces.First(static piece => !piece.Data.ContainsKey("part"));
            var stand = Mark($"stand-{pieces.Key}");
            var station = MakeStation(pieces.Key, _points[Number(stand.Data["point"])]);
            station.ID_Order = Orders.OfStation(station.Id_Devices);
            station.NursePose = PoseOf(stand.Data.GetValueOrDefault("look"));
            station._ID_TableDevices = Row(main, "upgrade");
            station._ID_TableRevenue = Row(main, "revenue");
            foreach (var piece in pieces)
            {
                station.Look.Add(piece.Data.GetValueOrDefault("part", StationLook.Main), _things[piece]);
                if (station is DevicesCDFI machine)
                {
                    FitToPatients(machine, piece);
                }
            }
            if (MakeStock(station) is { } stock)
            {
                (stock.Order, stock.Stands) = (main.Order, true);
                station.Look.Stock = stock;
                _things[main].Add(stock);
            }
            _things[main].Add(station);
            stations.Add(station);
        }
    }

    private Devices MakeStation(int id, SceneObject point) => id switch
    {
        2 => MakeMachine(id, point),
        7 or 10 when _hospital == 1 => MakeMachine(id, point),
        7 => new DevicesMedicalRecord { Id_Devices = id, _PointDevices = point, audioStart = AudioType.Sound_document_machine },
        10 => new DevicesCounterTest { Id_Devices = id, _PointDevices = point },
        1 or 3 or 6 => new TypeMedicine { Id_Devices = id, _PointDevices = point, audioStart = AudioType.Take_Item },
        4 => new DevicesTools { Id_Devices = id, _PointDevices = point, audioStart = AudioType.Take_Item },
        5 => new DevicesWater
        {
            Id_Devices = id,
            _PointDevices = point,
            audioStart = AudioType.Sound_water_machine_start,
            audioWorking = AudioType.Sound_water_machine_working,
            audioEnd = AudioType.Sound_water_machine_end,
        },
        8 => new DevicesNeedlesPasteurize
        {
            Id_Devices = id,
            _PointDevices = point,
            audioStart = AudioType.Sound_Sterilizer_start,
            audioWorking = AudioType.Sound_Sterilizer_working,
            audioEnd = AudioType.Sound_Sterilizer_end,
        },
        12 => new DevicesTrashCan { Id_Devices = id, _PointDevices = point },
        14 => MakeStove(id, point),
        13 => new DevicesCounterCheckup
        {
            Id_Devices = id,
            _PointDevices = point,
            _point_CusCheckup = Place("checkup-patient"),
            _point_FinishCheckup = Place("checkup-after"),
        },
        >= 15 and <= 22 => new DevicesBed
        {
            Id_Devices = id,
            _PointDevices = point,
            _PosOnBed = Place($"bed-{id - 14}-lie"),
            _PosOutBed = Place($"bed-{id - 14}-leave"),
            audioStart = AudioType.Sound_appear_green_circle,
        },
        _ => throw new InvalidDataException($"The drawing of hospital {_hospital} has a station {id}, and nothing tells what that does."),
    };

    private DevicesCDFI MakeMachine(int id, SceneObject point)
    {
        var (start, working, end) = id switch
        {
            7 => (AudioType.Sound_MRI_start, AudioType.Sound_MRI_working, AudioType.Sound_MRI_end),
            10 => (AudioType.Sound_ECG_start, AudioType.Sound_ECG_working, AudioType.Sound_ECG_end),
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

    /// <summary>A machine's front slides down to show who stands there, and some have a screen for what they see.</summary>
    private void FitToPatients(DevicesCDFI machine, Scenery.Piece piece)
    {
        if (piece.Data.TryGetValue("slide", out var height))
        {
            machine.SlidesDown = Number(height) / 100f;
        }
        if (LocalPictures.Find($"stations/{piece.Name}-scan") is { } scan)
        {
            machine.Scan = new SceneObject("scan") { new Sprite(scan) { Order = piece.Order, Stands = true } };
            machine.Scan.Active = false;
            _things[piece].Add(machine.Scan);
        }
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
