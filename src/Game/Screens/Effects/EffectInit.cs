/*
 * Builds the game's particle effects in code, a new object with each call. The caller has to place
 * it and see to its end, for instance through EffectController.InsEffect, which does both. That
 * matters most for the station's rings and the stars beside a new patient, which loop; the others
 * stop emitting by themselves. Burst and Rising hold the settings that are used more than once.
 */
namespace Lumaren.Game;

/// <summary>The short effects that the game places here and there.</summary>
public static class EffectInit
{
    /// <summary>An upgrade is done.</summary>
    public static SceneObject Upgraded() => Burst("Upgraded", count: 26, speed: 420);

    /// <summary>An upgrade has made something less difficult.</summary>
    public static SceneObject Eased() => Burst("Eased", count: 12, speed: 220);

    /// <summary>Rings that spread around a station again and again: go there.</summary>
    public static SceneObject StationRing() => new("StationRing")
    {
        new Particles("effects/ring")
        {
            // A ring lives 1.1 s and the next comes after about 0.67 s, so one or two are seen at
            // a time.
            Layer = Layer.Gameplay,
            Loops = true,
            Rate = 1.5f,
            Life = 1.1f,
            Sizes = [0.35f, 0.9f, 1.15f],
            Colours = [Colour.White, Colour.White, Colour.White.WithOpacity(0)],
        },
    };

    /// <summary>Stars rise left and right of a patient whom the player has never met.</summary>
    public static SceneObject NewFace() => new("NewFace") { Rising().At(-0.62f, 0), Rising().At(0.62f, 0) };

    /// <summary>The cloud where somebody has just been.</summary>
    public static SceneObject Gone() => new("Gone")
    {
        new Particles("effects/cloud")
        {
            // Without colours that fade, the puffs go by shrinking to size 0, the last about 0.6 s
            // after the start.
            Layer = Layer.Gameplay,
            Order = -2,
            Duration = 0.1f,
            Burst = 7,
            Life = (0.3f, 0.5f),
            Shape = ParticleShape.Box(50, 90),
            Speed = (20, 70),
            Size = (0.6f, 1.1f),
            Sizes = [0.6f, 1, 0],
        },
    };

    /// <summary>Notes that rise all over the ward while the song plays.</summary>
    public static SceneObject Lullaby(float seconds) => new("Lullaby")
    {
        new Particles("ui/music-butter")
        {
            // The last notes need 1.6 to 2.4 s to die, so emission ends 2 s early: for 10 seconds
            // it runs 8, and all are gone by about 10.4. The song must therefore be longer than 2
            // seconds.
            Layer = Layer.Gameplay,
            Order = 50,
            Duration = seconds - 2,
            Rate = 9,
            Life = (1.6f, 2.4f),
            Shape = ParticleShape.Box(1500, 640),
            Speed = (30, 70),
            Direction = 90,
            Angle = (-20, 20),
            Spin = (-20, 20),
            Size = (0.5f, 0.9f),
            Sizes = [0, 1, 1, 0],
        },
    };

    private static SceneObject Rising() => new("Stars")
    {
        new Particles("ui/star", "ui/spark")
        {
            Layer = Layer.Gameplay,
            Order = -2,
            Loops = true,
            Rate = 1.4f,
            Life = (0.9f, 1.4f),
            Shape = ParticleShape.Box(26, 90),
            Speed = (30, 60),
            Direction = 90,
            Size = (0.25f, 0.4f),
            Sizes = [0.6f, 1, 0.6f],
            Colours = [Colour.Clear, Colour.White, Colour.Clear],
            Spin = (-60, 60),
        },
    };

    /// <summary>
    /// Speed sets the scale of the whole burst: 420 gives a flash of size 1.2 and sparks from 140
    /// to 420, while 220 gives about 0.63 and 73 to 220. Gravity grows along with it.
    /// </summary>
    private static SceneObject Burst(string name, int count, float speed) => new(name)
    {
        new Particles("gift/light")
        {
            // A single flash, over in 0.35 s; the sparks have the higher order and outlive it.
            Layer = Layer.Effects,
            Duration = 0.1f,
            Burst = 1,
            Life = 0.35f,
            Size = speed / 350,
            Sizes = [0.3f, 1, 1.1f],
            Colours = [Colour.White, Colour.White.WithOpacity(0)],
        },
        new Particles("ui/spark", "ui/star", "ui/star")
        {
            Layer = Layer.Effects,
            Order = 1,
            Duration = 0.1f,
            Burst = count,
            Life = (0.5f, 0.9f),
            Speed = (speed / 3, speed),
            Speeds = [1.3f, 0.5f],
            Gravity = speed,
            Spin = (-180, 180),
            Size = (0.5f, 1),
            Sizes = [1, 1, 0],
        },
    };
}
