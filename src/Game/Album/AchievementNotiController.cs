/*
 * Announces reached goals from the queue that AchievementManager.CheckShowNoti fills. UpdateUI
 * starts ShowNext, which takes one number, shows it, and calls itself again after a pause as long
 * as more are waiting. The queue is shared and static, so it is emptied when the popup is
 * destroyed.
 */
namespace Lumaren.Game;

/// <summary>Tells of achievements whose next goal was reached, one after the other, and leads to the album. The last one stays.</summary>
public sealed class AchievementNotiController : PopWindowsBase
{
    private readonly Medal _medal = new(at: (0, 76));

    public Label txtContent = null!;

    protected override bool CoversMap => true;

    [Template("Prefabs/UI/Map/UIAchievementNoti")]
    internal static SceneObject Template()
    {
        var popup = new AchievementNotiController();
        return new PopupScreen(popup, new Card("Achievement/Reached", (600, 480))
        {
            new Halo(200, at: (0, 76)),
            popup._medal.Times(1.5f),
            new Caption("", Lettering.Heading, (540, 84), at: (0, -72)).Into(out popup.txtContent),
            new PushButton("Achievement/Look", at: (0, 28), anchor: Anchor.Bottom) { Tapped = popup.Look },
        });
    }

    [Sample("Prefabs/UI/Map/UIAchievementNoti")]
    internal static void Sample(AchievementNotiController popup)
    {
        AchievementManager.Waiting.Enqueue(1);
        popup.ShowNext();
    }

    protected override void UpdateUI() => ShowNext();

    /// <summary>Whoever closes it has heard enough; the album marks them all.</summary>
    protected override void OnDestroy()
    {
        AchievementManager.Waiting.Clear();
        base.OnDestroy();
    }

    private void ShowNext()
    {
        // A number without a row in the table is taken out too, and the popup keeps what it showed
        // before.
        if (AchievementManager.Waiting.TryDequeue(out var id) && GameConfigManager.Instance.tableAchievement.Find(id) is { } row)
        {
            AudioManager.Instance.PlayMusicNormal(AudioType.Achievement_Game_Cartoon);
            var level = Math.Clamp(AchievementManager.RecordOf(row).Level, 0, row.ListLevel.Count - 1);
            var goal = row.ListLevel[level];
            // The level is not claimed yet, so one is added to show the medal just earned. For the
            // first of four goals, Level is 0 and Show gets 1, which gives bronze.
            _medal.Show(row, level + 1);
            // Achievement 20 is kept in seconds, so a goal of 7200 reads as 2 hours.
            txtContent.SetTextI18n($"Achievement/Content{Words.Digits(id)}_Noti", I18nExtension.Number(id == 20 ? goal / 3600 : goal));
        }
        // With nothing left to show no further call is planned, which is why the last one stays.
        if (AchievementManager.Waiting.Count > 0)
        {
            CallLater(nameof(ShowNext), GameConfigManager.Instance.tableGameConfig.TimeShowNotiAchivement, ShowNext);
        }
    }

    /// <summary>The album takes over whatever was to follow.</summary>
    private void Look()
    {
        var next = HandOverCallBack();
        OnHide(false);
        UIController.Instance.InitUIAchievement(AchievementController.Awards, next);
    }
}
