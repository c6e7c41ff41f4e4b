namespace Lumaren.Game;

/// <summary>The dusk between an open screen and the scene: plum, so that the room behind keeps its warmth.</summary>
public sealed class Veil : Box
{
    /// <summary>Behind a card, where the scene stays to be seen.</summary>
    public const float Dusk = 0.55f;

    /// <summary>Behind what shines.</summary>
    public const float Night = 0.75f;

    /// <summary>The part of its fading in by which the screen has closed whose place it takes. Others that close later fade by themselves.</summary>
    private const float TakenOver = 0.2f;

    private readonly Image _dusk;
    private readonly float _depth;

    public Veil(float depth = Dusk) : base("Veil")
    {
        _depth = depth;
        _dusk = new Image(Palette.Ink.WithOpacity(depth));
        Add(_dusk);
    }

    /// <summary>Where its screen takes the place of another one, the scene stays as dark as it is.</summary>
    /// <param name="screen">The veil fades in with it.</param>
    public void TakeOver(Group screen)
    {
        Afterimage? last = null;
        var held = 0f;
        Share(0);
        _dusk.Count(0, 1, Arrival.FadeTime, Share).With(Ease.Linear).OnRealTime();

        void Share(float time)
        {
            if (last is null && time < TakenOver && World.Find<Afterimage>() is { } found)
            {
                (last, held) = (found, found.Left);
            }
            // Where the scene has become bright again meanwhile, it darkens as softly as behind any screen.
            var depth = _depth * Math.Max(held, screen.Opacity);
            var share = last is null || time == 1 ? _depth : (1 - (1 - depth) / (1 - _depth * last.Left)) / screen.Opacity;
            _dusk.Colour = Palette.Ink.WithOpacity(share);
        }
    }
}
