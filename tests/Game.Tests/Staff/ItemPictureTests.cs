/*
 * Checks that what the levels order can be shown, both as an item and as carried on the tray. For
 * each level the test loads the level's data, reads the order list this leaves in GameSetting,
 * drops the groups, and looks up two pictures for each order that remains.
 */
namespace Lumaren.Game.Tests.Staff;

public sealed class ItemPictureTests
{
    /// <summary>Two or three things at once, which are drawn one by one.</summary>
    private const int Groups = 200;

    [Theory]
    [InlineData(1, 1, 40)]
    [InlineData(2, 41, 100)]
    [InlineData(3, 101, 160)]
    public void Whatever_is_ordered_can_be_seen_also_on_the_tray(int hospital, int first, int last)
    {
        using var game = HeadlessGame.Start();
        GameSetting.IDHospital = hospital;
        ConnectDB.LoadOffers(hospital);
        for (var level = first; level <= last; level++)
        {
            ConnectDB.LoadInfoLevel(level);
            // Order 11 stands for 111 to 115; 7 and 10 are spread to 71 to 75 and 101 to 105 only
            // when they have no visit.
            foreach (var order in GameSetting.List_ID_Order.Where(static order => order < Groups).SelectMany(Becomes))
            {
                Assert.All([$"items/{order}", $"items/{order}-carried"], picture => Assert.True(
                    Orders.VisitOf(order) > 0 || LocalPictures.Find(picture) is not null, $"{picture} is not drawn for hospital {hospital}"));
            }
        }
    }

    /// <summary>Records and results belong to a sickness.</summary>
    private static IEnumerable<int> Becomes(int order) => order switch
    {
        7 when Orders.VisitOf(7) == 0 => Enumerable.Range(71, 5),
        10 when Orders.VisitOf(10) == 0 => Enumerable.Range(101, 5),
        11 => Enumerable.Range(111, 5),
        _ => [order],
    };
}
