namespace Lumaren.Game;

/// <summary>
/// A hospital as one comes home to it: its village in the evening, with the nurse waving and the game's name in the sky. It fills
/// a window of any shape.
/// </summary>
public sealed class LoadingPicture : Box
{
    private const float NurseSize = 0.55f;

    /// <summary>Where she stands, in art pixels from the middle of the village.</summary>
    private static readonly Vector2 s_road = new(215, -205);

    /// <param name="hospital">Whose village it is.</param>
    public LoadingPicture(int hospital) : base("LoadingPicture")
    {
        var nurse = new Box("Wave", (0, 0), at: (s_road.X, s_road.Y)) { new SideFigure("hi", at: (0, 0)) };
        nurse.LocalScale = new(-NurseSize, NurseSize);
        Add(new Box("Scene", (0, 0)) { new EveningVillage(hospital), new Cover(), nurse });
        if (Weather.KindOf(hospital) is var weather and not WeatherKind.Heat)
        {
            Add(new Box("Snow") { new Snowfall(isRain: weather == WeatherKind.Rain) });
        }
        Add(new Box("Name", (540, 166), at: (0, -8), anchor: Anchor.Top) { new Image("titles/en/Start/Name") { KeepShape = true } });
    }

    /// <summary>Keeps the house in the middle, and lets the picture grow where a window is higher than all that is drawn.</summary>
    private sealed class Cover : Component
    {
        /// <summary>How far the village lies below the middle, so that the name has room above the roof.</summary>
        private const float Drop = 67;

        /// <summary>From the middle of the plan to the end of the sky, and to that of the ground.</summary>
        private const float Sky = 600;
        private const float Ground = 900;

        protected override void OnEnable() => Fit();

        protected override void OnLateFrame() => Fit();

        private void Fit()
        {
            var height = ((Box)Object.Parent!).Size.Y;
            var scale = Math.Max(1, height / (Sky + Ground));
            Object.LocalScale = new(scale);
            ((Box)Object).At = new(0, Math.Max(-Drop, height / 2 - Sky * scale));
        }
    }
}
