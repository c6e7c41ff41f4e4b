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
            Assert.Equal(Enumerable.Range(0, parts.Count), parts.Keys.Order());
            foreach (var (id, part) in parts)
            {
                var names = ConnectDB._LoadName[id];
                var skin = type switch { 1 => names.Hair, 2 => names.Body, 3 => names.Leg, _ => names.Accessory };
                Assert.True(skins.Contains(skin), $"There is no skin \"{skin}\".");
                Assert.NotNull(GameUtils.GetFashionIcon(id, type));
                Assert.Equal(part.State != 0, part.Price > 0);
            }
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
        Assert.Equal(["nurse-bare", "bakery-hair", "rescue-body", "uniform-shoes", "uniform-accessory", "tray-4"], nurse.Worn);
    }

    [Fact]
    public void A_part_without_a_drawing_is_not_worn()
    {
        using var game = HeadlessGame.Start();
        var nurse = new Figure("people", "grandpa");
        NurseFashions.UpdateCharacterSkin(nurse, head: 99, body: 2, shoes: 0, accessory: 0);
        Assert.Equal(["nurse-bare", "nurse"], nurse.Worn);
    }
}
