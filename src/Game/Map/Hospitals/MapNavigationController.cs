namespace Lumaren.Game;

/// <summary>The chooser of hospitals: a card for each, with how far it is, and the way there.</summary>
public sealed partial class MapNavigationController : OneScreen<MapNavigationController>
{
    private readonly List<MapNaviItemController> _cards = [];

    /// <summary>The hospital whose art is on its way.</summary>
    private int? _downloading;

    /// <summary>Where the cards stand side by side.</summary>
    public Box contentlstitem = null!;

    /// <summary>Keeps taps from the cards while something comes that the player has asked for.</summary>
    public Box objLock = null!;

    /// <summary>The cards, in the order of the hospitals.</summary>
    public IReadOnlyList<MapNaviItemController> lstHos => _cards;

    protected override bool CoversMap => true;

    /// <summary>Sets out the cards.</summary>
    /// <param name="idNewHos">The hospital that is pointed out, or 0.</param>
    public void SetData(int idNewHos)
    {
        ShowCards();
        if (idNewHos > 0)
        {
            _cards[idNewHos - 1].PointOut();
        }
    }

    /// <summary>Fetches the art of a hospital.</summary>
    public void Download(HospitalItemData hospital)
    {
        if (Connection.IsThereOrWarn())
        {
            DownloadBundleHospital.Instance.Fetch(hospital);
            objLock.Active = DownloadBundleHospital.Instance.itemDownloading is not null;
        }
    }

    protected override void OnFrame()
    {
        var queue = DownloadBundleHospital.Instance;
        if (queue.itemDownloading?.ID != _downloading)
        {
            ShowCards();
            objLock.Active &= _downloading is not null;
        }
        if (_downloading is { } hospital)
        {
            _cards[hospital - 1].ShowProgress(queue.Share);
        }
    }

    private void ShowCards()
    {
        _downloading = DownloadBundleHospital.Instance.itemDownloading?.ID;
        _cards.Clear();
        UIUtils.Destroy(contentlstitem);
        foreach (var row in GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap])
        {
            var card = new MapNaviItemController(this, row);
            _cards.Add(card);
            contentlstitem.Add(card);
        }
    }

    /// <summary>Whoever has played everything hears, on leaving, that more will come.</summary>
    public override void OnClickBtnClose()
    {
        base.OnClickBtnClose();
        if (MapController.CanShowCoomingSoon())
        {
            UIController.Instance.InitUIComingSoon();
        }
    }

    /// <summary>Opens the map of another hospital.</summary>
    public void Enter(HospitalItemData hospital)
    {
        GameSetting.IDHospital = hospital.ID;
        GameSetting.ChooseHospitalLevel();
        GameSetting.GetCurrentSceneMap();
        UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap);
        // What the map still wanted to show belongs to the one that is left.
        onHideCallBack = null;
        OnHide(true);
    }

    /// <summary>For lessons: closes the chooser without news of more to come.</summary>
    public void TutOnClickBtnClose() => base.OnClickBtnClose();
}
