namespace Lumaren.Game;

/// <summary>A picture of something that stands on the ground and breathes from there up.</summary>
public sealed class StandingPicture : Box
{
    /// <param name="picture">What stands there.</param>
    /// <param name="size">The room for it.</param>
    /// <param name="at">The middle of that room.</param>
    public StandingPicture(Picture picture, (float X, float Y) size, (float X, float Y) at) : base("Stand", (0, 0), at: (at.X, at.Y - size.Y / 2))
    {
        Add(new Liveliness("breathe .02 2.6"));
        Add(new Box("Picture", size, at: (0, size.Y / 2)) { new Image(picture) { KeepShape = true } });
    }
}
