using System.Globalization;

namespace Lumaren.Game;

/// <summary>What a leader can say of his team: name, sign, a text, whom it lets in, and from which level on.</summary>
public sealed class TeamForm : Box
{
    private const int LongestName = 12;
    private const int LongestDescription = 80;
    private const int ShortestName = 3;

    private const float Width = 1060;
    private const float FieldWidth = 640;

    private readonly InputField _name = new(FieldWidth, LongestName) { Name = "TeamName" };
    private readonly InputField _description = new(FieldWidth, LongestDescription) { Name = "TeamText" };
    private readonly Stepper _type;
    private readonly Stepper _level;
    private readonly Icon _sign = new("team-signs/sign-1", 220, at: (0, 110));

    /// <param name="at">Where it stands.</param>
    public TeamForm((float X, float Y) at = default) : base("TeamForm", (1650, TeamColumn.Height), at)
    {
        _type = new Stepper(FieldWidth, _ => IsOpen = !IsOpen) { Name = "TeamType" };
        _level = new Stepper(FieldWidth, StepLevel) { Name = "TeamLevel" };
        // Whoever ends it with Return writes on.
        TeamName.Submitted = _ => Description.StartWriting();
        Add(new TeamColumn(TeamColumn.OnPage)
        {
            new Halo(280, at: (0, 110)),
            _sign,
            new PushButton("Social/Choose_sign", ButtonColour.Blue, size: (330, 100), at: (0, -190)) { Name = "ChooseSign", Tapped = () => UIController.Instance.InitUIChooseLogo(sign => Logo = sign) },
        });
        Add(new Box("Lines", (Width, 560), at: (TeamColumn.Beside.X, 90))
        {
            new Column(54) { Align = Anchor.Centre },
            new FormRow("ui/team", "Social/Name", _name, Width),
            new FormRow("ui/chat", "Social/Description", _description, Width),
            new FormRow("ui/lock", "Social/Team_type", _type, Width),
            new FormRow("ui/star", "Social/Request_Level", _level, Width),
        });
    }

    public TextField TeamName => _name.Field;

    public TextField Description => _description.Field;

    /// <summary>Number of the sign.</summary>
    public int Logo
    {
        get;
        private set
        {
            field = value;
            _sign.Image.Picture = TeamSign.Get(value);
            _sign.Pulse();
        }
    }

    /// <summary>Lets everybody in; otherwise the leader is asked.</summary>
    public bool IsOpen
    {
        get;
        private set
        {
            field = value;
            _type.Value.SetTextI18n(value ? "Social/Type1" : "Social/Type2");
        }
    }

    /// <summary>The level that newcomers must have reached.</summary>
    public int Level
    {
        get;
        private set
        {
            field = value;
            _level.Value.Text = Words.Digits(value);
            _level.Allow(value != UsualLevel && value > 1, CanRise);
        }
    }

    /// <summary>Everybody for whom teams are open may come, and the one who has just come as far.</summary>
    private static int UsualLevel => Math.Clamp(GameSetting.LevelUnlock_Social - 1, 1, 25);

    private bool CanRise => Level < GameData.OnGetLevel() - 1;

    /// <summary>Shows how a team is now; without one, how new ones begin.</summary>
    public void Show(TeamData? team)
    {
        (TeamName.Hint, Description.Hint) = (I18nExtension.GetTextI18n("Social/Enter_team"), I18nExtension.GetTextI18n("Social/Enter_text"));
        (TeamName.Text, Description.Text) = (team?.name ?? "", team?.description ?? "");
        (Logo, IsOpen, Level) = (team?.avatar_id ?? 1, team is not { type: not 0 }, team?.require_star ?? UsualLevel);
    }

    /// <summary>Whether that can be a name. If not, the player hears why.</summary>
    public bool HasName()
    {
        var name = TeamName.Text;
        if (name.Length >= ShortestName && name.Trim() == name)
        {
            return true;
        }
        UIController.Instance.ShowWarning(name.Length < ShortestName ? WARNING_TYPE.TeamName_Notice1 : WARNING_TYPE.TeamName_Notice2, TeamName.GoOn);
        return false;
    }

    private void StepLevel(int step)
    {
        Level += step;
        if (step > 0)
        {
            // Whoever comes up to the usual level from below can go back.
            _level.Allow(back: true, CanRise);
        }
    }

    /// <summary>What the server has to know of it.</summary>
    public Question Ask(string protocol, string reportedAs, params ReadOnlySpan<(string Name, object Value)> more)
    {
        var question = new Question(protocol, ("team_name", TeamName.Text), ("team_avatar_id", Logo), ("team_avatar_url", ""), ("team_type", IsOpen ? 0 : 1))
        {
            Name = reportedAs,
        };
        question.AddField("team_description", Description.Text);
        question.AddField("require_star", Words.Digits(Level));
        foreach (var (name, value) in more)
        {
            question.AddField(name, Convert.ToString(value, CultureInfo.InvariantCulture)!);
        }
        return question;
    }
}
