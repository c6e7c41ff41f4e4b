/*
 * Shows a popup with two text fields and a button, and passes what was typed to TesterJump.To.
 * Template fills txtLevel and txtMap through Line, and the button calls Unlock, which reads both
 * fields at the moment of the tap.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>Brings testers to any level, with what a player would have there.</summary>
public sealed class UIUnlockLevel : PopWindowsBase
{
    private const int LongestNumber = 5;

    private TextField txtLevel = null!;
    private TextField txtMap = null!;

    [Template("Prefabs/UI/Map/UIUnlockLevel")]
    internal static SceneObject Template()
    {
        var popup = new UIUnlockLevel();
        return new PopupScreen(popup, new Card("Testers/LevelTitle", (560, 470))
        {
            Line("Testers/Level", 94, out popup.txtLevel),
            // Whatever stands here keeps hospitals and decorations as they are.
            Line("Testers/Map", 4, out popup.txtMap),
            new PushButton("Testers/Unlock", size: (240, 92), at: (0, 34), anchor: Anchor.Bottom) { Name = "UnlockLevel", Tapped = popup.Unlock },
        });
    }

    private static Box Line(string name, float y, out TextField field)
    {
        var input = new InputField(280, LongestNumber, anchor: Anchor.Right);
        field = input.Field;
        return new Box(name, (440, 70), at: (0, y)) { new Caption(name, Lettering.Heading, (150, 50), anchor: Anchor.Left, align: Anchor.Left), input };
    }

    /// <summary>What is no level changes nothing.</summary>
    private void Unlock()
    {
        // NumberStyles.None takes digits only, so an empty field, "-3" and " 7" fail to parse, as
        // does a number too large for an int. 0 parses but fails the second check.
        if (int.TryParse(txtLevel.Text, NumberStyles.None, CultureInfo.InvariantCulture, out var level) && level > 0)
        {
            TesterJump.To(level, opensHospitals: txtMap.Text.Length == 0);
        }
    }
}
