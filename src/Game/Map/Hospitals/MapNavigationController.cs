namespace Lumaren.Game;

/// <summary>The chooser of hospitals: a card for each, with how far it is, and the way there.</summary>
public sealed partial class MapNavigationController : OneScreen<MapNavigationController>
{
    private readonly List<MapNaviItemController> _cards = [];

    /// <summary>Where the cards stand side by side.</summary>
    public Box contentlstitem = null!;

    /// <summary>The cards, in the order of the hospitals.</summary>
    public IReadOnlyList<MapNaviItemController> lstHos => _cards;

    /// <summary>Sets out the cards.</summary>
    /// <param name="idNewHos">The hospital that is pointed out, or 0.</param>
    public void SetData(int idNewHos)
    {
        foreach (var row in GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap])
        {
            var card = new MapNaviItemController(this, row);
            _cards.Add(card);
            contentlstitem.Add(card);
        }
        if (idNewHos > 0)
        {
            _cards[idNewHos - 1].PointOut();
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

    protected override void OnStart() => EventDispatcher.instance.Dispatch(EventName.HideNavi);
}
