/*
 * Tests the tweens that MoveTo, ScaleTo, Count and their kin start, by stepping a world through
 * chosen lengths of time. A test starts tweens on _box, which the constructor has placed, lets
 * Pass run the frames and compares values in between and at the end. No real clock is involved, so
 * the expected numbers follow from the times alone. Callbacks report to _calls, which also shows
 * their order. Lamp gives the box a component with a colour and a late frame to watch.
 */
namespace Lumaren.Engine.Tests;

public sealed class TweenTests : EngineTests
{
    private readonly SceneObject _box = new("box") { new Lamp() };
    private readonly List<string> _calls = [];

    public TweenTests() => World.Place(_box);

    [Theory]
    [InlineData(Ease.Linear, 0.25f, 0.75f)]
    [InlineData(Ease.InSine, 0.0761f, 0.6173f)]
    [InlineData(Ease.OutSine, 0.3827f, 0.9239f)]
    [InlineData(Ease.InOutSine, 0.1464f, 0.8536f)]
    [InlineData(Ease.InQuad, 0.0625f, 0.5625f)]
    [InlineData(Ease.OutQuad, 0.4375f, 0.9375f)]
    [InlineData(Ease.InOutQuad, 0.125f, 0.875f)]
    [InlineData(Ease.InCubic, 0.0156f, 0.4219f)]
    [InlineData(Ease.OutCubic, 0.5781f, 0.9844f)]
    [InlineData(Ease.InOutCubic, 0.0625f, 0.9375f)]
    [InlineData(Ease.InBack, -0.0641f, 0.1826f)]
    [InlineData(Ease.OutBack, 0.8174f, 1.0641f)]
    [InlineData(Ease.InOutBack, -0.0997f, 1.0997f)]
    public void Each_ease_has_its_shape(Ease ease, float atQuarter, float atThreeQuarters)
    {
        // The ends must be exact, the quarters only near. InQuad gives 0.25 * 0.25 = 0.0625 at the
        // first; the Back eases leave the range from 0 to 1 on the way, as -0.0641 shows.
        Assert.Equal(0, Easing.At(ease, 0));
        Assert.Equal(atQuarter, Easing.At(ease, 0.25f), 1e-4f);
        Assert.Equal(atThreeQuarters, Easing.At(ease, 0.75f), 1e-4f);
        Assert.Equal(1, Easing.At(ease, 1));
    }

    [Fact]
    public void It_starts_from_what_it_finds_and_lands_exactly()
    {
        _box.LocalPosition = new(1, 0);
        var move = _box.MoveTo(new(0.1f, 0.7f), 0.3f).After(0.2f).Then(() => _calls.Add("there"));
        Pass(0.1f);
        // The delay of 0.2 s is still running, so the move has to start from this 2 and not from
        // the 1 at which it was ordered.
        _box.LocalPosition = new(2, 0);
        Pass(0.25f, frames: 5);
        // Of 0.35 s, 0.15 were spent moving, half of the 0.3. The default ease has then covered
        // 0.75 of the way, as OutQuad does, which leaves 0.25 of the 1.9.
        Assert.Equal(0.1f + 1.9f * 0.25f, _box.LocalPosition.X, 1e-4f);
        Pass(0.3f, frames: 7);
        Assert.Equal(new(0.1f, 0.7f), _box.LocalPosition);
        Assert.True(move.HasEnded);
        Assert.Equal(["there"], _calls);
    }

