namespace Lumaren.Engine;

/// <summary>One thing that a clip changes of one part, with a curve for each of its numbers.</summary>
internal sealed record ClipTrack(string Part, ClipChange What, Curve[] Curves);
