/*
 * Builds the popup about another player, with a profile page and a page of achievements that take
 * turns, and fills it with examples. Template creates the popup first and then hangs its fields
 * into the tree, which also sets objProfile and the close button. SetUI fills the labels and opens
 * the profile; Open switches the pages and asks the server for achievements when their page is
 * chosen. The samples take the same way, except that the achievements are made up on the spot.
 */
namespace Lumaren.Game;

public sealed partial class MemberAbout
{
    /// <summary>The highest medals wear one, which stands out above them.</summary>
    private const float CrownHeight = 22;

    private readonly TabRow _tabs;

    public readonly Label txtName = Lettering.Heading.Write("");
    public readonly FriendPortrait avt = new(210, at: (-280, 70));
    public readonly TextDot txtTeam = new("Social/Team");
    public readonly TextDot txtPoint = new("Social/Points");
    public readonly TextDot txtTeamPoint = new("Social/Points_for_team");
    public readonly TextDot txtMainLevelPoint = new("Social/Levels");
    /// <summary>
    /// For a villager, whose id is below 0, SetUI moves the levels beyond GameSetting.AllLevels
    /// from txtMainLevelPoint to here.
    /// </summary>
    public readonly TextDot txtEnlessPoint = new("Social/Endless_levels");
    /// <summary>
    /// Set by Template while it builds the tree. SetUI depends on it, since Open switches it on and
    /// off.
    /// </summary>
    public Box objProfile = null!;
    /// <summary>
    /// Six medals of 124 and five gaps of 18 take 834 of the 900 in width. A cell has the size of
    /// an ItemAchieSocial.
    /// </summary>
    public readonly ScrollList objAchie = new((900, 440), new Grid((124, 124), (18, 26)) { Columns = 6, Padding = new(0, CrownHeight, 0, CrownHeight) });

    /// <summary>
    /// Open is an instance method, which a field initializer cannot refer to, so the tabs are made
    /// here.
    /// </summary>
    private MemberAbout() => _tabs = new TabRow(["Social/Profile", "Social/Achievements"], 300, at: (TabRow.FromCorner, 0), ["ui/team", "offers/achievements"], Anchor.TopLeft) { Changed = Open };

    [Template("Prefabs/UI/Social/MemberAbout")]
    internal static SceneObject Template()
    {
        var popup = new MemberAbout();
        return new PopupScreen(popup, new Box("Paper", (980, 520), at: (0, -30))
        {
            new TapArea(),
            popup._tabs,
            new Frame("ui/card", (150, 156)),
            new Box("Profile")
            {
                new Halo(250, at: (-280, 70)),
                popup.avt,
                new Box("Name", (380, 80), at: (-280, -110)) { popup.txtName },
                new Box("Facts", (TextDot.Width, 5 * TextDot.Height), at: (200, 0))
                {
                    new Column { Align = Anchor.Centre },
                    popup.txtTeam,
                    popup.txtPoint,
                    popup.txtTeamPoint,
                    popup.txtMainLevelPoint,
                    popup.txtEnlessPoint,
                },
            }.Into(out popup.objProfile),
            popup.objAchie.Later(),
            new RoundButton("ui/help-white", at: (-20, -34), anchor: Anchor.BottomLeft) { Name = "AboutMember", Tapped = popup.OnShowNotice },
            new RoundButton("ui/close-white", ButtonColour.Coral, (20, 41), Anchor.TopRight).Into(out popup.btnClose),
        });
    }

    [Sample("Prefabs/UI/Social/MemberAbout")]
    internal static void Sample(MemberAbout popup) => popup.SetUI(TeamSamples.Teams[0], TeamSamples.Members[1]);

    [Template("Gallery/Teams/Villager")]
    internal static SceneObject VillagerView() => Template();

    [Sample("Gallery/Teams/Villager")]
    internal static void SampleVillager(MemberAbout popup)
    {
        // Has to come before the notice: it sets memberData, whose id decides the text and the
        // size of the bubble.
        popup.SetUI(TeamSamples.Teams[0], TeamSamples.Members[0]);
        popup.OnShowNotice();
    }

    [Template("Gallery/Teams/Achievements")]
    internal static SceneObject AchievementView() => Template();

    [Sample("Gallery/Teams/Achievements")]
    internal static void SampleAchievements(MemberAbout popup)
    {
        popup.SetUI(TeamSamples.Teams[0], TeamSamples.Members[1]);
        // The pages are switched by hand here, because Open(1) would also ask the server for this
        // member's achievements.
        popup._tabs.Show(1);
        (popup.objProfile.Active, popup.objAchie.Active) = (false, true);
        // Levels run from 1 to 5: id 4 gets 5, id 5 gets 1 again. List leaves out ids that the
        // achievement table lacks.
        popup.List(Enumerable.Range(1, 27).Select(static id => new ModelAchievementData { ID = id, Level = 1 + id % 5 }));
    }

    /// <summary>Says what the numbers mean.</summary>
    private void OnShowNotice() => UIController.Instance.ShowBubbleReward(
        BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, UIController.Instance.Object, avt.Position, new(0, 56),
        strContent: memberData.id < 0
            ? $"{I18nExtension.GetTextI18n("Village/who")} {I18nExtension.GetTextI18n("Village/rules")}"
            : I18nExtension.GetTextI18n("Social/Content_teampoint"),
        sizeBubble: memberData.id < 0 ? new(640, 240) : new(480, 150));
}
