namespace Lumaren.Game;

/// <summary>A player in a list: his place, face, name and the levels that he has won. The player's own row is golden.</summary>
public sealed class ItemMember : Box
{
    private const float NameWidth = 420;
    private const float NameBesideButtons = 256;

    private readonly Frame ImgBG = new("boards/row", (100, 84));
    private readonly PlaceMark _place = new((18, 0), Anchor.Left);
    private readonly FriendPortrait imgAvatar = new(84, (116, 0), Anchor.Left);
    private readonly Label txtName;
    private readonly Label txtPoint;
    private readonly Box _score;
    private readonly MemberManager memberManager;
    private readonly RoundButton btnDetails;

    /// <param name="details">The player wants to know more of whoever stands here.</param>
    public ItemMember(Action<MemberData> details) : base("Member", (0, TeamList<ItemMember>.Pitch), anchor: Anchor.AcrossTop)
    {
        Add(new Box("Paper", (-8, -10), anchor: Anchor.Fill) { ImgBG });
        Add(_place);
        Add(imgAvatar);
        Add(SocialItemTeam.Text(Lettering.Heading, (NameWidth, 70), 224, Anchor.Left, out txtName));
        _score = new Box("Score", (240, 70), at: (-150, 0), anchor: Anchor.Right)
        {
            new Icon("ui/star", 54, anchor: Anchor.Left),
            SocialItemTeam.Text(Lettering.Number, (170, 60), 66, Anchor.Left, out txtPoint),
        };
        Add(_score);
        memberManager = new MemberManager((-112, 0), () => details(member));
        Add(memberManager);
        btnDetails = new RoundButton("ui/info", at: (-20, 0), anchor: Anchor.Right) { Name = "MemberDetails", Tapped = () => details(member) };
        Add(btnDetails);
        this.PartOf(btnDetails.Button);
    }

    public MemberData member { get; private set; } = new();

    /// <param name="data">The player.</param>
    /// <param name="ownerID">Who leads the team; 0 on boards.</param>
    /// <param name="team">The team; nothing on boards.</param>
    /// <param name="rank">His place.</param>
    /// <param name="isOpen">The leader chooses what to do with him.</param>
    public void SetUI(MemberData data, int ownerID, TeamData? team, int rank, bool isOpen = false)
    {
        member = data;
        _place.Show(rank);
        imgAvatar.Show(data.id, data.avatar_id, data.avatar_frame, ownerID != 0 && ownerID == data.id, data.avatar_url);
        txtName.Text = data.name;
        txtPoint.Text = Words.Number(data.TotalLevelNormal);
        ImgBG.Picture = Pictures.Get(data.id == DataLoginUtils.SyncUserId ? "boards/row-own" : "boards/row");
        memberManager.Show(isOpen ? team : null, data);
        _score.Active = !isOpen;
        ((Box)txtName.Object).Size = new(isOpen ? NameBesideButtons : NameWidth, 70);
        btnDetails.Colour = isOpen ? ButtonColour.Off : ButtonColour.Blue;
        btnDetails.Icon.Image.Picture = Pictures.Get(isOpen ? "ui/close-white" : "ui/info");
    }
}
