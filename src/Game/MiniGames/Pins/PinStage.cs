/*
 * Builds the hut around the patient's mark: furniture, patient, nurse, smoke, weather and the
 * bubble with his wish. Draw orders put the hut's rear pieces at -30 to -21 and its front pieces
 * at 34 to 42, which leaves room between them for the play that PinLayout draws at -10 to 22. The
 * sprites for head, wish and carried thing start without a picture and are handed to PullPinMode
 * together with the hut.
 */
namespace Lumaren.Game;

/// <summary>Sets up what stands around a pin level.</summary>
internal static class PinStage
{
    /// <summary>Before the backdrop, and behind all else.</summary>
    private const int Sky = -900;
    private const int Behind = -30;
    private const int InFront = 40;

    public static SceneObject Build(Scenery.Mark patient)
    {
        // The drawing must name a mood, as it picks the patient's picture; a missing one throws
        // here.
        var mood = patient.Data["mood"];
        var hut = new SceneObject("Hut").At(patient.Position);
        var head = new Sprite { Order = Behind + 3 };
        var (wish, carried) = (new Sprite { Order = InFront + 2 }, new Sprite { Order = Behind + 9 });
        var figure = new Figure("people", "nurse") { Order = Behind + 8 };
        NurseFashions.LoadIndexSkin(figure);
        var nurse = new SceneObject("Nurse") { figure, new SceneObject("Carried") { carried }.Sized(0.8f) }.At(PullPinMode.Waiting, -0.02f);
        var order = new SceneObject("Order")
        {
            Piece("pins/wish", InFront + 1), new SceneObject("Wish") { wish }.Sized(1.3f).At(0, 0.96f),
        }.At(0.72f, 2.35f);
        hut.Add(Piece("pins/hut-back", Behind));
        hut.Add(Piece("pins/rug", Behind + 1).At(0, -0.05f));
        hut.Add(Piece("pins/table", Behind + 2).At(-2.2f, 0));
        hut.Add(Piece("pins/lantern", Behind + 2).At(2.75f, 2.9f));
        hut.Add(new SceneObject("Patient")
        {
            Piece("pins/armchair-back", Behind + 1),
            new SceneObject("Wrapped") { new Liveliness("breathe .025 3.2"), Piece($"pins/patient-{mood}", Behind + 2), new SceneObject("Head") { head }.At(0, 1.34f) },
            Piece("pins/armchair", Behind + 4),
        }.Sized(0.95f).At(1.4f, 0));
        hut.Add(nurse);
        hut.Add(Piece("pins/hut", InFront - 5));
        hut.Add(Smoke().At(2.06f, 6.7f));
        // Snow goes before rain: the mere presence of the key decides, whatever its value, and a
        // rainy mood then changes the patient's picture but not the weather.
        if (patient.Data.ContainsKey("snow"))
        {
            hut.Add(Piece("pins/hut-snow", InFront - 4));
            hut.Add(new SceneObject("Weather") { new Snowfall(flake: "pins/flake") { Order = Sky } });
        }
        else if (mood == "rain")
        {
            hut.Add(new SceneObject("Weather") { new Snowfall(isRain: true) { Order = Sky } });
        }
        hut.Add(order);
        // Comes last, when the pieces it is given are complete and hang in the hut.
        _ = new PullPinMode(hut, nurse, head, order, wish, carried);
        // Shrinks everything inside along with the hut, so the places above are in unscaled units:
        // the bubble at 0.72 ends up about 0.63 from the patient's mark.
        return hut.Sized(0.88f);
    }

    private static SceneObject Smoke() => new("Smoke")
    {
        new Particles("pins/smoke")
        {
            Loops = true,
            Rate = 0.8f,
            Life = (3, 4.5f),
            Speed = (24, 40),
            Direction = (66, 88),
            Spin = (-12, 12),
            Sizes = [0.4f, 1, 1.4f],
            Colours = [Colour.White.WithOpacity(0.8f), Colour.White.WithOpacity(0.6f), Colour.Clear],
            Order = InFront - 6,
        },
    };

    private static SceneObject Piece(string picture, int order) => new(picture) { new Sprite(Pictures.Get(picture)) { Order = order } };

    private static SceneObject Sized(this SceneObject thing, float size)
    {
        thing.LocalScale = new(size);
        return thing;
    }
}
