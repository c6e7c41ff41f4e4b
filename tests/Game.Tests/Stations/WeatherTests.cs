/*
 * Checks the snow that sets in by the clock and stays until the stove is seen to. Snowy gives the
 * level two times, the wait for the first snow and the wait for the next, and Heater.isWeather
 * tells whether it snows. Snow ends by a visit of the nurse or, with the upgrade, by itself, and
 * countStopWeather counts both.
 */
using Lumaren.Game.Tests.Patients;
using Lumaren.Game.Tests.Staff;

namespace Lumaren.Game.Tests.Stations;

public sealed class WeatherTests
{
    private const int Stove = 14;

    private static DevicesHarmonic Heater => DevicesController.Instance.Get<DevicesHarmonic>(Stove)!;

    // The first time, and then as often as the second number says; without a first number that holds from the beginning.
    [Theory]
    [InlineData(25, 12, 25)]
    [InlineData(0, 12, 12)]
    public void Snow_stays_until_the_nurse_sees_to_the_stove_and_comes_again(int first, int again, int expected)
    {
        using var ward = Snowy(first, again);
        // Just before the time it must still be clear. With 0 as first number the second applies
        // at once, so 0 and 12 give snow at 12.
        ward.Run(expected - 0.2);
        Assert.False(Heater.isWeather);
        ward.Run(8);
        Assert.True(Heater.isWeather);
        Assert.True(ward.Visit(Stove));
        Assert.Equal((false, 1), (Heater.isWeather, GameSetting.countStopWeather));
        // Without snow there is nothing to do at the stove: the visit is refused and the count
        // stays at 1.
        Assert.False(ward.Visit(Stove));
        Assert.Equal(1, GameSetting.countStopWeather);
        ward.RunUntil(static () => Heater.isWeather);
    }

    [Fact]
    public void An_upgraded_stove_lights_itself()
    {
        using var ward = Snowy(5, 60, static () => GameData.SetDeviceAuto(2, 1));
        ward.RunUntil(static () => Heater.isWeather);
        ward.Run(1.8);
        Assert.True(Heater.isWeather);
        // 1.8 + 0.4 = 2.2 seconds, so the stove lights itself about two seconds after the snow
        // begins.
        ward.Run(0.4);
        Assert.Equal((false, 1), (Heater.isWeather, GameSetting.countStopWeather));
    }

    /// <summary>
    /// Level 19 has times but no stove yet; level 20 has the stove, but two zeros for times.
    /// </summary>
    [Theory]
    [InlineData(19, 5, 5)]
    [InlineData(20, 0, 0)]
    public void Before_there_is_a_stove_and_where_the_level_has_none_it_never_snows(int level, int first, int again)
    {
        using var ward = Snowy(first, again, level: level);
        ward.Run(20);
        Assert.False(Heater.isWeather);
    }

    private static Ward Snowy(int first, int again, Action? change = null, int level = 20) => new(level, () =>
    {
        // Keeps patients away for longer than any of these tests runs, so the nurse is free for
        // the stove.
        GameSetting.TimeFirstCus = 1000;
        GameSetting.Weather = [first, again];
        change?.Invoke();
    });
}
