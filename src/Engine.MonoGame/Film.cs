using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Engine.MonoGame;

/// <summary>
/// Pictures that follow one another, side by side on a sheet. So one sees what a game in motion hides: what jumps, flashes for a
/// moment or passes behind something.
/// </summary>
public sealed class Film : IDisposable
{
    private const int Gap = 4;

    private readonly GraphicsDevice _device;
    private readonly (int Width, int Height) _size;
    private readonly int _columns;
    private readonly Renderer _renderer;
    private readonly SpriteBatch _copies;
    private readonly DrawBatch _batch = new();
    private readonly List<RenderTarget2D> _pictures = [];

    /// <param name="window">Whose graphics card draws.</param>
    /// <param name="size">Of each picture on the sheet, in pixels.</param>
    /// <param name="columns">So many stand side by side.</param>
    public Film(HiddenWindow window, (int Width, int Height) size, int columns)
    {
        window.RunOneFrame();
        (_device, _size, _columns) = (window.GraphicsDevice, size, columns);
        (_renderer, _copies) = (new(_device), new(_device));
    }

    /// <summary>Takes a picture of the game as it stands.</summary>
    /// <param name="part">Only this part of its window, in pixels: left, top, width and height.</param>
    public void Take(World world, (int Left, int Top, int Width, int Height)? part = null)
    {
        var (width, height) = ((int)world.Camera.Window.X, (int)world.Camera.Window.Y);
        using var whole = new RenderTarget2D(_device, width, height);
        world.Draw(_batch);
        _device.SetRenderTarget(whole);
        _device.Clear(Color.Black);
        _renderer.Draw(_batch);
        var (left, top, wide, high) = part ?? (0, 0, width, height);
        var picture = new RenderTarget2D(_device, _size.Width, _size.Height);
        Copy([whole], picture, (_, _) => picture.Bounds, new(left, top, wide, high));
        _pictures.Add(picture);
    }

    /// <summary>Saves the sheet, and begins a new one.</summary>
    public void Save(string file)
    {
        var rows = (_pictures.Count + _columns - 1) / _columns;
        var (width, height) = (_size.Width + Gap, _size.Height + Gap);
        using var sheet = new RenderTarget2D(_device, Math.Min(_columns, _pictures.Count) * width, rows * height);
        Copy(_pictures, sheet, (picture, i) => new(i % _columns * width, i / _columns * height, picture.Width, picture.Height), null);
        _pictures.ForEach(static picture => picture.Dispose());
        _pictures.Clear();
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        sheet.SaveAsPng(stream, sheet.Width, sheet.Height);
    }

    public void Dispose()
    {
        _pictures.ForEach(static picture => picture.Dispose());
        _copies.Dispose();
        _renderer.Dispose();
    }

    private void Copy(List<RenderTarget2D> pictures, RenderTarget2D target, Func<RenderTarget2D, int, Rectangle> place, Rectangle? part)
    {
        _device.SetRenderTarget(target);
        _device.Clear(Color.White);
        _copies.Begin(samplerState: SamplerState.LinearClamp, blendState: BlendState.Opaque);
        for (var i = 0; i < pictures.Count; i++)
        {
            _copies.Draw(pictures[i], place(pictures[i], i), part, Color.White);
        }
        _copies.End();
        _device.SetRenderTarget(null);
    }
}
