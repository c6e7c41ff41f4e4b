namespace Lumaren.Game;

/// <summary>A player's face in its frame.</summary>
public sealed class Portrait : Box
{
    private readonly Icon _face;

    public Portrait(int avatar = 1, int frame = 1, float size = 88, (float X, float Y) at = default, Anchor? anchor = null)
        : base("Portrait", (size, size), at, anchor)
    {
        _face = new Icon(GameUtils.GetAvatarIcon(avatar), size);
        Frame = new Icon(GameUtils.GetFrameIcon(frame), size);
        Add(_face);
        Add(Frame);
    }

    public Icon Frame { get; }

    public void Show(int avatar, int frame) => Show(GameUtils.GetAvatarIcon(avatar), GameUtils.GetFrameIcon(frame));

    /// <summary>Somebody whose face is not one of those that players can choose.</summary>
    public void Show(Picture face, Picture frame) => (_face.Image.Picture, Frame.Image.Picture) = (face, frame);
}
