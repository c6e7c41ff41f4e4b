/*
 * Builds the card of one pin or drawing level as a tree of boxes. Make works out from the player's
 * level and the saved wins whether the level is open, done and next in turn, then fills the face
 * with title, picture, rewards and one element at the bottom: lock, play button or note. The
 * component goes into the card beside the face and keeps hold of the face and, if there is one,
 * the button.
 */
namespace Lumaren.Game;

public sealed partial class ItemPullPin
{
    public static readonly (float Width, float Height) Size = (264, 336);

    private const int Hospitals = 3;

    /// <summary>All that is seen, which grows as the card pops in.</summary>
    public Box Face = null!;

    /// <summary>
    /// Stays null on cards that show the lock or the note about the previous level, as only
    /// PlayButton sets it.
    /// </summary>
    public Button? btnPlay;

    /// <param name="row">The level.</param>
    /// <param name="before">The one of the same kind that must be won first.</param>
    internal static Box Make(ItemGamePullPin row, ItemGamePullPin? before)
    {
        var item = new ItemPullPin(row);
        var isOpen = row.LevelUnlock <= GameData.OnGetLevel();
        var isDone = MiniGameProgress.IsDone(row.Level);
        // The first level of its kind has none before it, so it counts as next.
        var isNext = before is null || MiniGameProgress.IsDone(before.Level);
        var title = new Caption("", Lettering.Heading, (230, 44), at: (0, -14), anchor: Anchor.Top);
        title.Label.SetTextI18n("Level", I18nExtension.Number(row.LevelMode));
        var face = new Box("Face")
        {
            new Frame("ui/tile", (80, 80)),
            title,
            new Box("Picture", (230, 136), at: (0, 40)) { new Clipping(), Picture(row) },
        };
        if (!isDone)
        {
            face.Add(Rewards(row));
        }
        // The lock takes precedence: with LevelUnlock 45 and a player at level 44 it shows even if
        // the level before is won. From 45 on, that earlier win decides between button and note.
        face.Add(!isOpen ? Locked(row) : isNext ? item.PlayButton(isDone) : new Caption("MiniGame/Previous", Lettering.Small, (230, 64), at: (0, 14), anchor: Anchor.Bottom));
        if (isDone)
        {
            face.Add(new Icon("ui/check", 56, at: (2, 2), anchor: Anchor.TopRight));
        }
        item.Face = face;
        return new Box("Card", Size) { item, face };
    }

    private PushButton PlayButton(bool isDone)
    {
        var (term, colour) = isDone ? ("MiniGame/Again", ButtonColour.Blue) : ("Common/Play", ButtonColour.Green);
        // It has a sound of its own.
        return new PushButton(term, colour, size: (200, 76), at: (0, 12), anchor: Anchor.Bottom)
        {
            Name = "Play" + GameSetting.GetExactFormat(row.Level),
            Button = { Clicked = Play },
        }.Into(out btnPlay);
    }

    /// <summary>The level as small as a stamp.</summary>
    internal static Box Picture(ItemGamePullPin row) =>
        row.ModePin == MiniGameTab.Drawing ? StrokeMiniature.Of(row.LevelMode) : PinMiniature.Of(row.LevelMode);

    private static Box Rewards(ItemGamePullPin row)
    {
        // The sort below is stable, so rewards of the same type keep their order from the row.
        var rewards = new Box("Rewards", (240, 44), at: (0, 98), anchor: Anchor.Bottom) { new Row(6) { Align = Anchor.Centre } };
        // Gems come first.
        foreach (var reward in row.Rewards.OrderByDescending(static reward => reward.type))
        {
            rewards.Add(new Icon(GameUtils.GetRewardIcon((REWARD_TYPE)reward.type, REWARD_SIZE.SMALL), 40));
            rewards.Add(new Caption(GameSetting.GetExactFormat(reward.quantity), Lettering.Number, (62, 40), align: Anchor.Left));
        }
        return rewards;
    }

    private static Box Locked(ItemGamePullPin row)
    {
        // Finds the first hospital whose total reaches LevelUnlock, or 0 if none does, which
        // leaves the name empty below. If the totals were 20, 40 and 60, level 45 would give 3 and
        // level 61 would give 0.
        var hospital = Enumerable.Range(1, Hospitals).FirstOrDefault(hospital => row.LevelUnlock <= GameSetting.TotalLevelHos(hospital));
        var words = new Caption("", Lettering.Small, (196, 96), at: (24, 6), anchor: Anchor.Bottom, align: Anchor.Left);
        words.Label.SetTextI18n("MiniGame/UnlockAt", new Dictionary<string, string?>
        {
            ["0"] = hospital == 0 ? "" : I18nExtension.GetTextI18n("MapNavigation/gym_name" + GameSetting.GetExactFormat(hospital)),
            ["1"] = GameSetting.GetExactFormat(row.LevelUnlock),
        });
        return new Box("Locked", (250, 100), anchor: Anchor.Bottom) { new Icon("ui/lock", 46, at: (8, 6), anchor: Anchor.Left), words };
    }
}
