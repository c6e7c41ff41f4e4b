namespace Lumaren.Game;

/// <summary>The plain label on the same box pales and comes back once a second.</summary>
public sealed class AnimTextAlpha : Component
{
    protected override void OnStart()
    {
        if (Object.Get<Label>() is not { } text)
        {
            return;
        }
        (text.Outline, text.Shadow) = (0, default);
        text.FadeTo(0.5f, 0.5f).Swing();
    }
}
