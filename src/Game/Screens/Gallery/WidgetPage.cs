namespace Lumaren.Game;

/// <summary>All widgets of the kit in all their states, side by side.</summary>
internal static class WidgetPage
{
    [Template("Gallery/Widgets")]
    internal static SceneObject Template() => new Box("Widgets")
    {
        new Box("Floor") { new Image(Colour.Hex("7A6F8B")) },
        new Box("Page", size: (1778, 1000)) { Buttons(), Cards() },
    };

    private static Box Buttons() => new("Buttons")
    {
        new PushButton("Play", icon: "ui/play-white", size: PushButton.Large, at: At(156, 272)),
        Pressed(new PushButton("Play", icon: "ui/play-white", size: PushButton.Large, at: At(156, 382))),
        new RoundButton("ui/close-white", ButtonColour.Coral, At(358, 272)),
        Pressed(new RoundButton("ui/close-white", ButtonColour.Coral, At(358, 382))),
        new PushButton("Later", ButtonColour.Blue, at: At(124, 486)),
        Pressed(new PushButton("Later", ButtonColour.Blue, at: At(332, 486))),
        new PushButton("Give up", ButtonColour.Coral, at: At(124, 582)),
        Pressed(new PushButton("Give up", ButtonColour.Coral, at: At(332, 582))),
        new PushButton("25", ButtonColour.Violet, "ui/gem", at: At(124, 678)),
        Pressed(new PushButton("25", ButtonColour.Violet, "ui/gem", at: At(332, 678))),
        new PushButton("Lv 12", ButtonColour.Off, "ui/lock", at: At(124, 770)),
        new RoundButton("ui/gear-white", at: At(282, 773)),
        Pressed(new RoundButton("ui/gear-white", at: At(382, 773))),
    };

    private static Box Cards() => new("Cards")
    {
        new Card("Sweet dreams!", (450, 556), at: At(700, 534))
        {
            new Caption("The ward slept well. Here is your thank-you!", Lettering.Body, (404, 70), at: (0, -184), anchor: Anchor.Top),
            new PushButton("Later", ButtonColour.Blue, at: (-104, 32), anchor: Anchor.Bottom),
            new PushButton("Claim", at: (104, 32), anchor: Anchor.Bottom),
        },
    };

    /// <summary>A place as drawing programs count, from the upper left.</summary>
    private static (float, float) At(float x, float y) => (x - 889, 500 - y);

    private static ChunkyButton Pressed(ChunkyButton button)
    {
        button.Add(new PressedLook(button.Button));
        return button;
    }

    private sealed class PressedLook(Button button) : Component
    {
        protected override void OnStart() => button.Look?.Invoke(ButtonLook.Down);
    }
}
