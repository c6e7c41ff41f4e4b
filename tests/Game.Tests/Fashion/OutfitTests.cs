/*
 * Checks that the outfit tables, the drawings and the code that dresses a figure fit together. The
 * tables are read through ConnectDB, once a HeadlessGame has started. The dressing tests call
 * NurseFashions on a Figure and compare its Worn list, whose order counts too: the bare figure
 * first, then hair, body, shoes, accessory and tray.
 */
namespace Lumaren.Game.Tests.Fashion;

public sealed class OutfitTests
{
    [Fact]
    public void Every_part_of_every_outfit_has_its_drawing_and_its_icon()
    {
        using var game = HeadlessGame.Start();
        var skins = new Figure("people").Model.SkinNames.ToHashSet();
        for (var type = 1; type <= 4; type++)
        {
            var parts = ConnectDB.GetTableFashion(type)!;
            // The ids run from 0 without a gap, and the same id finds the names of the skins
            // below.
            Assert.Equal(Enumerable.Range(0, parts.Count), parts.Keys.Order());
            foreach (var (id, part) in parts)
            {
                var names = ConnectDB._LoadName[id];
                // Types 1 to 4 are hair, body, shoes and accessory, each with its own name under
                // the same id.
                var skin = type switch { 1 => names.Hair, 2 => names.Body, 3 => names.Leg, _ => names.Accessory };
                Assert.True(skins.Contains(skin), $"There is no skin \"{skin}\".");
                Assert.NotNull(GameUtils.GetFashionIcon(id, type));
                // Only parts of state 0 are free. Those that events give need a price as well,
                // because they can be bought later.
                Assert.Equal(part.State != 0, part.Price > 0);
            }
        }
    }

    /// <summary>The wardrobe compares their numbers to find out what is over and what is still to come.</summary>
    [Fact]
    public void Each_month_has_one_outfit_with_the_same_number_in_all_tables()
    {
        using var game = HeadlessGame.Start();
        // States above 1 are the parts of the season and of the week. Sorting them by id lets the
        // next check prove that the months rise along with the ids.
        var months = Enumerable.Range(1, 4).Select(static type => ConnectDB.GetTableFashion(type)!.Values.Where(static part => part.State > 1).OrderBy(static part => part.ID).ToArray()).ToArray();
        foreach (var parts in months)
        {
            Assert.Equal(Enumerable.Range(1, 12), parts.Select(static part => part.MonthSSP));
            Assert.All(parts, static part => Assert.Equal((part.ID, part.ID, part.MonthSSP), (part.IDSeasonPass, part.IDEvent, part.MonthEvent)));
            // The numbers must agree across the four tables as well, so that one id names a whole
            // outfit.
            Assert.Equal(months[0].Select(static part => part.ID), parts.Select(static part => part.ID));
        }
    }

    [Fact]
    public void Parts_of_different_outfits_are_worn_together()
    {
        using var game = HeadlessGame.Start();
        var wardrobe = DataManager.GetDataModel().fashion;
        (wardrobe.currentHead, wardrobe.currentBody) = (2, 5);
        var nurse = new Figure("people", "grandpa");
        NurseFashions.LoadIndexSkin(nurse, tray: 4);
        // Only hair 2 and body 5 were chosen, so shoes and accessory stay those of the uniform,
        // which is number 0.
        Assert.Equal(["nurse-bare", "bakery-hair", "rescue-body", "uniform-shoes", "uniform-accessory", "tray-4"], nurse.Worn);
    }

    [Fact]
    public void An_outfit_of_a_product_is_worn_whole_and_an_unknown_one_changes_nothing()
    {
        using var game = HeadlessGame.Start();
        var nurse = new Figure("people", "grandpa");
        NurseFashions.LoadSetSkin(nurse, IDSet: 1);
        string[] slopes = ["nurse-bare", "slopes-hair", "slopes-body", "slopes-shoes", "slopes-accessory"];
        Assert.Equal(slopes, nurse.Worn);
        NurseFashions.LoadSetSkin(nurse, IDSet: 99);
        // Set 99 does not exist, and the figure keeps all it wore instead of being left bare.
        Assert.Equal(slopes, nurse.Worn);
    }

    [Fact]
    public void A_part_without_a_drawing_is_not_worn()
    {
        using var game = HeadlessGame.Start();
        var nurse = new Figure("people", "grandpa");
        NurseFashions.UpdateCharacterSkin(nurse, head: 99, body: 2, shoes: 0, accessory: 0);
        // Hair 99 has no drawing, and with it the other parts are left out too, even body 2: the
        // figure wears the plain "nurse" skin.
        Assert.Equal(["nurse-bare", "nurse"], nurse.Worn);
    }
}
