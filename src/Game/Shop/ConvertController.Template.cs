/*
 * Builds the popup's card and hands its parts to the fields that SetUIAndData fills. The three
 * buttons share a centred row, but SetUIAndData leaves just one of them active. The convert button
 * has no action here, because its price and what it hands over are known only then.
 */
namespace Lumaren.Game;

public sealed partial class ConvertController
{
    public Image imgMissing = null!;
    /// <summary>
    /// Shown whenever cash is missing, for coins only if the gems do not suffice, and not at all
    /// for gems.
    /// </summary>
    public Caption txtContent = null!;

    /// <summary>Pays the rest with gems.</summary>
    public PushButton btnConvert = null!;
    /// <summary>
    /// Taken from the same button as btnConvert, whose text starts empty; SetUIAndData writes the
    /// price there.
    /// </summary>
    public Label txtGem = null!;

    /// <summary>To where there are gems.</summary>
    public PushButton btnStore = null!;

    /// <summary>The same, from within the shop.</summary>
    public PushButton btnOK = null!;

    [Template("Prefabs/UI/Map/UIConvert")]
    internal static SceneObject Template()
    {
        var popup = new ConvertController { imgMissing = new() { KeepShape = true } };
        return new PopupScreen(popup, new Card("Convert/Title", (560, 470))
        {
            new Halo(170, at: (0, 70)),
            new Box("Missing", (150, 150), at: (0, 70)) { popup.imgMissing },
            new Caption("", Lettering.Heading with { Size = 30 }, (480, 84), at: (0, -62)).Into(out popup.txtContent),
            new Box("Ways", (500, 92), at: (0, 30), anchor: Anchor.Bottom)
            {
                new Row(20) { Align = Anchor.Centre },
                new PushButton("", ButtonColour.Violet, "ui/gem", (260, 92)) { Name = "Shop/Convert" }.Into(out popup.btnConvert).Into(out popup.txtGem),
                new PushButton("Shop/ToShop", ButtonColour.Blue, "ui/cart", (300, 92)) { Tapped = popup.OnClickBtnStore }.Into(out popup.btnStore),
                new PushButton("Common/OK", size: (260, 92)) { Tapped = popup.OnClickBtnOK }.Into(out popup.btnOK),
            },
        });
    }

    [Sample("Prefabs/UI/Map/UIConvert")]
    internal static void Sample(ConvertController popup)
    {
        // Five missing dollars cost 5 gems, and 12 are enough, so the sample shows the convert
        // button.
        DataManager.GetDataModel().currency.CurrentGem = 12;
        popup.SetUIAndData(INSUFFICIENT_TYPE.USD, 5, null, showAtShop: false);
    }
}
