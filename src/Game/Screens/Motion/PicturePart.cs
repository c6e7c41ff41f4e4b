namespace Lumaren.Game;

/// <summary>One of several layers that were drawn as one picture. It moves around the point on which it stands.</summary>
public sealed class PicturePart : Box
{
    private const float Room = 100;

    /// <param name="picture">The layer, in the size in which it was drawn.</param>
    /// <param name="at">Its point in the whole picture.</param>
    /// <param name="motion">How it lives, as <see cref="Liveliness"/> understands it.</param>
    public PicturePart(string picture, (float X, float Y) at = default, string? motion = null) : base("Part", (Room, Room), at)
    {
        Add(new Image(picture) { DrawnFor = new(Room) });
        if (motion is not null)
        {
            Add(new Liveliness(motion));
        }
    }
}
