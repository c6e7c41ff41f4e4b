namespace Lumaren.Game;

/// <summary>Asks for a name and its password. Before it takes a new name, it asks whether there really is none yet.</summary>
public sealed partial class SignInCard : PopWindowsBase
{
    private Action<SocialProfile?>? _done;

    /// <summary>The name for which the player has been asked whether it is a new one.</summary>
    private string _newName = "";

    /// <summary>The password as it went to the server.</summary>
    private string? _sent;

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
        if (!btnSignIn.Button.Enabled)
        {
            return;
        }
        var (name, written) = (nameField.Text.Trim(), passwordField.Text);
        if (name.Length == 0 || written.Length == 0)
        {
            // The second Enter of two takes nothing away that is still to be read.
            Refuse(IsRead ? "SignIn/Missing" : txtNote.Term!);
        }
        else if (IsRead || name != _newName)
        {
            btnSignIn.Button.Enabled = false;
            _sent = written;
            this.Ask<SignInResult>(new APISignIn(name, written, found: name == _newName), reply => Hear(reply, name), () => Refuse("Social/Server_error"));
        }
    }

    private void Hear(SignInResult reply, string name)
    {
        if (reply.IsSucessRequest())
        {
            Answer(reply.Profile);
            OnHide(true);
        }
        else if (reply.IsUnknown)
        {
            _newName = name;
            // Whoever wants one of his own sees whose it would be.
            txtNote.SetValue("0", Words.Number(DataSyncUtils.GetLocalStorageData().levelId));
            Say("SignIn/Unknown");
            btnSignIn.Label.Term = "SignIn/Found";
            // Whoever taps twice has not read yet that the name is a new one.
            MarkUnread();
        }
        else
        {
            if (reply.IsWrong && passwordField.Text == _sent)
            {
                // Among dots nobody finds the wrong letter, and what he writes behind them is wrong again.
                passwordField.Text = "";
                // The second click of two would ask for the password that has just gone.
                MarkUnread();
            }
            Refuse(reply.Reason);
        }
    }

    private void Say(string term)
    {
        txtNote.Term = term;
        btnSignIn.Button.Enabled = true;
    }

    /// <summary>Leads back to the password, or to a missing name. A password that nobody has looked at may be right, and goes again with Enter.</summary>
    private void Refuse(string reason)
    {
        Say(reason);
        if (!nameField.IsWriting && !passwordField.IsWriting)
        {
            (string.IsNullOrWhiteSpace(nameField.Text) ? nameField : passwordField).StartWriting();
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
