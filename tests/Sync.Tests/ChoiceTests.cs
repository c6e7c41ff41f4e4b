/*
 * Checks what happens when the progress on this device and that on the server have grown apart.
 * Most tests set this up with a second device that reached level 7, let the game notice it, and
 * then answer with KeepLocal or KeepServer or leave the question open. The others follow the
 * player's name and face through lost connections and a change of server. What counts is which
 * state survives, also after another start.
 */
using Lumaren.Server;
using Lumaren.Server.Accounts;

namespace Lumaren.Sync.Tests;

/// <summary>Two devices have played. Nothing is decided without the player, and nothing is lost that no copy holds.</summary>
public sealed class ChoiceTests : OnlineTests
{
    [Fact]
    public void The_question_returns_until_it_is_answered_also_at_the_next_start()
    {
        PlayOnBoth();
        Game.Press(Key.Back);
        Game.Run(seconds: 2);
        Assert.True(IsAsked);

        // Whatever closes it, the server hears of what is done, and asks again.
        UIController.Instance.ClearAllPopWindows();
        Game.Run(seconds: 3);
        Assert.True(IsAsked);

        // The other device is richer, and would be taken without a word.
        _device.Start();
        Assert.Equal((true, 5), (IsAsked, CloudDevice.World.Level));
        _device.Game.Tap("KeepLocal");
        Game.Run(seconds: 12);
        _device.Start();
        Assert.Equal((false, 5), (IsAsked, CloudDevice.World.Level));
    }

    /// <summary>
    /// The two settings are in no copy, so taking the other progress must leave them alone.
    /// Achievement and decoration belong to the copy, and fall back to 0 because the other device
    /// has neither.
    /// </summary>
    [Fact]
    public void What_no_copy_holds_stays_with_the_device()
    {
        PlayOnBoth();
        (GameSetting.RankMinigameRun, GameSetting.LevelStreakLose) = (4, 2);
        DataManager.GetDataModel().achievement.AddScore(4, 30);
        DataManager.Instance.GetDataHospital(1).dataDecorate.SetData(new(3, 1, 1));
        Game.Tap("KeepServer");
        Game.Run(seconds: 12);
        Assert.Equal((7, 4, 2), (CloudDevice.World.Level, GameSetting.RankMinigameRun, GameSetting.LevelStreakLose));
        Assert.Equal((0, 0), (DataManager.GetDataModel().achievement.GetAchievementData(4).Score, DataManager.Instance.GetDataHospital(1).dataDecorate.GetDecorateData(3).Unlock));

        // Deleting the data is different: it has to clear what exists on this device alone, too.
        APIServerManager.Instance.DoDeleteData();
        Assert.Equal((0, 0), (GameSetting.RankMinigameRun, GameSetting.LevelStreakLose));
    }

    /// <summary>
    /// A full piggy bank, a waiting achievement and a loaded leaderboard all stem from the progress
    /// that is given up. Left in memory, they would show up in the other one.
    /// </summary>
    [Fact]
    public void What_was_seen_before_the_other_progress_came_is_forgotten()
    {
        PlayOnBoth();
        PiggyBankManager.GemCurrent = PiggyBankManager.data.Rank2;
        AchievementManager.Waiting.Enqueue(4);
        EventRacingManager.ListItemLeaderBoard = [new()];
        Game.Tap("KeepServer");
        Game.Run(seconds: 0.5);
        Assert.Equal((7, false), (CloudDevice.World.Level, PiggyBankManager.IsFull()));
        Assert.Empty(AchievementManager.Waiting);
        Assert.Empty(EventRacingManager.ListItemLeaderBoard);
    }

