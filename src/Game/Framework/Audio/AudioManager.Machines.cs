/*
 * Picks the sound of three machines by the present hospital and hands it to Play or Stop, which do
 * nothing while there is no AudioManager instance. The hospital is looked up at each call and not
 * remembered from the start of a sound. The working sounds are chosen in one property each, which
 * starting and stopping share.
 */
namespace Lumaren.Game;

// Machines that sound different in the sixth hospital.
public sealed partial class AudioManager
{
    private static bool IsSixth => GameSetting.IDHospital == 6;

    public static void Machine_TestTube_Start() =>
        Play(IsSixth ? AudioType.Sound_DevicesCounterTest6_1 : AudioType.Machine_TestTube_Start);

    /// <summary>
    /// The loop flag counts only when the name is first heard; later plays keep what was settled
    /// then.
    /// </summary>
    public static void Machine_TestTube_Working() => Play(TestTubeWorking, loop: true);

    public static void ShopMachine_TestTube_Working() => Stop(TestTubeWorking);

    public static void Machine_TestTube_End()
    {
        if (IsSixth)
        {
            // Two names have two sources, so neither sound cuts the other off.
            Play(AudioType.Sound_DevicesCounterTest6_3);
            Play(AudioType.Sound_DevicesCounterTest6_4);
        }
        else
        {
            Play(AudioType.Machine_TestTube_End);
        }
    }

    public static void PlaySoundInjectionMachineStart() =>
        Play(IsSixth ? AudioType.Sound_DevicesTools6_1 : AudioType.Sound_injection_machine_start);

    public static void PlaySoundInjectionMachineWorking() => Play(InjectionWorking, loop: true);

    public static void StopSoundInjectionMachineWorking() => Stop(InjectionWorking);

    /// <summary>
    /// No loop is asked for here, so it repeats only if the audio_loop table lists the name.
    /// </summary>
    public static void PlaySoundWaterWorking() => Play(WaterWorking);

    public static void StopSoundWaterWorking() => Stop(WaterWorking);

    public static void PlaySoundWaterEnd() =>
        Play(IsSixth ? AudioType.Sound_Vitamin_Stop : AudioType.Sound_water_machine_end);

    /// <summary>
    /// Stop a sound before IDHospital changes: begun in 6 and stopped in 5,
    /// Sound_DevicesCounterTest6_2 would play on, because Machine_TestTube_Working is looked up
    /// instead.
    /// </summary>
    private static AudioType TestTubeWorking => IsSixth ? AudioType.Sound_DevicesCounterTest6_2 : AudioType.Machine_TestTube_Working;

    private static AudioType InjectionWorking => IsSixth ? AudioType.Sound_DevicesTools6_2 : AudioType.Sound_injection_machine_working;

    private static AudioType WaterWorking => IsSixth ? AudioType.Sound_Vitamin_Start : AudioType.Sound_water_machine_working;
}
