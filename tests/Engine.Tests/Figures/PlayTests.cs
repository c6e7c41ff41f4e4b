/*
 * Checks the passing of time in a figure: loops, ends, rests, events, speed, swinging parts and
 * memory. Each test gets a new figure whose Noticed and Completed events both write to _heard, so
 * that list shows them in one common order. Expected places start from the arm's rest at x 10, to
 * which the arm.x keys are added.
 */
namespace Lumaren.Engine.Tests;

public class PlayTests
{
    private const string Animations = """
        "walk": { "length": 1, "loop": true, "keys": { "arm.x": [[0, 0, "linear"], [0.5, 10, "linear"]] }, "events": { "start": 0, "step": [0.25, 0.75] } },
        "wave": { "length": 2, "keys": { "arm.x": [[0, 0, "linear"], [2, 20]] }, "parts": { "flag": [[0, "cloth"], [1, "rag"]] }, "events": { "end": 2 } },
        "bow": { "length": 1, "mirrored": true, "keys": { "arm.x": 30 }, "rest": "sway" },
        "sway": { "length": 1, "loop": true, "keys": { "arm.x": [[0, 0, "linear"], [0.5, 10, "linear"]] } }
        """;

    private readonly Figure _figure = Dummy.Make(Animations);
    private readonly List<string> _heard = [];

    public PlayTests()
    {
        _figure.Noticed += _heard.Add;
        _figure.Completed += name => _heard.Add(name + " ended");
    }

    [Fact]
    public void Loops_go_on_and_others_stay_at_their_end()
    {
        _figure.Play(0, "walk", speed: 2);
        Assert.Equal(1, _figure.Length("walk"));
        _figure.Advance(0.375f);
        // 0.375 s at speed 2 is 0.75 s of the walk: past its key at 0.5 the arm is halfway back
        // from 10 to 0, so 10 + 5 = 15.
        Assert.Equal(15, _figure.PointOf("stick").X, 0.01f);
        Assert.Equal(["start", "step", "step"], _heard);
        // Goes from 0.75 to 2.75 over two ends. An event at the very time reached is told at once
        // and not again by the next Advance.
        _figure.Advance(1);
        Assert.Equal(["start", "step", "step", "walk ended", "start", "step", "step", "walk ended", "start", "step", "step"], _heard);

        _heard.Clear();
        _figure.Play(0, "wave", loop: false);
        _figure.Advance(0.5f);
        Assert.Equal(15, _figure.PointOf("stick").X, 0.01f);
        Assert.Contains("cloth", _figure.Seen());
        _figure.Advance(5);
        _figure.Advance(5);
        Assert.Equal(30, _figure.PointOf("stick").X, 0.01f);
        Assert.Contains("rag", _figure.Seen());
        Assert.Equal(["end", "wave ended"], _heard);
    }

    [Fact]
    public void Played_once_it_ends_in_its_rest_and_keeps_its_name()
    {
        _figure.Play(0, "bow", loop: false);
        Assert.Equal(-40, _figure.PointOf("stick").X, 0.01f);
        _figure.Advance(1);
        _figure.Advance(1.25f);
        // The rest is 0.25 s into a round, which gives 10 + 5, and it keeps the mirroring of bow,
        // hence -15.
        Assert.Equal(-15, _figure.PointOf("stick").X, 0.01f);
        Assert.Equal("bow", _figure.Playing(0));
        Assert.Equal(["bow ended"], _heard);
        // Without loop: false the rest does not follow, and after 2.5 s the arm is still at bow's
        // -40.
        _figure.Play(0, "bow");
        _figure.Advance(2.5f);
        Assert.Equal(-40, _figure.PointOf("stick").X, 0.01f);
    }

    [Fact]
    public void Frozen_nothing_goes_on()
    {
        _figure.Play(0, "walk");
        _figure.Advance(0.3f);
        var place = _figure.PointOf("stick");
        _heard.Clear();
        _figure.Speed = 0;
        _figure.Advance(10);
        Assert.Equal(place, _figure.PointOf("stick"));
        Assert.Empty(_heard);
    }

    [Fact]
    public void A_listener_may_play_the_next_animation()
    {
        _figure.Completed += name => _figure.Play(0, name == "walk" ? "wave" : "walk", loop: false);
        _figure.Play(0, "walk", loop: false);
        _figure.Advance(1.5f);
        Assert.Equal("wave", _figure.Playing(0));
        _figure.Advance(2);
        Assert.Equal("walk", _figure.Playing(0));
        // The walk started inside Completed does not tell its event at 0 within the same Advance,
        // so the list ends with "wave ended".
        Assert.Equal(["start", "step", "step", "walk ended", "end", "wave ended"], _heard);
    }

    [Fact]
    public void What_hangs_swings_alike_at_any_frame_rate_and_comes_to_rest()
    {
        var (slow, fast) = (SwingAfter(0.2f, frames: 6), SwingAfter(0.2f, frames: 12));
        Assert.InRange(MathF.Abs(slow.X), 1, 18);
        Assert.Equal(slow.X, fast.X, 0.8f);
        Assert.Equal(slow, SwingAfter(0.2f, frames: 6));
        Assert.Equal(0, SwingAfter(4, frames: 240).X, 0.1f);
    }

    [Fact]
    public void Frames_make_no_garbage()
    {
        _figure.Play(0, "walk");
        // The first frames may allocate, so they pass before the count begins. After that, one
        // object of 24 bytes per frame would make 24,000 bytes, well over the limit of 8,192.
        Pass(60);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Pass(1000);
        // The test's own listeners write down what they hear.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 8192);

        void Pass(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                _figure.Advance(1 / 60f);
                _figure.Look();
            }
        }
    }

    /// <summary>How far the flag's end is from hanging down after the figure was pushed aside.</summary>
    private static Vector2 SwingAfter(float seconds, int frames)
    {
        var figure = Dummy.Make("\"still\": { \"length\": 1 }");
        figure.Play(0, "still");
        figure.Look();
        for (var i = 0; i < frames; i++)
        {
            // The push lasts for the first half of the frames and adds up to the same way at
            // either rate: 3 times -10 or 6 times -5 in 0.2 s.
            figure.Advance(seconds / frames, i < frames / 2 ? new Vector2(-300 * seconds / frames, 0) : default);
            figure.Look();
        }
        return figure.PointOf("cloth", new(0, -20)) - figure.PointOf("cloth");
    }
}
