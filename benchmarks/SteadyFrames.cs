/*
 * Steps a world of moving objects twice for the same number of frames and measures only the second
 * pass, for memory allocated and for speed. Each object combines a tween, a callback in each frame
 * and a routine that waits, so garbage from any of these shows up in the result.
 */
using System.Diagnostics;
using System.Numerics;

namespace Lumaren.Benchmarks;

/// <summary>A busy ward without a window: once everything runs, a frame must leave no garbage behind.</summary>
internal sealed class SteadyFrames : IBenchmark
{
    private const int Objects = 500;
    private const int Frames = 2000;
    private const double Frame = 1 / 60.0;

    public string Name => "frames";

    public IEnumerable<Figure> Measure()
    {
        using var world = new World(new WorldOptions { Strict = true });
        for (var i = 0; i < Objects; i++)
        {
            var mover = World.Place(new SceneObject("mover") { new Mover() });
            // The durations run from 1 to 1.6 in seven steps, so that the objects do not all turn
            // in time with each other.
            mover.RotateTo(90, 1 + i % 7 * 0.1f).Swing();
        }
        // This pass takes the costs that arise only once, such as compiling methods, out of the
        // measurement.
        Run(world);
        var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        Run(world);
        // Only what this thread allocates is counted, and it is read before the figures below
        // allocate anything themselves.
        var (garbage, time) = (GC.GetAllocatedBytesForCurrentThread() - before, Stopwatch.GetElapsedTime(start));
        // The cast keeps fractions: a single object of 24 bytes in 2000 frames gives 0.012 instead
        // of 0.
        yield return new($"Bytes allocated a frame by {Objects} moving objects", (double)garbage / Frames, Limit: 0);
        yield return new($"Frames a second of {Objects} moving objects, without a window", Frames / time.TotalSeconds);
    }

    private static void Run(World world)
    {
        for (var i = 0; i < Frames; i++)
        {
            world.Step(Frame);
        }
    }

    /// <summary>Walks in circles and turns back now and then.</summary>
    private sealed class Mover : Component
    {
        private float _speed = 1;

        protected override void OnStart() => Run(TurnBack());

        protected override void OnFrame()
        {
            var (sin, cos) = MathF.SinCos((float)Clock.GameTime * _speed);
            Object.LocalPosition = new Vector2(cos, sin);
        }

        /// <summary>
        /// Waits a quarter of a second, about 15 frames, and then one frame more, so both kinds of
        /// wait recur throughout the measurement.
        /// </summary>
        private IEnumerator<Wait> TurnBack()
        {
            while (true)
            {
                yield return Wait.Seconds(0.25f);
                _speed = -_speed;
                yield return Wait.Frame;
            }
        }
    }
}
