/*
 * Wins levels around the one that unlocks signing in and asks when the invitation may show by
 * itself. Win puts the world map at a level and then counts that many wins there, so the level
 * stays the same while the count grows.
 */
namespace Lumaren.Game.Tests.Player;

/// <summary>When players are invited to sign in by a name.</summary>
public sealed class InvitationTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public InvitationTests() => (DataLoginUtils.SyncLoginType, GameSetting.Open_Facebook) = (0, 1);

    private static TableLevelUnlockFeature Levels => GameConfigManager.Instance.tableLevelUnlockFeature;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whoever_missed_the_first_invitation_is_invited_some_levels_later_and_then_again()
    {
        // A win at the unlocking level itself is not counted; counting starts one level above it.
        Win(Levels.Level_unlock_Facebook, levels: 1);
        Assert.Equal(0, APIServerManager.CountLevelShowFaceBook);
        for (var times = 0; times < 2; times++)
        {
            // One win short of the number keeps the invitation back, and the next lets it through.
            // The second round needs the full number again, so the count has started over.
            Win(Levels.Level_unlock_Facebook + 1, Levels.Num_Level_show_Fb - 1);
            Assert.False(LoginFBController.CanAutoShowPopup());
            Win(Levels.Level_unlock_Facebook + 1, levels: 1);
            Assert.True(LoginFBController.CanAutoShowPopup());
        }
        // Once signed in, even enough wins neither count nor invite.
        DataLoginUtils.SyncLoginType = 1;
        Win(Levels.Level_unlock_Facebook + 1, Levels.Num_Level_show_Fb);
        Assert.Equal((0, false), (APIServerManager.CountLevelShowFaceBook, LoginFBController.CanAutoShowPopup()));
    }

    private static void Win(int level, int levels)
    {
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        for (; levels > 0; levels--)
        {
            LoginFBController.CountLevel();
        }
    }
}
