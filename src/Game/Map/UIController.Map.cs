namespace Lumaren.Game;

// The screens of the map.
public sealed partial class UIController
{
    public const string UpgradePopup = "Prefabs/UI/Gameplay/UIUpgrade";

    /// <summary>Shows the buttons of the map, made by the first map that is opened.</summary>
    public void InitUIMapButtons()
    {
        if (MapButtonController.Instance is { } buttons)
        {
            buttons.OnShow();
        }
        else
        {
            World.Place(Templates.Make("Prefabs/UI/Map/UIMapButtons")!, Object).Place = 0;
        }
    }

    /// <summary>Shows the upgrades of the present hospital, with the way into the next level.</summary>
    /// <param name="closed">Called when it has closed again.</param>
    public void InitUIUpgrade(Action? closed = null) => OpenPopupWindows(UpgradePopup, onHideCallBack: closed);

    /// <summary>Makes the upgrade screen, or its list for another hospital, while nobody waits for it, so that it opens at once.</summary>
    public void PreInitUpgrade()
    {
        if (GetActiveUIPopup(UpgradePopup) is UpgradeController made)
        {
            made.ShowList();
        }
        else if (Templates.Make(UpgradePopup) is { } screen)
        {
            screen.Active = false;
            var upgrades = World.Place(screen, Object).Get<UpgradeController>()!;
            upgrades.ShowList();
            uiPopupPool[UpgradePopup] = upgrades;
        }
    }

    /// <summary>Opens the album on one of its pages.</summary>
    public void InitUIAchievement(int page, Action? closed = null) =>
        Open<AchievementController>("Prefabs/UI/Map/UIAchievement", album => album.SelectTab(page), closed);

    /// <summary>Tells that a goal of the album was reached.</summary>
    public void InitUIAchievementNoti(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIAchievementNoti", onLoaded, onHideCallBack: closed);

    /// <summary>Lets the player hire a doctor.</summary>
    /// <param name="speciality">The speciality that is new; 0 for a second doctor.</param>
    /// <param name="level">The level that has brought the second one, or 0.</param>
    /// <param name="closed">Called when somebody has come.</param>
    public void InitUIChooseDoctor(int speciality, int level, Action? closed) =>
        Open<UIChooseDoctor>("Prefabs/UI/Map/UIChooseDoctor", popup => popup.SetData(speciality, level), closed);

    /// <summary>Explains an upgrade.</summary>
    public void InitUIDetail(UpgradeItemData item) => Open<DetailController>("Prefabs/UI/Gameplay/UIDetail", popup => popup.SetUI(item));

    /// <summary>Shows all hospitals.</summary>
    /// <param name="closed">Called when the player stays here.</param>
    /// <param name="idNewHos">The hospital that is pointed out, or 0.</param>
    public void InitUIMapNavigation(Action? closed = null, int idNewHos = 0) => Open<MapNavigationController>(
        "Prefabs/UI/Map/UIMapNavigation", popup => popup.SetData(idNewHos), closed);

    /// <summary>Tells that all there is has been played, and that more will come.</summary>
    public void InitUIComingSoon(Action? closed = null) => OpenPopupWindows("Prefabs/UI/Map/UIComingSoon", onHideCallBack: closed);

    /// <summary>Praises whoever has played the last hospital to its end.</summary>
    public void UICompleted(Action? closed = null) => OpenPopupWindows("Prefabs/UI/Map/UICompleted", onHideCallBack: closed);

    /// <summary>Reveals a hospital and gives the gifts for the one that was finished.</summary>
    public void InitUnlockNewHos(int idNewHos, IReadOnlyList<GameRewardItem> rewards) =>
        SyncMemory.Give(() => World.Place(Templates.Make("Prefabs/UnlockNewHos")!, Object).Get<UnlockNewHos>()!.SetData(idNewHos, rewards));
}
