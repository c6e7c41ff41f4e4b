using System.Globalization;

namespace Lumaren.Game;

/// <summary>Tells of achievements whose next goal was reached, one after the other, and leads to the album.</summary>
public sealed class AchievementNotiController : PopWindowsBase
{
    public Label txtContent = null!;

    [Template("Prefabs/UI/Map/UIAchievementNoti")]
    internal static SceneObject Template()
    {
        var popup = new AchievementNotiController();
        return new PopupScreen(popup, new Card("Achievement/Reached", (620, 430))
        {
            new Box("Medal", (130, 130), at: (0, 66)) { new Image("achievements/medal-gold") { DrawnFor = new(110) } },
            new Caption("", Lettering.Heading, (540, 90), at: (0, -54)).Into(out popup.txtContent),
            new PushButton("Achievement/Look", at: (0, 32), anchor: Anchor.Bottom) { Tapped = popup.Look },
        });
    }

    [Sample("Prefabs/UI/Map/UIAchievementNoti")]
    internal static void Sample(AchievementNotiController popup)
    {
        DataManager.GetDataModel().achievement.SetScore(1, 20);
        popup.ShowNext();
    }

    protected override void UpdateUI() => ShowNext();

    private void ShowNext()
    {
        if (AchievementManager.Waiting.TryDequeue(out var id) && GameConfigManager.Instance.tableAchievement.Find(id) is { } row)
        {
            AudioManager.Instance.PlayMusicNormal(AudioType.Achievement_Game_Cartoon);
            var goal = row.ListLevel[Math.Clamp(AchievementManager.RecordOf(row).Level, 0, row.ListLevel.Count - 1)];
            txtContent.SetTextI18n("Achievement/Content" + id.ToString(CultureInfo.InvariantCulture), I18nExtension.Number(id == 20 ? goal / 3600 : goal));
        }
        if (AchievementManager.Waiting.Count > 0)
        {
            CallLater(nameof(ShowNext), GameConfigManager.Instance.tableGameConfig.TimeShowNotiAchivement, ShowNext);
        }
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
