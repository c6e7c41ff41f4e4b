namespace Lumaren.Game;

// The steps of all who are on foot: one sound for the men, one for the women.
public sealed partial class CusController
{
    private bool _hearsMen;
    private bool _hearsWomen;

    private void HearSteps()
    {
        var (men, women) = (false, false);
        foreach (var cus in _ListCus)
        {
            men |= cus.IsWalking && !cus.Voice.IsFemale;
            women |= cus.IsWalking && cus.Voice.IsFemale;
        }
        Hear(ref _hearsMen, men, isFemale: false);
        Hear(ref _hearsWomen, women, isFemale: true);
    }

    private static void Hear(ref bool isHeard, bool isWanted, bool isFemale)
    {
        if (isHeard == isWanted)
        {
            return;
        }
        isHeard = isWanted;
        if (isWanted)
        {
            AudioManager.PlaySoundStepsPatient(isFemale);
        }
        else
        {
            AudioManager.StopSoundStepsPatient(isFemale);
        }
    }
}
