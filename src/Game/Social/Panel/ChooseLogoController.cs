/*
 * Fills a scrolling grid with one button for each sign from 1 to TeamSign.Last. A tap hands the
 * number to Chosen and then closes the popup.
 */
namespace Lumaren.Game;

/// <summary>Shows all signs that a team can have.</summary>
public sealed class ChooseLogoController : PopWindowsBase
{
    private const float SignSize = 116;

    /// <summary>Hears the number of the sign that the player has chosen.</summary>
    public Action<int>? Chosen { get; set; }

    [Template("Prefabs/UI/Social/UIChooseLogo")]
    internal static SceneObject Template()
    {
        var popup = new ChooseLogoController();
        // Ten signs of 116 and nine gaps of 24 take 1376 of the 1430 in width.
        var signs = new ScrollList((1430, 690), new Grid((SignSize, SignSize), (24, 20)) { Columns = 10 }, at: (0, -36));
        for (var number = 1; number <= TeamSign.Last; number++)
        {
            signs.Items.Add(popup.Sign(number));
        }
        return new PopupScreen(popup, new Card("Social/Choose_sign", (1500, 850)) { signs });
    }

    /// <summary>
    /// The number is a parameter so that each button keeps its own; a lambda in the loop would
    /// share the counter.
    /// </summary>
    private Box Sign(int number)
    {
        var sign = new Icon(TeamSign.Get(number), SignSize);
        return new Box("Sign" + Words.Digits(number), (SignSize, SignSize)) { new Button { Tapped = () => Take(number) }.Grows(sign), sign };
    }

    private void Take(int number)
    {
        Chosen?.Invoke(number);
        OnHide(true);
    }
}
