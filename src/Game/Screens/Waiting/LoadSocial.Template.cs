/*
 * Builds the waiting screen, a dark veil that catches taps with an emblem beating above it.
 */
namespace Lumaren.Game;

public sealed partial class LoadSocial
{
    [Template("Prefabs/LoadIAP")]
    internal static SceneObject Template() => new Box("Waiting")
    {
        new Canvas { Layer = Layer.Effects },
        new Group(),
        new LoadSocial(),
        new TapArea(),
        new Image(Palette.Ink.WithOpacity(Veil.Dusk)),
        new Box("Light", (260, 260)) { new Image("gift/light") },
        new Icon("ui/emblem", 128) { new Beat() },
    };

    private sealed class Beat : Component
    {
        /// <summary>
        /// One beat takes 0.15 + 0.25 + 0.4 = 0.8 seconds, counted in real time so that game speed
        /// does not change it.
        /// </summary>
        protected override void OnEnable() => new Sequence(Object)
            .Append(Object.ScaleTo(1.15f, 0.15f))
            .Append(Object.ScaleTo(1, 0.25f))
            .Wait(0.4f)
            .Repeat().OnRealTime();
    }
}
