namespace Lumaren.Game;

/// <summary>Lets a player found a team, for gems.</summary>
public sealed class CreateTeamController : Component
{
    private readonly TeamForm _form = new();
    private PushButton btnCreate = null!;

    public static Box Page()
    {
        var page = new CreateTeamController();
        page._form.TeamName.Changed = name => page.Dress(name.Length > 2);
        return new Box("CreateTeam")
        {
            page,
            page._form,
            new Caption("Social/Joining_is_free", Lettering.Body, (600, 100), at: (16, -324)),
            new PushButton("", icon: "ui/gem", size: (400, 106), at: (566, -324)) { Name = "CreateTeam", Tapped = page.OnCreateTeam }.Into(out page.btnCreate),
        };
    }

    protected override void OnCreate() => _form.Show(null);

    protected override void OnEnable()
    {
        (_form.TeamName.Text, _form.Description.Text) = ("", "");
        btnCreate.Label.SetTextI18n("Social/Found", I18nExtension.Number(FoundingFee.Price));
        Dress(DataManager.GetDataModel().currency.CurrentGem >= FoundingFee.Price);
    }

    /// <summary>Shows first whether the gems are enough, then whether the name is. The button answers in any colour, and says what is missing.</summary>
    private void Dress(bool isEnough) => btnCreate.Colour = isEnough ? ButtonColour.Violet : ButtonColour.Off;

    private void OnCreateTeam()
    {
        if (!_form.HasName() || _form.Level < 1)
        {
            return;
        }
        if (FoundingFee.Price - DataManager.GetDataModel().currency.CurrentGem is > 0 and var missing)
        {
            UIController.Instance.InitUIStoreSmall(missing, "Click_CreatTeam");
            return;
        }
        FoundingFee.Owe();
        SocialDataManager.Instance.ForgetQuestions();
        this.AskAndWait<APICreateTeamResult>(_form.Ask("team_create", "APICreateTeam", ("country", DataLoginUtils.PlayerCountry)), _ => Pay(), Refuse);
    }

    private void Pay()
    {
        FoundingFee.Settle(isFounded: true);
        // The screen turns to the new team by itself.
        this.AskForOwnTeam(warn: () =>
        {
            TeamQuestions.Warn();
            // The team is there, though nobody tells of it yet: there is nothing more to found.
            Object.Active = false;
        });
    }

    /// <summary>After a lost answer the team is founded already. It is paid as soon as that is known.</summary>
    private void Refuse(APICreateTeamResult reply)
    {
        if (!APICreateTeamResult.Tell(reply, _form.TeamName))
        {
            this.AskForOwnTeam(warn: TeamQuestions.Warn);
        }
    }
}
