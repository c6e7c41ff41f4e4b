using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// Tells of achievements whose next goal was reached, one after the other, and leads to the album. It asks for nothing: the map
/// can be used meanwhile, and it goes by itself.
/// </summary>
public sealed class AchievementNotiController : PopWindowsBase
{
    public Label txtContent = null!;

    [Template("Prefabs/UI/Map/UIAchievementNoti")]
    internal static SceneObject Template()
    {
        var popup = new AchievementNotiController();
        return new Box(nameof(AchievementNotiController))
        {
            new Canvas(),
            popup,
            new Box("Paper", (780, 136), at: (0, -116), anchor: Anchor.Top)
            {
                new Frame("ui/tip", (80, 80)),
                new Box("Medal", (104, 104), at: (24, 0), anchor: Anchor.Left) { new Image("achievements/medal-gold") { DrawnFor = new(110) } },
                new Caption("Achievement/Reached", Lettering.Heading with { Size = 32 }, (404, 44), at: (146, 30), anchor: Anchor.Left, align: Anchor.Left),
                new Caption("", Lettering.Body, (404, 64), at: (146, -24), anchor: Anchor.Left, align: Anchor.Left).Into(out popup.txtContent),
                new PushButton("Achievement/Look", at: (-22, 2), anchor: Anchor.Right) { Tapped = popup.Look },
            }.Into(out popup.root),
        };
    }

    [Sample("Prefabs/UI/Map/UIAchievementNoti")]
    internal static void Sample(AchievementNotiController popup)
    {
        DataManager.GetDataModel().achievement.SetScore(1, 20);
        popup.ShowNext();
    }

    protected override void UpdateUI() => ShowNext();

    /// <summary>It makes room for whatever the player opens.</summary>
    protected override void OnFrame()
    {
        if (UIController.Instance.currentPopup != Object)
        {
            OnHide(true);
        }
    }

    /// <summary>The next one, or nothing more to tell.</summary>
    private void GoOn()
    {
        if (AchievementManager.Waiting.Count > 0)
        {
            ShowNext();
        }
        else
        {
            OnHide(true);
        }
    }

    private void ShowNext()
    {
        if (AchievementManager.Waiting.TryDequeue(out var id) && GameConfigManager.Instance.tableAchievement.Find(id) is { } row)
        {
            AudioManager.Instance.PlayMusicNormal(AudioType.Achievement_Game_Cartoon);
            var goal = row.ListLevel[Math.Clamp(AchievementManager.RecordOf(row).Level, 0, row.ListLevel.Count - 1)];
            txtContent.SetTextI18n("Achievement/Content" + id.ToString(CultureInfo.InvariantCulture), I18nExtension.Number(id == 20 ? goal / 3600 : goal));
        }
        CallLater(nameof(GoOn), GameConfigManager.Instance.tableGameConfig.TimeShowNotiAchivement, GoOn);
    }

    /// <summary>The album takes over whatever was to follow.</summary>
    private void Look()
    {
        var next = onHideCallBack;
        onHideCallBack = null;
        OnHide(false);
        UIController.Instance.InitUIAchievement(AchievementController.Awards, next);
    }
}
