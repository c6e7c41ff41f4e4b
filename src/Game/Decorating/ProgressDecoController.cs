/*
 * Drops a paper slip in from above the screen, counts its bar and percentage up from 0 to
 * StarGoals.Progress, lifts it out and destroys the object. Template builds the tree and fills the
 * fields through Into; OnStart then runs Show, which does the rest. Moves, count and waits share
 * real time, so they keep in step.
 */
namespace Lumaren.Game;

/// <summary>Shows for a moment how far the village has come.</summary>
public sealed class ProgressDecoController : OneInScene<ProgressDecoController>
{
    /// <summary>The way from above the screen to its place.</summary>
    private static readonly Vector2 s_down = new(0, -280);

    /// <summary>From here on the number is in colour.</summary>
    private const float GoodShare = 0.45f;

    private Box _paper = null!;
    private ProgressBar progressBar = null!;
    private Label txtProgress = null!;

    [Template("Prefabs/UI/Map/ProgressDeco")]
    internal static SceneObject Template()
    {
        var notice = new ProgressDecoController();
        return new Box("Progress")
        {
            new Canvas { Layer = Layer.Popup },
            notice,
            new Box("Paper", (520, 128), at: (0, -144), anchor: Anchor.Top)
            {
                new Frame("ui/tip", (80, 80)),
                new Box("Hospital", (104, 104), at: (20, 0), anchor: Anchor.Left)
                    { new Image(Pictures.Find($"hospitals/hospital-{GameSetting.IDHospital}")) { KeepShape = true } },
                new Caption("Decorate/Progress", Lettering.Heading with { Size = 30 }, (360, 44), at: (140, -18), anchor: Anchor.TopLeft, align: Anchor.Left),
                new ProgressBar(270, at: (140, 34), anchor: Anchor.BottomLeft).Into(out notice.progressBar),
                new Caption("", Lettering.Counter, (90, 44), at: (-12, 22), anchor: Anchor.BottomRight).Into(out notice.txtProgress),
            }.Into(out notice._paper),
        };
    }

    protected override void OnStart() => Run(Show());

    private IEnumerator<Wait> Show()
    {
        var place = _paper.LocalPosition;
        // Subtracting the negative offset goes up: the paper starts 280 above its place.
        _paper.LocalPosition = place - s_down;
        _paper.MoveTo(place, 0.3f).With(Ease.OutBack).OnRealTime();
        yield return Wait.RealSeconds(0.3f);
        // Nothing waits for the count: it takes 0.5 of the 2 seconds below, so the final number
        // stays about 1.5.
        this.Count(0, StarGoals.Progress, 0.5f, share =>
        {
            progressBar.Value = share;
            // The cast drops decimals: 28.9999 would show as 28, but with the small addition it
            // gives 29.
            txtProgress.Text = Words.Percent((int)(share * 100 + 0.001f));
            txtProgress.Colour = share > GoodShare ? Palette.DeepTeal : Palette.Ink;
        }).OnRealTime();
        yield return Wait.RealSeconds(2);
        _paper.MoveTo(place - s_down, 0.3f).With(Ease.InBack).OnRealTime();
        // As long as the move out, which destroying the object sooner would cut short.
        yield return Wait.RealSeconds(0.3f);
        Object.Destroy();
    }
}
