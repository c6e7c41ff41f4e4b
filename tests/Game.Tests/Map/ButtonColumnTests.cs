namespace Lumaren.Game.Tests.Map;

public sealed class ButtonColumnTests
{
    [Fact]
    public void Arrows_lead_to_buttons_that_do_not_fit()
    {
        using var map = new MapFixture();
        // Nobody tells him of his first purchase any more.
        DataManager.GetDataModel().currency.TotalBuyIAP = 1;
        MapFixture.Buttons.ShowFeatures();
        map.Game.Run(seconds: 1);
        var column = MapFixture.Buttons.objBtnRight;
        var buttons = Enumerable.Range(1, 5).Select(static i => new MapButtonBase("offer" + i, "ui/gift", ButtonColour.Violet, static () => { })).ToList();
        Assert.False(column.Active);

        buttons.ForEach(button => column.SetActive(button, true));
        map.Game.Run(seconds: 0.1);
        Assert.Equal((false, true), Arrows());
        map.Game.Tap("Down");
        map.Game.Run(seconds: 0.5);
        Assert.Equal((true, true), Arrows());
        map.Game.Tap("Down");
        map.Game.Run(seconds: 0.5);
        Assert.Equal((true, false), Arrows());

        column.SetActive(buttons[0], false);
        column.SetActive(buttons[1], false);
        Assert.Equal((false, false), Arrows());

        (bool, bool) Arrows() => (column.Find("Up")!.Active, column.Find("Down")!.Active);
    }
}
