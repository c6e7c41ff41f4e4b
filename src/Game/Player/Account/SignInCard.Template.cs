/*
 * Builds the sign-in card and wires its two fields. Enter leads from the name to the password and
 * from there to SignIn, the same method that the button calls. Each change of the name goes to
 * ChangeName, which takes back the question about a new name. The constructor wires the fields;
 * Template then lays them out and sets txtNote and btnSignIn, without which SignIn cannot run.
 */
namespace Lumaren.Game;

public sealed partial class SignInCard
{
    private const int LongestName = 30;
    private const int LongestPassword = 100;

    private readonly TextField nameField;
    private readonly TextField passwordField;

    public Label txtNote = null!;
    public PushButton btnSignIn = null!;

    /// <summary>
    /// Both input fields are made by initialisers, which run before the constructor's body, so
    /// their Field is there when the constructor takes it.
    /// </summary>
    private readonly InputField _name = new(500, LongestName, at: (0, 122)) { Name = "SignIn/Name" };
    private readonly InputField _password = new(500, LongestPassword, at: (0, 2)) { Name = "SignIn/Password" };

    public SignInCard()
    {
        (nameField, passwordField) = (_name.Field, _password.Field);
        nameField.Changed = ChangeName;
        nameField.Submitted = _ => passwordField.StartWriting();
        passwordField.IsSecret = true;
        passwordField.Submitted = _ => SignIn();
        // Whoever comes back to a password that didn't lead in writes all of it anew.
        passwordField.IsToReplace = text => text == _sent;
    }

    [Template("Prefabs/UI/Social/UISignIn")]
    internal static SceneObject Template()
    {
        var card = new SignInCard { closeOutSide = false };
        return new PopupScreen(card, new Card("SignIn/Title", (640, 620))
        {
            new Caption("SignIn/Name", Lettering.Body, (500, 40), at: (0, 178), align: Anchor.Left),
            card._name,
            new Caption("SignIn/Password", Lettering.Body, (500, 40), at: (0, 58), align: Anchor.Left),
            card._password,
            new Caption("SignIn/Content", Lettering.Body, (560, 80), at: (0, -92)).Into(out card.txtNote),
            new PushButton("SignIn/Go", size: (300, 100), at: (0, 30), anchor: Anchor.Bottom) { Name = "SignIn/Go", Tapped = card.SignIn }.Into(out card.btnSignIn),
        });
    }

    [Sample("Prefabs/UI/Social/UISignIn")]
    internal static void Sample(SignInCard card) => (card.nameField.Text, card.passwordField.Text) = ("Ada", "password");
}
