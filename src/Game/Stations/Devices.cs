namespace Lumaren.Game;

/// <summary>
/// A station of the ward: a bed, a machine, a counter, a shelf. A tap sends the nurse to it. While the level runs, it works as
/// long as <see cref="_isReady"/> is set.
/// </summary>
public partial class Devices : Component
{
    /// <summary>Hears the taps on the station, and on all that belongs to it.</summary>
    public TapShape Shape { get; private set; } = null!;

    /// <summary>The station's number: its place in the ward's list and what the nurse's queue holds.</summary>
    public int Id_Devices;

    /// <summary>Where the nurse stands to use it.</summary>
    public SceneObject _PointDevices = null!;

    /// <summary>The walk with which she turns to it.</summary>
    public string NursePose = "WalkOut";

    /// <summary>Busy: taps on it are ignored.</summary>
    public bool isStart;

    /// <summary>Work is in progress, so the station is taken.</summary>
    public bool _isReady;

    public bool _isWork;

    /// <summary>The work is done and its result waits.</summary>
    public bool _isFinish;

    public bool isPause;

    /// <summary>Seconds that the work takes, and those that have passed.</summary>
    public float _wordTime;
    public float _time;

    /// <summary>What is left on a shelf, and how much fits there.</summary>
    public int _Min;
    public int _Max;

    /// <summary>The patient who is served here.</summary>
    public CusObject? _cus;

    /// <summary>The doctor who works here.</summary>
    public DoctorMovement? _doctor;

    public AudioType audioStart;
    public AudioType audioWorking;
    public AudioType audioEnd;

    /// <summary>How the station is seen.</summary>
    public StationLook Look { get; } = new();

    /// <summary>The ring that fills while it works.</summary>
    public HeartTime _heartTime { get; } = new();

    /// <summary>The number that the last tap left at the station.</summary>
    public TapNumber? objShowClick { get; private set; }

    /// <summary>Whether taps reach the station; otherwise they go to whatever stands behind it.</summary>
    public bool IsTappable
    {
        get => Shape.Enabled;
        set => Shape.Enabled = value;
    }

    /// <summary>Its clock runs.</summary>
    protected virtual bool Works => _isReady;

    /// <summary>The nurse can have something for this order here.</summary>
    public virtual bool Offers(int order) => _Min > 0;

    /// <summary>Sends the nurse here, after the stations to which she has been sent before.</summary>
    public void ClickDevices()
    {
        if (GameSetting.IsRunning && !isStart)
        {
            SendNurse();
        }
    }

    /// <summary>One frame of work.</summary>
    public virtual void StartDevices()
    {
        if (_time < _wordTime)
        {
            _time += Clock.Delta;
            _heartTime.Show(_time / _wordTime);
        }
        else
        {
            FinishWork();
        }
    }

    public virtual void PauseDevices()
    {
        isPause = true;
        Look.IsFrozen = true;
    }

    public virtual void ResumeDevices()
    {
        isPause = false;
        Look.IsFrozen = false;
    }

    protected override void OnCreate()
    {
        // It can be tapped anywhere on its picture.
        Shape = new TapShape(Outline.Box(Look.Seen.Width, Look.Seen.Height, Look.Seen.Centre)) { Pressed = Press, Clicked = ClickDevices };
        Object.Add(Shape);
        Look.BringTapsTo(this);
        Object.Add(Look);
        Object.Add(_heartTime);
        _heartTime.LocalPosition = Look.RightCorner;
    }

    protected override void OnStart() => AddGroup();

    protected override void OnFrame()
    {
        if (!GameSetting.IsRunning)
        {
            PauseDevices();
            return;
        }
        if (isPause)
        {
            ResumeDevices();
        }
        Look.IsWorking = Works;
        if (Works)
        {
            StartDevices();
        }
    }

    /// <summary>Plays a sound of the station, if it has one.</summary>
    protected static void Play(AudioType sound)
    {
        if (sound != AudioType.None)
        {
            AudioManager.Instance.PlayMusicNormal(sound);
        }
    }

    /// <summary>The finger has come down on the station; the nurse is sent only when it lifts again.</summary>
    protected virtual void Press() { }

    /// <summary>The player's tap counts.</summary>
    protected virtual void SendNurse()
    {
        AudioManager.PlaySoundClickDevice();
        Look.Squash();
        objShowClick = NurseController.Instance.AddStation(this);
    }

    /// <summary>What it needs is here, or who: works.</summary>
    protected void BeginWork()
    {
        Play(audioStart);
        Play(audioWorking);
        _time = 0;
        (_isReady, _isFinish) = (true, false);
    }

    /// <summary>Falls silent, and takes its ring away.</summary>
    protected virtual void EndWork()
    {
        Play(audioEnd);
        AudioManager.Instance.StopMusic(audioWorking);
        _time = 0;
        _heartTime.Hide();
    }

    /// <summary>Comes each frame once the work time is over, until <see cref="_isReady"/> is taken back.</summary>
    protected virtual void FinishWork() { }

    /// <summary>Adds what the station offers to what the level's patients may ask for.</summary>
    protected virtual void AddGroup() { }
}
