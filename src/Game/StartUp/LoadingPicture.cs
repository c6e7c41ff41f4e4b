namespace Lumaren.Game;

/// <summary>
/// The clinic on a winter evening, or another hospital as one comes home to it, with the nurse waving. It fills a window of any
/// shape.
/// </summary>
public sealed class LoadingPicture : Box
{
    /// <summary>What lies behind everything else in a village.</summary>
    private const int LastOfLand = -960;

    /// <param name="hospital">Whose village it is.</param>
    public LoadingPicture(int hospital = 1) : base("LoadingPicture")
    {
        var weather = Weather.KindOf(hospital);
        var scene = hospital == 1 ? Pictures.Get("loading") : Village(hospital);
        Add(new Box("Scene", (0, 0)) { new Image(scene), new Cover(middle: hospital == 1 ? Vector2.Zero : -scene.Bounds.Centre) });
        Add(new SideFigure("hi", at: (600, -330)));
        if (weather != WeatherKind.Heat)
        {
            Add(new Box("Snow") { new Snowfall(isRain: weather == WeatherKind.Rain) });
        }
    }

    /// <summary>The hospital and its land. The map has the same pictures, so that they are there already or soon needed.</summary>
    private static Picture Village(int hospital) => Scenery.Load($"map{hospital}").Pieces
        .Where(piece => piece.Order <= LastOfLand || piece.Name == $"hospital-{hospital}")
        .Aggregate(new Picture("village", default, default, []), static (land, piece) => land.With(Pictures.Get(piece.Picture), piece.Position / Picture.UnitsPerPixel));

    /// <summary>Grows the picture until nothing shows beside it.</summary>
    /// <param name="middle">What stays in the middle of the window, from the picture's own.</param>
    private sealed class Cover(Vector2 middle) : Component
    {
        protected override void OnEnable() => Fit();

        protected override void OnLateFrame() => Fit();

        private void Fit()
        {
            var (own, room) = (Object.Get<Image>()!.ContentSize, ((Box)Object.Parent!).Size);
            var needed = room / (own - 2 * Vector2.Abs(middle));
            var scale = Math.Max(1, Math.Max(needed.X, needed.Y));
            ((Box)Object).Size = own * scale;
            ((Box)Object).At = -middle * scale;
        }
    }
}
