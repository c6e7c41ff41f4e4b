namespace Lumaren.Game;

// Smiles hang above all decorations, and come back some hours after they were collected.
public sealed partial class DecorateController
{
    /// <summary>The decoration that brings the first smiles.</summary>
    private const int FirstToSmile = 1;

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    /// <summary>The smiles that can be collected.</summary>
    public IEnumerable<SmileClick> lstSmile => lstItemDeco.Select(static item => item.objSmile).OfType<SmileClick>().Where(static smile => smile.Exists());

    /// <summary>Until new smiles hang in the village; 0 if they do. Whoever has collected some later than now had a wrong clock then.</summary>
    public static int SecondsUntilSmiles
    {
        get
        {
            var wait = GameConfigManager.Instance.tableConfigBoxReward.SmileMap.ResetTime;
            return HasCollected(out var last) && (TimeUtils.GetStableServerTime() - last).TotalSeconds is >= 0 and var passed && passed < wait
                ? (int)Math.Ceiling(wait - passed)
                : 0;
        }
    }

    /// <summary>Whether smiles have been collected before; a time that cannot be read is none.</summary>
    private static bool HasCollected(out DateTime time) => GameSetting.TryParseExactFormat(Purse.TimeCollectSmiles, out time);

    /// <summary>Hangs smiles above everything that stands here, if it is time for them.</summary>
    public void OfferSmiles()
    {
        if (HasCollected(out _) ? SecondsUntilSmiles == 0 : DataManager.Instance.GetItemDecorUnlock(1, FirstToSmile))
        {
            InitSmile();
        }
    }

    /// <summary>The same for a decoration just bought: until the first smiles are collected, it brings one at once.</summary>
    public void OfferFirstSmiles()
    {
        if (!HasCollected(out _))
        {
            OfferSmiles();
        }
    }

    /// <summary>What stands there only for a look may be gone before anybody collects its smile.</summary>
    public void InitSmile()
    {
        foreach (var item in lstItemDeco.Where(static item => DecorateManager.IsBought(item.ID)))
        {
            item.InitSmile();
        }
    }

    /// <summary>From now on the player waits for the next ones.</summary>
    internal static void NoteSmiles() => Purse.TimeCollectSmiles = GameSetting.ConvertTimeToString(TimeUtils.GetStableServerTime());

    /// <summary>All smiles fly to the top bar.</summary>
    public void CollectSmiles()
    {
        foreach (var smile in lstSmile.ToArray())
        {
            smile.MoveToUI();
        }
    }
}