    [Fact]
    public void Each_kind_ends_at_its_end()
    {
        var lamp = _box.Get<Lamp>()!;
        var counted = 0f;
        _box.LocalAngle = 350;
        _box.JumpTo(new(3, 1), 2, 1);
        _box.ScaleTo(1.1f, 1).With(Ease.OutBack);
        _box.RotateTo(10, 1).With(Ease.Linear);
        lamp.ColourTo(Colour.Hex("123456"), 1);
        lamp.Count(3, 10, 1, value => counted = value);
        Pass(0.5f);
        // Half way, the jump is at 0.5 on the straight line plus its full height of 2. The turn
        // from 350 to 10 takes the short way of 20 degrees and is at 0 there.
        Assert.Equal(2.5f, _box.LocalPosition.Y, 1e-4f);
        Assert.Equal(0, _box.LocalAngle, 1e-3f);
        Pass(0.5f);
        Assert.Equal((new Vector2(3, 1), new Vector2(1.1f), 10f), (_box.LocalPosition, _box.LocalScale, _box.LocalAngle));
        Assert.Equal((Colour.Hex("123456"), 10f), (lamp.Colour, counted));

        _box.FadeTo(0, 0.1f);
        // RotateBy keeps full turns and does not wrap the result: 10 - 720 = -710.
        _box.RotateBy(-720, 0.1f);
        _box.ShakePlace(1, 0.1f);
        Pass(0.03f);
        Assert.NotEqual(new(3, 1), _box.LocalPosition);
        Pass(0.07f);
        Assert.Equal((new Vector2(3, 1), -710f, 0), (_box.LocalPosition, _box.LocalAngle, lamp.Colour.A));
    }

    [Fact]
    public void A_curve_meets_its_points_at_constant_speed()
    {
        _box.FollowWorld([new(1, 0), new(1, 5), new(6, 5)], 1).With(Ease.Linear);
        var last = _box.Position;
        var steps = new List<float>();
        var nearest = float.MaxValue;
        for (var i = 0; i < 100; i++)
        {
            Pass(0.01f);
            steps.Add(Vector2.Distance(last, _box.Position));
            last = _box.Position;
            // The way is at least 1 + 5 + 5 = 11 long, so a frame covers about 0.11, and a curve
            // through the corner has a frame within 0.1 of it.
            nearest = Math.Min(nearest, Vector2.Distance(last, new(1, 5)));
        }
        Assert.Equal(new(6, 5), last);
        Assert.True(nearest < 0.1f, $"passed the corner at {nearest}");
        Assert.True(steps.Max() < steps.Min() * 1.15f, $"steps from {steps.Min()} to {steps.Max()}");
    }

    [Fact]
    public void Rounds_start_again_or_swing_back()
    {
        var other = World.Place(new SceneObject("other"));
        _box.MoveTo(new(1, 0), 1).With(Ease.Linear).Repeat(2);
        var swing = other.MoveTo(new(1, 0), 1).With(Ease.Linear).Swing();
        Pass(1.25f, frames: 5);
        // A quarter into the second round, Repeat has begun again from 0, while Swing is on its
        // way back from 1.
        Assert.Equal((0.25f, 0.75f), (_box.LocalPosition.X, other.LocalPosition.X));
        Pass(1.5f);
        // After 2.75 s the two rounds are over. The swing has no end of its own and is on its
        // third leg, going forward again.
        Assert.Equal((1f, 0.75f), (_box.LocalPosition.X, other.LocalPosition.X));
        Assert.False(swing.HasEnded);
        swing.Stop(atEnd: true);
        Assert.Equal(1, other.LocalPosition.X);
    }

    [Fact]
    public void Only_real_time_moves_things_while_game_time_stands_still()
    {
        Clock.Scale = 0;
        _box.MoveTo(new(1, 0), 1);
        _box.ScaleTo(2, 1).OnRealTime();
        Pass(1);
        Assert.Equal((Vector2.Zero, new Vector2(2)), (_box.LocalPosition, _box.LocalScale));
    }

    [Theory]
    [InlineData(false, 0.5f)]
    [InlineData(true, 1f)]
    public void All_of_a_target_stop_at_once_where_they_are_or_at_the_end(bool atEnd, float expected)
    {
        var other = World.Place(new SceneObject("other"));
        _box.MoveTo(new(1, 0), 1).With(Ease.Linear).Then(() => _calls.Add("moved"));
        // This tween was started on the component, and StopTweens on the box must reach it too.
        _box.Get<Lamp>()!.Count(0, 1, 1, value => _box.LocalAngle = value).With(Ease.Linear);
        other.MoveTo(new(1, 0), 1);
        Pass(0.5f);
        _box.StopTweens(atEnd);
        // The further half second would betray a tween that still runs, and lets the other object
        // arrive undisturbed.
        Pass(0.5f);
        Assert.Equal((expected, expected), (_box.LocalPosition.X, _box.LocalAngle));
        Assert.Equal(atEnd ? ["moved"] : [], _calls);
        Assert.Equal(1, other.LocalPosition.X);
    }

