namespace Lumaren.Game;

// One bubble at a time tells what is in an icon.
public sealed partial class UIController
{
    private Box? _bubble;

    public bool showingBubbleReward => _bubble.Exists();

    /// <summary>
    /// Shows a bubble, unless there is one already; then nobody is called either. It grows out of <paramref name="posSpawn"/> in
    /// the world and moves by <paramref name="posEnd"/> in canvas pixels.
    /// </summary>
    public void ShowBubbleReward(
        BR_DIRECTION_TYPE typeBubble, BR_CONTENT_TYPE typeContent, SceneObject parent, Vector2 posSpawn, Vector2 posEnd = default,
        IReadOnlyList<GameRewardItem>? lstReward = null, string strContent = "", Action? onHideCallBack = null, Vector2 sizeBubble = default) =>
        ShowBubble(x => typeContent == BR_CONTENT_TYPE.TEXT
            ? BubbleRewardController.WithText(typeBubble, strContent, sizeBubble, x)
            : BubbleRewardController.WithRewards(typeBubble, lstReward ?? [], x), parent, posSpawn, posEnd, onHideCallBack);

    /// <summary>Tells below the hospital's stars what the next one needs and brings, unless there is a bubble already.</summary>
    public void ShowInfoStar(SceneObject parent, Vector2 posSpawn, Action? onHideCallBack) =>
        ShowBubble(InfoStar.Make, parent, posSpawn, default, onHideCallBack);

    /// <summary>What it tells about is covered now.</summary>
    private void HideBubble()
    {
        if (_bubble.Exists())
        {
            _bubble.Get<BubbleRewardController>()!.Hide();
        }
    }

    private void ShowBubble(Func<float, Box> make, SceneObject parent, Vector2 posSpawn, Vector2 posEnd, Action? onHideCallBack)
    {
        if (showingBubbleReward)
        {
            return;
        }
        var screen = (Box)Object;
        var at = screen.ToLocal(posSpawn);
        _bubble = World.Place(make(at.X + posEnd.X), parent);
        var bubble = _bubble.Get<BubbleRewardController>()!;
        // Near the upper edge of the screen it stands lower, so that the paper stays in sight.
        posEnd.Y = Math.Min(posEnd.Y, screen.Size.Y / 2 - BubbleRewardController.Margin - bubble.Height - at.Y);
        bubble.SetBeginningStatus(posSpawn, posEnd, onHideCallBack);
    }
}
