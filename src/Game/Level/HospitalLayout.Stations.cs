/*
 * Turns the pieces that carry a "station" number into working stations. AddStations groups the
 * pieces, lets MakeStation choose the type by number, fills in what all stations share, and hangs
 * the station on its main piece. Build must have filled _things before, and the pharmacy needs the
 * stations afterwards. Machines of a shared station are kept in _sterilizers instead of going to
 * the controller, and Build takes them from there.
 */
namespace Lumaren.Game;

// Which piece of furniture is which station.
internal sealed partial class HospitalLayout
{
    /// <summary>
    /// The drawing needs the marks customer-0 to customer-4 wherever there is a pharmacy station.
    /// </summary>
    private const int CustomerPlaces = 5;

    /// <summary>Where several machines clean tools at one station, these are they.</summary>
    private readonly List<DevicesSterilizer> _sterilizers = [];

    private void AddStations(DevicesController stations)
    {
        // Pieces with the same station but different "machine" values form separate groups, so one
        // station number can give several stations. Without "machine" the key is null, and all
        // such pieces of a number belong together.
        foreach (var pieces in _room.Pieces.Where(static piece => piece.Data.ContainsKey("station"))
            .GroupBy(static piece => (Station: Number(piece.Data["station"]), Machine: piece.Data.GetValueOrDefault("machine"))))
        {
            var id = pieces.Key.Station;
            // The main piece is the first without "part". It carries the station, its stock and
            // the table rows, so a group made only of parts throws here.
            var main = pieces.First(static piece => !piece.Data.ContainsKey("part"));
            var stand = Mark($"stand-{id}");
            var station = MakeStation(id);
            // The number has to be set before SoundsOf, which tells the DevicesCDFI machines apart
            // by it.
            station.Id_Devices = id;
            // _points is sorted by number but read by position, so the two agree only while the
            // points are numbered from 0 without a gap.
            station._PointDevices = _points[Number(stand.Data["point"])];
            (station.audioStart, station.audioWorking, station.audioEnd) = SoundsOf(station);
            station.ID_Order = Orders.OfStation(id);
            station.NursePose = PoseOf(stand.Data.GetValueOrDefault("look"));
            station._ID_TableDevices = Row(main, "upgrade");
            station._ID_TableRevenue = Row(main, "revenue");
            foreach (var piece in pieces)
            {
                // A piece without "part" is filed as the main look; the others go under their
                // part's name.
                station.Look.Add(piece.Data.GetValueOrDefault("part", StationLook.Main), _things[piece]);
                FitToPatients(station, piece);
            }
            // Stock takes the main piece's draw order, so that it is sorted together with the
            // furniture it lies on.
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
                // The cast fails if a piece with "machine" belongs to any station but the
                // steriliser. Adding comes after MakeStation, which counts this list to number the
                // next machine: with none in it the first gets 1, with one in it the second gets
                // 2.
                _sterilizers.Add((DevicesSterilizer)station);
            }
        }
    }

    /// <summary>
    /// Arms are tried from the top, so the guarded ones must stay above their plain fallbacks.
    /// X-ray and heart scanner exist only in hospital 1; elsewhere their numbers fall through to
    /// the exception. One piece with "machine" anywhere in the room turns the steriliser into a
    /// DevicesSterilizer.
    /// </summary>
    private Devices MakeStation(int id) => id switch
    {
        StationNumber.Pills or StationNumber.Syrup or StationNumber.Bandages or StationNumber.Balm => new TypeMedicine(),
        StationNumber.Tools or StationNumber.Clamps or StationNumber.Scalpels => new DevicesTools(),
        StationNumber.Water => new DevicesWater(),
        StationNumber.Ultrasound or StationNumber.MassageChair => MakeMachine(id),
        StationNumber.XRay or StationNumber.HeartScanner when _hospital == 1 => MakeMachine(id),
        StationNumber.RecordsDesk => new DevicesMedicalRecord(),
        StationNumber.Lab => new DevicesCounterTest { Technician = MakeAssistant("examiner", Place("lab-technician")) },
        StationNumber.HeartTest => new DevicesECG { _PointCus = Place("patient-11") },
        StationNumber.OrderMachine => new DevicesAnOrder { _PointCusStart = Place("patient-30-enters"), _PointCus = Place("patient-30") },
        StationNumber.Steriliser when _room.Pieces.Any(static piece => piece.Data.ContainsKey("machine")) =>
            new DevicesSterilizer { IDMachines = _sterilizers.Count + 1 },
        StationNumber.Steriliser => new DevicesNeedlesPasteurize(),
        StationNumber.Oxygen => new DevicesOxi(),
        StationNumber.Mill => new DevicesSepara(),
        StationNumber.Evaluation => MakeEvaluation(),
        StationNumber.Bin => new DevicesTrashCan(),
        StationNumber.CheckupCounter => MakeCheckup(),
        StationNumber.Heater => MakeStove(),
        >= StationNumber.FirstBed and <= StationNumber.LastBed => new DevicesBed
        {
            _PosOnBed = Place($"bed-{StationNumber.BedOf(id)}-lie"),
            _PosOutBed = Place($"bed-{StationNumber.BedOf(id)}-leave"),
        },
        StationNumber.Pharmacy => new DevicesMedicineStore
        {
            _PointStart = Place("customer-arrive"),
            _NextPoint = [.. Enumerable.Range(0, CustomerPlaces).Select(place => Place($"customer-{place}"))],
        },
        StationNumber.WaterRack => new DevicesWaterVending(),
        StationNumber.FirstRobot or StationNumber.SecondRobot => new DevicesMedicalRobot
        {
            _point_CusCheckup = Place($"patient-{id}"),
            _point_FinishCheckup = Place($"patient-{id}-after"),
        },
        _ => throw new InvalidDataException($"The drawing of hospital {_hospital} has a station {id}, and nothing tells what that does."),
    };

    /// <summary>What is heard when a station begins, while it works, and when it is done.</summary>
    private static (AudioType Start, AudioType Working, AudioType End) SoundsOf(Devices station) => station switch
    {
        TypeMedicine or DevicesTools => (AudioType.Take_Item, AudioType.None, AudioType.None),
        DevicesWater => (AudioType.Sound_water_machine_start, AudioType.Sound_water_machine_working, AudioType.Sound_water_machine_end),
        DevicesCDFI { Id_Devices: StationNumber.XRay } => (AudioType.Sound_MRI_start, AudioType.Sound_MRI_working, AudioType.Sound_MRI_end),
        DevicesCDFI { Id_Devices: StationNumber.MassageChair } => (AudioType.Sound_start_device_gym1, AudioType.Sound_BPM_start, AudioType.Sound_end_device_gym1),
        DevicesCDFI { Id_Devices: StationNumber.Ultrasound } => (AudioType.Sound_CDFI_start, AudioType.Sound_CDFI_working, AudioType.Sound_CDFI_end),
        DevicesCDFI or DevicesECG => (AudioType.Sound_ECG_start, AudioType.Sound_ECG_working, AudioType.Sound_ECG_end),
        DevicesMedicalRecord => (AudioType.Sound_document_machine, AudioType.None, AudioType.None),
        DevicesNeedlesPasteurize or DevicesSterilizer => (AudioType.Sound_Sterilizer_start, AudioType.Sound_Sterilizer_working, AudioType.Sound_Sterilizer_end),
        DevicesWaterVending => (AudioType.None, AudioType.Sound_Sterilizer_working, AudioType.Sound_Sterilizer_end),
        DevicesOxi => (AudioType.Sound_Steam_Start, AudioType.Sound_Steam_Working, AudioType.Sound_Steam_Stop),
        DevicesSepara => (AudioType.Sound_water_machine_start, AudioType.Sound_Vitamin_Start, AudioType.Sound_Vitamin_Stop),
        DevicesBed => (AudioType.Sound_appear_green_circle, AudioType.None, AudioType.None),
        _ => default,
    };

    private DevicesCDFI MakeMachine(int id) => new() { _PointCus = Place($"patient-{id}") };

    private DevicesEvaluateTest MakeEvaluation()
    {
        // The technician starts at the very spot that is also his RestPlace, so both share one
        // object.
        var rest = Place("technician-rest");
        return new DevicesEvaluateTest { Technician = MakeAssistant("pharmacist", rest), RestPlace = rest, WorkPlace = Place("technician-work") };
    }

    private DevicesCounterCheckup MakeCheckup()
    {
        var (patient, place) = (Place("checkup-patient"), Place("checkup-examiner"));
        var examiner = MakeAssistant("examiner" + PatientTemplate.ClothesHere, place);
        // The examiner is mirrored when the patient is to his right: with the patient at x 120 and
        // him at 80 his scale becomes -1, while at equal x he stays as drawn.
        if (patient.LocalPosition.X > place.LocalPosition.X)
        {
            examiner.LocalScale = new(-1, 1);
        }
        return new() { _animation = examiner, _point_CusCheckup = patient, _point_FinishCheckup = Place("checkup-after") };
    }

    /// <summary>
    /// Assistants made here hang under _places, not on their station, so they do not move or hide
    /// with its furniture.
    /// </summary>
    private Assistant MakeAssistant(string skin, Spot place)
    {
        var assistant = new Assistant(skin, place);
        _places.Add(assistant);
        return assistant;
    }

    /// <summary>A machine's front slides down to show who stands there, and some have a screen for what they see.</summary>
    private void FitToPatients(Devices station, Scenery.Piece piece)
    {
        // Only these two types have a front; for all others the piece needs no fitting.
        var front = station switch { DevicesCDFI machine => machine.Front, DevicesECG machine => machine.Front, _ => null };
        if (front is null)
        {
            return;
        }
        if (piece.Data.TryGetValue("slide", out var height))
        {
            // The drawing gives the slide in hundredths, so "45" becomes 0.45.
            front.SlidesDown = Number(height) / 100f;
        }
        // This runs once for each piece of the station, and the first piece that has a scan
        // picture supplies it; later ones leave it alone.
        front.Scan ??= MakeExtra(piece, "scan");
        if (station is DevicesECG scanner)
        {
            scanner.Paper ??= MakeExtra(piece, "result");
        }
    }

    /// <summary>Something that is seen on a station only at times; nothing if it is not drawn.</summary>
    private SceneObject? MakeExtra(Scenery.Piece piece, string name)
    {
        // The picture is looked up by the piece's name, so a piece called "x" needs
        // "stations/x-scan" for its scan. Callers have to accept null.
        if (LocalPictures.Find($"stations/{piece.Name}-{name}") is not { } picture)
        {
            return null;
        }
        var extra = new SceneObject(name) { new Sprite(picture) { Order = piece.Order, Stands = true } };
        // It starts hidden, or it would be seen from the moment the ward appears.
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
