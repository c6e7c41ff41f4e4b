/*
 * Runs the flying icons and the counting number in small steps of time, and checks where things
 * are and when the caller hears of it. Called only counts, so a test can tell a missing call from
 * a double one. Effects are started through EffectController or UIUtils and move only while the
 * game runs, so the seconds given to Run decide what has happened at each check.
 */
namespace Lumaren.Game.Tests.Screens;

public sealed class EffectTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private int _calls;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_thing_flies_in_a_bow_to_the_left_and_is_gone_when_it_arrives()
    {
        var thing = World.Place(new SceneObject("Pill"));
        EffectController.Instance.FlyObject(thing, new(1, 0), duration: 0.5f, delay: 0.2f, Called);
        // Just short of the delay of 0.2 s, so nothing may have moved.
        _game.Run(0.19);
        Assert.Equal(Vector2.Zero, thing.Position);
        var highest = 0f;
        for (var i = 0; i < 36; i++)
        {
            _game.Run(1 / 60.0);
            highest = Math.Max(highest, thing.Position.Y);
        }
        // Start and end both lie at height 0, so the height comes from the bow alone. The 36
        // frames last 0.6 s and reach 0.79 s in all, and the call has not come yet.
        Assert.Equal(0.134f, highest, 0.001f);
        Assert.Equal(0, _calls);
        _game.Run(0.1);
        Assert.Equal((1, false), (_calls, thing.Exists()));
    }

    [Fact]
    public void Of_several_copies_the_first_to_arrive_calls_and_one_that_is_taken_away_does_not()
    {
        EffectController.Instance.MoveObject(static () => new Icon("ui/gem"), default, new(2, 2), number: 3, duration: 0.3f, delay: 0, Called);
        Assert.Equal(3, Flying().Count);
        // One of three is taken away; the two left must still bring one call and not two.
        Flying()[0].Destroy();
        _game.Run(1);
        Assert.Equal(1, _calls);
        Assert.Empty(Flying());

        EffectController.Instance.MoveObjectFly(static () => new Icon("ui/gem"), default, new(2, 2), duration: 0.3f, delay: 0, Called);
        // Here the only icon is taken away, nothing arrives, and the count stays at 1.
        Flying()[0].Destroy();
        _game.Run(1);
        Assert.Equal(1, _calls);
    }

    [Fact]
    public void A_time_without_losing_lives_begins_when_its_icon_has_landed()
    {
        // The 120 seconds are earned but wait in TimeSecondsInfinityBackup, so none is used up
        // while the icon is on its way.
        GameUtils.SaveGameRewardType(REWARD_TYPE.INFINITY_HEART, 120, "Test", TYPE_ECONOMY.EARN, "", raiseEvents: false);
        EffectController.Instance.CollectRewards(REWARD_TYPE.INFINITY_HEART, default, Called);
        _game.Run(1.5);
        Assert.Equal((0, 120), (HeartController.GetTotalTimeRemainInfinity(), HeartController.TimeSecondsInfinityBackup));
        _game.Run(0.5);
        // The icon lands between 1.5 and 2 s and the time moves over from the backup. The caller
        // is called only after that, by 2.5 s.
        Assert.Equal((true, 0, 0), (HeartController.CheckHasTimeInfinity(), HeartController.TimeSecondsInfinityBackup, _calls));
        _game.Run(0.5);
        Assert.Equal(1, _calls);
    }

    [Fact]
    public void A_number_runs_exactly_to_its_end_however_large_it_is()
    {
        var label = new Label("0");
        World.Place(new ScreenCanvas("Screen") { new Box("Coins") { label } });
        UIUtils.OnPlayCountAnimation(label, 1, 1_999_999_999, 0.5f, before: "x", callBack: Called);
        _game.Run(0.25);
        // The first character is the "x" put before the number. The range is wide, as only a value
        // well under way matters at half time.
        Assert.InRange(int.Parse(label.Text.AsSpan(1), System.Globalization.CultureInfo.InvariantCulture), 500_000_000, 1_900_000_000);
        _game.Run(0.3);
        // A float would round 1,999,999,999 to 2,000,000,000, so the last step has to show the
        // exact number.
        Assert.Equal(("x1999999999", 1), (label.Text, _calls));
    }

    /// <summary>
    /// Builds a new list at each call and leaves out destroyed icons, so it must be asked again
    /// after a Destroy.
    /// </summary>
    private static List<SceneObject> Flying() => [.. World.Current.Roots.Where(static root => root.Name == "Flying" && root.Exists())];

    private void Called() => _calls++;
}
