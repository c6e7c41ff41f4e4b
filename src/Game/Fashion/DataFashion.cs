using System.Globalization;

namespace Lumaren.Game;

/// <summary>The nurse's wardrobe: what she owns, what she wears, and the sets that are complete.</summary>
public sealed class DataFashion : DataManagerBase
{
    private const int Accessory = 4;
    private const string Owned = "fashion";

    private Dictionary<int, List<ModelFashionData>>? _owned;

    public override string StorageKeyPrefix => "fashion";

    public int currentHead
    {
        get => GetInt("fashion_Head", 0);
        set => SetInt("fashion_Head", value);
    }

    public int currentBody
    {
        get => GetInt("fashion_Body", 0);
        set => SetInt("fashion_Body", value);
    }

    public int currentShoes
    {
        get => GetInt("fashion_Shoer", 0);
        set => SetInt("fashion_Shoer", value);
    }

    public int currentAccessory
    {
        get => GetInt("fashion_Accessory", 0);
        set => SetInt("fashion_Accessory", value);
    }

    /// <summary>Parts bought with gems.</summary>
    public int countItemCollect
    {
        get => GetInt("fashion_ItemCollect", 0);
        set => SetInt("fashion_ItemCollect", value);
    }

    /// <summary>The next gift of the collection.</summary>
    public int receivingGifts
    {
        get => GetInt("fashion_receivingGifts", 1);
        set => SetInt("fashion_receivingGifts", value);
    }

    public int CurrentRank
    {
        get => HasKey("CurrentRank") ? GetInt("CurrentRank") : GetInt("CurrentRank", receivingGifts);
        set => SetInt("CurrentRank", value);
    }

    private Dictionary<int, List<ModelFashionData>> All => _owned ??= Read<Dictionary<int, List<ModelFashionData>>>(Owned);

    public List<ModelFashionData>? GetListFashionData(int type) => All.GetValueOrDefault(type);

    /// <summary>The owned part, or a new one that is not stored.</summary>
    public ModelFashionData GetFashionData(int itemId, int type) =>
        GetListFashionData(type)?.Find(part => part.id == itemId) ?? new() { id = itemId, type = type };

    /// <summary>Gives the nurse a part. With head, body and shoes of one set together, the set is complete.</summary>
    public void AddFashion(int iD, int intType)
    {
        if (ConnectDB.GetTableFashion(intType)?.GetValueOrDefault(iD) is not { } row)
        {
            return;
        }
        var part = GetListFashionData(intType)?.Find(each => each.id == iD)
            ?? new() { id = iD, type = intType, Unlock = 1, BuyOption = 1, Clan = row.Clan };
        if (intType != Accessory && FindPartners(row.Clan, intType) is [var first, var second])
        {
            SetFullFashion(row.Clan);
            part.Group = first.Group = second.Group = row.Clan;
            SetModelFashion(first.type, first);
            SetModelFashion(second.type, second);
        }
        SetModelFashion(intType, part);
    }

    public void SetModelFashion(int type, ModelFashionData model)
    {
        if (!All.TryGetValue(type, out var parts))
        {
            All.Add(type, parts = []);
        }
        if (parts.FindIndex(each => each.id == model.id) is >= 0 and var place)
        {
            parts[place] = model;
        }
        else
        {
            parts.Add(model);
        }
        DataSyncUtils.AddChangedKey(Owned, type.ToString(CultureInfo.InvariantCulture), parts);
        SetString(Owned, Json.Write(All));
    }

    /// <summary>Counts a purchase for the collection.</summary>
    public void CoutItem(int iD, int intType)
    {
        if (GetFashionData(iD, intType).Unlock == 1)
        {
            countItemCollect++;
        }
    }

    /// <summary>The next gift of the collection is due. Three gifts make a rank.</summary>
    public void SetRank()
    {
        const int GiftsInRank = 3;
        const int LastRank = 5;
        receivingGifts++;
        if (receivingGifts >= GiftsInRank * LastRank)
        {
            return;
        }
        CurrentRank = (receivingGifts - 1) / GiftsInRank + 1;
        if (receivingGifts % GiftsInRank == 1)
        {
            FashionQuest.Instance?.SetPos(CurrentRank + 2);
        }
    }

    public override void LoadAllDatas(string intJson = "", string floatJson = "", string stringJson = "")
    {
        base.LoadAllDatas(intJson, floatJson, stringJson);
        _owned = null;
    }

    /// <summary>Every fifth complete set of a clan brings its next bonus.</summary>
    private void SetFullFashion(int clan)
    {
        var key = "fashion_SetFashion" + clan;
        var sets = GetInt(key, 0) + 1;
        SetInt(key, sets);
        if (sets % 5 == 0 && ConnectDB.ClanBonus(clan, sets / 5) is { } bonus)
        {
            SetFloat("fashion_PlusFashion" + clan, bonus);
        }
    }

    /// <summary>A part of the same set from each of the other two kinds that still waits for its set.</summary>
    private List<ModelFashionData> FindPartners(int clan, int type) =>
        [.. All.Where(pair => pair.Key != type && pair.Key != Accessory)
            .Select(pair => pair.Value.Find(part => part.Clan == clan && part.Group == 0))
            .OfType<ModelFashionData>()];
}
