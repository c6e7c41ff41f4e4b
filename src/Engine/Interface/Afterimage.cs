namespace Lumaren.Engine;

/// <summary>
/// The last picture of a screen that closes: it shrinks and fades within a moment, while the game already goes on without the
/// screen itself.
/// </summary>
public sealed class Afterimage : Drawable
{
    private const float Seconds = 0.12f;
    private const float Smallest = 0.9f;

    private readonly DrawBatch _picture = new();

    private Afterimage(Canvas screen, DrawBatch present)
    {
        (Layer, Order) = (screen.Layer, screen.Order);
        _picture.BeginWith(present);
        foreach (var canvas in screen.Object.FindAll<Canvas>().Where(static part => part is { IsOn: true, Hidden: false }).OrderBy(static part => part.SortKey(0)))
        {
            _picture.View = World.Current.Camera.View;
            World.Current.Draw(canvas, _picture);
        }
        _picture.End();
    }

    /// <summary>How much of it is still seen, from 1 to 0.</summary>
    public float Left { get; private set; } = 1;

    /// <summary>Call it before the screen is switched off. Without a window nothing is left.</summary>
    public static void Leave(Canvas? screen)
    {
        if (screen is { IsOn: true } && World.Current.LastPicture is { } present)
        {
            World.Place(new SceneObject("Afterimage") { new Afterimage(screen, present) });
        }
    }

    protected internal override void OnCreate() =>
        this.Count(1, 0, Seconds, left => Left = left).With(Ease.Linear).OnRealTime().Then(Object.Destroy);

    protected internal override void Draw(DrawBatch batch) =>
        batch.Repeat(_picture, Smallest + (1 - Smallest) * Left, Left, World.Current.Camera.Window);
}
