namespace Lumaren.Desktop.Tests;

/// <summary>A test that starts the game on a screen of its own and uses a real mouse. It needs Xvfb, openbox, xdotool, wmctrl and ImageMagick.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class RealWindowAttribute : FactAttribute
{
    public RealWindowAttribute() =>
        Skip = Environment.GetEnvironmentVariable("CI") == "true" ? null : "Runs where the variable CI is \"true\".";
}
