/*
 * Builds the profile screen, with tabs and their grids on the right and the preview, name and OK
 * button on the left. Template makes the controller first, because the parts take its methods as
 * callbacks. Into then puts the parts into its fields, which OnCreate and Select rely on.
 */
namespace Lumaren.Game;

public sealed partial class EditProfileController
{
    /// <summary>
    /// Faces are at 0 and frames at 1, in the order of the tabs, since SelectTab uses the tab's
    /// number as index. Four columns need 4 * 156 + 3 * 12 = 660 of the 704.
    /// </summary>
    private readonly ScrollList[] pages =
    [
        new((704, 560), new Grid(AvatarItemController.Usual, (12, 12)) { Columns = 4 }, at: (176, 0)),
        new((704, 560), new Grid(AvatarItemController.Usual, (12, 12)) { Columns = 4 }, at: (176, 0)),
    ];

    /// <summary>What others will see.</summary>
    public Portrait imgAvatar = null!;
    public Label txtName = null!;
    /// <summary>
    /// Select turns it grey and disables it while a chosen face or frame is locked.
    /// </summary>
    public PushButton btnOK = null!;

    [Template("Prefabs/UI/Map/UIEditProfile")]
    internal static SceneObject Template()
    {
        var popup = new EditProfileController();
        return new PopupScreen(popup, new Box("Paper", (1120, 620), at: (0, -44))
        {
            new TapArea(),
            new TabRow(["EditProfile/Avatar", "EditProfile/Frame"], 240, at: (176, 0)) { Changed = popup.SelectTab },
            new Frame("ui/card", (150, 156)),
            new Portrait(size: 250, at: (-366, 130)).Into(out popup.imgAvatar),
            new Box("Name", (300, 68), at: (-366, -62))
            {
                new Frame("ui/field", (80, 68)),
                new Caption("", Lettering.Heading with { Size = 30 }, (224, 62), at: (-30, 0)).Into(out popup.txtName),
                new RoundButton("ui/brush", at: (26, 0), anchor: Anchor.Right) { Name = "EditName", Tapped = popup.OnClickBtnName },
            },
            new PushButton("Common/OK", size: (240, 100), at: (-366, -210)) { Name = "ProfileOK", Tapped = popup.OnClickBtnOK }.Into(out popup.btnOK),
            popup.pages[0],
            popup.pages[1].Later(),
            new RoundButton("ui/close-white", ButtonColour.Coral, (20, 34), Anchor.TopRight).Into(out popup.btnClose),
        });
    }

    [Sample("Prefabs/UI/Map/UIEditProfile")]
    internal static void Sample(EditProfileController popup) => popup.txtName.Text = "Ada";
}
