namespace Lumaren.Play.Evenings;

/// <summary>Something that somebody has done or seen.</summary>
/// <param name="Minute">Of that evening.</param>
/// <param name="What">In a few words.</param>
internal sealed record Moment(double Minute, string What);
