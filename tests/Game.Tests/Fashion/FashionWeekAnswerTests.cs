/*
 * Checks how the server's answer decides which fashion week runs. Begin starts the device at level
 * 30 with no popups open, and Hear puts a raw answer in the server's mouth and has DataFashionWeek
 * ask for it. Both let a second of game time pass before anything is compared. The outcome is read
 * from static members of DataFashionWeek, so the order of Begin and Hear decides what a test sees.
 */
using Lumaren.Game.Tests.Player.Sync;

namespace Lumaren.Game.Tests.Fashion;

/// <summary>What the server says of the fashion week, and what happens without its answer.</summary>
public sealed class FashionWeekAnswerTests : OnlineTests
{
    /// <summary>
    /// Spliced into the JSON as two fields, so that the dates cannot be what turns an answer down.
    /// </summary>
    private const string Always = "\"time_from\":\"2020/01/01 00:00:00\",\"time_to\":\"2099/01/01 00:00:00\"";

    [Fact]
    public void A_login_names_the_last_week_and_without_an_answer_it_goes_on_with_its_own_gifts()
    {
        Begin();
        // They begin on the tenth, at one o'clock.
        var begun = DateTime.UtcNow.AddHours(-13).AddDays(-9);
        // Thirteen hours and nine days back turn the 10th at 13:00 into the 1st at 00:00, so any
        // earlier moment still names the month before. On 15 June 2026 the id is 2026 * 100 + 6 =
        // 202606.
        Assert.Equal((begun.Year * 100 + begun.Month, true), (DataFashionWeek.Event.ID, DataFashionWeek.ShowFashinWeek));

        Hear($$"""{"id":7,"id_fsw":3,{{Always}}}""");
        _device.Server.Nonsense = null;
        // From here the question gets no answer, so week 7 and its table 3 can only come from what
        // was kept before the second start.
        _device.Server.LosesAnswerTo = "event_getall_config_fs";
        Begin();
        Assert.Equal((7, true, "FashionWeekReward3"), (DataFashionWeek.Event.ID, DataFashionWeek.CanShowButton(), TableFashionWeekReward.TABLE_NAME));
    }

    [Theory]
    [InlineData("""{"id":7,"id_fsw":-1,ALWAYS}""")]
    [InlineData("""{"id":7,"id_fsw":3,"version":"0.0.1",ALWAYS}""")]
    [InlineData("""{"id":7,"id_fsw":3,"time_from":"2098/01/01 00:00:00","time_to":"2099/01/01 00:00:00"}""")]
    [InlineData("[]")]
    public void Only_a_week_for_this_game_that_has_begun_is_taken_over(string data)
    {
        // Without a server the login names no week either, so the id is still 0 when the answer
        // arrives and any takeover would show.
        _device.Server.IsAway = true;
        Begin();
        _device.Server.IsAway = false;
        Hear(data.Replace("ALWAYS", Always, StringComparison.Ordinal));
        Assert.Equal((0, false), (DataFashionWeek.Event.ID, DataFashionWeek.ShowFashinWeek));
    }

    private void Hear(string data)
    {
        _device.Server.Nonsense = $$"""{"status":"0","data":{{data}},"msg":""}""";
        DataFashionWeek.GetDataFashionWeek();
        Game.Run(seconds: 1);
    }

    private void Begin()
    {
        _device.Start();
        DataManager.Instance.GetDataWorldmap(1).Level = 30;
        UIController.Instance.ClearAllPopWindows();
        Game.Run(seconds: 1);
    }
}
