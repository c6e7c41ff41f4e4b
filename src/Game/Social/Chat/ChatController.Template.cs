namespace Lumaren.Game;

public sealed partial class ChatController
{
    private const float ListWidth = 1236;
    private const float ListHeight = 722;

    private readonly ChatList scrollMsg = new();
    private readonly InputField _field = new(1130, at: (-240, -367)) { Name = "ChatField" };
    private readonly Box _air = new("Air");
    private readonly AskPanel _lives;
    private readonly AskPanel _coins;

    private Caption _nothing = null!;

    public PushButton btnChat = null!;

    /// <summary>Leads to lines that have come while the player was reading older ones.</summary>
    public RoundButton btnNewMsg = null!;

    private ChatController()
    {
        _lives = new("chat/ask-lives", "Social/Out_of_lives", "ui/heart", (642, 228), OnClickBtnAskHeart);
        _coins = new("chat/ask-coins", "Social/Out_of_coins", "ui/coin", (642, -136), OnClickBtnAskBoost);
        inputChat.Submitted = _ => OnClickBtnChat();
    }

    private TextField inputChat => _field.Field;

    public static Box Page()
    {
        var page = new ChatController();
        return new Box("Chat")
        {
            page,
            new Box("Ground", (ListWidth, ListHeight), at: (-188, 42)) { new Frame("chat/list", (100, 100)) },
            new ScrollList((ListWidth + 28, ListHeight - 20), page.scrollMsg, at: (-174, 42)),
            new RoundButton("ui/arrow-white", ButtonColour.Coral, (380, -262)) { Name = "NewLines", Icon = { LocalAngle = -90 }, Tapped = page.OnClickBtnNewMsg }.Later().Into(out page.btnNewMsg),
            new Caption("Social/Chat_empty", Lettering.Heading with { Colour = Palette.Quiet }, (900, 110), at: (-188, 42)).Later().Into(out page._nothing),
            page._lives,
            page._coins,
            page._field,
            new RoundButton("chat/open-stickers", ButtonColour.Butter, (390, -366)) { Name = "Stickers", Tapped = UIController.Instance.InitSticker },
            new PushButton("Social/Send", icon: "ui/play-white", size: (AskPanel.Width, 88), at: (642, -366)) { Name = "Send", Tapped = page.OnClickBtnChat }.Into(out page.btnChat),
            page._air,
        };
    }

    /// <summary>Examples for pictures of the chat.</summary>
    internal void ShowSample()
    {
        (boostRequestTime, heartRequestTime) = (TimeUtils.StableServerTime.AddHours(7.2), TimeUtils.StableServerTime);
        OnGetCurrentMsgEvent(TeamSamples.Lines);
    }

    /// <summary>The player has got all the lives that he has asked for.</summary>
    internal void ShowSampleWait() =>
        OnGetRequestTimeEvent(boostRequestTime, TimeUtils.StableServerTime.AddHours(3.6), TimeUtils.StableServerTime);

    /// <summary>Says something about a button that goes with this tap, and may stand at the edge of the list.</summary>
    public void Tell(Box button, string term) => TipText.Create(button, term, air: _air);

    /// <summary>Lets something fly from a button to whoever gets it.</summary>
    public void Fly(string icon, Vector2 from, Vector2 to)
    {
        var thing = new Icon(icon, 72);
        _air.Add(thing);
        thing.Position = from;
        thing.ScaleTo(1.4f, 0.3f).OnRealTime();
        thing.JumpToWorld(to, 1, 0.7f).OnRealTime().Then(thing.Destroy);
    }
}
