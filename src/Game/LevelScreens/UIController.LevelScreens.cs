namespace Lumaren.Game;

// The screens in and around a level.
public sealed partial class UIController
{
    public const string PausePopup = "Prefabs/UI/Gameplay/UIGamePause";

    /// <summary>Shows goals, clock and boosts around the ward, unless they are there.</summary>
    public void InitUIGameplay()
    {
        if (!UIGameplay.Instance.Exists())
        {
            World.Place(Templates.Make("Prefabs/UI/Gameplay/UIGameplay")!, Object);
        }
    }

    /// <summary>Says what holds the player up.</summary>
    public void InitUINotificationGamePlay() =>
        World.Place(Templates.Make("Prefabs/UI/Gameplay/UINotificationGamePlay")!, Object);

    /// <summary>Tells what the loaded level is about, and begins it.</summary>
    public void InitUIGoal() => OpenPopupWindows("Prefabs/UI/Gameplay/UIGoal");

    /// <summary>Chooses boosts and starts the level that has been loaded.</summary>
    public void InitUISellectLevel(Action<SellectLevel>? onLoaded = null) => Open("Prefabs/UI/Map/UISellectLevel", onLoaded);

    /// <summary>Sells one boost.</summary>
    /// <param name="location">Where the player asked for it, for the reports.</param>
    /// <param name="onHideCallBack">Called when the popup has closed, bought or not.</param>
    public void InitUIBuyBoost(BOOST_TYPE boost, string location, Action? onHideCallBack = null) => Open<BuyBoostController>(
        "Prefabs/UI/Gameplay/UIBuyBoost", popup => popup.SetUIAndData(boost, location), onHideCallBack);

    /// <summary>The level must be paused already.</summary>
    public void InitUIGamePause() => OpenPopupWindows(PausePopup);

    public void InitUIQuitGameplay() => OpenPopupWindows("Prefabs/UI/Gameplay/UIQuitGameplay");

    public void InitUIRestartGameplay() => OpenPopupWindows("Prefabs/UI/Gameplay/UIRestartGameplay");

    /// <summary>Offers a second chance in a level that is all but lost.</summary>
    public void InitUINeedMore(DGU_TYPE type) =>
        Open<NeedMoreController>("Prefabs/UI/Gameplay/UINeedMore", popup => popup.SetData(type));

    /// <summary>Celebrates the won level.</summary>
    public void InitUIGameWin(LevelReward reward) =>
        Open<GameWinController>("Prefabs/UI/Gameplay/UIGameWin", screen => screen.SetData(reward));

    /// <summary>Comforts the player after a lost level.</summary>
    /// <param name="coins">What it pays all the same.</param>
    public void InitUIGameLose(int coins) =>
        Open<GameLoseController>("Prefabs/UI/Gameplay/UIGameLose", screen => screen.SetData(coins));

    /// <summary>There are lives missing: tells when the next one comes, and gives one at once for gems or an ad.</summary>
    public void InitUILostHeart() => OpenPopupWindows("Prefabs/UI/Map/UILostHeart");
}
