namespace Lumaren.Game;

/// <summary>The steps of a treatment above the patient: a line that leads from tool to tool, and ends in a heart.</summary>
public sealed class CareBar : Box
{
    private const float Step = 150;

    /// <summary>From the left end to the middle of the first sign, and from the middle of the heart to the right end.</summary>
    private const float Before = 47;
    private const float Beyond = 142;

    private const float SignSize = 70;
    private const float ToolSize = 47;

    /// <summary>What is seen of the line between two signs begins so far from the middle of each.</summary>
    private const float Hidden = 28;
    private const float LineHeight = 14;
    private const float GrowTime = 0.35f;

    private static readonly string[] iconStepRank = ["care/step-ahead", "care/step-now", "care/step-done"];

    /// <summary>Each step has a way to the next one, which grows, and says below how much of it is done.</summary>
    private readonly List<(Icon Icon, Box Tool, Box Way, Label Count)> _steps = [];

    /// <summary>Fills with the whole treatment.</summary>
    private readonly Image _heart;
    private readonly Label txtProcess;

    /// <param name="tools">What each step begins with.</param>
    public CareBar(IReadOnlyList<string> tools) : base("Steps", (Before + tools.Count * Step + Beyond, 84), at: (0, -18), anchor: Anchor.Top)
    {
        var end = Before + tools.Count * Step;
        Add(new Frame("ui/counter", (120, 52)));
        Add(new Box("Line", (end - Before, LineHeight), at: (Before, 0), anchor: Anchor.Left) { new Frame("care/step-link", (40, LineHeight)) });
        foreach (var (i, tool) in tools.Index())
        {
            var x = Before + i * Step;
            var way = new Box("Way", (LineHeight, LineHeight), at: (x + Hidden, 0), anchor: Anchor.Left) { new Frame("care/step-link-done", (40, LineHeight)) };
            way.Active = false;
            var thing = new Box("Tool", (ToolSize, ToolSize)) { new Image("care/" + tool) { KeepShape = true } };
            var icon = new Icon(iconStepRank[0], SignSize, at: (x - SignSize / 2, 0), anchor: Anchor.Left) { thing };
            var count = new Caption("", Lettering.Counter with { Size = 24 }, (Step - 2 * Hidden, 30), at: (x + Hidden, -24), anchor: Anchor.Left);
            Add(way);
            Add(icon);
            Add(count);
            _steps.Add((icon, thing, way, count.Label));
        }
        Add(new Icon("care/well-ahead", SignSize, at: (end - SignSize / 2, 0), anchor: Anchor.Left));
        var heart = new Icon("care/well", SignSize, at: (end - SignSize / 2, 0), anchor: Anchor.Left) { Image = { Fill = ImageFill.FromBottom, Amount = 0 } };
        Add(heart);
        _heart = heart.Image;
        Add(new Caption("", Lettering.Counter, (88, 44), at: (-14, 0), anchor: Anchor.Right).Into(out txtProcess));
    }

    /// <param name="step">The first one is 0.</param>
    /// <param name="isNow">It is the present one.</param>
    public void Show(int step, int done, int all, bool isNow)
    {
        var (icon, tool, way, count) = _steps[step];
        icon.Image.Picture = Pictures.Get(iconStepRank[done == all ? 2 : isNow ? 1 : 0]);
        tool.Active = done != all;
        count.Text = done == all ? "" : $"{GameSetting.GetExactFormat(done)}/{GameSetting.GetExactFormat(all)}";
        Grow(way, (Step - 2 * Hidden) * done / all);
    }

    /// <param name="done">From 0 to 1.</param>
    public void ShowProgress(float done)
    {
        _heart.Count(_heart.Amount, done, GrowTime, amount => _heart.Amount = amount).With(Ease.OutCubic);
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
        way.Get<Frame>()!.Count(way.Size.X, Math.Max(LineHeight, length), GrowTime, width => way.Size = new(width, LineHeight)).With(Ease.OutCubic);
    }
}
