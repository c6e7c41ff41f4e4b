namespace Lumaren.Game;

/// <summary>The little robot that lives at the foot of a bed and cleans it.</summary>
public sealed class BedRobot : SceneObject
{
    private static readonly Vector2 s_home = new(0.1f, -0.03f);
    private static readonly Vector2 s_pillow = new(-0.35f, 0.6f);
    private static readonly Vector2 s_blanket = new(0.4f, 0.6f);

    private readonly Sprite _sprite;
    private readonly int _order;

    /// <param name="order">Its draw order: in front of the bed.</param>
    public BedRobot(int order) : base("Robot")
    {
        _order = order;
        _sprite = new Sprite(LocalPictures.Get("stations/bed-robot")) { Order = order, Stands = true };
        Add(_sprite);
        LocalPosition = s_home;
        LocalScale = new Vector2(0.85f);
        Active = false;
    }

    /// <summary>Jumps up, wipes from end to end, and jumps home.</summary>
    public IEnumerator<Wait> Clean()
    {
        this.StopTweens();
        // On the bed, not behind its blanket.
        _sprite.Order = _order + 1;
        this.JumpTo(s_pillow, 0.5f, 0.35f);
        yield return Wait.Seconds(0.35f);
        this.MoveTo(s_blanket, 0.4f).With(Ease.InOutSine).Swing(2);
        yield return Wait.Seconds(0.8f);
        this.JumpTo(s_home, 0.3f, 0.35f);
        yield return Wait.Seconds(0.35f);
        _sprite.Order = _order;
    }
}
