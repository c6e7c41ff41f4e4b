namespace Lumaren.Game;

/// <summary>A reward in a reward popup: its icon pops out of the box to its place in the list.</summary>
public sealed partial class RewardEffectItemController : Component
{
    private const float PopTime = 0.75f;
    private const float FadeTime = 0.4f;

    private Tile _tile = null!;
    private Trail _trail = null!;
    private Vector2 _iconPlace;

    public REWARD_TYPE rewardType { get; private set; }

    /// <summary>The number of an avatar, a frame or something to wear; 0 for everything that is counted.</summary>
    public int idRewardspecial { get; private set; }

    public Group canvasGroup { get; private set; } = null!;

    /// <summary>Takes on a reward; its icon is still hidden.</summary>
    public void SetUIIAPReward(GameRewardItem rewardItem)
    {
        rewardType = (REWARD_TYPE)rewardItem.type;
        idRewardspecial = rewardItem.IsUnique ? rewardItem.quantity : 0;
        _tile.Show(rewardType, rewardItem.quantity);
        _tile.Label.Hidden = true;
        _trail.Colour = EffectController.GetColor(rewardType)[0];
        _tile.Icon.LocalScale = Vector2.Zero;
        _iconPlace = _tile.Icon.LocalPosition;
        Object.LocalScale = Vector2.One;
        canvasGroup.Opacity = 0;
    }

    /// <summary>Lets the icon pop out at a place of the world; the quantity follows, or stays hidden.</summary>
    public void SetIAPRewardState(float delay, Vector2 pos, bool isShowTxt) => this.InvokeSafe(() =>
    {
        canvasGroup.FadeTo(1, FadeTime);
        var icon = _tile.Icon;
        icon.LocalScale = Vector2.Zero;
        foreach (var flying in (SceneObject[])[_trail.Object, icon])
        {
            flying.Position = pos;
            flying.MoveTo(_iconPlace, PopTime).With(Ease.OutBack);
        }
        _trail.Enabled = true;
        icon.ScaleTo(1, PopTime).With(Ease.OutBack).Then(() => _tile.Label.Hidden = isShowTxt);
    }, delay);

    /// <summary>Only the icon is left.</summary>
    /// <returns>Where it is seen.</returns>
    public Vector2 SetClaimState()
    {
        _tile.Label.Hidden = true;
        return _tile.Icon.Position;
    }

    protected override void OnEnable() => Object.Get<Canvas>()!.Order = UIController.m_OrderInLayer + 1;
}
