namespace Lumaren.Game;

/// <summary>The digits of a clock on the wall, which shows the player's own time.</summary>
internal sealed class WallClock : Drawable
{
    /// <summary>Where the digits stand, in art pixels from the clock's middle.</summary>
    private static readonly float[] s_places = [-35, -14, 14, 35];

    private readonly Picture[] _digits = [.. Enumerable.Range(0, 10).Select(static digit => LocalPictures.Get($"stations/clock-{digit}"))];

    protected override void Draw(DrawBatch batch)
    {
        var now = TimeUtils.StableLocalTime;
        ReadOnlySpan<int> shown = [now.Hour / 10, now.Hour % 10, now.Minute / 10, now.Minute % 10];
        for (var i = 0; i < shown.Length; i++)
        {
            batch.Draw(
                _digits[shown[i]],
                Matrix3x2.CreateTranslation(s_places[i], 0) * Matrix3x2.CreateScale(Picture.UnitsPerPixel) * Object.Matrix,
                Colour.White);
        }
    }
}
