namespace Lumaren.Game;

/// <summary>Says that there is no ad at the moment. It is no popup: whatever is open stays as it is.</summary>
public sealed partial class UIWarningNoAds : Component, IBackKey
{
    public void OnClose()
    {
        Afterimage.Leave(Object.Get<Canvas>());
        Object.Destroy();
    }

    public void OnBackKey() => OnClose();

    protected override void OnCreate()
    {
        Object.Get<Canvas>()!.Order = UIController.m_OrderInLayer + 1;
        Object.Get<Group>()!.FadeIn();
    }

    protected override void OnDisable() => UIController.Instance.RemoveFormListPopup(Object);
}
