namespace Lumaren.Game;

/// <summary>The card of a pin level or a drawing.</summary>
public sealed class ItemPullPin(ItemGamePullPin row) : MiniGameCard
{
    public int idLevel => row.Level;

    /// <summary>It can be played and never was won.</summary>
    public static bool IsNew(ItemGamePullPin row) =>
        row.LevelUnlock <= GameData.OnGetLevel() && !MiniGameProgress.IsDone(row.Level) && MiniGameScenes.HasLevel(row.ModePin, row.LevelMode)
        && (row.ModePin != MiniGameTab.Care || MiniGameProgress.FindCare(row.LevelMode) is not null);

    /// <param name="row">The level.</param>
    /// <param name="before">The one of the same kind that must be won first, if there is any.</param>
    internal static Box Make(ItemGamePullPin row, ItemGamePullPin? before)
    {
        var title = Title();
        title.Label.SetTextI18n("Level", I18nExtension.Number(row.LevelMode));
        return new ItemPullPin(row).Build(
            "Play" + GameSetting.GetExactFormat(row.Level), title, row.ModePin, row.LevelMode, row.Rewards, row.LevelUnlock,
            before is null || MiniGameProgress.IsDone(before.Level), MiniGameProgress.IsDone(row.Level));
    }

    public override void Play()
    {
        if (MiniGameStart.Play(row))
        {
            SelectMiniGameController.Instance?.OnClickBtnClose();
        }
    }
}
