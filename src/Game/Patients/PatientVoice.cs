namespace Lumaren.Game;

/// <summary>How somebody sounds: sighs when waiting takes long, groans when it takes too long, and steps.</summary>
public sealed record PatientVoice(Action Yellow, Action Red, bool IsFemale = false)
{
    private static readonly PatientVoice[] s_all =
    [
        new(AudioManager.Sound_Boy_Adult_yellow, AudioManager.Sound_Boy_Adult_red),
        new(AudioManager.Sound_Boy_old_yellow, AudioManager.Sound_Boy_old_red),
        new(AudioManager.Sound_Boy_young_yellow, AudioManager.Sound_Boy_young_red),
        new(AudioManager.Sound_Girl_Adult_yellow, AudioManager.Sound_Girl_Adult_red, IsFemale: true),
        new(AudioManager.Sound_Girl_old_yellow, AudioManager.Sound_Girl_old_red, IsFemale: true),
        new(AudioManager.Sound_Girl_young_yellow, AudioManager.Sound_Girl_young_red, IsFemale: true),
    ];

    /// <summary>0 man, 1 old man, 2 boy, 3 woman, 4 old woman, 5 girl.</summary>
    public static PatientVoice Of(int kind) => s_all[kind];
}
