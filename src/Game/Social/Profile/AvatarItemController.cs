namespace Lumaren.Game;

/// <summary>A face or a frame that the player may choose, now or later.</summary>
public sealed class AvatarItemController : Box
{
    public static readonly (float X, float Y) Usual = (156, 156);

    private static readonly Colour s_locked = Colour.Hex("A0A0A0");

    private readonly Frame imgSelect = new("upgrades/card", (80, 80));
    private readonly Icon objTick = new("ui/check", 50, at: (4, -2), anchor: Anchor.BottomRight);
    private readonly Icon objLock = new("ui/lock", 52, at: (2, 0), anchor: Anchor.BottomRight);
    private readonly Button btnSelect;

    /// <param name="data">Its row.</param>
    /// <param name="isAvatar">A face, not a frame.</param>
    /// <param name="select">Called when it is tapped.</param>
    public AvatarItemController(AvatarItemData data, bool isAvatar, Action<AvatarItemController> select) : base($"{(isAvatar ? "Avatar" : "Frame")}{data.ID}", Usual)
    {
        (this.data, isAvatarType) = (data, isAvatar);
        btnSelect = new Button { Tapped = () => select(this) };
        Add(btnSelect);
        // The glow around the chosen one has to find room too.
        var paper = new Box("Paper", size: (-18, -18), anchor: Anchor.Fill) { imgSelect };
        Add(paper);
        Add(new ClickZoomButton { objImg = [paper] });
        if (isAvatar)
        {
            Add(new Portrait(data.ID, 1, 122));
        }
        else
        {
            var frame = new Icon(GameUtils.GetFrameIcon(data.ID), 100);
            frame.Image.Colour = IsUnlocked ? Colour.White : s_locked;
            Add(frame);
        }
        Add(objTick);
        Add(objLock);
        SetUI(false);
    }

    public AvatarItemData data { get; }

    public bool isAvatarType { get; }

    /// <summary>The player has reached its level, or an event has given it.</summary>
    public bool IsUnlocked => data.EventUnlock == 0
        ? GameUtils.CheckUnlockFeature(data.UnlockLevel)
        : (isAvatarType ? GameUtils.GetListUnlockedAvatar() : GameUtils.GetListUnlockedFrame()).Contains(data.ID);

    public void SetUI(bool select)
    {
        imgSelect.Picture = Pictures.Get(select ? "upgrades/card-best" : "upgrades/card");
        objTick.Active = select && IsUnlocked;
        objLock.Active = !IsUnlocked;
    }

    /// <summary>Tells how to come by it.</summary>
    internal void Explain()
    {
        var text = data.EventUnlock != 0
            ? I18nExtension.GetTextI18n("EditProfile/" + data.KeyI2)
            : I18nExtension.GetTextI18n("EditProfile/Complete_level", I18nExtension.Number(data.UnlockLevel));
        btnSelect.Enabled = false;
        UIController.Instance.ShowBubbleReward(
            BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, UIController.Instance.Object, Position, new(0, 70), strContent: text, onHideCallBack: () => btnSelect.Enabled = true, sizeBubble: new(350, 120));
    }
}
