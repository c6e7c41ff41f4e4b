using System.Globalization;

namespace Lumaren.Game;

/// <summary>The round window of a machine that cleans tools: the tool tumbles behind it, and steams when it is clean.</summary>
public sealed class SterilizerWindow : Drawable
{
    private const float Tumble = 0.25f;
    private const float Pace = 9;
    private const float Rise = 5;

    /// <summary>The little step behind the glass, in art pixels from the machine's foot.</summary>
    private static readonly Vector2 s_step = new(0, 42);

    private readonly Particles _steam = new("effects/cloud")
    {
        Auto = false,
        Layer = Layer.Gameplay,
        Duration = 0.6f,
        Rate = 8,
        Life = (0.6f, 1),
        Speed = (50, 90),
        Direction = (70, 110),
        Sizes = [0.3f, 0.8f],
        Colours = [Colour.White, Colour.Clear],
    };

    private Picture? _item;

    /// <summary>The tool is being cleaned.</summary>
    public bool IsTumbling { get; set; }

    /// <param name="item">What lies behind the glass; 0 for nothing.</param>
    /// <param name="isClean">It has just become clean.</param>
    public void Show(int item, bool isClean = false)
    {
        _item = item == 0 ? null : LocalPictures.Get(string.Create(CultureInfo.InvariantCulture, $"items/{item}-carried"));
        if (isClean)
        {
            _steam.Play();
        }
    }

    protected override void OnCreate() => Object.Add(new SceneObject("Steam") { _steam }.At(new(0, 1.3f)));

    protected override void Draw(DrawBatch batch)
    {
        if (_item is null)
        {
            return;
        }
        var wave = IsTumbling ? MathF.Sin((float)Clock.GameTime * Pace) : 0;
        batch.Draw(
            _item,
            Matrix3x2.CreateRotation(wave * Tumble) * Matrix3x2.CreateTranslation(s_step + new Vector2(0, MathF.Abs(wave) * Rise))
                * Matrix3x2.CreateScale(Picture.UnitsPerPixel) * Object.Matrix,
            Colour.White);
    }
}
