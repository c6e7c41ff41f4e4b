namespace Lumaren.Game;

/// <summary>The card of a hospital whose ward can be held: what its marks bring, and what an attempt costs.</summary>
public sealed class ItemEndLess(ItemGameEndLess row) : MiniGameCard
{
    /// <summary>The player has been to this hospital, and knows his way there.</summary>
    public static bool IsOpen(ItemGameEndLess row) => row.Hos <= DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).HospitalUnlocked
        && row.LevelUnlock is [var first, ..] && first <= GameData.OnGetLevel() && IsThere(row);

    public override void Play()
    {
        if (SurvivalRun.Choose(row))
        {
            AudioManager.PlaySoundClickPlay();
            SelectMiniGameController.Instance?.OnClickBtnClose();
        }
    }

    internal static Box Make(ItemGameEndLess row) => new ItemEndLess(row).Build();

    /// <summary>Newer tables may speak of a hospital that this version of the game does not have.</summary>
    private static bool IsThere(ItemGameEndLess row) => MapScene.IsThere(row.Hos) && ConnectDB.HasRun(row.Hos);

    private Box Build()
    {
        var picture = MapScene.IsThere(row.Hos) ? row.Hos : 0;
        var name = new Caption("MapNavigation/gym_name" + GameSetting.GetExactFormat(row.Hos), Lettering.Number, (240, 64), at: (0, -8), anchor: Anchor.Top);
        var card = Lay(name, new Box("Hospital", (230, 98), at: (0, 6)) { new Image($"hospitals/hospital-{picture}") { KeepShape = true } });
        Face.Add(Marks());
        Face.Add(Way());
        return card;
    }

    /// <summary>A star for each mark, and what it brings.</summary>
    private Box Marks()
    {
        var marks = new Box("Marks", (250, 66), at: (0, 92), anchor: Anchor.Bottom) { new Row(0) { Align = Anchor.Centre } };
        foreach (var (i, reward) in row.Rewards.Index())
        {
            var mark = new Box("Mark", (83, 66))
            {
                new Icon(GameUtils.GetRewardIcon((REWARD_TYPE)reward.type, REWARD_SIZE.SMALL), 36, at: (-20, -14)),
                new Caption(GameSetting.GetExactFormat(reward.quantity), Lettering.Small, (42, 36), at: (20, -14), align: Anchor.Left),
            };
            for (var star = 0; star <= i; star++)
            {
                mark.Add(new Icon("ui/star", 24, at: ((star - i / 2f) * 22, 18)));
            }
            marks.Add(mark);
        }
        return marks;
    }

    private Box Way()
    {
        if (!IsThere(row))
        {
            return new Caption("MapNavigation/Commingsoon", Lettering.Small, (230, 64), at: (0, 14), anchor: Anchor.Bottom);
        }
        if (!IsOpen(row))
        {
            return Locked("Level", I18nExtension.Number(row.LevelUnlock.FirstOrDefault()));
        }
        var name = "Hold" + GameSetting.GetExactFormat(row.Hos);
        return FreeRuns.Of(row).IsLeft
            ? PlayButton(name, "Common/Free")
            : PlayButton(name, GameSetting.GetExactFormat(row.StartGem), ButtonColour.Violet, "ui/gem");
    }
}
