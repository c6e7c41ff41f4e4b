namespace Lumaren.Game;

/// <summary>Lets tools work on a place of the patient: each comes, does what it is made for, and goes back to the tray.</summary>
/// <param name="look">What they change.</param>
/// <param name="comes">The tool comes by itself; otherwise the player has brought it.</param>
/// <param name="works">The name of each clip, its tool, and the way from the place to where the tool rests.</param>
public sealed class CareWork(CareLook look, bool comes, params (string Clip, string Tool, Vector2 Tray)[] works) : Component
{
    /// <summary>How large tools are on the tray.</summary>
    public const float Resting = 0.8f;

    private const int InFront = 50;
    private const string Works = "works";
    private const string Changes = "changes";

    // Seconds of a clip, which are the same for all tools.
    private const float Arrival = 0.3f;
    private const float Change = 0.85f;
    private const float Leaving = 1.2f;
    private const float End = 1.5f;

    private readonly Dictionary<string, Sprite> _taken = [];
    private ClipPlayer _player = null!;
    private string _tool = "";

    public float Length(string clip) => _player.Length(clip);

    public void Play(string clip)
    {
        _tool = works.First(work => work.Clip == clip).Tool;
        _taken[_tool].Picture = null;
        CareTray.Instance?.Lend(_tool, End);
        _player.Play(clip);
    }

    protected override void OnCreate()
    {
        foreach (var tool in works.Select(static work => work.Tool).Distinct())
        {
            _taken[tool] = new Sprite { Order = InFront - 1 };
            Object.Add(new SceneObject(tool)
            {
                new Sprite(Pictures.Get("care/" + tool)) { Order = InFront },
                new SceneObject("Taken") { _taken[tool] },
            });
            Object.Find(tool)!.Active = !comes;
        }
        _player = new ClipPlayer([.. works.Select(Film)]);
        _player.Noticed += Hear;
        Object.Add(_player);
    }

    private Clip Film((string Clip, string Tool, Vector2 Tray) work)
    {
        var way = CareTool.Of(work.Tool).Way;
        var steps = way.Count / 2;
        var start = comes ? work.Tray : Vector2.Zero;
        List<(float, float, float)> keys = [(0, start.X, start.Y), (Arrival, 0, 0)];
        for (var i = 0; i < steps; i++)
        {
            keys.Add((Arrival + (Leaving - Arrival) * (i + 1) / steps, way[2 * i] * Picture.UnitsPerPixel, way[2 * i + 1] * Picture.UnitsPerPixel));
        }
        keys.Add((End, work.Tray.X, work.Tray.Y));
        return new Clip(work.Clip)
            .Switch(work.Tool, (0, true), (End, false))
            .Move(work.Tool, [.. keys])
            .Scale(work.Tool, (0, comes ? Resting : 1), (Arrival, 1), (Leaving, 1), (End, Resting))
            .Say(Arrival, Works)
            .Say(Change, Changes);
    }

    private void Hear(string word)
    {
        var tool = CareTool.Of(_tool);
        if (word == Works)
        {
            AudioManager.Instance.PlayMusicNormal(AudioType.None, tool.Sound);
            return;
        }
        var removed = look.Next();
        if (tool.Takes)
        {
            _taken[_tool].Picture = removed;
        }
    }
}
