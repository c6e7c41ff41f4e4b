namespace Lumaren.Game;

/// <summary>What follows when a place is tapped. It all waits until the tool has done its work.</summary>
/// <param name="Clip">What is seen.</param>
/// <param name="Credit">The step of the treatment, from 1, that comes forward; 0 for none.</param>
public sealed record CareTap(string Clip, int Credit = 0)
{
    /// <summary>The tap of this place whose clip is waited for; 0 for this one.</summary>
    public int After { get; init; }

    public bool Refreshes { get; init; } = true;

    public int? RefreshAfter { get; init; }

    /// <summary>The bar celebrates the step that is done.</summary>
    public bool BarMoves { get; init; }

    public int? BarAfter { get; init; }

    /// <summary>The hand goes on through this list; 0 if it stays.</summary>
    public int Hand { get; init; }

    public int? HandAfter { get; init; }

    /// <summary>Looks whether everything is done.</summary>
    public bool Ends { get; init; }

    /// <summary>Steps that are marked as the present one, or no longer.</summary>
    public int[] On { get; init; } = [];

    public int[] Off { get; init; } = [];

    /// <summary>A step that counts as done, or no longer.</summary>
    public int Done { get; init; }

    public int Undone { get; init; }
}
