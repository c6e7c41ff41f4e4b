namespace Lumaren.Game.Tests.Fashion;

public sealed class OutfitTests
{
    [Fact]
    public void Without_the_outfits_she_wears_her_uniform_and_the_choice_stays()
    {
        using var game = HeadlessGame.Start();
        var wardrobe = DataManager.GetDataModel().fashion;
        wardrobe.currentHead = 5;
        var nurse = new Figure("people", "grandpa");
        NurseFashions.LoadIndexSkin(nurse);
        Assert.True(nurse.Knows("clean"));
        Assert.Equal(5, wardrobe.currentHead);
    }

    [Fact]
    public void A_part_without_a_drawing_is_not_worn()
    {
        using var game = HeadlessGame.Start();
        var nurse = new Figure("people", "grandpa");
        NurseFashions.UpdateCharacterSkin(nurse, head: 99, body: 0, shoes: 0, accessory: 0);
        Assert.True(nurse.Knows("clean"));
    }
}
