/*
 * Sets off an explosive when it meets an item, another explosive or the floor, and tells
 * PullPinGameController what that cost. Touch chooses the outcome by tag, and Explode runs the
 * blast once. The blast is the body itself, widened to a circle for 0.2 seconds, so what it
 * reaches comes back through Touch.
 */
namespace Lumaren.Game;

/// <summary>It hates to be touched by whatever tumbles, and takes it along.</summary>
public sealed class PullPinTNT : Component
{
    public const string Tag = "TNT";

    private const float Small = 0.5f;
    private const float Large = 1.5f;
    private const float Largest = 2;
    private const float UntilGone = 0.2f;

    private bool ischeckNova;
    private Body _body = null!;

    private static PullPinGameController Game => PullPinGameController.Instance!;

    protected override void OnEnable()
    {
        _body = Object.Get<Body>()!;
        _body.Entered += Touch;
    }

    protected override void OnDisable() => _body.Entered -= Touch;

    protected override void OnFrame() => _body.IsSimulated = !Game.isPause;

    private void Touch(Body other)
    {
        if (other.IsZone || other.Object.IsDestroyed)
        {
            return;
        }
        switch (other.Tag)
        {
            // Still answers after the blast has begun, unlike the floor and sleeper cases: each
            // further item reached is removed and a Real one reported, while Explode returns at
            // once.
            case PullPinItem.Tag when !PullPinGameController.SparesItems:
                var item = other.Object.Get<PullPinItem>()!;
                item.Nova();
                Game.Blame(PullPinGameController.Exploded);
                if (item.id == PullPinItem.Real)
                {
                    Game.LoadGameLose();
                }
                Explode(Large, throws: true);
                break;
            case Tag:
                Explode(PullPinGameController.SparesItems ? Largest : Small, throws: !PullPinGameController.SparesItems);
                break;
            // Once it has gone off, its widened circle must not take away a floor and report that
            // loss too.
            case PinLayout.Floor when !ischeckNova:
                other.Object.Destroy();
                Game.Blame(PullPinGameController.Exploded);
                Explode(Small, throws: true);
                Game.LoadGameLoseFloor();
                break;
            // A sleeper is removed without setting the explosive off.
            case PullPinItem.FakeTag when !ischeckNova:
                other.Object.Get<PullPinItem>()!.Nova();
                break;
        }
    }

    /// <summary>For a moment it is as large as its bang, and whatever it reaches goes too.</summary>
    private void Explode(float radius, bool throws)
    {
        if (ischeckNova)
        {
            return;
        }
        // Set before the shape grows, since the wider circle can bring new contacts.
        ischeckNova = true;
        _body.Shape = Outline.Circle(radius);
        Object.Get<Sprite>()!.Hidden = true;
        Game.PlayEffect(PullPinGameController.Bang, 1, Object);
        AudioManager.Sound_Star_explosion();
        CallLater(nameof(Explode), UntilGone, Object.Destroy);
        if (throws)
        {
            PullPinBase.Instance!.KnockBack();
        }
    }
}
