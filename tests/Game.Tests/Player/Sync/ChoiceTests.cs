/*
 * Checks what happens when a device and the server hold different progress. Three of the four
 * tests begin with PlayOnBoth, which leaves level 5 on the device, level 7 on the server and the
 * question open; they then close it, restart or tap an answer, and look at what remains. The last
 * test follows the player's name through a lost connection and a lost save.
 */
namespace Lumaren.Game.Tests.Player.Sync;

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
        // The answer has to outlast the game that took it: after another start nobody asks, and
        // the level is 5 and not 7.
        _device.Start();
        Assert.Equal((false, 5), (IsAsked, CloudDevice.World.Level));
    }

    [Fact]
    public void What_no_copy_holds_stays_with_the_device()
    {
        PlayOnBoth();
        (GameSetting.RankMinigameRun, GameSetting.LevelStreakLose) = (4, 2);
        DataManager.GetDataModel().achievement.AddScore(4, 30);
        DataManager.Instance.GetDataHospital(1).dataDecorate.SetData(new(3, 1, 1));
        Game.Tap("KeepServer");
        Game.Run(seconds: 12);
        // Level 7 comes from the server's copy, while 4 and 2, set just before the answer, survive
        // the change.
        Assert.Equal((7, 4, 2), (CloudDevice.World.Level, GameSetting.RankMinigameRun, GameSetting.LevelStreakLose));
        // The score of 30 and the decoration were also set while the question was open, but they
        // belong to the progress that is given up, so both are back at 0.
        Assert.Equal((0, 0), (DataManager.GetDataModel().achievement.GetAchievementData(4).Score, DataManager.Instance.GetDataHospital(1).dataDecorate.GetDecorateData(3).Unlock));

        APIServerManager.Instance.DoDeleteData();
        Assert.Equal((0, 0), (GameSetting.RankMinigameRun, GameSetting.LevelStreakLose));
    }

    [Fact]
    public void What_was_seen_before_the_other_progress_came_is_forgotten()
    {
        PlayOnBoth();
        // Both are set after the question has opened, so they stem from the progress that
        // KeepServer replaces.
        PiggyBankManager.GemCurrent = PiggyBankManager.data.Rank2;
        AchievementManager.Waiting.Enqueue(4);
        Game.Tap("KeepServer");
        Game.Run(seconds: 0.5);
        Assert.Equal((7, false), (CloudDevice.World.Level, PiggyBankManager.IsFull()));
        Assert.Empty(AchievementManager.Waiting);
    }

    [Fact]
    public void Everybody_has_a_name_and_one_that_was_changed_without_a_server_holds()
    {
        _device.Start();
        Assert.Equal("Player#1", PlayerProfile.Name);
        // While the server is away each post is answered with status 0, so the new name cannot
        // reach it before the restart.
        _device.Server.IsAway = true;
        PlayerProfile.Name = "Mira";
        GameUtils.SendProfile();
        Game.Run(seconds: 3);
        _device.Server.IsAway = false;
        _device.Start();
        Assert.Equal("Mira", PlayerProfile.Name);

        // Only the preference store is emptied, and the next Start hands it to the game. The
        // folder and the server keep what they have.
        _device.LoseSave();
        _device.Start();
        Assert.Equal("Mira", PlayerProfile.Name);
    }

    private void PlayOnBoth()
    {
        _device.Start();
        CloudDevice.World.Level = 5;
        Game.Run(seconds: 6);
        PlayElsewhere(level: 7);
        // The device needs a change of its own after the other one's push; this sets the two
        // copies against each other.
        CloudDevice.Purse.CurrentGem = 66;
        Game.Run(seconds: 12);
        Assert.True(IsAsked);
    }
}
