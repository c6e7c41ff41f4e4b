namespace Lumaren.Game;

/// <summary>What the player sees from the start to the first map: a picture, a tip, and a bar that only ever grows.</summary>
public sealed partial class LoadingScreen : Component, IBlocksBackKey
{
    /// <summary>Nobody knows how long the downloads take, so the bar goes this far by itself.</summary>
    private const float PretendedEnd = 0.85f;
    private const float PretendedSpeed = 0.5f;
    private const float FadeTime = 0.3f;

    public ProgressBar progressBar = null!;
    public Label txtPercent = null!;
    public Label txtTips = null!;

    private Group _all = null!;

    public static LoadingScreen Instance { get; private set; } = null!;

    /// <summary>Lets the bar grow while nothing is known.</summary>
    public IEnumerator<Wait> Pretend()
    {
        for (var value = 0f; value < PretendedEnd; value += Clock.Delta * PretendedSpeed)
        {
            UpdateProgress(value);
            yield return Wait.Frame;
        }
    }

    public void UpdateProgress(float percent)
    {
        if (percent > progressBar.Value)
        {
            progressBar.Value = percent;
            txtPercent.SetTextI18n("Loading_process", I18nExtension.Number((int)(percent * 100)));
        }
    }

    /// <summary>The map is there: the picture fades away over it.</summary>
    public void Leave() => Run(Fade());

    protected override void OnCreate()
    {
        Instance = this;
        LoadingTips.Choose();
        txtTips.SetTextI18n(LoadingTips.Chosen);
        txtPercent.SetTextI18n("Loading_process", I18nExtension.Number(0));
    }

    private IEnumerator<Wait> Fade()
    {
        yield return Wait.Until(GameUtils.InSceneMap);
        yield return Wait.Until(_all.FadeTo(0, FadeTime).OnRealTime());
        Object.Destroy();
    }
}
