namespace Lumaren.Game;

/// <summary>Tells the player once when progress cannot be kept, and again only after it could be meanwhile.</summary>
public sealed class KeepingWatcher : SingletonPersistent<KeepingWatcher>
{
    private bool _isTold;

    protected override void OnFrame()
    {
        if (Preferences.AreKept)
        {
            _isTold = false;
        }
        else if (!_isTold && !LoadingScreen.Instance.Exists() && !UIController.Instance.isLoadingScene)
        {
            _isTold = true;
            World.Place(Templates.Make("Prefabs/UI/UINotKept")!, UIController.Instance.Object);
        }
    }
}
