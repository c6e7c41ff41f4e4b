namespace Lumaren.Game;

/// <summary>
/// The picture behind a mini-game. What lies in the middle is seen in every window: narrow ones see more above and below, and
/// the picture grows with them.
/// </summary>
public sealed class Backdrop : Component
{
    private const float UsualHeight = 5;

    /// <summary>Half the width that every window shows.</summary>
    private const float LeastWidth = 8.4f;

    /// <summary>Half the height of the picture.</summary>
    private const float Reach = 6;

    public static SceneObject Of(string picture) => new("Backdrop") { new Sprite(Pictures.Get(picture)) { Order = -1000 }, new Backdrop() };

    /// <summary>A furnished room in place of a picture. Its window shows where the present hospital stands.</summary>
    public static SceneObject In(Scenery room)
    {
        var backdrop = new SceneObject("Backdrop") { new Backdrop() };
        Furnish(backdrop, room);
        foreach (var mark in room.Marks.Where(static mark => mark.Name == "window"))
        {
            var window = new SceneObject("Window").At(mark.Position);
            window.LocalScale = new(mark.Number("size", 1));
            Furnish(window, Scenery.Load("window" + Words.Digits(GameSetting.IDHospital)));
            backdrop.Add(window);
        }
        return backdrop;
    }

    protected override void OnEnable() => Fit();

    protected override void OnFrame() => Fit();

    protected override void OnDisable() => World.Current.Camera.HalfHeight = UsualHeight;

    private static void Furnish(SceneObject place, Scenery drawing)
    {
        foreach (var piece in drawing.Pieces)
        {
            place.Add(Liveliness.Make(piece));
        }
    }

    private void Fit()
    {
        var camera = World.Current.Camera;
        camera.Position = Vector2.Zero;
        camera.HalfHeight = Math.Max(UsualHeight, LeastWidth / camera.Aspect);
        // A very wide window shows more than is drawn.
        Object.LocalScale = new(Math.Max(1, Math.Max(camera.HalfHeight / Reach, camera.HalfHeight * camera.Aspect / (2 * Reach))));
    }
}
