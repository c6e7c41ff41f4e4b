/*
 * Builds the popup that SetUI fills, and gives it sample contents. Ranks and doctors are two boxes
 * at the same place, and SetUI swaps them for a speciality that has doctors.
 */
namespace Lumaren.Game;

public sealed partial class DetailController
{
    public Label txtName = null!;
    public Label txtDetail = null!;
    /// <summary>
    /// Their number sets the window of ranks that SetUI shows. With three cards, MaxRank 5, no
    /// empty ranks and rank 5, the first is Clamp(4, 1, 3) = 3, so ranks 3 to 5 appear.
    /// </summary>
    public RankCard[] ranks = [];
    /// <summary>
    /// Arrow i follows the card to its right, ranks[i + 1], so there must be fewer arrows than
    /// cards or SetUI runs past the end.
    /// </summary>
    public Icon[] arrows = [];
    public Box objRanks = null!;

    /// <summary>Who works in a speciality.</summary>
    public Box objDoctors = null!;

    [Template("Prefabs/UI/Gameplay/UIDetail")]
    internal static SceneObject Template()
    {
        // Cards and arrows must exist before the tree below picks them by index.
        var popup = new DetailController { ranks = [new(), new(), new()], arrows = [new("upgrades/arrow-to", 44), new("upgrades/arrow-to", 44)] };
        return new PopupScreen(popup, new Card("", (740, 610))
        {
            new Box("Ranks", (660, 200), at: (0, 98))
            {
                new Row(8) { Align = Anchor.Centre },
                popup.ranks[0],
                popup.arrows[0],
                popup.ranks[1],
                popup.arrows[1],
                popup.ranks[2],
            }.Into(out popup.objRanks),
            new Box("Doctors", (560, 226), at: (0, 98)) { new Frame("upgrades/panel", (60, 60)), new Row(20) { Align = Anchor.Centre } }
                .Into(out popup.objDoctors).Later(),
            new Caption("", Lettering.Heading, (620, 110), at: (0, -86)).Into(out popup.txtDetail),
            new PushButton("Common/OK", size: (260, 100), at: (0, 40), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnClose },
        }.Into(out popup.txtName));
    }

    [Sample("Prefabs/UI/Gameplay/UIDetail")]
    internal static void Sample(DetailController popup)
    {
        UIController.LoadLevel();
        popup.SetUI(GameConfigManager.Instance.upgradeData.Nurse[0]);
    }

    /// <summary>A speciality has people in place of ranks.</summary>
    [Template("Gallery/Speciality")]
    internal static SceneObject Speciality() => Template();

    [Sample("Gallery/Speciality")]
    internal static void SampleSpeciality(DetailController popup)
    {
        UIController.LoadLevel();
        // SetUI puts people in place of ranks only if numDoctor is above 0, so the doctors are
        // entered before it is called.
        GameData.SetDataDoctor(3, 0);
        GameData.SetDataDoctor(3, 1);
        popup.SetUI(GameConfigManager.Instance.upgradeData.Doctor[2]);
    }
}
