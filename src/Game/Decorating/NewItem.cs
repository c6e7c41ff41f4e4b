namespace Lumaren.Game;

/// <summary>A new decoration shows itself and drops into the button that leads to it.</summary>
public sealed class NewItem : Component
{
    private const float Size = 190;
    private const float Above = 230;

    private Box _thing = null!;
    private readonly Image imgIcon = new() { KeepShape = true };

    [Template("Prefabs/NewItemDecor")]
    internal static SceneObject Template()
    {
        var news = new NewItem();
        return new Box("News")
        {
            new Canvas { Layer = Layer.Popup },
            news,
            new Box("Thing", (Size, Size))
            {
                new Halo(Size * 1.5f),
                new Box("Picture") { news.imgIcon },
            }.Into(out news._thing),
        };
    }

    [Sample("Prefabs/NewItemDecor")]
    internal static void Sample(NewItem news) => news.imgIcon.Picture = DecorationSheet.Current.PictureOf(1);

    /// <summary>Announces a decoration.</summary>
    /// <param name="item">Which one.</param>
    /// <param name="nextStep">Called when it is over.</param>
    public void ShowInfo(ItemDecorCfg item, Action? nextStep)
    {
        imgIcon.Picture = DecorationSheet.Current.PictureOf(item.ID);
        Run(Announce(nextStep));
    }

    private IEnumerator<Wait> Announce(Action? nextStep)
    {
        var (overlay, map) = (UIController.Instance.imgOverlay, MapButtonController.Instance!);
        overlay.Active = true;
        // It comes back with what drops in.
        map.imgNoticeDevice.Active = false;
        // After a screen the buttons are still on their way back.
        var home = ((Box)Object).ToLocal(map.btnDevice.Position) - map.groupBottom.LocalPosition;
        _thing.LocalPosition = home + new Vector2(-80, Above);
        _thing.LocalScale = new(0.3f);
        _thing.ScaleTo(1, 0.5f).With(Ease.OutBack);
        _thing.MoveTo(home + new Vector2(0, Above), 0.5f);
        yield return Wait.Seconds(0.5f);
        AudioManager.Sound_New_item_shake();
        _thing.ShakeAngle(8, 0.8f);
        yield return Wait.Seconds(0.9f);
        AudioManager.Sound_New_item_hide();
        _thing.ScaleTo(0.1f, 0.6f).With(Ease.InBack);
        _thing.MoveTo(home, 0.6f).With(Ease.InBack);
        yield return Wait.Seconds(0.6f);
        map.btnDevice.Pulse();
        map.CheckShowNoticeDevice();
        overlay.Active = false;
        Object.Destroy();
        nextStep?.Invoke();
    }
}
