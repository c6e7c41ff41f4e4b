namespace Lumaren.Play.Players;

/// <summary>One of the things that players see to. It looks at the ward and says what to tap, or nothing.</summary>
internal interface IDecision
{
    Tap? Decide(WardView ward);
}
