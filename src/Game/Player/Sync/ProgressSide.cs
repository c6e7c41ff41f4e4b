namespace Lumaren.Game;

/// <summary>How far somebody has come on one device, and a button to keep that.</summary>
internal sealed class ProgressSide : Box
{
    private const int SecondsHeldBack = 10;

    private readonly Label _device;
    private readonly Label _hospital;
    private readonly Label _level;
    private readonly Label _time;
    private readonly Counter _gems = new("ui/gem", 150, at: (-85, 16));
    private readonly Counter _coins = new("ui/coin", 150, at: (103, 16));
    private readonly PushButton _keep;

    /// <param name="name">What its button is called.</param>
    public ProgressSide(string name) : base("Side", (400, 430))
    {
        _keep = new("ConfirmLogin/Keep", at: (0, 22), anchor: Anchor.Bottom) { Name = name };
        Add(new Frame("ui/tile", (80, 80)));
        Add(new Caption("", Lettering.Heading, (370, 60), at: (0, -12), anchor: Anchor.Top).Into(out _device));
        Add(new Caption("", Lettering.Body, (370, 40), at: (0, -72), anchor: Anchor.Top).Into(out _hospital));
        Add(new Caption("", Lettering.Heading, (370, 46), at: (0, -112), anchor: Anchor.Top).Into(out _level));
        Add(_gems);
        Add(_coins);
        Add(new Caption("", Lettering.Body, (370, 40), at: (0, -42)).Into(out _time));
        Add(_keep);
    }

    public void Show(StorageData progress, DateTime? time, Action keep)
    {
        // By the computer alone, nobody else at home would know whose hospital it is.
        _device.Text = string.Join(", ", new[] { progress.playerName, progress.deviceName }.Where(static name => name.Length > 0));
        _hospital.Term = "MapNavigation/gym_name" + Words.Digits(progress.NewestHos);
        _level.SetTextI18n("LevelBold", I18nExtension.Number(progress.levelId));
        _gems.Show(progress.playerGem);
        _coins.Show(progress.coins);
        _time.Text = time is { } last ? DateTimeUtils.Tell(last) : "";
        _keep.Tapped = keep;
    }

    /// <summary>Whoever can't read, or doesn't, clicks on the other side first: this one would cost him much more.</summary>
    public IEnumerator<Wait> HoldBack()
    {
        _keep.Button.Enabled = false;
        _keep.Colour = ButtonColour.Off;
        for (var seconds = SecondsHeldBack; seconds > 0; seconds--)
        {
            _keep.Label.Text = Words.Number(seconds);
            yield return Wait.RealSeconds(1);
        }
        _keep.Button.Enabled = true;
        _keep.Colour = ButtonColour.Coral;
        _keep.Label.Term = "ConfirmLogin/Keep";
        // Whoever has clicked on and on meanwhile doesn't mean it.
        ConfirmLogin.Instance?.MarkUnread();
    }
}
