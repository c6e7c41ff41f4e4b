namespace Lumaren.Game;

// The screens about decorations.
public sealed partial class UIController
{
    /// <summary>Offers a decoration. <see cref="DecorateController.InitDecor"/> also shows it in the village.</summary>
    public void InitUISelectDecor(ItemDecorCfg row, Action? closed = null) =>
        Open<SelectOptionController>("Prefabs/UI/Map/UISelectDecor", popup => popup.SetData(row), closed);

    /// <summary>Tells that there are too few stars for a decoration, and where they come from.</summary>
    public void InitUINeedMoreCard() => OpenPopupWindows("Prefabs/UI/Map/UINeedMoreCard");

    /// <summary>Shows for a moment how far the village has come.</summary>
    public void InitUIProgressDeco() => World.Place(Templates.Make("Prefabs/UI/Map/ProgressDeco")!, Object);

    /// <summary>Announces a decoration that has just opened.</summary>
    public void InitNewItemDecor(ItemDecorCfg item, Action? nextStep) =>
        World.Place(Templates.Make("Prefabs/NewItemDecor")!, Object).Get<NewItem>()!.ShowInfo(item, nextStep);
}
