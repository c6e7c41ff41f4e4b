namespace Lumaren.Game;

// Which counters are seen: the map's own, or those that a popup asked for.
public sealed partial class TopbarMapController
{
    private const int AboveNewestPopup = 5;
    private const float FromEdge = 60;

    /// <summary>Right of the player's portrait.</summary>
    private const float FromPortrait = 148;

    /// <summary>So much closer together do the player's goods stand in narrow windows, which have smiles and keys beside them.</summary>
    private const float Closer = 12;

    /// <summary>Counters are shown at the upper left.</summary>
    public bool IsSeen => _left.Active;

    /// <summary>The map's counters.</summary>
    /// <param name="answers">Taps on them are answered.</param>
    public void ShowTopbarDefault(bool answers)
    {
        Show(new(!answers) { showHeart = true, showCoin = true, showGem = true }, isMap: true);
        OnSetLayerTopbar(0);
        UpdateKey();
    }

    /// <summary>The counters of a popup, above it.</summary>
    public void ShowTopbarCustom(TopbarState state)
    {
        Show(state, isMap: false);
        OnSetLayerTopbar(UIController.IncreasePopupOrder(AboveNewestPopup));
    }

    /// <summary>Only the cards, while the player chooses a decoration.</summary>
    public void showTopbarStars() => ShowTopbarCustom(new(blockClick: false) { showCard = true });

    public void OnSetLayerTopbar(int orderInlayer) => Object.Get<Canvas>()!.Order = orderInlayer;

    /// <summary>Nothing is seen of the bar, but it goes on counting.</summary>
    public void Hide() => _left.Active = _right.Active = false;

    protected override void OnFrame() => FitWindow();

    /// <summary>The player may make the window narrower at any time.</summary>
    private void FitWindow()
    {
        _left.Get<Row>()!.Gap = Gap - Closer * (1 - WindowFit.Share);
        var row = _right.Get<Row>()!;
        if (row.Padding.Right != FromSettings)
        {
            row.Padding = new(0, 0, FromSettings, 0);
        }
    }

    private void Show(TopbarState state, bool isMap)
    {
        FitWindow();
        _left.Active = true;
        _right.Active = isMap;
        _left.Get<Row>()!.Padding = new(isMap ? FromPortrait : FromEdge, 0, 0, 0);
        groupHeart.Active = state.showHeart;
        btnHeart.Interactable = !state.blockClick;
        groupCoin.Active = state.showCoin;
        groupGem.Active = state.showGem;
        groupCoin.More!.Object.Active = groupGem.More!.Object.Active = !state.blockClick;
        groupUsd.Active = state.showUsd;
        groupCard.Active = state.showCard;
        groupBoost.Active = state.showBoost;
        foreach (var hint in _hints)
        {
            hint.Answers = !state.blockClick;
        }
        // Rewards may fly to their new places at once.
        Object.Get<Canvas>()!.Arrange();
    }
}
