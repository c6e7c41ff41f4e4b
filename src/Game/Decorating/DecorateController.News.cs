namespace Lumaren.Game;

// Decorations that open with a level are offered, or at least announced.
public sealed partial class DecorateController
{
    private const int Second = 2;

    /// <summary>One step of what the map shows by itself: offers the first thing that opens with this level, if the stars pay for it.</summary>
    /// <returns>Whether there is something to see; then <paramref name="next"/> is called after it.</returns>
    public bool OfferNew(Action next)
    {
        if (GameSetting.IDHospital < DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).HospitalUnlocked
            || Newest.FirstOrDefault() is not { } row || DecorateManager.IsBought(row.ID) || !DecorateManager.IsAffordable(row))
        {
            return false;
        }
        InitDecor(row.ID, next);
        return true;
    }

    /// <summary>The step after it: announces one thing that opens with this level, once; first of all what the first star can buy.</summary>
    /// <inheritdoc cref="OfferNew"/>
    public bool AnnounceNew(Action next)
    {
        const int FirstLevel = 2;
        if (GameData.OnGetLevel() == FirstLevel && !IsKnown(Second))
        {
            CheckShowNewItemDecor2(next);
            return true;
        }
        if (GameData.OnGetLevel() <= FirstLevel || Newest.FirstOrDefault(static row => !IsKnown(row.ID)) is not { } row)
        {
            return false;
        }
        Announce(row, next);
        return true;
    }

    /// <summary>Announces the second decoration, which is there from the start.</summary>
    public void CheckShowNewItemDecor2(Action nextstep)
    {
        if (ConnectDB.dictDecorate.GetValueOrDefault(Second) is { LevelUnlock: 1 } row)
        {
            Announce(row, nextstep);
        }
        else
        {
            nextstep();
        }
    }

    private static IEnumerable<ItemDecorCfg> Newest => ConnectDB.dictDecorate.Values.Where(static row => row.LevelUnlock == GameData.OnGetLevel());

    private static bool IsKnown(int id) =>
        DataManager.Instance.CheckBuyItemDeoco(GameSetting.IDWorldMap, id) || DataManager.Instance.CheckShowItemDeoco(GameSetting.IDHospital, id);

    private static void Announce(ItemDecorCfg row, Action next)
    {
        DecorateManager.MarkShown(row.ID);
        UIController.Instance.InitNewItemDecor(row, next);
    }
}
