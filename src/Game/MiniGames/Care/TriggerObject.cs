namespace Lumaren.Game;

/// <summary>A thing beside the patient that sways whenever a tool touches it. No treatment has one yet.</summary>
/// <param name="picture">What it is.</param>
public sealed class TriggerObject(string picture) : Component
{
    private const string AnimationName = "Sway";
    private const float Reach = 0.65f;

    private readonly ClipPlayer anim = new(new Clip(AnimationName).Turn("Thing", (0, 0), (0.1f, 12), (0.3f, -8), (0.5f, 0)));

    private bool _isTouched;

    protected override void OnCreate()
    {
        Object.Add(new SceneObject("Thing") { new Sprite(Pictures.Get(picture)) { Order = 10 } });
        Object.Add(anim);
    }

    protected override void OnFrame()
    {
        var isTouched = MiniGamePlayController.Instance?.Tool is { } tool && Vector2.Distance(tool.Object.Position, Object.Position) <= Reach;
        if (isTouched && !_isTouched)
        {
            anim.Play(AnimationName);
        }
        _isTouched = isTouched;
    }
}
