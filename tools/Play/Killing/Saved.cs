namespace Lumaren.Play.Killing;

/// <summary>Something was written, so often already. What was reached until then must never be missing again.</summary>
internal sealed record Saved(int Moment);
