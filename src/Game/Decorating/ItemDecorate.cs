namespace Lumaren.Game;

/// <summary>A decoration that stands in the village, bought or only tried.</summary>
/// <param name="id">Its number.</param>
/// <param name="top">The point above which its smile hangs, in units from its place.</param>
public sealed class ItemDecorate(int id, Vector2 top) : Component
{
    private const float SmileGap = 0.32f;

    public int ID => id;

    /// <summary>Hangs above it until the player collects it.</summary>
    public SmileClick? objSmile { get; private set; }

    /// <summary>Calls for the eye, until something else has happened in the village.</summary>
    public void LoopZoom()
    {
        Object.LocalScale = new(0.9f);
        Object.ScaleTo(1.04f, 0.35f).With(Ease.InOutSine).Swing();
    }

    /// <summary>Offers it to the player.</summary>
    public void LoopAnim() => DecorateController.Instance?.InitDecor(id);

    /// <summary>Sparks fly from it, a moment later.</summary>
    public void EffectUpgrade() =>
        CallLater(nameof(EffectUpgrade), 0.8f, () => EffectController.Instance.InsEffect(EffectInit.Upgraded(), Object.Position, 1));

    /// <summary>Lets it move in one of its two ways.</summary>
    /// <param name="name">"LoopZoom" or "Idle".</param>
    public void AniOption1(string name)
    {
        AnimChange();
        if (name == nameof(LoopZoom))
        {
            LoopZoom();
        }
    }

    /// <summary>Hangs a smile above it, unless one is there.</summary>
    public void InitSmile()
    {
        if (!objSmile.Exists())
        {
            objSmile = new SmileClick();
            Object.Parent!.Add(SmileClick.Make(objSmile).At(Object.LocalPosition + top + new Vector2(0, SmileGap)));
        }
    }

    protected override void OnEnable() => EventManager.onChangeUIDecor += AnimChange;

    protected override void OnDisable() => EventManager.onChangeUIDecor -= AnimChange;

    private void AnimChange()
    {
        Object.StopTweens();
        Object.LocalScale = Vector2.One;
    }
}
