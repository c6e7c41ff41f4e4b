namespace Lumaren.Play.Teams;

/// <summary>Tells games in other processes that all are ready for what comes next. Each signal is a file in a folder of theirs.</summary>
internal sealed class Signals(string folder)
{
    /// <summary>All are there.</summary>
    public const string Play = "play";

    /// <summary>They have done enough.</summary>
    public const string Enough = "enough";

    /// <summary>No line is cut from now on, and everybody has something to say.</summary>
    public const string Talk = "talk";

    /// <summary>Nobody says anything more.</summary>
    public const string Quiet = "quiet";

    private const string Missing = "missing";

    /// <summary>What has not happened yet on this evening. Players who can do it take the hint.</summary>
    public IReadOnlyList<TeamDeed> Wishes
    {
        get => IsGiven(Missing) ? [.. File.ReadAllLines(PathOf(Missing)).Select(Enum.Parse<TeamDeed>)] : [];
        set
        {
            // Nobody reads half a list.
            var draft = PathOf("draft");
            File.WriteAllLines(draft, value.Select(static deed => $"{deed}"));
            File.Move(draft, PathOf(Missing), overwrite: true);
        }
    }

    public void Give(string name) => File.Create(PathOf(name)).Dispose();

    public bool IsGiven(string name) => File.Exists(PathOf(name));

    private string PathOf(string name) => Path.Combine(folder, name);
}
