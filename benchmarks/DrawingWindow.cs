/*
 * Times two painters against each other in one window. They are made in LoadContent, when the
 * graphics device exists. After that each Draw called by MonoGame draws a whole block of frames,
 * even blocks with the engine and odd ones with the bare painter, until the last block closes the
 * window. The lists of frame times are meant to be read after Run has returned.
 */
using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>Draws the same in both ways, in blocks by turns, so that whatever else the machine does hits both alike.</summary>
internal sealed class DrawingWindow : BareGame
{
    /// <summary>
    /// Blocks 5 to 59 count, with 19 frames each: the 27 even ones give 513 engine frames, the 28
    /// odd ones 532 bare frames.
    /// </summary>
    private const int Blocks = 60;
    private const int FramesOfBlock = 20;
    private const double Frame = 1 / 60.0;

    private readonly Func<GraphicsDevice, (IPainter Engine, IPainter Bare)> _make;
    private IPainter? _engine;
    private IPainter? _bare;
    private int _block;

    public DrawingWindow(Func<GraphicsDevice, (IPainter Engine, IPainter Bare)> make)
    {
        _make = make;
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = Crowd.Width,
            PreferredBackBufferHeight = Crowd.Height,
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = false,
        };
        // A fixed step, or a sleep while the window is inactive, would put pauses between the
        // blocks.
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
    }

    /// <summary>Milliseconds of each frame.</summary>
    public List<double> EngineFrames { get; } = [];

    public List<double> BareFrames { get; } = [];

    protected override void LoadContent() => (_engine, _bare) = _make(GraphicsDevice);

    protected override void Draw(GameTime gameTime)
    {
        if (_block % 2 == 0)
        {
            DrawBlock(_engine!.Draw, EngineFrames);
        }
        else
        {
            DrawBlock(_bare!.Draw, BareFrames);
        }
        if (++_block == Blocks)
        {
            Exit();
        }
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            // The painters hold resources of the graphics device, so they go before the base class
            // disposes it. They are null if the content was never loaded.
            _engine?.Dispose();
            _bare?.Dispose();
        }
        base.Dispose(disposing);
    }

    private void DrawBlock(Action<double> draw, List<double> frames)
    {
        // The first blocks warm up, and the first frame of each still ends what came before it.
        for (var i = 0; i < FramesOfBlock; i++)
        {
            var start = Stopwatch.GetTimestamp();
            GraphicsDevice.Clear(Color.SeaGreen);
            draw(Frame);
            // Presenting here lets one call of Draw show many frames, and makes it part of the
            // measured time.
            GraphicsDevice.Present();
            if (_block > 4 && i > 0)
            {
                frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
        }
    }
}
