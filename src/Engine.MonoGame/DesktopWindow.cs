using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Engine.MonoGame;

/// <summary>
/// The window around the game: it lets frames pass with their real length, shows each picture in the pixels of the screen,
/// and tells the game when its player leaves.
/// </summary>
public sealed partial class DesktopWindow : Game
{
    private const int FullscreenKey = 11;
    private const uint Fullscreen = 0x1001;
    private const uint Minimised = 0x40;

    /// <summary>Where the screen does not hold the game back, it draws no more often than this.</summary>
    private static readonly TimeSpan s_shortestFrame = TimeSpan.FromMilliseconds(4);

    /// <summary>While the game waits for its player, the picture only follows the size of the window.</summary>
    private static readonly TimeSpan s_waitingFrame = TimeSpan.FromMilliseconds(100);

    /// <summary>What opens as the player leaves, like a level's pause, stands still after so long. He may see it beside another window.</summary>
    private static readonly TimeSpan s_settling = TimeSpan.FromSeconds(1);

    /// <summary>Without a picture for so long, the computer has slept, and its player was away.</summary>
    private static readonly TimeSpan s_sleep = TimeSpan.FromSeconds(10);

    private readonly Task<World> _starting;
    private readonly DrawBatch _batch = new();
    private readonly Stopwatch _frame = new();
    private readonly Stopwatch _away = new();
    private World? _world;
    private Speakers? _speakers;
    private Renderer? _renderer;
    private DateTime _lastPicture = DateTime.MaxValue;
    private bool _isShown;
    private volatile bool _isCalled;

    /// <param name="title">What stands above the window.</param>
    /// <param name="size">Width and height of the picture in pixels; without it 1600 x 900, larger where everything is, or what the screen has room for.</param>
    /// <param name="starting">The game, which may still be starting while the window opens.</param>
    /// <exception cref="WindowException">There is no screen.</exception>
    public DesktopWindow(string title, (int Width, int Height)? size, Task<World> starting)
    {
        NeedScreen();
        LinuxScreen.Forgive();
        // MonoGame keeps the screen on, until the battery of a notebook is empty on which somebody has left the game open.
        Sdl.LetScreenRest();
        LinuxScreen.LetRest(Window.Handle);
        // Who writes Japanese or Chinese chooses from the system's list of signs.
        _ = Sdl.Advise("SDL_IME_SHOW_UI", "1");
        // Otherwise a draft of more than ten signs arrives in pieces, and only one of them is seen.
        _ = Sdl.Advise("SDL_IME_SUPPORT_EXTENDED_TEXT", "1");
        // KDE would switch off its effects, also for all other windows, as long as the game is open.
        _ = Sdl.Advise("SDL_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR", "0");
        var (width, height) = size ?? UsualSize();
        _starting = Task.Run(() => Rehearse(starting, width, height));
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            PreferredDepthStencilFormat = DepthFormat.None,
            GraphicsProfile = GraphicsProfile.HiDef,
        };
        Window.Title = title;
        Window.AllowUserResizing = true;
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
    }

    /// <summary>Hears that the first picture is on the screen.</summary>
    public Action? Shown { get; set; }

    /// <summary>Hears the keys F1 to F12 by their number, but for the one that fills the screen.</summary>
    public Action<int>? FunctionKeyPressed { get; set; }

    /// <summary>What was drawn last.</summary>
    public DrawBatch Picture => _batch;

    /// <summary>Only its button in the task bar is seen.</summary>
    private bool IsMinimised => (Sdl.WindowFlags(Window.Handle) & Minimised) != 0;

    /// <summary>Shows the game until its player leaves.</summary>
    /// <exception cref="WindowException">There is no OpenGL.</exception>
    public void Show()
    {
        try
        {
            Run();
        }
        catch (Exception failure) when (failure is NoSuitableGraphicsDeviceException or PlatformNotSupportedException)
        {
            throw new WindowException(hasScreen: true, failure);
        }
    }

    /// <summary>Asks the window to come to the front, from any thread.</summary>
    public void Call() => _isCalled = true;

    protected override void Draw(GameTime gameTime)
    {
        if (_isCalled)
        {
            _isCalled = false;
            ComeToFront();
        }
        var world = _world!;
        while (WindowInput.FunctionKeys.TryDequeue(out var key))
        {
            Answer(key);
        }
        NoticeSleep(world);
        var picture = GraphicsDevice.Viewport;
        world.Resize(picture.Width, picture.Height);
        // The time that the game itself takes belongs to the next frame.
        var seconds = _frame.Elapsed.TotalSeconds;
        _frame.Restart();
        if (!world.IsPaused || _away.Elapsed < s_settling)
        {
            world.Follow(seconds);
        }
        else
        {
            InactiveSleepTime = s_waitingFrame;
        }
        if (world.IsClosing)
        {
            Exit();
        }
        _speakers?.Follow(world, (float)seconds);
        if (IsMinimised)
        {
            return;
        }
        world.Draw(_batch);
        WindowInput.PlaceText(world.WritingPlace);
        _renderer!.CopyAhead();
        _renderer.Bring(_batch);
        if (_isShown)
        {
            _renderer.Tend(_batch);
        }
        GraphicsDevice.Clear(Color.Black);
        _renderer.Draw(_batch);
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        if (!_isShown)
        {
            _isShown = true;
            _speakers = new Speakers();
            Log.Info("The first picture is shown.");
            Shown?.Invoke();
        }
        // Asked once: a moment later it may be less than nothing, and some of that means a sleep for ever.
        if (s_shortestFrame - _frame.Elapsed is var left && left > TimeSpan.Zero)
        {
            Thread.Sleep(left);
        }
    }

    protected override void OnActivated(object sender, EventArgs args)
    {
        base.OnActivated(sender, args);
        InactiveSleepTime = TimeSpan.Zero;
        _world?.Pause(false);
        WindowInput.CatchUp();
    }

    protected override void OnDeactivated(object sender, EventArgs args)
    {
        base.OnDeactivated(sender, args);
        _away.Restart();
        _world?.Pause(true);
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        base.OnExiting(sender, args);
        _world?.Quit();
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing && _world is not null)
        {
            WindowInput.Stop();
            _world.Dispose();
            _world = null;
            _renderer?.Dispose();
        }
        base.Dispose(disposing);
    }

    /// <summary>
    /// A computer that sleeps takes the window from nobody, and many clocks stand still meanwhile, but not the date. A locked
    /// screen under X11 doesn't either: it takes only the keys.
    /// </summary>
    private void NoticeSleep(World world)
    {
        var now = DateTime.UtcNow;
        if ((now - _lastPicture > s_sleep || WindowInput.WithoutKeys.Elapsed > s_sleep) && !world.IsPaused)
        {
            WindowInput.WithoutKeys.Reset();
            world.Pause(true);
            world.Pause(false);
            // Here and there the frame's clock has gone on. The game's does not: by the date it sees that it was away, and asks for news.
            _frame.Restart();
        }
        _lastPicture = now;
    }

    private void Answer(int functionKey)
    {
        if (functionKey == FullscreenKey)
        {
            // The system keeps the old size and place for the way back.
            _ = Sdl.SetFullscreen(Window.Handle, (Sdl.WindowFlags(Window.Handle) & Fullscreen) == 0 ? Fullscreen : 0);
        }
        else
        {
            FunctionKeyPressed?.Invoke(functionKey);
        }
    }
}
