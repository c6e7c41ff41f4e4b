/*
 * Works the settings window as a player would, by taps, and reads the result from the stored
 * values, the playing music and the texts on the screen. The constructor starts the map music and
 * waits half a second after opening the window, so that its buttons respond when a test begins.
 */
namespace Lumaren.Game.Tests.Screens;

public sealed class SettingTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public SettingTests()
    {
        TopbarManager.Instance.ShowTopbarMap();
        AudioManager.Instance.PlayMusicMap();
        UIController.Instance.InitUISetting();
        _game.Run(0.5);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Volumes_are_heard_at_once_and_come_back_when_switched_on()
    {
        AudioConstant.SetMusicVolumeFix(0.5f);
        // Off and on again returns to 0.5, then each step moves by 0.1. The playing music is read
        // too, so a value that is merely stored would not pass.
        foreach (var (tap, volume) in new[]
        {
            ("Settings/Music", 0), ("Settings/Music", 0.5f), ("Settings/Music-", 0.4f), ("Settings/Music+", 0.5f), ("Settings/Music+", 0.6f),
        })
        {
            _game.Tap(tap);
            Assert.Equal(volume, AudioConstant.GetMusicVolume(), 0.001f);
            Assert.Equal(volume, Sounds.Find("Music_map")!.Volume, 0.001f);
        }
        // Six steps down from 0.6 would leave a rest.
        for (var i = 0; i < 6; i++)
        {
            _game.Tap("Settings/Music-");
        }
        // Compared without tolerance, so a tiny remainder from adding floats fails. Both values
        // are 0: stepping down to silence leaves no louder level to come back to.
        Assert.Equal((0, 0), (AudioConstant.GetMusicVolume(), AudioConstant.GetMusicVolumeFix()));
        for (var i = 0; i < 12; i++)
        {
            _game.Tap("Settings/Sound-");
        }
        Assert.Equal((0, 0), (AudioConstant.GetSoundVolume(), AudioConstant.GetSoundVolumeFix()));
        // With nothing to come back to, switching on gives one step, 0.1, and not silence.
        _game.Tap("Settings/Sound");
        Assert.Equal(0.1f, AudioConstant.GetSoundVolume());
        _game.Tap("Settings/Notifications");
        Assert.Equal(0, SettingController.Open_Notification);
    }

    [Fact]
    public void A_new_language_changes_every_open_text_at_once()
    {
        Choose("Settings/Languages_de", isSure: false);
        Assert.Equal("en", Words.Language);
        Choose("Settings/Languages_de", isSure: true);
        Assert.Equal("de", Preferences.GetText("Language"));
        // Searches all roots and not just the settings, since texts elsewhere must change as well.
        var texts = World.Current.Roots.SelectMany(static root => root.FindAll<Label>()).Select(static label => label.Text).ToHashSet();
        Assert.Superset(new HashSet<string> { "Einstellungen", "Deutsch", "Musik", "voll" }, texts);
        Assert.DoesNotContain("Settings", texts);
    }

    private void Choose(string language, bool isSure)
    {
        _game.Tap("Settings/Languages");
        _game.Run(0.5);
        _game.Tap(language);
        if (isSure)
        {
            _game.Tap("Common/OK");
        }
        else
        {
            // Back leaves the list without confirming, so the language must stay as it was.
            _game.Press(Key.Back);
        }
        _game.Run(0.5);
    }
}
