using System.Globalization;

namespace Lumaren.Game;

/// <summary>Stands at the foot of a bed, in the colour of the patient's sickness, until the nurse takes it to the lab.</summary>
public sealed class TestTube : SceneObject
{
    private static readonly Vector2 s_foot = new(0.46f, 0.14f);

    private readonly Sprite _sprite;

    /// <param name="order">Its draw order: in front of the bed.</param>
    public TestTube(int order) : base("TestTube")
    {
        Add(_sprite = new Sprite { Order = order, Stands = true });
        LocalPosition = s_foot;
        Active = false;
    }

    public void Appear(int sickness)
    {
        _sprite.Picture = LocalPictures.Get(string.Create(CultureInfo.InvariantCulture, $"items/sample-{sickness}"));
        Active = true;
        LocalScale = Vector2.Zero;
        this.ScaleTo(1, 0.3f).With(Ease.OutBack);
    }
}
