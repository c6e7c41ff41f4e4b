namespace Lumaren.Game.Tests.Staff;

public sealed class ItemPictureTests
{
    /// <summary>Two or three things at once, which are drawn one by one.</summary>
    private const int Groups = 200;

    /// <summary>For these the patient goes to a machine.</summary>
    private static readonly int[] s_visits = [2, 7, 10];

    [Fact]
    public void Whatever_is_ordered_can_be_seen_also_on_the_tray()
    {
        using var game = HeadlessGame.Start();
        for (var level = 1; level <= 40; level++)
        {
            ConnectDB.LoadInfoLevel(level);
            foreach (var order in GameSetting.List_ID_Order.Where(static order => order < Groups))
            {
                Assert.NotNull(Pictures.Find($"items/{order}"));
                Assert.Equal(!s_visits.Contains(order), Pictures.Find($"items/{order}-carried") is not null);
            }
        }
    }
}
