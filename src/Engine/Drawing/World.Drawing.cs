namespace Lumaren.Engine;

// What the player sees: every drawable that is on, from back to front.
public sealed partial class World
{
    private readonly List<Drawable> _drawables = [];
    private ulong[] _keys = new ulong[1024];
    private Drawable[] _sorted = new Drawable[1024];

    private DrawBatch? _picture;
    private long _pictureFrame;

    /// <summary>The last picture, if somebody looks at the game.</summary>
    internal DrawBatch? LastPicture => _pictureFrame >= Clock.Frame - MostFrames ? _picture : null;

    /// <summary>The camera of the running game.</summary>
    public Camera Camera { get; } = new();

    /// <summary>Tells the game the size of its window in pixels.</summary>
    public void Resize(int width, int height) => Camera.Window = new Vector2(Math.Max(1, width), Math.Max(1, height));

    /// <summary>Fills the batch with the present picture.</summary>
    public void Draw(DrawBatch batch)
    {
        var count = Sort();
        (_picture, _pictureFrame) = (batch, Clock.Frame);
        batch.Begin();
        batch.RoomScale = Camera.Window.Y / (2 * Camera.HalfHeight) * Picture.UnitsPerPixel;
        for (var i = 0; i < count; i++)
        {
            batch.View = Camera.View;
            batch.PixelScale = batch.RoomScale;
            Draw(_sorted[i], batch);
        }
        batch.End();
    }

    internal void Draw(Drawable drawable, DrawBatch batch)
    {
        try
        {
            drawable.Draw(batch);
        }
        catch (Exception failure) when (!Options.Strict)
        {
            drawable.Hidden = true;
            Log.Error($"{drawable.GetType().Name} on {drawable.Carrier} cannot be drawn and is hidden", failure);
        }
    }

    private int Sort()
    {
        if (_keys.Length < _drawables.Count)
        {
            _keys = new ulong[_drawables.Count * 2];
            _sorted = new Drawable[_drawables.Count * 2];
        }
        var count = 0;
        foreach (var drawable in _drawables)
        {
            if (!drawable.Hidden && !Canvas.Draws(drawable))
            {
                _keys[count] = drawable.SortKey(count);
                _sorted[count++] = drawable;
            }
        }
        Array.Sort(_keys, _sorted, 0, count);
        return count;
    }
}
