namespace Lumaren.Game;

/// <summary>
/// An advertisement, drawn by the village itself. One that pays runs for five seconds; whoever closes it earlier gets nothing.
/// One between two scenes can be closed after two.
/// </summary>
public sealed partial class AdCard : Component, IBlocksBackKey
{
    private const float UntilReward = 5;
    private const float UntilCloses = 2;

    private const float UntilSecondClick = 0.3f;

    /// <summary>A pause of the game is no time watched.</summary>
    private const float LongestFrame = 0.1f;

    private static readonly (string Picture, string Words)[] s_ads = [("ads/cocoa", "Ads/Cocoa"), ("ads/sledges", "Ads/Sledges")];

    public Button btnClose = null!;
    public Button btnClaim = null!;
    public Image imgAd = null!;
    public Label txtAd = null!;
    public Label txtTime = null!;

    private bool _pays;
    private float _left;
    private Action<bool>? _closed;
    private bool _wasPlaying;

    /// <summary>Whoever waits behind it can go on.</summary>
    public bool IsOver => _closed is null;

    /// <summary>Begins the advertisement.</summary>
    /// <param name="pays">It is watched for a reward.</param>
    /// <param name="closed">Hears once whether it was watched to its end.</param>
    public void Show(bool pays, Action<bool> closed)
    {
        (_pays, _closed) = (pays, closed);
        _left = pays ? UntilReward : UntilCloses;
        var (picture, words) = s_ads[Chance.Range(0, s_ads.Length)];
        imgAd.Picture = Pictures.Get(picture);
        txtAd.SetTextI18n(words);
        ShowTime();
    }

    protected override void OnEnable()
    {
        Object.Get<Group>()!.FadeIn();
        // A lost level leaves a pause behind, in which the map has its music all the same.
        _wasPlaying = AudioConstant.audioState == AudioState.Playing || UIController.Instance.IsOnMap;
        if (_wasPlaying)
        {
            AudioManager.Instance.PauseAllMusic();
        }
    }

    protected override void OnFrame()
    {
        if (_left > 0)
        {
            _left -= Math.Min(Clock.RealDelta, LongestFrame);
            ShowTime();
        }
    }

    private void ShowTime()
    {
        var isOver = _left <= 0;
        btnClose.Object.Active = _pays != isOver;
        btnClaim.Object.Active = _pays && isOver;
        txtTime.Object.Active = !isOver;
        txtTime.SetTextI18n(_pays ? "Ads/Wait" : "Ads/Goes_on", I18nExtension.Number((int)MathF.Ceiling(_left)));
    }

    private void Close()
    {
        if (_wasPlaying)
        {
            AudioManager.Instance.UnPauseAllMusic(false);
        }
        var closed = _closed;
        _closed = null;
        closed?.Invoke(_left <= 0);
        Run(Vanish());
    }

    /// <summary>Whoever clicks twice would close what lies behind, before it has paid.</summary>
    private IEnumerator<Wait> Vanish()
    {
        Afterimage.Leave(Object.Get<Canvas>());
        foreach (var part in Object.Children)
        {
            part.Active = false;
        }
        yield return Wait.RealSeconds(UntilSecondClick);
        Object.Destroy();
    }
}
