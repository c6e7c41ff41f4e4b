namespace Lumaren.Game;

/// <summary>The card of a care level, which also tells how far its patient has got.</summary>
public sealed class ItemMiniGameLevel(ItemMiniGameData row) : MiniGameCard
{
    public int ID => row.ID;

    private bool IsLocked => row.LevelUnlock > GameData.OnGetLevel();

    public override void Play() => ClickPlay();

    /// <summary>Leaves the map for this patient; no lesson goes on meanwhile.</summary>
    public void ClickPlay()
    {
        if (IsLocked)
        {
            ClickFindKey();
            return;
        }
        if (!MiniGameStart.Play(row))
        {
            return;
        }
        SelectMiniGameController.Instance?.OnClickBtnClose();
        TutorialManage.Instance?.StopOnTutorials();
    }

    /// <param name="before">The one that must be won first, if there is any.</param>
    internal Box SetUI(ItemMiniGameData? before)
    {
        var isDone = MiniGameProgress.IsCareDone(row.ID);
        var title = Title();
        title.Label.SetTextI18n("MiniGame/Level", new Dictionary<string, string?>
        {
            ["0"] = GameSetting.GetExactFormat(row.MiniGameLevel),
            ["1"] = GameSetting.GetExactFormat(row.Rank),
        });
        var card = Build(
            "Care" + GameSetting.GetExactFormat(row.ID), title, MiniGameTab.Care, row.ID, row.Rewards, row.LevelUnlock,
            before is null || MiniGameProgress.IsCareDone(before.ID), isDone);
        if (!isDone && MiniGameProgress.CarePercent(row.ID) is > 0 and var percent)
        {
            Face.Add(new ProgressBar(200, at: (0, 140), anchor: Anchor.Bottom) { Value = percent / 100 });
            Face.Add(new Caption(Words.Percent((int)percent), Lettering.Small, (100, 30), at: (0, 137), anchor: Anchor.Bottom));
        }
        if (IsLocked)
        {
            Face.Add(new Box("Locked" + GameSetting.GetExactFormat(row.ID), Size) { new Button { Tapped = ClickFindKey } });
        }
        return card;
    }

    /// <summary>Tells when it opens.</summary>
    private void ClickFindKey() => UIController.Instance.InitUIFinkeyMinigame(row.LevelUnlock);
}
