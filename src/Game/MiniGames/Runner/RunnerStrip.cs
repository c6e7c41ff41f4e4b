namespace Lumaren.Game;

/// <summary>A strip that passes by without end: the road, or the country behind it.</summary>
/// <param name="order">Its order among all that is drawn.</param>
/// <param name="speed">Units a second.</param>
internal sealed class RunnerStrip(int order, Func<float> speed) : Component
{
    /// <summary>Covers the widest window, with one piece more than is seen.</summary>
    private const float Covered = 40;

    private readonly List<Sprite> _pieces = [];
    private float _length = 1;
    private float _passed;

    /// <param name="picture">One piece of it, which fits to itself.</param>
    /// <param name="length">How long that is, in units.</param>
    public void Show(string picture, float length)
    {
        _length = length;
        for (var i = _pieces.Count; i * length < Covered + length; i++)
        {
            var piece = new Sprite { Order = order };
            _pieces.Add(piece);
            Object.Add(new SceneObject("Piece") { piece });
        }
        _pieces.ForEach(piece => piece.Picture = Pictures.Get(picture));
        Place();
    }

    protected override void OnFrame()
    {
        if (MiniGameRunController.Instance is { IsStill: false })
        {
            _passed += speed() * Clock.Delta;
            Place();
        }
    }

    private void Place()
    {
        _passed %= _length;
        for (var i = 0; i < _pieces.Count; i++)
        {
            _pieces[i].Object.LocalPosition = new(i * _length - _passed - Covered / 2, 0);
        }
    }
}
