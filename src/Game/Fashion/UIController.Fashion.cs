namespace Lumaren.Game;

// The screens of the wardrobe.
public sealed partial class UIController
{
    /// <summary>Lets the nurse dress.</summary>
    /// <param name="closed">Called when she has finished.</param>
    public void InitUIFashion(Action? closed = null) => OpenPopupWindows("Prefabs/UI/Map/UIFashion", onHideCallBack: closed);

    /// <summary>Shows the gifts of the collection.</summary>
    public void InitUIFashionQuest() => OpenPopupWindows("Prefabs/UI/Map/UIFashionQuest");

    /// <summary>Tells how the collection grows.</summary>
    public void InitUIinforFashion() => OpenPopupWindows("Prefabs/UI/Map/UIinforFashion");
}
