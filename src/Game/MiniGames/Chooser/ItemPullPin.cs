namespace Lumaren.Game;

/// <summary>The card of a pin level or a drawing.</summary>
public sealed class ItemPullPin(ItemGamePullPin row) : MiniGameCard
{
    public int idLevel => row.Level;

    /// <summary>It can be played and never was won.</summary>
    public static bool IsNew(ItemGamePullPin row) => row.LevelUnlock <= GameData.OnGetLevel() && !MiniGameProgress.IsDone(row.Level);

    /// <param name="row">The level.</param>
    /// <param name="before">The one of the same kind that must be won first.</param>
    internal static Box Make(ItemGamePullPin row, ItemGamePullPin? before)
    {
        var title = Title();
        title.Label.SetTextI18n("Level", I18nExtension.Number(row.LevelMode));
        return new ItemPullPin(row).Build(
            "Play" + GameSetting.GetExactFormat(row.Level), title, Picture(row), row.Rewards, row.LevelUnlock,
            before is null || MiniGameProgress.IsDone(before.Level), MiniGameProgress.IsDone(row.Level));
    }

    /// <summary>The level as small as a stamp.</summary>
    internal static Box Picture(ItemGamePullPin row) => row.ModePin switch
    {
        MiniGameTab.Drawing => StrokeMiniature.Of(row.LevelMode),
        MiniGameTab.Care => CareMiniature.Of(row.LevelMode),
        _ => PinMiniature.Of(row.LevelMode),
    };

    public override void Play()
    {
        AudioManager.PlaySoundClickPlay();
        if (MiniGameStart.Play(row))
        {
            SelectMiniGameController.Instance?.OnClickBtnClose();
        }
    }
}
