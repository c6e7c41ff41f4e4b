namespace Lumaren.Game;

/// <summary>What a gift looks like before it is opened: the thing itself, or a box if there are several.</summary>
public sealed class SeasonGift : Box
{
    /// <summary>Boxes are drawn larger than icons.</summary>
    private const float SizeOfBoxes = 116;

    private readonly Image _image = new();

    public SeasonGift(float size, (float X, float Y) at = default, Anchor? anchor = null) : base("Gift", (size, size), at, anchor) => Add(_image);

    /// <param name="rewards">What is in it.</param>
    /// <param name="isGold">It comes with the gold pass.</param>
    public void Show(IReadOnlyList<GameRewardItem> rewards, bool isGold = false)
    {
        (_image.Picture, _image.DrawnFor) = rewards is [var only]
            ? (GameUtils.GetRewardIcon((REWARD_TYPE)only.type, REWARD_SIZE.LARGE, only.quantity), new Vector2(Icon.Usual))
            : (Pictures.Get(isGold ? "season/chest" : "season/gift-box"), new Vector2(SizeOfBoxes));
        _image.Hidden = _image.Picture is null;
    }
}
