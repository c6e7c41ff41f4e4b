namespace Lumaren.Game;

/// <summary>What a step brings: the thing itself, or a present if there are several.</summary>
public sealed class MissionGift : Box
{
    /// <summary>Presents are drawn larger than icons.</summary>
    private const float SizeOfPresents = 72;

    private readonly Image _image = new();

    public MissionGift(float size, (float X, float Y) at = default, Anchor? anchor = null) : base("Gift", (size, size), at, anchor) => Add(_image);

    /// <summary>How much of it there is; nothing is written beside a present.</summary>
    public static string AmountOf(IReadOnlyList<GameRewardItem> rewards) =>
        rewards is [var only] ? GameUtils.GetRewardQuantityFormat((REWARD_TYPE)only.type, only.quantity) : "";

    public void Show(IReadOnlyList<GameRewardItem> rewards)
    {
        (_image.Picture, _image.DrawnFor) = rewards is [var only]
            ? (GameUtils.GetRewardIcon((REWARD_TYPE)only.type, REWARD_SIZE.LARGE, only.quantity), new Vector2(Icon.Usual))
            : (Pictures.Get("missions/mission-gift"), new Vector2(SizeOfPresents));
    }
}
