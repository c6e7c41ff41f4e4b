namespace Lumaren.Game;

/// <summary>A page of the testers' panel: its name, and what its buttons say and do.</summary>
internal sealed record CheatPage(string Title, params (string Text, Action Press)[] Buttons);
