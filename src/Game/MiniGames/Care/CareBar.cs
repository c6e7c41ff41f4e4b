namespace Lumaren.Game;

/// <summary>The steps of a treatment above the patient, how far each has come, and the way out.</summary>
public sealed class CareBar : Box
{
    private const float Step = 168;
    private const float Rim = 44;

    private static readonly string[] iconStepRank = ["care/step-ahead", "care/step-now", "care/step-done"];

    private readonly List<(Icon Icon, Label Count)> _steps = [];
    private readonly ProgressBar progressBar;
    private readonly Label txtProcess;

    /// <param name="steps">How many there are.</param>
    public CareBar(int steps) : base("Steps", (steps * Step + 264, 84), at: (0, -18), anchor: Anchor.Top)
    {
        Add(new Frame("ui/counter", (120, 52)));
        for (var i = 0; i < steps; i++)
        {
            var x = Rim + i * Step;
            if (i > 0)
            {
                Add(new Box("Link", (30, 12), at: (x - 46, 0), anchor: Anchor.Left) { new Image("care/step-link") });
            }
            var icon = new Icon(iconStepRank[0], 58, at: (x - 16, 0), anchor: Anchor.Left);
            var count = new Caption("", Lettering.Counter, (68, 44), at: (x + 50, 0), anchor: Anchor.Left, align: Anchor.Left);
            Add(icon);
            Add(count);
            _steps.Add((icon, count.Label));
        }
        Add(new ProgressBar(110, at: (-116, 0), anchor: Anchor.Right).Into(out progressBar));
        Add(new Caption("", Lettering.Counter, (92, 44), at: (-16, 0), anchor: Anchor.Right).Into(out txtProcess));
    }

    /// <param name="step">The first one is 0.</param>
    /// <param name="isNow">It is the present one.</param>
    public void Show(int step, int done, int all, bool isNow)
    {
        var (icon, count) = _steps[step];
        icon.Image.Picture = Pictures.Get(iconStepRank[done == all ? 2 : isNow ? 1 : 0]);
        count.Text = done == all ? "" : $"{GameSetting.GetExactFormat(done)}/{GameSetting.GetExactFormat(all)}";
    }

    /// <param name="done">From 0 to 1.</param>
    public void ShowProgress(float done)
    {
        progressBar.Value = done;
        txtProcess.Text = GameSetting.GetExactFormat((int)(100 * done)) + "%";
        CarePatient.Instance?.Feel(done);
    }

    /// <summary>Celebrates a step.</summary>
    public void Celebrate(int step) => _steps[step].Icon.Pulse();

    /// <summary>The bar on a screen of its own, with the button that pauses.</summary>
    public static ScreenCanvas Screen(CareBar bar, Component heart, Action pause) => new("TopbarMiniGame", Layer.Gameplay, 200)
    {
        heart,
        bar,
        new RoundButton("ui/pause-white", at: (-28, -18), anchor: Anchor.TopRight) { Name = "Pause", Tapped = pause },
    };
}
