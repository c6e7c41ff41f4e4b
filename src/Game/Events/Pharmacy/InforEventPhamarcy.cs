/*
 * Shows a header picture, a headline and four numbered cards that pop in one after the other.
 * Template builds the popup and puts the cards from lstobj into one row; UpdateUI later runs PopIn
 * on those same cards. StepOf makes a card, and PopIn relies on the Group it puts there.
 */
namespace Lumaren.Game;

/// <summary>Tells in four pictures how the pharmacy will go. It is still being built, and nothing leads here yet.</summary>
public sealed class InforEventPhamarcy : OneScreen<InforEventPhamarcy>
{
    private const float Step = 320;
    private const float Pause = 0.1f;
    private const float PopTime = 0.2f;

    private readonly List<Box> lstobj =
    [
        StepOf(0, "pharmacy/pharmacy-1", "EventPharmacy/Step1"), StepOf(1, "pharmacy/pharmacy-2", "EventPharmacy/Step2"),
        StepOf(2, "pharmacy/pharmacy-3", "EventPharmacy/Step3"), StepOf(3, "pharmacy/pharmacy-4", "EventPharmacy/Step4"),
    ];

    protected override bool CoversMap => true;

    [Template("Prefabs/UI/Map/UIPhamarcy")]
    internal static SceneObject Template()
    {
        var popup = new InforEventPhamarcy();
        // Four cards of 320 make the row 1280 wide, which fits the 1390 of the card around it.
        var steps = new Box("Steps", (4 * Step, 330), at: (0, -206));
        popup.lstobj.ForEach(steps.Add);
        return new PopupScreen(popup, new Card("EventPharmacy/Headline_Pharma", (1390, 830), at: (0, -34))
        {
            new Box("Picture", (744, 310), at: (0, 190))
            {
                new Image("pharmacy/pharmacy-header") { KeepShape = true },
                new FigureBox(new Figure("people", "pharmacist") { OnRealTime = true }, "Lose", (200, 250), feet: (0, -122), zoom: 1.2f, at: (88, -8)),
                new Box("Counter", (184, 84), at: (84, -96)) { new Image("pharmacy/counter") },
            },
            new Caption("EventPharmacy/Content_Headline", Lettering.Heading, (1200, 56), at: (0, -6)),
            steps,
        }.FillsWindow());
    }

    protected override void UpdateUI()
    {
        for (var i = 0; i < lstobj.Count; i++)
        {
            // The delay grows with the place: 0.1 for the first card, 0.4 for the fourth.
            PopIn(lstobj[i], Pause * (i + 1));
        }
    }

    private static void PopIn(Box step, float after)
    {
        // Every card comes from StepOf and so has a Group; without one this would fail on null.
        var fade = step.Get<Group>()!;
        (step.LocalScale, fade.Opacity) = (Vector2.Zero, 0);
        fade.FadeTo(1, after).After(Pause + after);
        // The first card starts after 0.2 seconds, the fourth after 0.5. It grows slightly past
        // its size, to 1.025, and then settles at 1.
        new Sequence(step).Wait(Pause + after)
            .Append(step.ScaleTo(1.025f, PopTime)).Wait(PopTime)
            .Append(step.ScaleTo(1, PopTime).With(Ease.OutBack));
    }

    /// <summary>
    /// Places count from 0. Taking off 1.5 centres the row: the cards stand at -480, -160, 160 and
    /// 480.
    /// </summary>
    private static Box StepOf(int place, string picture, string term) => new("Step", (Step, 330), at: ((place - 1.5f) * Step, 0))
    {
        new Group(),
        new Box("Picture", (288, 216), at: (0, 40)) { new Image(picture) { KeepShape = true } },
        new Note(Words.Digits(place + 1), 52, at: (-112, 126)),
        new Caption(term, Lettering.Body, (300, 84), at: (0, -116), align: Anchor.Top),
    };
}