    [Fact]
    public void What_is_destroyed_changes_no_more()
    {
        var move = _box.MoveTo(new(1, 0), 1).Then(() => _calls.Add("moved"));
        var count = _box.Get<Lamp>()!.Count(0, 1, 1, _ => _calls.Add("counted"));
        _box.Destroy();
        Pass(2);
        Assert.Empty(_calls);
        Assert.True(move.HasEnded && count.HasEnded);
    }

    [Fact]
    public void A_sequence_plays_its_parts_in_time_and_can_repeat()
    {
        // A round lasts 3 s: the move and the scaling start together, the call comes at 1, the
        // wait lasts until 2 and the second move until 3. Two rounds end at 6.
        var show = new Sequence(_box)
            .Append(_box.MoveTo(new(1, 0), 1).With(Ease.Linear))
            .Join(_box.ScaleTo(3, 0.5f).With(Ease.Linear))
            .Call(() => _calls.Add($"at {_box.LocalPosition.X}"))
            .Wait(1)
            .Append(_box.MoveTo(new(5, 0), 1).With(Ease.Linear))
            .Repeat(2);
        Pass(0.25f);
        Assert.Equal((0.25f, 2f), (_box.LocalPosition.X, _box.LocalScale.X));
        Pass(1.25f);
        Assert.Equal((1f, 3f), (_box.LocalPosition.X, _box.LocalScale.X));
        Assert.Equal(["at 1"], _calls);
        Pass(1f);
        Assert.Equal(3, _box.LocalPosition.X, 1e-3f);
        Pass(0.75f);
        // At 3.25 s the second round is 0.25 s old and started from the first values again: from
        // the 5 just reached, x would now be 4.
        Assert.Equal((0.25f, 2f), (_box.LocalPosition.X, _box.LocalScale.X));
        Pass(2.75f);
        Assert.Equal(5, _box.LocalPosition.X);
        Assert.Equal(["at 1", "at 1"], _calls);
        Assert.True(show.HasEnded);
    }

    [Fact]
    public void A_routine_waits_for_it_and_components_see_it_in_their_late_frame()
    {
        var owner = _box.Get<Lamp>()!;
        owner.Run(Steps());
        owner.Late = () => _calls.Add($"late {_box.LocalPosition.X}");
        Pass(0.25f);
        // The entry of the first frame is dropped. In the last frame the tween ends first, then
        // the routine goes on, and the late frame comes after both.
        _calls.Clear();
        Pass(0.75f);
        Assert.Equal(["late 0.5", "late 0.75", "moved", "late 1"], _calls);

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Until(_box.MoveTo(new(1, 0), 1).With(Ease.Linear));
            _calls.Add("moved");
        }
    }

    [Fact]
    public void A_running_frame_allocates_nothing()
    {
        for (var i = 0; i < 100; i++)
        {
            _box.MoveTo(new(i, 0), 100).Swing();
            _box.ScaleTo(i, 100);
        }
        // The first frames may still allocate, as when lists grow or code runs for the first time,
        // so only later ones are measured. At 100 s each, no tween ends meanwhile.
        Pass(1, frames: 10);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Pass(1, frames: 10);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>
    /// Steps the world through the time in equal frames, at least as many as asked for and enough
    /// that none is longer than 0.25 s: 1.5 s makes 6 frames, 0.1 s makes one, and 0.3 s with 7
    /// asked for makes 7.
    /// </summary>
    private void Pass(float seconds, int frames = 0)
    {
        frames = Math.Max(frames, (int)Math.Ceiling(seconds / 0.25f));
        for (var i = 0; i < frames; i++)
        {
            _world.Step(seconds / frames);
        }
    }

    private sealed class Lamp : Component, IColoured
    {
        public Colour Colour { get; set; } = Colour.White;

        public Action? Late { get; set; }

        protected override void OnLateFrame() => Late?.Invoke();
    }
}
