namespace Lumaren.Game;

/// <summary>A smile above a decoration. A tap on one collects all of the village.</summary>
public sealed class SmileClick : Component
{
    private const float Reach = 0.4f;
    private const float FlyTime = 0.4f;

    /// <summary>Twenty of them would cover faces and quilts.</summary>
    private const float Quiet = 0.7f;

    /// <summary>Before everybody who walks through the village.</summary>
    private const int Order = 900;

    internal static SceneObject Make(SmileClick smile) => new SceneObject("Smile")
    {
        new Sprite(Pictures.Get("ui/smile")) { Order = Order },
        new TapShape(Outline.Circle(Reach)) { Clicked = smile.OnTap },
        smile,
        new Liveliness("bob 4 2.4"),
    }.Times(0.85f);

    /// <summary>Lets all smiles fly to the top bar; for lessons, which do it for the player.</summary>
    public void ClickCollectSmile() => DecorateController.Instance?.CollectSmiles();

    /// <summary>Flies to the top bar, and counts when it has arrived.</summary>
    public void MoveToUI() => Fly(FlyTime);

    /// <summary>The same by itself, without the others, and as slowly as wanted.</summary>
    public void MoveTopbar(float timeMove)
    {
        AudioManager.PlaySoundSmileFly();
        Fly(timeMove);
    }

    private void Fly(float seconds)
    {
        if (TopbarMapController.Instance is { } bar)
        {
            EffectController.Instance.MoveObjectFly(
                static () => new Icon("ui/smile"), Object.Position, bar.TargetOf(REWARD_TYPE.SMILE).Position, seconds, 0, Arrive);
        }
        Object.Destroy();
    }

    protected override void OnFrame() =>
        Object.Get<Sprite>()!.Colour = Colour.White.WithOpacity(Object.Get<TapShape>()!.IsUnderPointer ? 1 : Quiet);

    private static void Arrive()
    {
        SyncMemory.Give(static () =>
        {
            // Whoever closes the game while they fly finds them again.
            DecorateController.NoteSmiles();
            Deeds.SmileCollected();
            DataManager.GetDataModel().currency.TotalSmiles++;
        });
        EventDispatcher.instance.Dispatch(EventName.AnimSmileTopbar);
        TopbarMapController.Instance?.UpdateSmile();
        AudioManager.PlaySoundClickSmile();
    }

    private void OnTap()
    {
        if (!SelectOptionController.Instance.Exists())
        {
            AudioManager.PlaySoundClickBtn();
            ClickCollectSmile();
        }
    }
}
