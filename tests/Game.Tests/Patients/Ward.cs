namespace Lumaren.Game.Tests.Patients;

/// <summary>A ward, usually that of the first hospital, with a level of the tests' own, before its first patient.</summary>
internal sealed class Ward : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly Finger _finger;

    /// <param name="level">The player's level, whose tables hold unless <paramref name="change"/> says otherwise.</param>
    /// <param name="change">Changes the level's settings.</param>
    /// <param name="begins">Otherwise the ward stands behind the level's card.</param>
    /// <param name="hospital">Whose ward it is.</param>
    /// <param name="room">Another room than that of the hospital.</param>
    public Ward(int level = 10, Action? change = null, bool begins = true, int hospital = 1, Scenery? room = null)
    {
        _finger = new Finger(_game.World);
        _game.World.Resize(1778, 1000);
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        GameSetting.IDHospital = hospital;
        ConnectDB.LoadOffers(hospital);
        ConnectDB.LoadInfoLevel(level);
        change?.Invoke();
        World.Place(new SceneObject("ward") { new ManagerHospital { Room = room } });
        if (begins)
        {
            GameController.Instance!.PlayGame();
        }
    }

    /// <summary>Four patients stand in a full line, and more would like to come. There are two beds.</summary>
    public static Ward Full(int level = 10, Action? change = null, int hospital = 1)
    {
        var ward = new Ward(level, hospital: hospital, change: () =>
        {
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeInit, GameSetting.TimeWait) = (LevelMode.Patients, 20, 1, 60);
            change?.Invoke();
        });
        ward.RunUntil(() => ward.Patients._ListCus.Count == 4 && ward.Patients._ListCus.TrueForAll(static cus => cus.isInBar));
        return ward;
    }

    public CusController Patients => CusController.Instance;

    public CusObject this[int index] => Patients._ListCus[index];

    /// <summary>Where each patient waits.</summary>
    public IEnumerable<int> Places() => Patients._ListCus.Select(static cus => cus.id_Point);

    public void Dispose() => _game.Dispose();

    public void Run(double seconds) => _game.Run(seconds);

    /// <summary>Lets time pass until something has happened, a minute at most.</summary>
    public void RunUntil(Func<bool> happened)
    {
        for (var frames = 0; frames < 3600 && !happened(); frames++)
        {
            _game.Run(1 / 60.0);
        }
        Assert.True(happened());
    }

    /// <summary>Taps a patient's body.</summary>
    public void Tap(CusObject cus)
    {
        _finger.Press(cus.Object, y: 0.6f);
        _finger.Release();
    }

    /// <summary>Taps a station at its foot, where nobody stands before it.</summary>
    public void Tap(Devices station)
    {
        _finger.Press(station.Object, y: 0.25f);
        _finger.Release();
    }

    /// <summary>Taps the place of a thing, and so whatever is there.</summary>
    public void Tap(SceneObject thing) => _finger.Tap(thing);

    /// <summary>Adds a station that the first hospital does not have, at the entrance.</summary>
    public T Add<T>(T station) where T : Devices
    {
        var stations = DevicesController.Instance;
        stations.Add(station);
        World.Place(new SceneObject("station") { station }.At(new(-8, 0)), stations.Object);
        return station;
    }

    /// <summary>Taps one of the signs beside a patient: "Doctor", "Order", "Checkup".</summary>
    public void TapSign(CusObject cus, string sign)
    {
        _finger.Press(cus._CusOrder.Object.Find(sign)!, x: 20, y: 30);
        _finger.Release();
    }
}
