namespace Lumaren.Game;

/// <summary>The steps of a treatment above the patient, how far each has come, and the way out.</summary>
public sealed class CareBar : Box
{
    private const float Step = 158;
    private const float Rim = 46;
    private const float Link = 86;
    private const float LinkHeight = 16;
    private const float GrowTime = 0.35f;

    private static readonly string[] iconStepRank = ["care/step-ahead", "care/step-now", "care/step-done"];

    /// <summary>Each step has a way to the next one, which grows, and says below how much of it is done.</summary>
    private readonly List<(Icon Icon, Box Way, Label Count)> _steps = [];
    private readonly ProgressBar progressBar;
    private readonly Label txtProcess;

    /// <param name="steps">How many there are.</param>
    public CareBar(int steps) : base("Steps", (steps * Step + 250, 84), at: (0, -18), anchor: Anchor.Top)
    {
        Add(new Frame("ui/counter", (120, 52)));
        for (var i = 0; i < steps; i++)
        {
            var x = Rim + i * Step;
            var icon = new Icon(iconStepRank[0], 58, at: (x - 29, 0), anchor: Anchor.Left);
            var link = new Box("Link", (Link, LinkHeight), at: (x + (Step - Link) / 2, 12), anchor: Anchor.Left) { new Frame("care/step-link", (40, LinkHeight)) };
            var way = new Box("Way", (LinkHeight, LinkHeight), anchor: Anchor.Left) { new Frame("care/step-link-done", (40, LinkHeight)) };
            way.Active = false;
            link.Add(way);
            var count = new Caption("", Lettering.Counter with { Size = 24 }, (Link, 30), at: (x + (Step - Link) / 2, -16), anchor: Anchor.Left);
            Add(icon);
            Add(link);
            Add(count);
            _steps.Add((icon, way, count.Label));
        }
        Add(new ProgressBar(110, at: (-112, 0), anchor: Anchor.Right).Into(out progressBar));
        Add(new Caption("", Lettering.Counter, (92, 44), at: (-14, 0), anchor: Anchor.Right).Into(out txtProcess));
    }

    /// <param name="step">The first one is 0.</param>
    /// <param name="isNow">It is the present one.</param>
    public void Show(int step, int done, int all, bool isNow)
    {
        var (icon, way, count) = _steps[step];
        icon.Image.Picture = Pictures.Get(iconStepRank[done == all ? 2 : isNow ? 1 : 0]);
        count.Text = done == all ? "" : $"{GameSetting.GetExactFormat(done)}/{GameSetting.GetExactFormat(all)}";
        Grow(way, Link * done / all);
    }

    /// <param name="done">From 0 to 1.</param>
    public void ShowProgress(float done)
    {
        progressBar.Value = done;
        txtProcess.Text = Words.Percent((int)(100 * done));
        CarePatient.Instance?.Feel(done);
    }

    public void Celebrate(int step) => _steps[step].Icon.Pulse();

    /// <summary>The bar on a screen of its own, with the button that pauses.</summary>
    public static ScreenCanvas Screen(CareBar bar, Component heart, Action pause) => new("TopbarMiniGame", Layer.Gameplay, 200)
    {
        heart,
        bar,
        new RoundButton("ui/pause-white", at: (-28, -18), anchor: Anchor.TopRight) { Name = "Pause", Tapped = pause },
    };

    private static void Grow(Box way, float length)
    {
        if (length <= 0)
        {
            return;
        }
        way.Active = true;
        way.Get<Frame>()!.Count(way.Size.X, Math.Max(LinkHeight, length), GrowTime, width => way.Size = new(width, LinkHeight)).With(Ease.OutCubic);
    }
}
