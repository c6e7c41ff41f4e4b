/*
 * Feeds the game different answers about the season and checks which one it shows. Begin starts
 * the device and gives the answer a second to arrive; a test sets the server up beforehand, as
 * away, as losing an answer or with a text of its own to send. GetDataSSP asks again without a new
 * start. An ID of 0 means that no season has been taken over.
 */
using Lumaren.Game.Tests.Player.Sync;

namespace Lumaren.Game.Tests.SeasonPass;

/// <summary>What the server says of the season, and what happens without its answer.</summary>
public sealed class SeasonAnswerTests : OnlineTests
{
    private const string Question = "event_getall_config_ssp";

    /// <summary>
    /// The month changes 13 hours after midnight UTC: at 12:00 on 1 March it is still 2, at 13:00
    /// it is 3.
    /// </summary>
    private static int ThisMonth => DateTime.UtcNow.AddHours(-13).Month;

    [Fact]
    public void A_login_brings_the_season_of_the_month()
    {
        Begin();
        Assert.Equal((true, ThisMonth, 9 + ThisMonth), (SeasonPassManager.CanShowButton(), SeasonPassManager.IDBundle, SeasonPassManager.IDFashion));
        // At most 31 days of 86400 seconds, and at least one second, so the season is still
        // running.
        Assert.InRange(SeasonPassManager.Event.SecondsLeft, 1, 31 * 86400);
    }

    [Fact]
    public void Before_the_first_answer_there_is_none_and_without_another_one_it_goes_on()
    {
        _device.Server.IsAway = true;
        Begin();
        Assert.False(SeasonPassManager.CanShowButton());

        _device.Server.IsAway = false;
        Begin();
        // Only the answer about the season is lost here, while the server can be reached. The
        // season from the earlier start has to last through this and through a server that is
        // away.
        _device.Server.LosesAnswerTo = Question;
        Begin();
        Assert.True(SeasonPassManager.CanShowButton());
        _device.Server.IsAway = true;
        _device.Date = static () => DateTimeOffset.UtcNow;
        Begin();
        Assert.True(SeasonPassManager.CanShowButton());
    }

    /// <summary>
    /// A version list that names this game rules the season out, but only if its entries are parted
    /// by a comma and a space. Without the space the name is not recognised and season 7 is taken.
    /// An id_ssp of -1, a start in 2098, missing times and data of another shape all leave 0.
    /// </summary>
    [Theory]
    [InlineData("""{"id":7,"id_ssp":2,"id_bundle":3,"time_from":"2020/01/01 00:00:00","time_to":"2099/01/01 00:00:00","version":""}""", 7)]
    [InlineData("""{"id":7,"id_ssp":-1,"id_bundle":3,"time_from":"2020/01/01 00:00:00","time_to":"2099/01/01 00:00:00","version":""}""", 0)]
    [InlineData("""{"id":7,"id_ssp":2,"id_bundle":3,"time_from":"2020/01/01 00:00:00","time_to":"2099/01/01 00:00:00","version":"0.0.1, VERSION"}""", 0)]
    [InlineData("""{"id":7,"id_ssp":2,"id_bundle":3,"time_from":"2020/01/01 00:00:00","time_to":"2099/01/01 00:00:00","version":"0.0.1,VERSION"}""", 7)]
    [InlineData("""{"id":7,"id_ssp":2,"id_bundle":3,"time_from":"2098/01/01 00:00:00","time_to":"2099/01/01 00:00:00","version":""}""", 0)]
    [InlineData("""{"id":7,"id_ssp":2,"time_from":null}""", 0)]
    [InlineData("[]", 0)]
    public void Only_a_season_for_this_game_that_has_begun_is_taken_over(string data, int id)
    {
        // Starts without the server, so that no season of the month is there to hide a refused
        // one.
        _device.Server.IsAway = true;
        Begin();
        _device.Server.IsAway = false;
        // Two dollar signs keep the single braces of the JSON as text, and only double ones insert
        // a value.
        _device.Server.Nonsense = $$"""{"status":"0","data":{{data.Replace("VERSION", GameVersion.Text, StringComparison.Ordinal)}},"msg":""}""";
        SeasonPassManager.GetDataSSP();
        Game.Run(seconds: 1);
        Assert.Equal((id, id != 0), (SeasonPassManager.ID, SeasonPassManager.ShowSeasonPass));
    }

    [Fact]
    public void Another_season_waits_until_the_player_has_closed_the_old_one()
    {
        Begin();
        UIController.Instance.InitUISeasonPass();
        Game.Run(seconds: 1);
        var old = SeasonPassManager.ID;
        // This answer has no version at all, and its season is still accepted.
        _device.Server.Nonsense = """{"status":"0","data":{"id":7,"id_ssp":2,"id_bundle":3,"time_from":"2020/01/01 00:00:00","time_to":"2099/01/01 00:00:00"}}""";
        SeasonPassManager.GetDataSSP();
        Game.Run(seconds: 2);
        Assert.Equal(old, SeasonPassManager.ID);
        UIController.Instance.ClearAllPopWindows();
        // The waiting season moves in by itself, without another question to the server.
        Game.Run(seconds: 1);
        Assert.Equal(7, SeasonPassManager.ID);
    }

    private void Begin()
    {
        _device.Start();
        // Raises the level to 20 but never lowers it, as one test calls this several times.
        DataManager.Instance.GetDataWorldmap(1).Level = Math.Max(20, DataManager.Instance.GetDataWorldmap(1).Level);
        UIController.Instance.ClearAllPopWindows();
        Game.Run(seconds: 1);
    }
}
