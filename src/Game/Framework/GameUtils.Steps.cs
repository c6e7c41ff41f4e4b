namespace Lumaren.Game;

// Popups that open by themselves after a chain of visited screens.
public static partial class GameUtils
{
    /// <summary>The chain after one more step, counted from 1; a step out of order begins it anew.</summary>
    public static string AddStepAutoShowPopup(IReadOnlyList<string> listStep, string currentStep, int step)
    {
        if (step == 1)
        {
            return listStep[0];
        }
        var before = string.Join('>', listStep.Take(step - 1));
        return currentStep == before ? $"{before}>{listStep[step - 1]}" : "";
    }

    public static bool CheckStepAutoShowPopup(IReadOnlyList<string> listStep, string currentStep) =>
        currentStep == string.Join('>', listStep);
}
