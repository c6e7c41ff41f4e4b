namespace Lumaren.Game;

/// <summary>Shows where to look and tap: light falls on it, and a hand taps there. The lit places hear the player's answer.</summary>
public sealed class TutorialTarget : Component
{
    private const int FirstLight = 0;
    private const int SecondLight = 1;
    private const int HandMarker = 8;

    private const float LightSize = 165;
    private const float SecondsPerUnit = 0.2f;
    private const float SmallThing = 60;

    /// <summary>A light is wider than what it falls on.</summary>
    private const float Rim = 22;

    private readonly List<Target> _targets = [];
    private ItemStepTutorial? _step;
    private Action? interaction;
    private Tween? t1;
    private float _tap;

    /// <summary>So many places are lit.</summary>
    private int _lights;

    public Spotlight objBlur = null!;

    /// <summary>The pointing hand.</summary>
    public Box objHand = null!;

    /// <summary>Over the lit places.</summary>
    public TapArea[] onClick = [];

    /// <summary>What is pointed at now.</summary>
    public IEnumerable<SceneObject> Shown =>
        _targets.Where(static target => target.idTarget != HandMarker).Select(static target => LessonTargets.Find(target.Pos)).OfType<SceneObject>();

    /// <summary>Where the hand taps a thing.</summary>
    public static Vector2 PointOf(SceneObject thing) => LessonTargets.MiddleOf(thing);

    /// <summary>From now on a tap on a lit place is the player's answer.</summary>
    public void OnTutorial(Action? answer) => interaction = answer;

    /// <summary>Points at what a step is about.</summary>
    public void OnSetTarget(ItemStepTutorial step)
    {
        _step = step;
        _targets.Clear();
        _targets.AddRange(step.LstTarget ?? []);
        var wasDark = Object.Active && !objBlur.Hidden;
        Object.Active = _targets.Count > 0 || step.numTypeTarget != 0;
        objBlur.Hidden = step.numTypeTarget == 0 || step.isBlur;
        if (!wasDark && !objBlur.Hidden)
        {
            Object.Get<Group>()!.FadeIn();
        }
        Reveal();
        Follow();
        if (HasMovingHand)
        {
            MoveHand();
        }
    }

    /// <summary>Whether a tap, if there was one, has met what is pointed at. Whoever taps the rim of its light has missed.</summary>
    public bool IsHit(Vector2? tap) =>
        tap is { } place && onClick.Take(_lights).Any(area => Covers((Box)area.Object, ((Box)Object).ToLocal(place)));

    /// <summary>The screen stays bright until the step is shown.</summary>
    public void HideLight() => objBlur.Hidden = true;

    public void OnClear()
    {
        (interaction, _step) = (null, null);
        t1?.Stop();
        _targets.Clear();
        objHand.Active = false;
        foreach (var area in onClick)
        {
            area.Object.Active = false;
        }
    }

    protected override void OnLateFrame()
    {
        if (TutorialManage.Instance is { objBlock.Active: true })
        {
            // Nobody but the lesson can bring it back.
            Reveal();
        }
        Follow();
    }

    internal TapArea MakeArea() => new() { Clicked = () => interaction?.Invoke() };

    /// <summary>Brings what is pointed at into sight, through all lists around it.</summary>
    private void Reveal()
    {
        foreach (var thing in Shown.OfType<Box>())
        {
            for (var list = thing.Parent; list is not null; list = list.Parent)
            {
                list.Get<ScrollView>()?.Focus(thing, atOnce: true);
            }
        }
    }

    /// <summary>Light and hand stay with what they point at, wherever it goes.</summary>
    private void Follow()
    {
        if (_step is not { } step)
        {
            return;
        }
        objBlur.Clear();
        _lights = 0;
        foreach (var target in _targets)
        {
            if (target.idTarget == HandMarker || LessonTargets.Find(target.Pos) is not { } thing)
            {
                continue;
            }
            var middle = ((Box)Object).ToLocal(LessonTargets.MiddleOf(thing));
            if (_lights < onClick.Length)
            {
                Light(step, middle, HalfSize(thing, target), (Box)onClick[_lights++].Object);
            }
            if (target.idTarget is not FirstLight and not SecondLight || !HasMovingHand)
            {
                PointAt(middle + RimOf(thing));
            }
        }
        if (_lights == 0)
        {
            // What it pointed at has gone.
            objHand.Active = false;
        }
    }

    private static bool Covers(Box light, Vector2 point) =>
        Math.Abs(point.X - light.LocalPosition.X) < light.Size.X / 2 - Rim && Math.Abs(point.Y - light.LocalPosition.Y) < light.Size.Y / 2 - Rim;

    private bool HasMovingHand => _targets.Exists(static target => target.idTarget == HandMarker);

    private void Light(ItemStepTutorial step, Vector2 middle, Vector2 half, Box area)
    {
        var shape = (TypeTutorials)step.numTypeTarget;
        if (shape != TypeTutorials.None)
        {
            objBlur.Add(middle, half, shape is TypeTutorials.Circle or TypeTutorials.TwoCircle or TypeTutorials.CirleChalk);
        }
        area.Active = interaction is not null;
        area.LocalPosition = middle;
        area.Size = half * 2;
    }

    /// <summary>Parts of screens are lit as large as they are, people and stations by the size of the light.</summary>
    private static Vector2 HalfSize(SceneObject thing, Target target)
    {
        var scale = target.Scale is [var x, var y, ..] ? new Vector2(Math.Abs(x), Math.Abs(y)) : Vector2.One;
        return thing is Box box ? (box.Size / 2 + new Vector2(Rim)) * scale : new Vector2(LightSize) * scale;
    }

    /// <summary>The finger touches signs and small things at their rim, and Play beside its number, so that they are still seen.</summary>
    private static Vector2 RimOf(SceneObject thing) =>
        thing is PlayButton ? MapButtonController.HandPlace
        : thing is Box { Size: var size } && (thing is OrderSign || size.X < SmallThing) ? new Vector2(size.X, -size.Y) * 0.45f
        : thing.Get<SmileClick>() is not null ? new(22, -22)
        : Vector2.Zero;

    private void PointAt(Vector2 place)
    {
        if (!objHand.Active)
        {
            objHand.Active = true;
            t1?.Stop();
            t1 = this.Count(0, 1, 0.45f, share => _tap = share * 14).With(Ease.InOutSine).Swing().OnRealTime();
        }
        objHand.LocalPosition = place + new Vector2(_tap, -_tap);
    }

    /// <summary>From the first lit place to the second, again and again.</summary>
    private void MoveHand()
    {
        var (from, to) = (PlaceOf(FirstLight), PlaceOf(SecondLight));
        objHand.Active = true;
        objHand.LocalPosition = from;
        t1 = objHand.MoveTo(to, Math.Max(0.3f, Vector2.Distance(from, to) / 100 * SecondsPerUnit))
            .With(Ease.Linear).After(0.1f).OnRealTime().Then(MoveHand);
    }

    private Vector2 PlaceOf(int marker) =>
        _targets.Find(target => target.idTarget == marker) is { } target && LessonTargets.Find(target.Pos) is { } thing
            ? ((Box)Object).ToLocal(LessonTargets.MiddleOf(thing))
            : Vector2.Zero;
}
