namespace Lumaren.Game;

/// <summary>Puts a list and its items on whole pixels when it opens, so that thin lines do not blur.</summary>
public sealed class FixScrollLayout(Box content) : Component
{
    protected override void OnStart()
    {
        foreach (var item in content.Children.OfType<Box>())
        {
            FixRect(item);
        }
        FixRect(content);
    }

    private static void FixRect(Box box)
    {
        box.LocalScale = Vector2.One;
        box.At = Round(box.At);
        box.Size = Round(box.Size);
    }

    private static Vector2 Round(Vector2 value) => new(MathF.Round(value.X), MathF.Round(value.Y));
}
