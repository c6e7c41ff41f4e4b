namespace Lumaren.Game;

/// <summary>What a lost drawing and lost pins have in common: the nurse feels with the player, and there is another try.</summary>
internal static class LostCard
{
    private static readonly (float, float) s_button = (230, 84);

    public static Box Make(string words, Action leave, Action again, out Button btnLeave, out Button btnAgain, out Label txtWords) => new("Panel")
    {
        new SideFigure("sorry", at: (-364, -330)),
        new Card("MiniGame/Lost", (560, 360), closes: false, at: (110, 0))
        {
            new Caption(words, Lettering.Heading, (480, 130), at: (0, 20)).Into(out txtWords),
            new PushButton("MiniGame/Leave", ButtonColour.Blue, size: s_button, at: (-125, 36), anchor: Anchor.Bottom) { Tapped = leave }.Into(out btnLeave),
            new PushButton("MiniGame/Again", size: s_button, at: (125, 36), anchor: Anchor.Bottom) { Tapped = again, PopsIn = true }.Into(out btnAgain),
        },
    };
}
