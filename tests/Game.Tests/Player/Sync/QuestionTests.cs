/*
 * Opens the question directly on a running map, with made-up progress and callbacks instead of a
 * server. One test puts it between a gift and the popup that follows, and checks that this popup
 * waits. The other compares pairs of levels, and checks when a button answers at once and when it
 * makes the player wait. In ShowInfo the first callback and data belong to KeepServer, the second
 * pair to KeepLocal.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Player.Sync;

/// <summary>Whose progress counts, asked while the map shows what is new by itself.</summary>
public sealed class QuestionTests
{
    private const string Question = "Prefabs/UI/Social/UIConfirmLogin";
    private const string Calendar = "Prefabs/UI/Map/UIDailyBonus";

    [Fact]
    public void What_follows_a_gift_waits_for_the_answer()
    {
        using var map = new MapFixture(level: 16, hasGifts: true);
        map.Game.Run(MapFixture.Curtain);
        Assert.True(UIController.Instance.IsActivePopup(Calendar));

        // The calendar closes by itself when its gift has landed.
        map.Game.Press(Key.Back);
        var isAnswered = false;
        UIController.Instance.Open<ConfirmLogin>(Question, popup => popup.ShowInfo(static () => { }, new(), () => isAnswered = true, new(), static () => { }));
        map.Game.Run(seconds: 8);
        // Eight seconds are given for the next popup to push in, and the question must still be
        // alone.
        Assert.Equal(["ConfirmLogin"], Open);
        map.Game.Tap("KeepLocal");
        map.Game.Run(seconds: 1);
        Assert.True(isAnswered);
        // Once the answer is given, the popup that was held back comes within a second.
        Assert.Equal(["DailyRewardController"], Open);
    }

    /// <summary>
    /// The first number is the level that is kept, the second the one given up. Giving up 40 for 20
    /// or 7 for 2 has to wait; giving up 14 for 12, or 2 for 40, does not.
    /// </summary>
    [Theory]
    [InlineData(20, 40, false)]
    [InlineData(2, 7, false)]
    [InlineData(12, 14, true)]
    [InlineData(40, 2, true)]
    public void Nobody_gives_up_a_much_bigger_hospital_in_haste(int level, int otherLevel, bool isAtOnce)
    {
        using var map = new MapFixture(level: 16);
        map.Game.Run(MapFixture.Curtain);
        StorageData kept = new() { levelId = level, NewestHos = 1 };
        StorageData lost = new() { levelId = otherLevel, NewestHos = 1 };
        // The rule must hold for either button, so the two sides change places and the tapped one
        // always gives up the same progress.
        foreach (var button in (ReadOnlySpan<string>)["KeepLocal", "KeepServer"])
        {
            var isKept = false;
            Action keep = () => isKept = true;
            UIController.Instance.Open<ConfirmLogin>(Question, popup =>
            {
                if (button == "KeepLocal")
                {
                    popup.ShowInfo(static () => { }, lost, keep, kept, static () => { });
                }
                else
                {
                    popup.ShowInfo(keep, kept, static () => { }, lost, static () => { });
                }
            });
            map.Game.Run(seconds: 5);
            if (!isAtOnce)
            {
                // After five seconds the button still takes no tap, and Tap reports that by
                // throwing.
                Assert.Throws<InvalidOperationException>(() => map.Game.Tap(button));
                // Whoever clicks on and on clicks in the very moment in which it answers again.
                while (Record.Exception(() => map.Game.Tap(button)) is not null)
                {
                    // Short steps let the first tap that gets through come at most about 0.1 s
                    // after the button wakes.
                    map.Game.Run(seconds: 0.1);
                }
                map.Game.Run(seconds: 1);
                // That first tap is accepted but must not count; only the deliberate one a second
                // later does.
                Assert.False(isKept);
            }
            map.Game.Tap(button);
            map.Game.Run(seconds: 1);
            Assert.True(isKept);
        }
    }

    private static IEnumerable<string> Open => UIController.Instance.OpenPopups.Select(static popup => popup.Name);
}
