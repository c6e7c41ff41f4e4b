/*
 * Builds the team screen and keeps its tabs and heading in step with the page that is open.
 * Template creates all pages at once and stores them in fields; the private Show then switches
 * them on and off. The tabs depend on the player, so they are not made in Template but by
 * SetOutTabs, which SetOutPages calls whenever the set of pages is chosen anew. ShowTitle picks
 * between a heading picture and the banner of the player's team.
 */
namespace Lumaren.Game;

public sealed partial class SocialManager
{
    /// <summary>
    /// A lasting holder for the tab row. The row inside is replaced, while the holder keeps its
    /// place among the children of the paper.
    /// </summary>
    private readonly Box tabRoom = new("TabRoom");
    /// <summary>
    /// Null until SetOutTabs has run, and Show uses it unchecked, so SetOutPages has to come before
    /// the first Show.
    /// </summary>
    private TabRow tabs = null!;

    private readonly Image imgTitle = new() { KeepShape = true };
    private Box _title = null!;
    private Box _team = null!;

    public Icon imgAvatarTeam = null!;
    public Label txtTeamName = null!;

    public CreateTeamController _createTeam = null!;
    public JoinTeamController _joinTeam = null!;
    public MyTeamController aboutMyTeam = null!;
    public RatingsController ratingsController = null!;

    public ChatController _chatController = null!;

    /// <summary>The chat is switched off for now.</summary>
    public Box objChatComingSoon = null!;

    /// <summary>Says when teams open.</summary>
    public Box objLock = null!;

    [Template("Prefabs/UI/Social/UISocial")]
    internal static SceneObject Template()
    {
        var popup = new SocialManager();
        return new PopupScreen(popup, new Box("Paper", (1650, 850), at: (0, -46))
        {
            new TapArea(),
            popup.tabRoom,
            new Frame("ui/card", (150, 156)),
            CreateTeamController.Page().Later().Into(out popup._createTeam),
            Locked().Later().Into(out popup.objLock),
            JoinTeamController.Page().Later().Into(out popup._joinTeam),
            MyTeamController.Page().Later().Into(out popup.aboutMyTeam),
            RatingsController.Page().Later().Into(out popup.ratingsController),
            ChatController.Page().Later().Into(out popup._chatController),
            new Box("ComingSoon") { new Icon("ui/chat", 200, at: (0, 60)), new Caption("Social/Chat_soon", Lettering.Heading, (900, 60), at: (0, -120)) }.Later().Into(out popup.objChatComingSoon),
            new Box("Title", (360, 150), at: (-240, 110), anchor: Anchor.TopRight) { popup.imgTitle }.Into(out popup._title),
            new Box("Team", (640, 90), at: (-126, 60), anchor: Anchor.TopRight)
            {
                new Ribbon("", 616, at: (24, 0)).Into(out popup.txtTeamName),
                new Icon("team-signs/sign-1", 88, at: (-18, 0), anchor: Anchor.Left).Into(out popup.imgAvatarTeam),
            }.Into(out popup._team),
            new RoundButton("ui/close-white", ButtonColour.Coral, (20, 41), Anchor.TopRight).Into(out popup.btnClose),
        }.FillsWindow());
    }

    private static Box Locked()
    {
        var text = new Caption("", Lettering.Heading, (1000, 110), at: (0, -220));
        // The level is written into the text when the screen is built; a later change of
        // LevelUnlock_Social does not reach it.
        text.Label.SetTextI18n("Social/Open_at", I18nExtension.Number(GameSetting.LevelUnlock_Social));
        return new Box("Locked")
        {
            new Halo(420, at: (0, 60)),
            new Box("House", (300, 224), at: (0, 60))
            {
                new PicturePart("teams-locked/locked"),
                new PicturePart("teams-locked/locked-cat", (53, -42), "breathe .06 2.2"),
                new PicturePart("teams-locked/locked-lock", (0, -16), "swing 7 1.2 2.4"),
            }.Times(1.53f),
            text,
        };
    }

    /// <summary>
    /// Expects the same array that _pages holds, since a tap looks its page up there by position.
    /// For a member the pages are Team, Rank and Chat, so a tap on place 2 opens Chat.
    /// </summary>
    private void SetOutTabs(SocialPage[] pages)
    {
        // Clears out the earlier row first; otherwise two rows would lie in the holder after the
        // player joins or leaves a team.
        UIUtils.Destroy(tabRoom);
        tabs = new TabRow([.. pages.Select(NameOf)], 270, (TabRow.FromCorner, 0), [.. pages.Select(PictureOf)], Anchor.TopLeft)
        {
            Changed = place => Open(_pages[place]),
        };
        tabRoom.Add(tabs);
    }

    /// <summary>
    /// Reads _shown, which SetOutPages must have set before. With (true, 58) the pages Team and
    /// Chat show the banner, while Rank shows the rankings title. With (true, 0) Create and Join
    /// share the join title, and with (false, 0) Create gets the locked one.
    /// </summary>
    private void ShowTitle(SocialPage page, bool isLocked)
    {
        var isMember = _shown is { IsOpen: true, Team: not 0 } && page != SocialPage.Rank;
        _team.Active = isMember;
        _title.Active = !isMember;
        imgTitle.Picture = Pictures.Get(isLocked ? "teams-locked/title-locked" : page == SocialPage.Rank ? "teams/title-rankings" : "teams/title-join");
        ShowAvatarTeam();
    }

    /// <summary>
    /// The last arm serves Chat, but would also catch a page added to the enum later, which then
    /// needs an arm of its own here and in PictureOf.
    /// </summary>
    private static string NameOf(SocialPage page) => page switch
    {
        SocialPage.Create => "Social/Tab_create",
        SocialPage.Join => "Social/Tab_join",
        SocialPage.Team => "Social/Tab_team",
        SocialPage.Rank => "Social/Tab_rank",
        _ => "Social/Tab_chat",
    };

    private static string PictureOf(SocialPage page) => page switch
    {
        SocialPage.Create => "ui/plus",
        SocialPage.Join => "chat/join",
        SocialPage.Team => "ui/team",
        SocialPage.Rank => "ui/trophy",
        _ => "ui/chat",
    };
}
