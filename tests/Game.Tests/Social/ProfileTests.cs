/*
 * Plays through the profile window and the window for names, tapping buttons by name and letting
 * game time run so that windows can open and close. What was chosen is then read from
 * PlayerProfile, and which windows are open from MapFixture. Locks on faces and frames are tested
 * partly on AvatarItemController alone, without a window.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Social;

public sealed class ProfileTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_face_is_kept_when_the_player_agrees_and_not_before()
    {
        OpenProfile();
        _game.Tap("Avatar2");
        // The tap only marks the face. The profile keeps face 1 until ProfileOK.
        Assert.Equal(1, PlayerProfile.Avatar);
        _game.Tap("ProfileOK");
        _game.Run(0.5);
        Assert.Equal(2, PlayerProfile.Avatar);
        Assert.False(MapFixture.IsOpen("Map/UIEditProfile"));
    }

    [Fact]
    public void A_face_still_to_come_can_be_seen_but_not_taken()
    {
        OpenProfile();
        _game.Tap("Avatar10");
        Assert.True(UIController.Instance.showingBubbleReward);
        // A locked face shows what it takes to get it and turns the OK button off. Choosing face 2
        // afterwards has to turn it on again, or the tap on ProfileOK below would change nothing.
        Assert.False(EditProfileController.Instance!.btnOK.Button.Enabled);
        _game.Tap("Avatar2");
        _game.Tap("ProfileOK");
        _game.Run(0.5);
        Assert.Equal(2, PlayerProfile.Avatar);
    }

    [Fact]
    public void What_an_event_gives_is_locked_at_every_level_until_it_was_given()
    {
        // Level 200 is far above the UnlockLevel of 1, so only the event can be what keeps the row
        // locked.
        DataManager.Instance.GetDataWorldmap(1).Level = 200;
        var row = new AvatarItemData { ID = 4, UnlockLevel = 1, EventUnlock = 1, State = 1 };
        Assert.False(new AvatarItemController(row, isAvatar: false, static _ => { }).IsUnlocked);
        GameUtils.SetListUnlockedFrame(4);
        Assert.True(new AvatarItemController(row, isAvatar: false, static _ => { }).IsUnlocked);
        // Faces and frames are unlocked apart: number 4 was given as a frame, and face 4 stays
        // locked.
        Assert.False(new AvatarItemController(row, isAvatar: true, static _ => { }).IsUnlocked);
    }

    [Fact]
    public void Frames_of_all_seasons_lie_there_locked()
    {
        OpenProfile();
        _game.Tap("EditProfile/Frame");
        _game.Run(0.5);
        var frames = _game.World.Roots.SelectMany(static root => root.FindAll<Button>()).Select(static button => button.Object).OfType<AvatarItemController>()
            .Where(static item => !item.isAvatarType).ToList();
        // Compares the numbers in order as well: the buttons must follow the table, without the
        // rows whose State is 0.
        Assert.Equal(GameConfigManager.Instance.tableAvatar.Frame.Where(static row => row.State != 0).Select(static row => row.ID), frames.Select(static item => item.data.ID));
        Assert.All(frames.Where(static item => item.data.EventUnlock != 0), static item => Assert.False(item.IsUnlocked));
    }

    [Fact]
    public void After_a_new_name_from_the_settings_they_come_back()
    {
        UIController.Instance.InitUISetting();
        _game.Run(1);
        _game.Tap("SettingsProfile");
        _game.Run(1);
        _game.Tap("EditName");
        _game.Run(1);
        _game.Tap("NameOK");
        _game.Run(1);
        // The settings make way while the profile is open, also across the change of name, and
        // return once the profile is closed.
        Assert.Equal((true, false), (MapFixture.IsOpen("Map/UIEditProfile"), MapFixture.IsOpen("Map/UISetting")));
        _game.Tap("ProfileOK");
        _game.Run(1);
        Assert.Equal((false, true), (MapFixture.IsOpen("Map/UIEditProfile"), MapFixture.IsOpen("Map/UISetting")));
    }

    /// <summary>
    /// "Twelve signs" has exactly 12 letters with its blank and is taken, "Thirteen sign" has 13
    /// and brings a warning. A blank at either end or an empty name is dropped without a word, and
    /// the former name stays.
    /// </summary>
    [Theory]
    [InlineData("Twelve signs", "Twelve signs", false)]
    [InlineData("Thirteen sign", "Player#12345", true)]
    [InlineData(" Ada", "Player#12345", false)]
    [InlineData("Ada ", "Player#12345", false)]
    [InlineData("", "Player#12345", false)]
    public void A_name_has_up_to_twelve_letters_and_no_blanks_at_its_ends(string written, string kept, bool isWarned)
    {
        UIController.Instance.InitUIUIEditName();
        _game.Run(1);
        World.Find<EditNameController>()!.SetName(written);
        _game.Tap("NameOK");
        _game.Run(1);
        Assert.Equal(kept, PlayerProfile.Name);
        Assert.Equal(isWarned, MapFixture.IsOpen("Map/UIWarning"));
        if (isWarned)
        {
            // Whoever has read why takes a letter away, and needs no mouse for that.
            _game.Press(Key.Back);
            _game.Run(1);
            _game.Press(Key.Erase);
            _game.Press(Key.Enter);
            _game.Run(1);
            Assert.Equal(written[..^1], PlayerProfile.Name);
        }
    }

    /// <summary>
    /// A name of the form "Player#17" is replaced however often the field was clicked. A name the
    /// player chose is replaced only if he writes at once: after one click "Ada" stays and "Lina"
    /// is added behind it.
    /// </summary>
    [Theory]
    [InlineData("Player#17", 0, "Lina")]
    [InlineData("Player#17", 1, "Lina")]
    [InlineData("Player#17", 2, "Lina")]
    [InlineData("Ada", 0, "Lina")]
    [InlineData("Ada", 1, "AdaLina")]
    public void What_is_written_takes_the_place_of_the_number(string before, int clicks, string name)
    {
        PlayerProfile.Name = before;
        UIController.Instance.InitUIUIEditName();
        _game.Run(1);
        for (; clicks > 0; clicks--)
        {
            _game.Tap("Line");
        }
        _game.Write("Lina");
        _game.Press(Key.Enter);
        Assert.Equal(name, PlayerProfile.Name);
    }

    [Fact]
    public void A_new_face_is_announced_once()
    {
        (GameSetting.unlockNewAvatar, GameSetting.idNewAvatar, GameSetting.Open_Avatar) = (true, 3, 1);
        // Asking uses the announcement up: the first call says yes and the second, with nothing
        // set in between, says no.
        Assert.True(NewAvatarController.CanAutoShowPopup());
        Assert.False(NewAvatarController.CanAutoShowPopup());
    }

    private void OpenProfile()
    {
        UIController.Instance.InitUIEditProfile();
        _game.Run(1);
    }
}
