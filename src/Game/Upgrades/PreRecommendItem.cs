namespace Lumaren.Game;

/// <summary>Makes its button tell whoever listens that the player wants to see this.</summary>
public sealed class PreRecommendItem : Component
{
    public void ClickButton() => EventDispatcher.instance.Dispatch(EventName.UpgradeFocusItem, Object);

    protected override void OnEnable() => Object.Get<Button>()!.Tapped = ClickButton;
}
