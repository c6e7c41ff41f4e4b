namespace Lumaren.Game;

/// <summary>
/// Owns the top bar and remembers which counters each open popup asked for. Whoever shows some gives them back
/// with <see cref="GiveBack"/>; then those of the popup below are seen again, or the map's.
/// </summary>
public sealed class TopbarManager : SingletonPersistent<TopbarManager>
{
    private readonly List<TopbarState> topbarStates = [];

    private TopbarMapController? Bar => TopbarMapController.Instance;

    /// <summary>The canvas of the bar.</summary>
    public static SceneObject Template() => new ScreenCanvas("Topbar", Layer.Popup) { new TopbarManager() };

    /// <summary>Shows what belongs to the map; the first call makes the bar.</summary>
    public void ShowTopbarMap()
    {
        var isNew = Bar is null;
        if (isNew)
        {
            World.Place(TopbarMapController.Template(), Object);
        }
        // What a level has brought is counted when it lands.
        if (isNew || !GameWinController.Instance.Exists())
        {
            Bar!.OnSetDataUI();
        }
        ResetDefault();
    }

    /// <summary>Hides the bar; lives go on coming back.</summary>
    public void HideTopbarMap() => Bar?.Hide();

    /// <summary>Hides the map's counters, but not those that a popup needs.</summary>
    public void HideTopbarMapDefault()
    {
        if (topbarStates.Count == 0)
        {
            HideTopbarMap();
        }
    }

    /// <summary>The map's counters; none in a level, which has its own.</summary>
    public void ResetDefault()
    {
        Bar?.ShowTopbarDefault(true);
        if (GameUtils.InSceneGameplay() || GameUtils.IsSceneMiniGame())
        {
            HideTopbarMap();
        }
    }

    /// <summary>Shows these counters above the popup that has just opened.</summary>
    /// <param name="state">The counters.</param>
    /// <param name="addToLists">They are the popup's, which gives them back when it closes.</param>
    /// <param name="updateCoinGem">Coins and gems are counted now; without it they wait for flying rewards to land.</param>
    public void ShowTopbarCustom(TopbarState state, bool addToLists, bool updateCoinGem)
    {
        if (Bar is not { } bar)
        {
            return;
        }
        if (updateCoinGem)
        {
            bar.UpdateCoin();
            bar.UpdateGem();
        }
        bar.ShowTopbarCustom(state);
        if (addToLists)
        {
            topbarStates.Add(state);
        }
    }

    /// <summary>Takes back the counters that were shown last.</summary>
    public void UpdateTopBarState()
    {
        if (topbarStates.Count > 0)
        {
            topbarStates.RemoveAt(topbarStates.Count - 1);
        }
        ShowNewest();
    }

    /// <summary>Takes back the counters of a popup, whatever was shown after them. A second time, nothing happens.</summary>
    public void GiveBack(TopbarState? state)
    {
        if (topbarStates.RemoveAll(each => ReferenceEquals(each, state)) > 0)
        {
            ShowNewest();
        }
    }

    // Counters that the screens after a level let follow.
    public void UpdateCoinGameWin() => Bar?.UpdateCoin();

    public void UpdateGemGameWin() => Bar?.UpdateGem();

    public void UpdateCardGameWin() => Bar?.UpdateCard();

    protected override void OnStart() => World.Current.Scenes.Opened += Forget;

    protected override void OnDestroy() => World.Current.Scenes.Opened -= Forget;

    private void ShowNewest()
    {
        if (topbarStates.Count > 0)
        {
            ShowTopbarCustom(topbarStates[^1], addToLists: false, updateCoinGem: true);
        }
        else
        {
            ResetDefault();
            if (MapButtonController.Instance is { isShowing: false })
            {
                // Another screen still covers the map.
                HideTopbarMap();
            }
        }
    }

    /// <summary>Popups do not follow into another scene.</summary>
    private void Forget(string scene)
    {
        topbarStates.Clear();
        ResetDefault();
    }
}
