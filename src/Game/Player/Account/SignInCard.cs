namespace Lumaren.Game;

/// <summary>Asks for a name and its password. Before it takes a new name, it asks whether there really is none yet.</summary>
public sealed partial class SignInCard : PopWindowsBase
{
    private Action<SocialProfile?>? _done;

    /// <summary>The name for which the player has been asked whether it is a new one.</summary>
    private string _newName = "";

    /// <summary>The password that nobody has looked at, as the server was away or asked to wait.</summary>
    private string? _untried;

    /// <summary>However it closes, whoever asked gets an answer.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        Answer(null);
    }

    public override void Show()
    {
        base.Show();
        nameField.StartWriting();
    }

    private void SignIn()
    {
        // The keyboard asks too.
        if (!btnSignIn.Button.Enabled || !IsRead)
        {
            return;
        }
        var (name, written) = (nameField.Text.Trim(), passwordField.Text);
        if (name.Length == 0 || written.Length == 0)
        {
            txtNote.Term = "SignIn/Missing";
            return;
        }
        btnSignIn.Button.Enabled = false;
        this.Ask<SignInResult>(new APISignIn(name, written, found: name == _newName), reply => Hear(reply, name, written), () => Keep(written, "Social/Server_error"));
    }

    private void Hear(SignInResult reply, string name, string written)
    {
        if (reply.IsSucessRequest())
        {
            Answer(reply.Profile);
            OnHide(true);
        }
        else if (reply.IsUnknown)
        {
            _newName = name;
            Say("SignIn/Unknown");
            btnSignIn.Label.Term = "SignIn/Found";
            // Whoever taps twice has not read yet that the name is a new one.
            MarkUnread();
        }
        else if (reply.IsWrong)
        {
            Say(reply.Reason);
            EmptyPassword();
        }
        else
        {
            Keep(written, reply.Reason);
        }
    }

    private void Say(string term)
    {
        txtNote.Term = term;
        btnSignIn.Button.Enabled = true;
    }

    /// <summary>Among dots nobody finds the wrong letter, and what he writes behind them is wrong again.</summary>
    private void EmptyPassword()
    {
        passwordField.Text = "";
        // The second click of two would ask for the password that has just gone.
        MarkUnread();
        if (!nameField.IsWriting)
        {
            passwordField.StartWriting();
        }
    }

    /// <summary>It may be right, and goes again with Enter. Whoever writes instead writes all of it anew.</summary>
    private void Keep(string password, string reason)
    {
        Say(reason);
        _untried = password;
        if (!nameField.IsWriting && passwordField.Text == password)
        {
            passwordField.StartWriting();
            passwordField.MarkAll();
        }
    }

    private void MarkUntried()
    {
        if (passwordField.Text == _untried)
        {
            passwordField.MarkAll();
        }
    }

    /// <summary>Another name may well be known.</summary>
    private void ChangeName(string name)
    {
        if (_newName.Length > 0 && name.Trim() != _newName)
        {
            _newName = "";
            txtNote.Term = "SignIn/Content";
            btnSignIn.Label.Term = "SignIn/Go";
        }
    }

    private void Answer(SocialProfile? profile)
    {
        var done = _done;
        _done = null;
        done?.Invoke(profile);
    }

    /// <summary>The service behind the card.</summary>
    public sealed class Service : ISocialLogin
    {
        public void SignIn(Action<SocialProfile?> done) =>
            UIController.Instance.Open<SignInCard>("Prefabs/UI/Social/UISignIn", card => card._done = done);
    }
}
