namespace Lumaren.Game;

/// <summary>
/// What keeps the weather out: the stove of the first hospital. Now and then the weather gets in, and patience runs out twice as
/// fast until the nurse sees to it, or until it helps itself after its upgrade.
/// </summary>
public sealed partial class DevicesHarmonic : Devices
{
    private const float ComingIn = 0.25f;
    private const float HelpingItself = 2;

    /// <summary>The weather has come in.</summary>
    public bool isWeather;

    /// <summary>It needs no nurse.</summary>
    public bool isAutomatic;

    /// <summary>Seconds from one turn of bad weather to the next; without them there is none.</summary>
    private float _timeWeather;

    /// <summary>The weather is on its way in, or is here.</summary>
    private bool _isCheckStartWeather;

    private static UpgradeItemData Row => GameConfigManager.Instance.upgradeData.AutoDevice[1];

    private static TableGameConfig Config => GameConfigManager.Instance.tableGameConfig;

    /// <summary>Seconds until the weather comes again.</summary>
    private static float Again => GameSetting.Weather is [_, var again, ..] ? again : 0;

    private static AudioType Sound => Weather.KindOf(GameSetting.IDHospital) switch
    {
        WeatherKind.Snow => AudioType.Weather_Snow_loop,
        WeatherKind.Heat => AudioType.Weather_Sunshine_loop,
        _ => AudioType.Weather_Rain_loop,
    };

    public override void LoadInfo()
    {
        LevelUnlock = Row.LevelUnlock;
        isAutomatic = GameData.GetDeviceAuto(Row.ID, 0) >= 1;
        _LevelDevices = isAutomatic ? 2 : 1;
        _LevelDevices_Old = LastShown();
        IsTappable = isUnlock = !IsLocked;
        Look.ShowLevel(IsLocked || IsNew ? 0 : _LevelDevices, IsFar);
        Calm();
        _timeWeather = IsLocked ? 0 : GameSetting.Weather is [var first and > 0, ..] ? first : Again;
    }

    /// <summary>Somebody has seen to it: the weather stays outside.</summary>
    public void StartDevicesHarmonic()
    {
        AudioManager.Weather_machine();
        CallLater(nameof(AudioManager.StopWeather_machine), Config.AnimWeather, AudioManager.StopWeather_machine);
        Calm();
        Look.Sparkle();
        _timeWeather = GameSetting.ModeGameplay == PlayKind.Survival ? DevicesController.Instance._timeWeatherEndLessMinigame : Again;
        Deeds.WeatherStopped();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!GameSetting.IsRunning || _timeWeather <= 0)
        {
            return;
        }
        if (!_isCheckStartWeather && TutorialManage.HoldsLevel)
        {
            return;
        }
        _time += Clock.Delta;
        if (_isCheckStartWeather)
        {
            Blow();
        }
        else if (_time >= _timeWeather)
        {
            _isCheckStartWeather = true;
            _time = _hintTime = 0;
            Play(Sound);
            ShowWeather(true);
        }
    }

    protected override void Press() => _hintTime = _time;

    /// <summary>One frame of bad weather.</summary>
    private void Blow()
    {
        isWeather = _time >= ComingIn;
        if (!isAutomatic)
        {
            ShowHint();
        }
        else if (_time < ComingIn + HelpingItself)
        {
            _heartTime.Show(_time / (ComingIn + HelpingItself));
        }
        else
        {
            StartDevicesHarmonic();
        }
    }

    private void Calm()
    {
        AudioManager.Instance.StopMusic(Sound);
        isWeather = _isCheckStartWeather = false;
        _time = 0;
        _heartTime.Hide();
        ShowWeather(false);
    }
}
