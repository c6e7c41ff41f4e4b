/*
 * Builds the calendar's popup: an offer panel beside a card that holds the days in a grid, with
 * the rays added before them. Template stores the parts it creates in the controller's fields.
 * UpdateUI later fills the grid and has PlaceRays move the rays to today's place.
 */
namespace Lumaren.Game;

public sealed partial class DailyBonusController
{
    /// <summary>
    /// Six days in two rows make three columns; PlaceRays centres its offsets for just that shape.
    /// </summary>
    private const int Columns = DaysOnPage / 2;
    private const float Gap = 24;

    /// <summary>
    /// From one day's centre to the next: 232 + 24 = 256 across, 268 + 24 = 292 down.
    /// </summary>
    private static readonly Vector2 s_step = new(DailyBonusItemController.Usual.X + Gap, DailyBonusItemController.Usual.Y + Gap);

    /// <summary>The days of the page.</summary>
    private readonly Box days = new("Days", (Columns * s_step.X, 2 * s_step.Y))
    {
        new Grid(DailyBonusItemController.Usual, (Gap, Gap)) { Columns = Columns, Align = Anchor.Centre },
    };

    /// <summary>They shine behind today's gift.</summary>
    private readonly Box rays = new("Rays", (300, 300)) { new Box("Wheel") { new Image("gifts/rays-today") { KeepShape = true }, new Wheel() } };

    /// <summary>What is sold beside the gifts.</summary>
    public BestOfferPanel IAPController = null!;

    [Template("Prefabs/UI/Map/UIDailyBonus")]
    internal static SceneObject Template()
    {
        var popup = new DailyBonusController();
        return new PopupScreen(popup, new Box("Screen")
        {
            new BestOfferPanel(at: (442, -40), static () => Instance?.IAPController.RefreshPack()).Into(out popup.IAPController),
            new Card("DailyBonus/Title", (840, 720), at: (-165, 0))
            {
                new Box("Page", (0, 0), at: (0, -20)) { popup.rays, popup.days },
            }.Into(out popup.btnClose),
        });
    }

    [Sample("Prefabs/UI/Map/UIDailyBonus")]
    internal static void Sample(DailyBonusController popup)
    {
        var store = DataManager.GetDataModel().dailyBonus;
        // Two gifts taken make day 3 today's: place 2, the end of the upper row, with the rays at
        // (256, 146).
        store.SetInt("last_idx", 2);
        popup.UpdateUI();
    }

    /// <param name="day">The place of today's gift on the page.</param>
    private void PlaceRays(int day) => rays.At = new Vector2(day % Columns - 1, 0.5f - day / Columns) * s_step;
}
