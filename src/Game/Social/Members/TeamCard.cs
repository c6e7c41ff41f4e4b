/*
 * Lays out a team's sign, description and facts, which Show replaces together from one TeamData. A
 * small help button explains the points in a bubble and stays locked while that bubble is up.
 */
namespace Lumaren.Game;

/// <summary>A team on the left of a page: its sign, what it says of itself, and four facts.</summary>
public sealed class TeamCard : Box
{
    private readonly Icon imgLogo = new("team-signs/sign-1", 147, at: (0, 262));
    private readonly Caption txtDecription = new("", Lettering.Body, (390, 150), at: (0, 96));
    private readonly TeamFacts _facts = new((0, -130));
    private readonly RoundButton btnInfoPoint = new RoundButton("ui/help-white", at: (10, -95)) { Name = "AboutPoints" }.Times(0.6f);

    public TeamCard((float X, float Y) at = default) : base("Card", (TeamColumn.Width, TeamColumn.Height), at)
    {
        Add(new Halo(200, at: (0, 262)));
        Add(imgLogo);
        Add(txtDecription);
        Add(_facts);
        Add(btnInfoPoint);
        // Set here because a field initializer cannot refer to an instance method.
        btnInfoPoint.Tapped = ShowInfoPoint;
    }

    public void Show(TeamData team)
    {
        imgLogo.Image.Picture = TeamSign.Get(team.avatar_id);
        txtDecription.Label.Text = team.description;
        _facts.Show(team);
    }

    private void ShowInfoPoint()
    {
        // Locked until the bubble's onHideCallBack unlocks it, so that further taps do not open a
        // second bubble over the first. Without that callback the button would stay dead.
        btnInfoPoint.Button.Interactable = false;
        UIController.Instance.ShowBubbleReward(
            BR_DIRECTION_TYPE.TOP, BR_CONTENT_TYPE.TEXT, this, btnInfoPoint.Position, new(0, -30),
            strContent: I18nExtension.GetTextI18n("Social/Content_teampoint"), onHideCallBack: () => btnInfoPoint.Button.Interactable = true, sizeBubble: new(400, 140));
    }
}
