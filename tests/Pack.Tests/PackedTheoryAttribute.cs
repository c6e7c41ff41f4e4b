namespace Lumaren.Pack.Tests;

/// <summary>A test of the packages themselves, which are made before it.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class PackedTheoryAttribute : TheoryAttribute
{
    public PackedTheoryAttribute() => Skip = Environment.GetEnvironmentVariable("CI") == "true" ? null : "Runs where the variable CI is \"true\".";
}
