/*
 * Builds the entrance of each part as a sequence on it, whose steps take shares of TimeBack. Enter
 * hides the part by scaling it to zero, waits, and lets the MoveType choose the helpers that
 * append the rest. Slides also call back to the popup when they set out: SlideAndBreathe through
 * Dip, Slide through Breathe, and both end in GiveWay. Tweens that run beside the sequence go into
 * _running on their own, so that Rest can stop them too.
 */
namespace Lumaren.Game;

// The ways in which parts come in.
public sealed partial class EFPopupBtn
{
    private const float Small = 0.9f;
    private const float Smaller = 0.95f;
    private const float Big = 1.1f;
    private const float Bigger = 1.05f;
    private const float Dipped = 0.99f;

    private Tween? _dip;

    /// <summary>The player has seen it, and wants it once more.</summary>
    private bool ShowPageFull { get; set; }

    private void Enter(EntrancePart part, (Vector2 Place, Vector2 Scale, float Angle) rest)
    {
        var thing = part.Thing;
        var way = new Sequence(thing);
        _running.Add(way);
        // Such a part has to leave before the next step, which would hide it with nothing to bring
        // it back.
        if (part.MoveType == MoveType.None)
        {
            return;
        }
        if (!popuptaty)
        {
            thing.LocalScale = Vector2.Zero;
            way.Wait(TimeWaitBeforeShowBtn);
        }
        switch (part.MoveType)
        {
            case <= MoveType.MoveDownToUp:
                // The difference is an index from 0 to 3 for Direction, so each group of four in
                // MoveType must stay consecutive and in the order left, right, above, below.
                SlideAndBreathe(way, thing, rest.Place, Direction(part.MoveType - MoveType.MoveLeftToRight));
                break;
            case >= MoveType.MoveLeftToRNoScale and <= MoveType.MoveDownToUNoscale:
                Slide(way, thing, rest, Direction(part.MoveType - MoveType.MoveLeftToRNoScale));
                break;
            case >= MoveType.PageScrollLeftR and <= MoveType.PageScrollDowtU:
                var far = rest.Place - 5 * Range * Direction(part.MoveType - MoveType.PageScrollLeftR);
                // Until this call the part stands at its resting place with no size. It gets its
                // size only when it is far away: with a Range of 50 and a rest at x = 100,
                // PageScrollLeftR starts from -150.
                way.Call(() => (thing.LocalPosition, thing.LocalScale) = (far, rest.Scale));
                way.Wait(part.Duration).Append(thing.MoveTo(rest.Place, TimeBack));
                break;
            case MoveType.Scale:
                Pop(way, thing, (Big, 0.25f), (1, 0.25f), (Bigger, 0.5f), (1, 0.5f));
                break;
            case MoveType.Show:
                // The copy changes only the delay and fade time for this entrance; the part in the
                // list keeps its own.
                FadeIn(way, ShowPageFull ? part with { Duration = part.DurationShowFull } : part);
                Pop(way, thing, (Bigger, 0.5f), (1, 0.5f));
                break;
            case MoveType.Rotion:
                FadeIn(way, part);
                thing.LocalAngle = rest.Angle + 180;
                // The turn runs beside the sequence, so its delay repeats the two waits there and
                // it begins as the part starts to grow.
                _running.Add(thing.RotateTo(rest.Angle, TimeBack).After(TimeWaitBeforeShowBtn + part.Duration));
                Pop(way, thing, (Bigger, 0.5f), (1, 0.5f));
                break;
            case MoveType.FaceIn_Out:
                FadeIn(way, part);
                Pop(way, thing, (Big, 0.25f), (1, 0.25f), (Bigger, 0.5f), (1, 0.5f));
                break;
            case MoveType.ShowAndScale:
                // The part is there at full size at once; its Duration only holds back the
                // swelling to 1.07, the shrinking to 0.88 and the return to 1.
                way.Call(() => thing.LocalScale = Vector2.One).Wait(part.Duration);
                Pop(way, thing, (Bigger + 0.02f, 0.25f), (Small - 0.02f, 0.25f), (1, 0.25f));
                break;
        }
    }

    /// <summary>From the left, from the right, from above, from below.</summary>
    private static Vector2 Direction(int way) => way switch
    {
        0 => Vector2.UnitX,
        1 => -Vector2.UnitX,
        2 => -Vector2.UnitY,
        _ => Vector2.UnitY,
    };

    private void SlideAndBreathe(Sequence way, SceneObject thing, Vector2 rest, Vector2 direction)
    {
        // Direction is the way of travel, so the start lies against it. Coming from the left to x
        // = 100, with the default ranges, a part goes 50, 110, 90, 106.7, 95, 100. The shares add
        // up to 2.5 with the wait, which makes 1 s for a TimeBack of 0.4.
        thing.LocalPosition = rest - Range * direction;
        way.Wait(0.25f * TimeBack).Call(Dip);
        Step(Rangesmall, 1, 0.5f);
        Step(-Rangesmall, Small, 0.25f);
        Step(Rangesmall / 1.5f, 1, 1 / 3f);
        Step(-Rangesmall / 2, Smaller, 0.5f);
        Step(0, 1, 1 / 1.5f);

        void Step(float beyond, float scale, float share) =>
            way.Append(thing.MoveTo(rest + beyond * direction, share * TimeBack)).Join(thing.ScaleTo(scale, share * TimeBack));
    }

    private void Slide(Sequence way, SceneObject thing, (Vector2 Place, Vector2 Scale, float Angle) rest, Vector2 direction)
    {
        thing.LocalPosition = rest.Place - Range * direction;
        // The size comes back in one go, as this way only moves the part: from 50 over 90, 106.7
        // and 95 to 100 in the example above.
        way.Call(() => thing.LocalScale = rest.Scale).Wait(0.25f * TimeBack).Call(Breathe);
        foreach (var (beyond, share) in ((float, float)[])[(-1, 0.25f), (1 / 1.5f, 1 / 3f), (-0.5f, 0.5f), (0, 1 / 1.5f)])
        {
            way.Append(thing.MoveTo(rest.Place + beyond * Rangesmall * direction, share * TimeBack));
        }
    }

    private void Pop(Sequence way, SceneObject thing, params ReadOnlySpan<(float Scale, float Share)> steps)
    {
        foreach (var (scale, share) in steps)
        {
            way.Append(thing.ScaleTo(scale, share * TimeBack));
        }
    }

    /// <summary>It fades while it already grows.</summary>
    private void FadeIn(Sequence way, EntrancePart part)
    {
        // With a Duration of 0.2 and the default wait of 0.1, growing and fading both begin at 0.3
        // s, and the fade ends at 0.5 s.
        way.Wait(part.Duration);
        if (part.Thing.Get<Group>() is { } group)
        {
            group.Opacity = 0;
            _running.Add(group.FadeTo(1, part.Duration).After(TimeWaitBeforeShowBtn + part.Duration));
        }
    }

    /// <summary>Several parts may arrive together; the popup gives way once.</summary>
    private void Dip()
    {
        if (AcceptScalePopup && _restScale is { } rest)
        {
            GiveWay(new Sequence(Object).Wait(0.25f * TimeBack)
                .Append(Object.ScaleTo(rest * Dipped, 0.25f * TimeBack)).Append(Object.ScaleTo(rest, 0.25f * TimeBack)));
        }
    }
}
