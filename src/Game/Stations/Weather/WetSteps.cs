/*
 * Prints a trail behind walking newcomers while it is wet. Each frame first drops the prints that
 * have dried, then Follow measures how far each newcomer has come since the last print and queues
 * another after a full stride. Draw paints the queue, fainter with age.
 */
namespace Lumaren.Game;

/// <summary>Whoever comes in from the rain leaves wet steps on the floor. They dry.</summary>
public sealed class WetSteps : Drawable
{
    private const float Stride = 0.3f;
    private const float Apart = 0.08f;
    private const float Seconds = 10;

    /// <summary>Seen from where the player looks, what lies on the floor is this much flatter.</summary>
    private const float Flat = 0.6f;

    private readonly Picture _sole = Pictures.Get("effects/wet-step");

    /// <summary>
    /// Prints join with the current game time, so the oldest is in front and drying needs to look
    /// only there.
    /// </summary>
    private readonly Queue<(Matrix3x2 Place, double Time)> _steps = [];
    private readonly Dictionary<CusObject, (Vector2 Place, float Side)> _last = [];

    public WetSteps() => Order = -940;

    /// <summary>It rains, and newcomers have wet shoes.</summary>
    public bool IsWet { get; set; }

    protected override void OnFrame()
    {
        while (_steps.TryPeek(out var oldest) && Clock.GameTime - oldest.Time >= Seconds)
        {
            _steps.Dequeue();
        }
        if (!IsWet)
        {
            // Forgets old places, or the next rain would measure a stride from where somebody
            // stood during the last one. Prints already queued go on drying.
            _last.Clear();
            return;
        }
        foreach (var cus in CusController.Instance._ListCus)
        {
            if (cus is { IsWalking: true, isInBar: false, isLeave: false })
            {
                Follow(cus);
            }
        }
    }

    protected override void Draw(DrawBatch batch)
    {
        foreach (var (place, time) in _steps)
        {
            // Fades evenly: a print 2.5 seconds old is drawn at 0.75.
            batch.Draw(_sole, place * Object.Matrix, Colour.White.WithOpacity(1 - (float)(Clock.GameTime - time) / Seconds));
        }
    }

    private void Follow(CusObject cus)
    {
        var here = cus.Object.LocalPosition;
        if (!_last.TryGetValue(cus, out var last))
        {
            // The first sight of somebody only marks where to measure from; no print yet.
            _last[cus] = (here, 1);
            return;
        }
        var way = here - last.Place;
        if (way.Length() < Stride)
        {
            return;
        }
        // The way is at least a stride long here, so dividing by its length is possible. Walking
        // right by (0.3, 0) gives a side of (0, -0.08), and the other foot gets (0, 0.08).
        var (ahead, side) = (Vector2.Normalize(way), new Vector2(way.Y, -way.X) / way.Length() * (last.Side * Apart));
        // Dividing by Flat turns the slanted direction on the screen back into the one on the
        // floor; the scale after the rotation flattens the sole again, so it points along the way.
        // The quarter turn is there because the picture points up.
        _steps.Enqueue((
            Matrix3x2.CreateRotation(MathF.Atan2(ahead.Y / Flat, ahead.X) - MathF.PI / 2)
                * Matrix3x2.CreateScale(Picture.UnitsPerPixel, Picture.UnitsPerPixel * Flat)
                * Matrix3x2.CreateTranslation(here + side with { Y = side.Y * Flat }),
            Clock.GameTime));
        _last[cus] = (here, -last.Side);
    }
}
