namespace Lumaren.Engine;

/// <summary>
/// Draws its object and everything below as one thing, in the order of the tree: brothers later in the list are in front.
/// Its own layer and order decide where all of it lies. <see cref="ScreenCanvas"/> and <see cref="WorldCanvas"/> bring one
/// with them; a canvas on a box within them lifts that part out of the order.
/// </summary>
public sealed class Canvas : Drawable
{
    private readonly List<Arranger> _arrangers = [];
    private int _known = -1;

    protected internal override void OnCreate() => Object.OwnCanvas = this;

    /// <summary>Places are right at the end of each frame, even when nobody looks.</summary>
    protected internal override void OnLateFrame()
    {
        if (Above(Object.Parent) is null)
        {
            Arrange();
        }
    }

    /// <summary>Brings rows, columns and fitting boxes up to date now; by itself this happens before they are seen.</summary>
    public void Arrange()
    {
        (Object as ScreenCanvas)?.Follow(World.Current.Camera);
        if (_known != World.Current.Arrangements)
        {
            _known = World.Current.Arrangements;
            _arrangers.Clear();
            Arranger.Collect(Object, _arrangers);
        }
        Arranger.ArrangeAll(_arrangers);
    }

    /// <summary>Whether a canvas draws this and it need not be drawn for itself.</summary>
    internal static bool Draws(Drawable drawable) => drawable is not Canvas && Above(drawable.Object) is not null;

    /// <summary>The canvas that this object is drawn on.</summary>
    internal static Canvas? Above(SceneObject? thing)
    {
        while (thing is { OwnCanvas: null })
        {
            thing = thing.Parent;
        }
        return thing?.OwnCanvas;
    }

    protected internal override void Draw(DrawBatch batch)
    {
        Arrange();
        var (view, scale, tint) = (batch.View, batch.PixelScale, batch.Tint);
        if (Object is ScreenCanvas screen)
        {
            batch.PixelScale = World.Current.Camera.Window.Y / screen.Size.Y;
        }
        var clips = Inherit(Object.Parent, batch);
        Paint(Object, batch);
        for (; clips > 0; clips--)
        {
            batch.PopClip();
        }
        (batch.View, batch.PixelScale, batch.Tint) = (view, scale, tint);
    }

    /// <summary>A canvas lifted out of another still fades with it and stays within its frames.</summary>
    private static int Inherit(SceneObject? above, DrawBatch batch)
    {
        var clips = 0;
        for (; above is not null; above = above.Parent)
        {
            foreach (var component in above.Components)
            {
                if (component is Group { IsOn: true } group)
                {
                    batch.Tint = batch.Tint.Tinted(group.Colour);
                }
                else if (component is Clipping { IsOn: true } clip)
                {
                    batch.PushClip(clip.Pixels(batch.View));
                    clips++;
                }
            }
        }
        return clips;
    }

    private void Paint(SceneObject thing, DrawBatch batch)
    {
        var tint = batch.Tint;
        var isClipped = false;
        for (var i = 0; i < thing.Components.Count; i++)
        {
            switch (thing.Components[i])
            {
                case { IsOn: false }:
                    break;
                case Group group:
                    batch.Tint = batch.Tint.Tinted(group.Colour);
                    break;
                case Clipping clip:
                    batch.PushClip(clip.Pixels(batch.View));
                    isClipped = true;
                    break;
                case Drawable { Hidden: false } drawable when drawable != this:
                    World.Current.Draw(drawable, batch);
                    break;
            }
        }
        for (var i = 0; i < thing.Children.Count; i++)
        {
            var child = thing.Children[i];
            if (child is { Active: true, OwnCanvas: null })
            {
                Paint(child, batch);
            }
        }
        if (isClipped)
        {
            batch.PopClip();
        }
        batch.Tint = tint;
    }
}
