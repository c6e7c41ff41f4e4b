namespace Lumaren.Game;

/// <summary>A reward as it travels through the game and over the wire.</summary>
public sealed class GameRewardItem
{
    /// <summary>A <see cref="REWARD_TYPE"/> code.</summary>
    public int type;

    /// <summary>A count, a number of seconds or an id, by type.</summary>
    public int quantity;

    public int idPartFashion;

    /// <summary>The world map that receives coins and keys; 0 is the current one.</summary>
    public int map_id;

    /// <summary>Something for the nurse to wear; its quantity says which.</summary>
    public bool IsClothes => type is >= (int)REWARD_TYPE.HEAD and <= (int)REWARD_TYPE.ACCESSORY;

    /// <summary>One of its kind: clothes, a face or a frame. Its quantity says which, and is no amount to show or to add up.</summary>
    public bool IsUnique => IsClothes || type is (int)REWARD_TYPE.AVATAR or (int)REWARD_TYPE.FRAME;

    public static GameRewardItem CreateNew(REWARD_TYPE type, int quantity, int idPartFashion = -1) =>
        new() { type = (int)type, quantity = quantity, idPartFashion = idPartFashion };

    /// <summary>Rewards from a list of types and the list of quantities beside it.</summary>
    public static List<GameRewardItem> Pair(IReadOnlyList<int> types, IReadOnlyList<int> quantities)
    {
        if (quantities.Count < types.Count)
        {
            Log.Error($"There are {types.Count} kinds of reward, but only {quantities.Count} quantities.");
        }
        return types.Zip(quantities, static (type, quantity) => CreateNew((REWARD_TYPE)type, quantity)).ToList();
    }

    public GameRewardItem Clone() => (GameRewardItem)MemberwiseClone();
}
