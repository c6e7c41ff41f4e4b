/*
 * Builds a popup with three pigs side by side, each with a number of gems and a line of text.
 * Template reads the numbers once, through PiggyBankManager, and AddStep turns each into a picture
 * inside _steps. OnStart then shrinks the boxes in _steps to nothing, and Appear lets them grow
 * one after another.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>Explains the piggy bank in three pictures: it fills, it can be opened, it is full.</summary>
public sealed class PiggyBankInfoController : PopWindowsBase
{
    private const float Step = 280;
    private const float PopTime = 0.25f;

    private readonly Box _steps = new("Steps", (3 * Step, 380), at: (0, 20));

    [Template("Prefabs/UI/Map/UIPiggyBankInfo")]
    internal static SceneObject Template()
    {
        var popup = new PiggyBankInfoController();
        var bank = PiggyBankManager.data;
        // A full one takes no more: what follows is the next one's first win.
        popup.AddStep(-1, PiggyBankManager.Gem < bank.Rank2 ? PiggyBankManager.GetAddGem() : bank.GemLevel1, "+", "PiggyBank/Step1");
        popup.AddStep(0, bank.Rank1, "", "PiggyBank/Step2");
        popup.AddStep(1, bank.Rank2, "", "PiggyBank/Step3");
        return new PopupScreen(popup, new Card("PiggyBank/Title", (920, 580))
        {
            popup._steps,
            new PushButton("Common/OK", at: (0, 30), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnClose },
        });
    }

    protected override void OnStart()
    {
        var steps = _steps.Children.OfType<Box>().ToList();
        steps.ForEach(static step => step.LocalScale = Vector2.Zero);
        Run(Appear(steps));
    }

    private static IEnumerator<Wait> Appear(List<Box> steps)
    {
        foreach (var step in steps)
        {
            step.ScaleTo(1, PopTime).With(Ease.OutBack);
            // Half the pop time, 0.125 seconds, so the next step starts while the last one is
            // still growing.
            yield return Wait.Seconds(PopTime / 2);
        }
    }

    /// <summary>
    /// A place of -1, 0 or 1 puts the step at x -280, 0 or 280. The arrow stands half a step before
    /// it, at -140 or 140, and the first step has none.
    /// </summary>
    private void AddStep(int place, int gems, string sign, string term)
    {
        var piggy = new PiggyPicture(at: (0, 84));
        // The first pig stays empty, since its number is the gain of one win and not what the bank
        // holds.
        piggy.Show(place < 0 ? 0 : gems);
        if (place >= 0)
        {
            var arrow = new Icon("ui/arrow-white", 52, at: ((place - 0.5f) * Step, 60));
            arrow.Image.Colour = Palette.Honey;
            _steps.Add(arrow);
        }
        _steps.Add(new Box("Step", (Step, 380), at: (place * Step, 0))
        {
            piggy,
            new Icon("ui/gem", 48, at: (-30, -50)),
            new Caption(sign + gems.ToString(CultureInfo.InvariantCulture), Lettering.Number, (90, 44), at: (44, -50), align: Anchor.Left),
            new Caption(term, Lettering.Body, (250, 100), at: (0, -124)),
        });
    }
}
