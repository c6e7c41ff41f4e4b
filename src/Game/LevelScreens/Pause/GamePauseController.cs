/*
 * Handles what the player does while a level is paused. Play and close both resume the game before
 * they hide the popup, but Play first settles the chosen boosts and close forgets them. The music
 * and sound buttons write a volume, let AudioManager follow it and then repaint through Dress.
 */
namespace Lumaren.Game;

/// <summary>The pause of a level: go on, choose boosts, switch sound off, begin anew or leave.</summary>
public sealed partial class GamePauseController : PopWindowsBase
{
    /// <summary>Goes on with the boosts that were chosen here.</summary>
    public void OnClickBtnPlay()
    {
        manageBoost.CheckMinusBoost();
        // All three events go out whatever was chosen, and only after the boosts have been
        // settled.
        EventManager.RaiseOnUsingBoostRocketEvent();
        EventManager.RaiseOnUsingBoostDoctorSkillEvent();
        EventManager.RaiseOnUsingBoostSuperMachineEvent();
        UIGameplay.Instance?.AnimUseBoost();
        GameController.Instance!.ResumeGame();
        OnHide(false);
    }

    /// <summary>Goes on as if nothing had been chosen.</summary>
    public override void OnClickBtnClose()
    {
        AudioManager.PlaySoundClickClose();
        manageBoost.Forget();
        GameController.Instance!.ResumeGame();
        OnHide(false);
    }

    public override void OnClickBtnOutside() { }

    /// <summary>
    /// Back counts as Play and not as close, so the boosts chosen here are kept.
    /// </summary>
    public override void OnBackKey() => btnPlay.Click();

    public override void Show()
    {
        base.Show();
        Ads.Interrupt(GameSetting.ModeGameplay == PlayKind.Endless ? "GamePause" : "Gamepause", ConfigAdsInter.CheckShowAdsInterGamepause);
    }

    protected override void UpdateUI()
    {
        // Hospitals are numbered from 1 and the list from 0: hospital 3 is entry 2.
        var hospital = GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap][GameSetting.IDHospital - 1];
        txtHospitalName.SetTextI18n("MapNavigation/" + hospital.Name);
        Dress();
    }

    private void OnClickBtnMusic()
    {
        // Any volume above 0 counts as on and goes to 0; the next tap sets WhenOn, not the volume
        // that was there before.
        AudioConstant.SetMusicVolume(AudioConstant.GetMusicVolume() > 0 ? 0 : Volume.Music.WhenOn);
        AudioManager.Instance.FollowVolumes();
        Dress();
    }

    private void OnClickBtnSound()
    {
        AudioConstant.SetSoundVolume(AudioConstant.GetSoundVolume() > 0 ? 0 : Volume.Sound.WhenOn);
        AudioManager.Instance.FollowVolumes();
        Dress();
    }

    /// <summary>
    /// Reads the volumes anew and remembers nothing, so it has to run after each change to them.
    /// </summary>
    private void Dress()
    {
        var isMusicOn = AudioConstant.GetMusicVolume() > 0;
        btnMusic.Colour = isMusicOn ? ButtonColour.Blue : ButtonColour.Off;
        btnMusic.Icon.Image.Picture = Pictures.Get(isMusicOn ? "ui/music-white" : "ui/music-off-white");
        var isSoundOn = AudioConstant.GetSoundVolume() > 0;
        btnSound.Colour = isSoundOn ? ButtonColour.Blue : ButtonColour.Off;
        btnSound.Icon.Image.Picture = Pictures.Get(isSoundOn ? "ui/sound-on-white" : "ui/sound-off-white");
    }
}
