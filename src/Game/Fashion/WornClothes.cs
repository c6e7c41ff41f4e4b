namespace Lumaren.Game;

/// <summary>Keeps the nurse of the village in what she wears: she changes as soon as the wardrobe makes room for the map.</summary>
public sealed class WornClothes(Figure nurse) : Component
{
    protected override void OnEnable()
    {
        Dress(default, null);
        EventDispatcher.instance.AddListener(EventName.ShowNavi, Dress);
    }

    protected override void OnDisable() => EventDispatcher.instance.RemoveListener(EventName.ShowNavi, Dress);

    private void Dress(EventName signal, object? data) => NurseFashions.LoadIndexSkin(nurse);
}
