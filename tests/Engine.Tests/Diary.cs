/*
 * Appends the component's name and the step to a list that the caller owns, so that several
 * diaries given the same list show how the steps of different components follow each other.
 */
namespace Lumaren.Engine.Tests;

/// <summary>A component that writes down each step of its life.</summary>
public class Diary(string name, List<string> pages) : Component
{
    protected override void OnCreate() => pages.Add($"{name} create");

    protected override void OnEnable() => pages.Add($"{name} enable");

    protected override void OnStart() => pages.Add($"{name} start");

    protected override void OnFrame() => pages.Add($"{name} frame");

    protected override void OnLateFrame() => pages.Add($"{name} late");

    protected override void OnDisable() => pages.Add($"{name} disable");

    protected override void OnDestroy() => pages.Add($"{name} destroy");
}
