namespace Lumaren.Game;

/// <summary>Lets the player write another name.</summary>
public sealed class EditNameController : PopWindowsBase
{
    /// <summary>Some more letters than allowed can be written, so that the player is told why they are too many.</summary>
    private const int MostWritten = 30;

    private readonly InputField _field = new(440, MostWritten, at: (0, 30)) { Name = "NameField" };

    public PushButton btnOK = null!;

    private TextField ifName => _field.Field;

    [Template("Prefabs/UI/Map/UIEditName")]
    internal static SceneObject Template()
    {
        var popup = new EditNameController();
        popup.ifName.Changed = _ => popup.SetUIBtnOK();
        popup.ifName.Submitted = _ => popup.OnClickBtnOK();
        // Nobody wants to be called "Player#1Lina": whoever clicks before he writes replaces the number, too.
        popup.ifName.IsToReplace = PlayerProfile.IsNumber;
        return new PopupScreen(popup, new Card("EditProfile/Name", (580, 380))
        {
            popup._field,
            new PushButton("Common/OK", size: (240, 96), at: (0, 34), anchor: Anchor.Bottom) { Name = "NameOK", Tapped = popup.OnClickBtnOK }.Into(out popup.btnOK),
        });
    }

    public void SetName(string name)
    {
        ifName.Text = name;
        SetUIBtnOK();
    }

    /// <summary>A name that cannot be kept leaves the button grey.</summary>
    public void SetUIBtnOK() =>
        btnOK.Colour = PlayerProfile.IsName(ifName.Text) && ifName.Text.Length <= PlayerProfile.LongestName ? ButtonColour.Green : ButtonColour.Off;

    public override void Show()
    {
        base.Show();
        ifName.StartWriting();
        ifName.MarkAll();
    }

    protected override void UpdateUI() => SetName(PlayerProfile.Name);

    private void OnClickBtnOK()
    {
        if (!PlayerProfile.IsName(ifName.Text))
        {
            ifName.StartWriting();
            return;
        }
        if (ifName.Text.Length > PlayerProfile.LongestName)
        {
            UIController.Instance.InitUIWarning(static popup => popup.SetTextContent(WARNING_TYPE.NAME_LENGHT, PlayerProfile.LongestName), ifName.GoOn);
            return;
        }
        PlayerProfile.Name = ifName.Text;
        GameUtils.SendProfile();
        OnHide(true);
    }
}
