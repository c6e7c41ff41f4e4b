/*
 * Pins down the exact texts that the game's helpers make from rewards, durations, past times,
 * versions, screen chains and player names. Each case goes straight to a static helper and
 * compares its result, with a headless game started before it and disposed after it. The rows sit
 * mostly at the borders where the wording changes, so a new rule should bring a row for each side
 * of its border.
 */
namespace Lumaren.Game.Tests.Framework;

public sealed class TextTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Timed rewards are given in seconds and shown in minutes below an hour, rounded down: 59
    /// gives 0m. From an hour on they are hours with a decimal, 4320 / 3600 = 1.2. Boosts and keys
    /// are counted with an x, coins are a bare number, and an avatar or body shows nothing.
    /// </summary>
    [Theory]
    [InlineData(REWARD_TYPE.INFINITY_HEART, 59, "0m")]
    [InlineData(REWARD_TYPE.INFINITY_HEART, 1800, "30m")]
    [InlineData(REWARD_TYPE.ROCKET_INFI, 3600, "1h")]
    [InlineData(REWARD_TYPE.NOADS_INF, 5400, "1.5h")]
    [InlineData(REWARD_TYPE.NOADS_INF, 4320, "1.2h")]
    [InlineData(REWARD_TYPE.ROCKET, 3, "x3")]
    [InlineData(REWARD_TYPE.KEY, 2, "x2")]
    [InlineData(REWARD_TYPE.COIN, 250, "250")]
    [InlineData(REWARD_TYPE.AVATAR, 12, "")]
    [InlineData(REWARD_TYPE.BODY, 21, "")]
    public void A_reward_tells_its_amount(REWARD_TYPE type, int quantity, string text) =>
        Assert.Equal(text, GameUtils.GetRewardQuantityFormat(type, quantity));

    /// <summary>
    /// The largest unit in the format takes up everything above it: 90061 seconds are 25 hours
    /// without %dd, but 1 day and 1 hour with it. A single %h is not padded.
    /// </summary>
    [Theory]
    [InlineData("%mm:%ss", 59, "00:59")]
    [InlineData("%mm:%ss", 5400, "90:00")]
    [InlineData("%hh:%mm:%ss", 3725, "01:02:05")]
    [InlineData("%hh:%mm", 90061, "25:01")]
    [InlineData("%dd %hh", 90061, "01 01")]
    [InlineData("%dd %h", 864000, "10 0")]
    public void A_duration_fills_its_format(string format, int seconds, string text) =>
        Assert.Equal(text, GameUtils.GetTimeString(format, seconds));

    /// <summary>
    /// The map form changes to days only above 86400 seconds. Smaller units are cut off, not
    /// rounded: 200000 seconds are 2 days and 7.55 hours, shown as 7h.
    /// </summary>
    [Theory]
    [InlineData(0, "", "")]
    [InlineData(59, "00:00:59", "59s")]
    [InlineData(2700, "00:45:00", "45m")]
    [InlineData(7200, "02:00:00", "2h 0m")]
    [InlineData(7500, "02:05:00", "2h 5m")]
    [InlineData(86400, "24:00:00", "1d 0m")]
    [InlineData(90000, "1d 1h", "1d 1h")]
    [InlineData(200000, "2d 7h", "2d 7h")]
    public void Countdowns_are_short(int seconds, string map, string shortest)
    {
        Assert.Equal(map, GameUtils.GetTimeStringUIMap(seconds));
        Assert.Equal(shortest, GameUtils.GetShortTimeString(seconds));
    }

    /// <summary>
    /// The seconds are taken off the server time, so -10 is a moment in the future, which still
    /// reads as one second ago.
    /// </summary>
    [Theory]
    [InlineData(-10, "1 seconds ago")]
    [InlineData(90, "a minute ago")]
    [InlineData(3 * 3600, "3 hours ago")]
    [InlineData(36 * 3600, "yesterday")]
    [InlineData(45 * 86400, "a month ago")]
    [InlineData(70 * 86400, "2 months ago")]
    [InlineData(800 * 86400, "2 years ago")]
    public void The_past_is_told_in_words(int seconds, string text) =>
        Assert.Equal(text, GameUtils.TimeAgo2(TimeUtils.StableServerTime.AddSeconds(-seconds)));

    /// <summary>
    /// Parts compare as numbers, so 1.10 is later than 1.9. When one version runs out of parts
    /// first, it is the older.
    /// </summary>
    [Theory]
    [InlineData("1.7.9", "1.8", true)]
    [InlineData("1.8", "1.8.0", true)]
    [InlineData("1.8.0", "1.8", false)]
    [InlineData("2.0", "1.9", false)]
    [InlineData("1.9", "1.10", true)]
    [InlineData("1.8", "1.8", false)]
    public void Versions_are_compared_part_by_part(string older, string newer, bool isLater) =>
        Assert.Equal(isLater, GameConstan.CompareString(older, newer));

    /// <summary>
    /// The last argument is the step to add, counted from 1. A step is refused with an empty string
    /// when the one before it is missing, and the check passes only for the full chain.
    /// </summary>
    [Fact]
    public void A_chain_of_screens_only_grows_in_its_order()
    {
        string[] chain = ["A", "B", "C"];
        Assert.Equal("A", GameUtils.AddStepAutoShowPopup(chain, "", 1));
        Assert.Equal("A>B", GameUtils.AddStepAutoShowPopup(chain, "A", 2));
        Assert.Equal("", GameUtils.AddStepAutoShowPopup(chain, "", 2));
        Assert.Equal("", GameUtils.AddStepAutoShowPopup(chain, "A", 3));
        Assert.True(GameUtils.CheckStepAutoShowPopup(chain, "A>B>C"));
        Assert.False(GameUtils.CheckStepAutoShowPopup(chain, "A>B"));
    }

    /// <summary>
    /// The keycap is a 7 followed by a combining sign: the sign goes and the digit stays.
    /// </summary>
    [Fact]
    public void Names_lose_their_pictures_and_keep_their_letters() =>
        Assert.Equal("Mira 7 雪", GameUtils.RemoveEmoji("Mira🌟 7⃣ 雪"));
}