    /// <summary>
    /// Gifts, a changed volume, a collected smile and a watched ad do not count as playing, so the
    /// device follows to level 7 without a question. Gems changed outside SyncMemory.Give do count:
    /// it stays at level 5 and asks.
    /// </summary>
    [Theory]
    [InlineData(false, 7)]
    [InlineData(true, 5)]
    public void Whoever_was_only_given_something_follows_the_device_on_which_he_has_played(bool hasPlayed, int level)
    {
        _device.Start();
        CloudDevice.World.Level = 5;
        Game.Run(seconds: 6);
        PlayElsewhere(level: 7);
        _device.Server.IsAway = true;
        if (hasPlayed)
        {
            CloudDevice.Purse.CurrentGem = 66;
        }
        SyncMemory.Give(static () => CloudDevice.Purse.CurrentGem += 5);
        AudioConstant.SetSoundVolume(0.3f);
        var smile = new SmileClick();
        World.Place(new SceneObject("Smile") { new Sprite(Pictures.Get("ui/smile")), new TapShape(Outline.Circle(1)), smile });
        smile.MoveToUI();
        new VillageAds().ShowRewardedAd("", "", static _ => { });
        Game.Run(seconds: 1);
        Game.Tap("ui/close-white");
        Game.Run(seconds: 1);
        // Makes sure that the smile was really collected; otherwise the case would prove nothing
        // about it.
        Assert.Equal(1, CloudDevice.Purse.TotalSmiles);
        // Starts while the server is still away, so the difference between played and given has to
        // survive in the save.
        _device.Start();
        _device.Server.IsAway = false;
        Game.Run(seconds: 30);
        Assert.Equal((hasPlayed, level), (IsAsked, CloudDevice.World.Level));
    }

    [Fact]
    public void Everybody_has_a_name_and_one_that_was_changed_without_a_server_holds()
    {
        _device.Start();
        Assert.Equal("Player#1", PlayerProfile.Name);
        _device.Server.IsAway = true;
        PlayerProfile.Name = "Mira";
        GameUtils.SendProfile();
        Game.Run(seconds: 3);
        _device.Server.IsAway = false;
        _device.Start();
        Assert.Equal("Mira", PlayerProfile.Name);

        // With the save gone, the name can come only from the server, which proves that the change
        // made offline arrived there.
        _device.LoseSave();
        _device.Start();
        Assert.Equal("Mira", PlayerProfile.Name);

        // The login was asked before.
        _device.Server.Holds = "user_login_by_device_id";
        APIServerManager.Instance.DoLogin();
        Game.Run(seconds: 1);
        // The held answer was asked for under "Mira". When it arrives after the renaming, it must
        // not overwrite "Mia".
        PlayerProfile.Name = "Mia";
        GameUtils.SendProfile();
        Game.Run(seconds: 1);
        _device.Server.Release();
        Game.Run(seconds: 3);
        Assert.Equal("Mia", PlayerProfile.Name);
    }

    [Fact]
    public async Task Name_and_face_go_along_to_a_new_server_and_stay_at_home_whatever_happens_there()
    {
        await using var elsewhere = await GameServer.Start();
        _device.Start();
        (PlayerProfile.Name, PlayerProfile.Avatar) = ("Mira", 3);
        GameUtils.SendProfile();
        Game.Run(seconds: 6);
        var home = _device.Server;
        _device.Server = new(elsewhere.Address, "elsewhere");
        _device.Start();
        var account = new AccountTable(elsewhere.Database!, TimeProvider.System).Get(DataLoginUtils.SyncUserId);
        Assert.Equal(("Mira", "Mira", 3), (PlayerProfile.Name, account.FullName, account.Avatar));

        // This change cannot reach the new server before the device goes home. It belongs to the
        // account there, so the home server must neither receive it nor show it.
        _device.Server.IsAway = true;
        PlayerProfile.Name = "Pirate";
        GameUtils.SendProfile();
        Game.Run(seconds: 3);
        _device.Server = home;
        _device.Start();
        Assert.Equal("Mira", PlayerProfile.Name);
    }

    /// <summary>
    /// Leaves the device at level 5 with the question open. The gems are changed after the other
    /// device has played, since without progress of its own this one would take level 7 unasked.
    /// </summary>
    private void PlayOnBoth()
    {
        _device.Start();
        CloudDevice.World.Level = 5;
        Game.Run(seconds: 6);
        PlayElsewhere(level: 7);
        CloudDevice.Purse.CurrentGem = 66;
        Game.Run(seconds: 12);
        Assert.True(IsAsked);
    }
}
