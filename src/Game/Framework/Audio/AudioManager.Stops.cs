/*
 * Ends single sounds by name through the static Stop, so callers need neither the instance nor a
 * source. A name that has not been played has no source yet, and stopping it does nothing. A
 * stopped source stays in lstAudioPlay, and the next play of that name uses it again with the
 * looping settled at first.
 */
namespace Lumaren.Game;

// What sounds until somebody ends it.
public sealed partial class AudioManager
{
    public static void StopSound_Sterilizer_working() => Stop(AudioType.Sound_Sterilizer_working);
    public static void StopSound_MRI_working() => Stop(AudioType.Sound_MRI_working);
    public static void StopSound_BPM_start() => Stop(AudioType.Sound_BPM_start);
    public static void StopSound_INHIHos6_1() => Stop(AudioType.Sound_INHIHos6_1);
    public static void StopSoundBed() => Stop(AudioType.Sound_bed);
    public static void StopLullaby() => Stop(AudioType.Lullaby);
    public static void StopSoundGreenEnergy() => Stop(AudioType.Sound_green_energy);
    public static void StopSoundStepsDoctor() => Stop(AudioType.Sound_steps_doctor);
    public static void StopSoundStepsNurse() => Stop(AudioType.Sound_steps_nurse);
    public static void StopSoundECGWorking() => Stop(AudioType.Sound_ECG_working);
    public static void StopSoundCDFIWorking() => Stop(AudioType.Sound_CDFI_working);
    public static void StopSoundMTTWorking() => Stop(AudioType.Sound_maytiettrung_working);
    public static void StopSound_Steam_Working() => Stop(AudioType.Sound_Steam_Working);
    public static void StopSound_pouring() => Stop(AudioType.sound_pouring);
    public static void StopWeather_Rain_loop() => Stop(AudioType.Weather_Rain_loop);
    public static void StopWeather_Snow_loop() => Stop(AudioType.Weather_Snow_loop);
    public static void StopWeather_Sunshine_loop() => Stop(AudioType.Weather_Sunshine_loop);
    public static void StopWeather_machine() => Stop(AudioType.Weather_machine);
    public static void PlaySound_TopbarGP() => Stop(AudioType.Sound_Topbar_GP);
    /// <summary>
    /// Pass the same gender as when the steps began, since each has its own name: true ends
    /// Sound_steps_patient, false Sound_steps_male. One source serves a name, so this silences the
    /// steps of all patients who share it.
    /// </summary>
    public static void StopSoundStepsPatient(bool female) => Stop(female ? AudioType.Sound_steps_patient : AudioType.Sound_steps_male);
}
