namespace Lumaren.Game;

/// <summary>The tray below the patient, where the tools lie.</summary>
public sealed class CareTray(CareDrawing drawing) : OneInScene<CareTray>
{
    /// <summary>Where tools lie.</summary>
    public const float Height = -4.15f;

    private const int Order = 45;

    private readonly Dictionary<string, SceneObject> _tools = [];

    /// <summary>A tool is not there for so many seconds.</summary>
    public void Lend(string tool, float seconds) => Run(Away(_tools[tool], seconds));

    /// <summary>Whether a tool lies there.</summary>
    public void Show(string tool, bool isThere) => _tools[tool].Active = isThere;

    protected override void OnCreate()
    {
        base.OnCreate();
        var width = drawing.Tools.Count * 175 + 70;
        Object.Add(new WorldCanvas("Tray", (0, 0), order: Order) { new Box("Tray", (width, 140), (0, Height * 100)) { new Frame("care/tray", (232, 120)) } });
        foreach (var tool in drawing.Tools)
        {
            var picture = Pictures.Get("care/" + tool);
            var thing = new SceneObject(tool) { new Sprite(picture) { Order = Order + 1 } }.At(drawing.Rest(tool));
            if (drawing.Script > 0)
            {
                // Whoever has dragged tools for other patients does so here, too.
                thing.Add(new TapShape(Outline.Of(picture)) { Pressed = () => MiniGameManager.Instance!.Take(tool) });
            }
            thing.LocalScale = new(CareWork.Resting);
            _tools.Add(tool, thing);
            Object.Add(thing);
        }
    }

    private static IEnumerator<Wait> Away(SceneObject tool, float seconds)
    {
        tool.Active = false;
        yield return Wait.Seconds(seconds);
        tool.Active = true;
    }
}
