namespace Lumaren.Game;

/// <summary>A lane that can be tapped, over the whole width of the window.</summary>
/// <param name="id">The lane to which it leads.</param>
public sealed class MoveCusMinigame(int id) : Component
{
    private const float Width = 60;

    /// <summary>The outer lanes reach as far as the window does.</summary>
    private const float Beyond = 10;

    private TapShape _area = null!;

    private int Lane => id;

    /// <summary>Whether the lanes answer; in the first run they wait for its lesson.</summary>
    public static void SetAll(bool answers)
    {
        foreach (var lane in RunnerScene.Instance!.Object.FindAll<MoveCusMinigame>())
        {
            lane._area.Interactable = answers;
        }
    }

    /// <summary>The lane of this number, while there is a road.</summary>
    public static SceneObject? Find(int lane) => RunnerScene.Instance?.Object.FindAll<MoveCusMinigame>().First(each => each.Lane == lane).Object;

    protected override void OnCreate()
    {
        var (top, bottom) = (RunnerRoad.Pitch / 2 + (id == 1 ? Beyond : 0), RunnerRoad.Pitch / 2 + (id == RunnerRoad.Lanes ? Beyond : 0));
        _area = new TapShape(Outline.Box(Width, top + bottom, new(0, (top - bottom) / 2))) { Pressed = Press };
        Object.Add(_area);
    }

    private void Press()
    {
        if (MiniGameRunController.Instance is { IsStill: false } run)
        {
            run.ClickLine(id);
        }
    }
}
