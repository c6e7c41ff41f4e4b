namespace Lumaren.Game;

// The steps of all doctors are one sound: it lasts as long as any of them is on the way.
public sealed partial class DoctorController
{
    private readonly OngoingSound _steps = new(AudioManager.PlaySoundStepsDoctor, AudioManager.StopSoundStepsDoctor);

    private void HearSteps() => _steps.Follow(_Doctor.Exists(static doctor => doctor.IsWalking));
}
