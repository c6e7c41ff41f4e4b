namespace Lumaren.Game;

/// <summary>The four walks of a figure, one for each quarter of the room that somebody can head for.</summary>
public sealed record Walks(string UpLeft, string DownLeft, string UpRight, string DownRight)
{
    /// <summary>How patients and the nurse walk: seen from behind going up, from the front coming down.</summary>
    public static readonly Walks OfPeople = new("WalkOut", "WalkLeft", "WalkUp", "WalkRight");

    public static readonly Walks OfDoctors = new("walkDown", "walkLeft", "walkUp", "walkRight");

    public static readonly Walks OfAssistants = new("WalkDown", "WalkLeft", "WalkUP", "WalkRight");

    public static readonly Walks OfCustomers = new("WalkInL", "WalkOutL", "WalkInR", "WalkOutR");

    /// <summary>The walk that leads from one place to another.</summary>
    /// <param name="straight">Goes on along a straight line up, down or to the side; without it such a line has a walk as well.</param>
    public string Towards(Vector2 from, Vector2 to, string? straight = null) =>
        straight is not null && (from.X == to.X || from.Y == to.Y) ? straight
        : (from.X > to.X, from.Y < to.Y) switch
        {
            (true, true) => UpLeft,
            (true, false) => DownLeft,
            (false, true) => UpRight,
            (false, false) => DownRight,
        };
}
