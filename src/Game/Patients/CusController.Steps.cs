namespace Lumaren.Game;

// The steps of all who are on foot: one sound for the men, one for the women.
public sealed partial class CusController
{
    private readonly OngoingSound _men = StepsOf(isFemale: false);
    private readonly OngoingSound _women = StepsOf(isFemale: true);

    private static OngoingSound StepsOf(bool isFemale) =>
        new(() => AudioManager.PlaySoundStepsPatient(isFemale), () => AudioManager.StopSoundStepsPatient(isFemale));

    private void HearSteps()
    {
        var (men, women) = (false, false);
        foreach (var cus in _ListCus)
        {
            men |= cus.IsWalking && !cus.Voice.IsFemale;
            women |= cus.IsWalking && cus.Voice.IsFemale;
        }
        _men.Follow(men);
        _women.Follow(women);
    }
}
