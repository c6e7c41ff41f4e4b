/*
 * Turns the contacts of a tumbling body into results for the level. Touch sorts solid contacts by
 * the other body's tag and this item's kind, while Leave handles the way out of a zone. Both
 * report to PullPinGameController, which is told of mistakes, wins and losses. A woken sleeper
 * changes kind and tag during play, so both are read anew at each contact. Controller and level
 * must exist before the first frame or contact.
 */
namespace Lumaren.Game;

/// <summary>Something that tumbles through a pin level and tells the game where it has come.</summary>
/// <param name="id">One of the kinds below.</param>
public sealed class PullPinItem(int id) : Component
{
    /// <summary>Helps the patient.</summary>
    public const int Real = 1;

    /// <summary>Harms him, or sleeps.</summary>
    public const int Other = 2;

    /// <summary>Helps too, and wakes whoever sleeps.</summary>
    public const int Collectable = 3;

    public const string Tag = "Item";
    public const string FakeTag = "ItemFake";

    private const float WallPush = 500;

    private static readonly Colour s_lost = Colour.Mix(Colour.White, Palette.Ink, 0.4f);

    private bool _isCheck;
    private bool _isLost;
    private bool ischeckwin;

    public int id { get; private set; } = id;

    public Body r2 { get; private set; } = null!;

    private static PullPinGameController Game => PullPinGameController.Instance!;

    private static PullPinBase Level => PullPinBase.Instance!;

    /// <summary>Removed by an explosion.</summary>
    public void Nova() => Object.Destroy();

    /// <summary>Thrown away from the middle by an explosion.</summary>
    public void KnockBack() => r2.Push(new Vector2(100, 200) * Object.Position);

    protected override void OnEnable()
    {
        r2 = Object.Get<Body>()!;
        r2.Entered += Touch;
        r2.Left += Leave;
    }

    protected override void OnDisable()
    {
        // Undoes OnEnable, so that an item switched off and on again does not answer each contact
        // twice.
        r2.Entered -= Touch;
        r2.Left -= Leave;
    }

    protected override void OnFrame() => r2.IsSimulated = !Game.isPause;

    /// <summary>Springy walls push everything once.</summary>
    private void Move()
    {
        // The push is scaled by the item's own position, so with positive speeds it points away
        // from the middle and grows with distance: at (2, -1), with both speeds 1, it is (1000,
        // -500).
        r2.Push(Object.Position * new Vector2(Level.speedItem, Level.speedJumpItem) * WallPush);
        _isCheck = true;
    }

    private void Touch(Body other)
    {
        // A contact that destroyed the item must be its last, or it would count twice. Zones are
        // left to Leave.
        if (Object.IsDestroyed || other.IsZone)
        {
            return;
        }
        // A pair without a case has no effect here: a Collectable that meets the solid floor, for
        // example, counts only when it leaves a zone.
        switch (other.Tag, id)
        {
            case (PinLayout.Floor, Real):
                AudioManager.PlaySoundPill();
                Game.PlayEffect(PullPinGameController.Landed, 1, Object);
                Arrive(other);
                break;
            case (PinLayout.Floor, Other):
                Regret(PullPinGameController.Harmful);
                Vanish();
                break;
            case (PinLayout.FloorFake, Other):
                Vanish();
                break;
            case (PinLayout.FloorFake, Real):
                Lose();
                break;
            case (PinLayout.FloorFake, Collectable):
                Regret(PullPinGameController.Missed);
                Vanish();
                Game.LoadGameCondition();
                break;
            case (PinLayout.Wall, _) when !_isCheck:
                Move();
                break;
            case (FakeTag, Collectable) when PullPinGameController.WakesSleepers:
                other.Object.Get<PullPinItem>()!.WakeUp();
                break;
        }
    }

    private void Leave(Body other)
    {
        if (Object.IsDestroyed || !other.IsZone || other.Tag != PinLayout.Floor)
        {
            return;
        }
        if (id == Other)
        {
            Regret(PullPinGameController.Harmful);
            Vanish();
            Game.LoadGameCondition();
        }
        else if (id == Collectable && !ischeckwin)
        {
            ischeckwin = true;
            AudioManager.PlaySoundPill();
            Arrive(other);
        }
    }

    private void WakeUp()
    {
        // Kind and tag have to change together: the kind lets it match the Collectable cases and
        // wake others in turn, and the tag makes PullPinTNT treat it as an awake item.
        Object.Get<Sprite>()!.Picture = Level.RandomReal();
        id = Collectable;
        r2.Tag = Tag;
    }

    private void Arrive(Body goal)
    {
        // The goal needs a parent, but the parent may lack a PinHeap; then no picture is piled up.
        goal.Object.Parent!.Get<PinHeap>()?.Add(Object.Get<Sprite>()!.Picture);
        Show(PinEffects.Saved());
        // Taken while the item is still in play, and before LoadGameWin passes control to the
        // controller.
        Game.PointType = Object.Position;
        Object.Destroy();
        Game.LoadGameWin();
    }

    /// <summary>It lies there for a moment, so that one sees where it went. In one level it stays and counts each time.</summary>
    private void Lose()
    {
        if (PullPinGameController.KeepsLost)
        {
            // Reports the loss at each contact, with no blame, no change of colour and no removal.
            Game.LoadGameLose();
        }
        else if (!_isLost)
        {
            // The item remains for a second and may touch the floor again; only the first touch is
            // reported.
            _isLost = true;
            Game.PlayEffect(PullPinGameController.Landed, 1, Object);
            Regret(PullPinGameController.Missed);
            Object.Get<Sprite>()!.Colour = s_lost;
            CallLater(nameof(Lose), 1, Object.Destroy);
            Game.LoadGameLose();
        }
    }

    /// <summary>Shows where something went wrong, and remembers what.</summary>
    private void Regret(string mistake)
    {
        Show(PinEffects.Lost());
        Game.Blame(mistake);
    }

    private void Show(SceneObject effect) => EffectController.Instance.InsEffect(effect, Object.Position, timeDestroy: 1);

    private void Vanish()
    {
        Game.PlayEffect(PullPinGameController.Gone, 1, Object);
        Object.Destroy();
    }
}
