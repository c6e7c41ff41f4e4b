namespace Lumaren.Game;

/// <summary>Marks a place by its number. Whoever asks for that has his thing brought here.</summary>
public sealed class TutorialGetPostion(int id) : Component
{
    protected override void OnCreate() => EventDispatcher.instance.AddListener(EventName.GetPositionTut, Answer);

    protected override void OnDestroy() => EventDispatcher.instance.RemoveListener(EventName.GetPositionTut, Answer);

    private void Answer(EventName key, object? data)
    {
        if (data is (int wanted, SceneObject thing) && wanted == id)
        {
            thing.Position = Object.Position;
        }
    }
}
