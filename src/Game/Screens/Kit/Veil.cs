namespace Lumaren.Game;

/// <summary>The dusk between an open screen and the scene: plum, so that the room behind keeps its warmth.</summary>
public sealed class Veil : Box
{
    /// <summary>Behind a card, where the scene stays to be seen.</summary>
    public const float Dusk = 0.55f;

    /// <summary>Behind what shines.</summary>
    public const float Night = 0.75f;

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
        Share(0);
        _dusk.Count(0, 1, Arrival.FadeTime, Share).OnRealTime();

        void Share(float time)
        {
            last ??= World.Find<Afterimage>();
            var share = last is null ? _depth : (1 - (1 - _depth) / (1 - _depth * last.Left)) / screen.Opacity;
            _dusk.Colour = Palette.Ink.WithOpacity(share);
        }
    }
}
