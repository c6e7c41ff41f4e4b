/*
 * Opens the two events on a running map and reads their state back from the game's static
 * controllers and data model. The train is tried by tapping and buying its chests, and by handing
 * a server answer to its parser; the pharmacy only by its parser. xUnit builds a new instance for
 * each test, so the constructor's map fixture is fresh each time and goes with Dispose.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Events;

/// <summary>Events that are built but do not run yet: the treasure train and the pharmacy.</summary>
public sealed class ClosedEventTests : IDisposable
{
    private readonly MapFixture _map = new(level: 30, isRevealed: true);

    public ClosedEventTests()
    {
        // Popups are cleared only after a second of play, so that what has opened by then does not
        // lie over the screen a test opens.
        _map.Game.Run(seconds: 1);
        UIController.Instance.ClearAllPopWindows();
    }

    private static List<ItemEndlessData> Chests => GameConfigManager.Instance.tableEndless.Item;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void The_train_has_one_chest_of_each_of_the_first_groups_and_all_others()
    {
        Assert.Equal([1, 2, 3, 4, 5, 6], Chests.Select(static chest => chest.IDTask));
        Assert.Equal([true, false, false, false, false, false], Chests.Select(static chest => chest.IsOpen));
        Assert.Equal(["", "", "lumaren.treasure1", "", "lumaren.treasure2", ""], Chests.Select(static chest => chest.Product?.Bundle ?? ""));
    }

    [Fact]
    public void Its_first_chest_pays_each_time_and_the_others_say_that_they_wait()
    {
        // ListID and Num belong together by position: 100 coins and 3 gems. The test counts only
        // the gems, so one payment is a rise of 3.
        Chests[0] = new() { ID = 1, IDTask = 1, ListID = [(int)REWARD_TYPE.COIN, (int)REWARD_TYPE.GEM], Num = [100, 3] };
        UIController.Instance.InitUIEventEndless();
        _map.Game.Run(seconds: 3);
        var gems = DataManager.GetDataModel().currency.CurrentGem;
        // The same button is tapped twice, and the gems must stand 3 and then 6 above the start.
        for (var time = 1; time <= 2; time++)
        {
            _map.Game.Tap("Take1");
            _map.Game.Run(seconds: 6);
            Assert.Equal(gems + 3 * time, DataManager.GetDataModel().currency.CurrentGem);
        }
        _map.Game.Tap("Take2");
        _map.Game.Run(seconds: 1);
        Assert.True(EventEndLessController.Instance!.IsHinting);
        // The hint has gone after four more seconds, and the gems are still 6 above the start, so
        // the second chest paid nothing.
        _map.Game.Run(seconds: 4);
        Assert.Equal((false, gems + 6), (EventEndLessController.Instance!.IsHinting, DataManager.GetDataModel().currency.CurrentGem));
    }

    [Fact]
    public void A_chest_with_a_price_is_sold_like_any_other_pack()
    {
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        Assert.Equal(10, VillageBank.Purse);
        DataManager.GetDataModel().common.SetInt("PlayMoney", 100);
        UIController.Instance.InitUIEventEndless();
        _map.Game.Run(seconds: 3);
        // Index 2 is the third chest, the first in the table with a product. The purse ends at 80
        // of the 100 set above, so the pack costs 20.
        EventEndLessController.Instance!.lstItem[2].ClickBuy();
        _map.Game.Run(seconds: 1);
        _map.Game.Tap("Pay/Buy");
        _map.Game.Run(seconds: 1);
        Assert.Equal((80, 1), (VillageBank.Purse, DataManager.GetDataModel().currency.TotalBuyIAP));
        Assert.True(MapFixture.IsOpen("Map/UIIAPReward"));
    }

    /// <summary>
    /// The id counts only in the last case. An empty object, an id that is no number and a status
    /// of 0 all leave it at 0, without an exception.
    /// </summary>
    [Theory]
    [InlineData("{}", 0)]
    [InlineData("""{"id":"seven"}""", 0)]
    [InlineData("""{"id":7,"status":0}""", 0)]
    [InlineData("""{"id":7,"status":1,"time_to":"2030/01/05 13:00:00"}""", 7)]
    public void An_answer_about_the_train_names_it_and_still_no_train_comes(string answer, int id)
    {
        new APIGetDataEventEndless().Parse($$"""{ "status": "0", "data": {{answer}} }""");
        Assert.Equal((id, false), (GameSetting.OPEN_EVENT_Endless, EventEndLessController.CanAutoShow()));
    }

    /// <summary>
    /// Here the data is a string that itself holds JSON, while the train gets a plain object. An
    /// empty or unreadable inner object must end as null and not throw.
    /// </summary>
    [Theory]
    [InlineData("""{"status":"0","data":"{}"}""", null)]
    [InlineData("""{"status":"0","data":"{\"id\":\"seven\"}"}""", null)]
    [InlineData("""{"status":"0","data":"{\"id\":7,\"status\":1,\"time_to\":\"2030/01/05 13:00:00\"}"}""", 7)]
    public void An_answer_about_the_pharmacy_is_read_if_there_is_one(string answer, int? id)
    {
        var result = (APIGetInforPharmacy)new APIGetInforPharmacy().Parse(answer);
        Assert.Equal(id, result.eventPhamaInfor?.id);
    }
}
