/*
 * Lays out the hiring popup as two steps: first the speciality, then the person. Template creates
 * the popup and fills its fields through Into, so this has to be done before SetData is called.
 * SetData fills cards, BtnSaveSetDoctor fills people and changes to the second step, and
 * BtnSaveGenderDoctor hires.
 */
namespace Lumaren.Game;

public sealed partial class UIChooseDoctor
{
    private const float WidthOfOne = 720;
    /// <summary>
    /// Wide enough for three speciality cards: 3 * 388 and two gaps of 24 make 1212, within the
    /// 1260 of cards.
    /// </summary>
    private const float WidthOfMany = 1320;

    /// <summary>
    /// Empty until SetData, which adds to it without clearing.
    /// </summary>
    private readonly Box cards = new("Specialities", (1260, 440), at: (0, 0)) { new Row(24) { Align = Anchor.Centre } };
    private readonly Box people = new("People", (920, 490), at: (0, 36)) { new Row(24) { Align = Anchor.Centre } };
    private Card specialityStep = null!;
    private Card personStep = null!;
    private Caption txtQuestion = null!;
    private Icon bag = null!;

    /// <summary>Says once that this is only about looks.</summary>
    private Tip bubleChosePT = null!;

    [Template("Prefabs/UI/Map/UIChooseDoctor")]
    internal static SceneObject Template()
    {
        var popup = new UIChooseDoctor();
        return new PopupScreen(popup, new Box("Steps")
        {
            new Card("ChooseDoctor/Second_doctor", (WidthOfMany, 770), closes: false)
            {
                new Caption("ChooseDoctor/Question", Lettering.Heading, (900, 50), at: (0, -70), anchor: Anchor.Top).Into(out popup.txtQuestion),
                popup.cards,
                new PushButton("ChooseDoctor/Choose", size: (300, 104), at: (0, 34), anchor: Anchor.Bottom) { Buys = popup.BtnSaveSetDoctor },
            }.Into(out popup.specialityStep),
            new Card("ChooseDoctor/Who", (1000, 740), closes: false)
            {
                new Icon("upgrades/doctor-bone", 64, at: (70, 0), anchor: Anchor.TopLeft).Into(out popup.bag),
                popup.people,
                new Tip("ChooseDoctor/Hint", (560, 76), Anchor.Top, at: (0, 146), anchor: Anchor.Bottom).Into(out popup.bubleChosePT).Later(),
                new PushButton("ChooseDoctor/Welcome", size: (320, 104), at: (0, 34), anchor: Anchor.Bottom) { Buys = popup.BtnSaveGenderDoctor },
            }.Into(out popup.personStep).Later(),
        });
    }

    [Sample("Prefabs/UI/Map/UIChooseDoctor")]
    internal static void Sample(UIChooseDoctor popup)
    {
        UIController.LoadLevel();
        // SetData with speciality 0 offers those that have exactly one doctor, so these are hired
        // before it is called.
        foreach (var (speciality, gender) in (ReadOnlySpan<(int, int)>)[(2, 0), (3, 1), (4, 0)])
        {
            GameData.SetDataDoctor(speciality, gender);
        }
        popup.SetData(0, 12);
    }
}
