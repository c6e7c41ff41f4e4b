/*
 * Checks how sicknesses, wishes, checkups and orders are dealt out for a level. The constructor
 * starts a game and then sets up twelve patients; tests add doctors or change settings before they
 * call Make or Fill, which read them. Drawing is repeated over many rounds, since a single one
 * might fit by luck.
 */
namespace Lumaren.Game.Tests.Patients;

public sealed class DeckTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public DeckTests()
    {
        (GameSetting.AllCus, GameSetting.Check, GameSetting.CusOrder) = (12, 0, [12, 0, 0]);
        GameSetting.ListCusWays = [2];
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(1, 1)]
    [InlineData(2, 4)]
    [InlineData(1, 2, 3)]
    [InlineData(1, 1, 2)]
    [InlineData(1, 2, 2, 3, 4, 5, 5)]
    public void Sicknesses_follow_the_doctors(params int[] doctors)
    {
        foreach (var speciality in doctors)
        {
            GameData.SetDataDoctor(speciality, gender: 0);
        }
        // The same deck is made again each round, so a list that kept its old entries would exceed
        // twelve.
        var deck = new PatientDeck();
        for (var rounds = 0; rounds < 20; rounds++)
        {
            deck.Make();
            Assert.Equal(12, deck.Lst_AllSick.Count);
            Assert.All(deck.Lst_AllSick, sickness => Assert.Contains(sickness, doctors));
            // A single speciality cannot be spread, and rows of three doctors are checked only for
            // number and kind.
            if (doctors.Distinct().Count() > 1 && doctors.Length != 3)
            {
                AssertSpread(deck.Lst_AllSick, doctors);
            }
        }
    }

    [Fact]
    public void Wishes_and_checkups_are_as_many_as_the_level_says()
    {
        GameData.SetDataDoctor(1, gender: 0);
        (GameSetting.Check, GameSetting.CusOrder) = (3, [5, 3, 2]);
        var deck = new PatientDeck();
        deck.Make();
        Assert.Equal(1, deck.Lst_AllNumCusOrder[0]);
        // CusOrder counts patients with one, two and three wishes; the remaining 12 - 5 - 3 - 2 =
        // 2 have none.
        Assert.Equal([2, 5, 3, 2], Enumerable.Range(0, 4).Select(wishes => deck.Lst_AllNumCusOrder.Count(count => count == wishes)));
        Assert.Equal((12, 3), (deck.Lst_ALLTypeCus.Count, deck.Lst_ALLTypeCus.Sum()));
        // More checkups than patients are a slip of the table, and must not hang the game.
        GameSetting.Check = 20;
        deck.Make();
        Assert.Equal(20, deck.Lst_ALLTypeCus.Count);
    }

    [Fact]
    public void Orders_come_in_the_numbers_of_the_level_and_in_turn()
    {
        (GameSetting.List_ID_Order, GameSetting.NumOrder) = ([1, 3, 200, 202, 300], [4, 1, 5]);
        var orders = new OrderPool();
        orders.Fill();
        for (var rounds = 0; rounds < 10; rounds++)
        {
            // Five draws make one full turn: four from 1 and 3, shared evenly, and one from the
            // two hundreds, which is 202. Sorting leaves the order within a turn open.
            int[] drawn = [.. Enumerable.Range(0, 5).Select(_ => orders.Draw()).Order()];
            Assert.Equal([1, 1, 3, 3, 202], drawn);
        }
        GameSetting.List_ID_Order = [];
        Assert.Equal(0, new OrderPool().Draw());
    }

    /// <summary>Nobody gets two in a row alone, nor two doctors three of four.</summary>
    private static void AssertSpread(List<int> sicknesses, int[] doctors)
    {
        for (var i = 1; i < sicknesses.Count; i++)
        {
            // Up to three patients before this one; near the start there are fewer, but at least
            // one.
            var before = sicknesses[Math.Max(0, i - 3)..i];
            var alone = doctors.Count(speciality => speciality == sicknesses[i]) == 1;
            // With doctors 1, 2 and 2, the row 1 1 fails at once, while 2 2 is allowed and 2 2 1 2
            // fails, as two of the three before are alike.
            Assert.False(alone ? before[^1] == sicknesses[i] : before.Count(one => one == sicknesses[i]) >= 2, string.Join(' ', sicknesses));
        }
    }
}
