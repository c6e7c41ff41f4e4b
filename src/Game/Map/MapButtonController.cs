/*
 * Puts the play button over the map and starts the next level from it. OnEnable registers the
 * instance, wires the button and shows the top bar; OnDestroy undoes the registration and hides
 * the bar.
 */
namespace Lumaren.Game;

/// <summary>The buttons over the map. Play leads to the player's next level.</summary>
public sealed class MapButtonController : Component
{
    public PushButton btnPlay = null!;

    /// <summary>
    /// Null while no map buttons exist, so callers have to check it.
    /// </summary>
    public static MapButtonController? Instance { get; private set; }

    public static SceneObject Template()
    {
        var buttons = new MapButtonController();
        return new ScreenCanvas("MapButtons", Layer.Gameplay)
        {
            buttons,
            new PushButton("Common/Play", icon: "ui/play-white", size: (340, 120), at: (-40, 40), anchor: Anchor.BottomRight).Into(out buttons.btnPlay),
        };
    }

    /// <summary>Loads the level and opens the ward, if there is a life for it.</summary>
    public void ClickBtnPlay()
    {
        // A second tap during loading would otherwise start the level twice.
        if (UIController.Instance.isLoadingScene)
        {
            return;
        }
        AudioManager.PlaySoundClickPlay();
        // Endless time counts before the number: 0 lives with time running goes on, 0 without it
        // opens the popup for lives and loads nothing.
        if (!HeartController.CheckHasTimeInfinity() && HeartController.GetCurrentHeart() < 1)
        {
            UIController.Instance.InitUILostHeart();
            return;
        }
        UIController.LoadLevel();
        Analytics.TrackLevelStart(GameSetting.Num_Levels, 1);
        UIController.Instance.CreatLoadingSceneGameplay(UIController.Instance.BeginLevel);
    }

    protected override void OnEnable()
    {
        Instance = this;
        btnPlay.Button.Clicked = ClickBtnPlay;
        // Written only on enabling, so a level gained later does not change the label by itself.
        btnPlay.Label.SetTextI18n("Level", I18nExtension.Number(GameData.OnGetLevel()));
        TopbarManager.Instance.ShowTopbarMap();
    }

    protected override void OnDestroy()
    {
        Instance = null;
        TopbarManager.Instance.HideTopbarMapDefault();
    }
}
