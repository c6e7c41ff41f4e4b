namespace Lumaren.Game;

/// <summary>Shows that a finger is down on a button: something changes its size and the pictures turn grey.</summary>
public abstract class PressFeedback(float size) : Component
{
    private const float Seconds = 0.2f;
    private static readonly Colour s_pressed = Colour.Hex("C8C8C8");

    private Tween? _tween;

    /// <summary>The things whose pictures turn grey; none stands for the button itself.</summary>
    public List<SceneObject> objImg { get; init; } = [];

    /// <summary>The size to which it returns.</summary>
    public Vector2 originalScale { get; private set; } = Vector2.One;

    /// <summary>What changes its size.</summary>
    protected abstract SceneObject Zoomed { get; }

    protected override void OnCreate()
    {
        originalScale = Zoomed.LocalScale;
        var taps = Object.Get<TapTarget>() ?? throw new InvalidOperationException($"{Object} cannot be pressed.");
        taps.Pressed += () => Show(s_pressed, originalScale * size);
        taps.Released += () => Show(Colour.White, originalScale);
    }

    private void Show(Colour colour, Vector2 scale)
    {
        foreach (var thing in objImg.DefaultIfEmpty(Object))
        {
            if (thing.Exists() && thing.Get<Image>() is { } image)
            {
                image.Colour = colour;
            }
        }
        _tween?.Stop();
        _tween = Zoomed.ScaleTo(scale, Seconds);
    }
}
