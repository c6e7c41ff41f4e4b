/*
 * Lets the player search the server for teams by name and lists what comes back. Template builds
 * the popup, and both its button and the field's submit lead to OnSearchClick, which sends the
 * question. The reply passes through the private Show, which stores the rows in _found and then
 * tells the list how many there are. The list fills its rows by reading _found, so field and count
 * have to change together. UpdateUI brings back the blank state, and ResetBackDefault reuses it.
 */
namespace Lumaren.Game;

/// <summary>Finds teams by their names.</summary>
public sealed class FindTeamController : OneScreen<FindTeamController>
{
    private const float Width = 1210;

    private const float ResetSize = 68;

    private readonly InputField _field = new(740, at: (-170, -90), anchor: Anchor.Top, end: ResetSize - 20) { Name = "TeamName" };
    private readonly Box btnResetDefaultTeam;
    private readonly TeamList<SocialItemTeam> _list;

    private List<TeamData> _found = [];

    private FindTeamController()
    {
        // The callback reads _found anew for each row, so a new search needs no new list. Places
        // count from 0 and ranks from 1: place 0 shows rank 1.
        _list = new(static () => new SocialItemTeam(), (row, place) => row.ShowInfoTeam(place + 1, _found[place]), 530, at: (0, -78));
        var cross = new Icon("ui/close-white", 44) { Image = { Colour = Palette.Quiet } };
        btnResetDefaultTeam = new Box("ResetSearch", (ResetSize, ResetSize), anchor: Anchor.Right) { new Button { Tapped = ResetBackDefault }.Grows(cross), cross };
        _field.Add(btnResetDefaultTeam);
        _txtTeamName.Changed = _ => btnResetDefaultTeam.Active = true;
    }

    private TextField _txtTeamName => _field.Field;

    [Template("Prefabs/UI/Social/UIFindTeam")]
    internal static SceneObject Template()
    {
        var popup = new FindTeamController();
        popup._txtTeamName.Submitted = _ => popup.OnSearchClick();
        return new PopupScreen(popup, new Card("Social/Search", (Width, 760))
        {
            popup._field,
            new PushButton("Social/Find", size: (300, 84), at: (380, -82), anchor: Anchor.Top) { Name = "FindTeam", Tapped = popup.OnSearchClick },
            popup._list,
        });
    }

    [Sample("Prefabs/UI/Social/UIFindTeam")]
    internal static void Sample(FindTeamController popup)
    {
        popup._txtTeamName.Text = "Honey";
        popup.btnResetDefaultTeam.Active = true;
        popup.Show(TeamSamples.Teams);
    }

    public override void Show()
    {
        base.Show();
        _txtTeamName.StartWriting();
    }

    protected override void UpdateUI()
    {
        _txtTeamName.Hint = I18nExtension.GetTextI18n("Social/Enter_team");
        _txtTeamName.Text = "";
        // Comes after the text is emptied, because Changed switches this button on; the other way
        // round, a change raised by the emptying could leave it visible over a blank field.
        btnResetDefaultTeam.Active = false;
        _list.Show(0, "Social/Find_empty");
    }

    /// <summary>Empties name and list for another search.</summary>
    private void ResetBackDefault()
    {
        UpdateUI();
        _txtTeamName.StartWriting();
    }

    private void OnSearchClick()
    {
        if (_txtTeamName.Text.Length == 0)
        {
            // An empty name is not sent. The warning is given GoOn, which leads back to the field.
            UIController.Instance.ShowWarning(WARNING_TYPE.TeamName_Notice1, _txtTeamName.GoOn);
            return;
        }
        // Takes the earlier rows away before the question goes out, so they do not stand there as
        // the answer to the new name.
        _list.Show(0);
        _txtTeamName.StartWriting();
        this.AskAndWait<APIListResult<TeamData>>(new Question("team_search", ("name", _txtTeamName.Text), ("page", 0)), reply => Show(reply.Rows), _ => _list.Show(0, "Social/Server_error"));
    }

    private void Show(List<TeamData> found)
    {
        // Must come before the list is shown: with the old rows still in place, a larger count
        // would index past their end.
        _found = found;
        _list.Show(found.Count, "Social/No_team_found");
    }
}
