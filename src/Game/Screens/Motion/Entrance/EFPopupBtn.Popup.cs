/*
 * Moves the popup as a whole while its parts come in, and sweeps light over its pictures.
 * ScalePopup starts the growth and keeps it in _coming, so that Breathe, called by a part that
 * slides in at full size, can wait for its end. These scale tweens also go into _running, which
 * Rest stops and empties. RunLight repeats LightbtnEF, and RunEffectClose switches the popup off
 * once a fading page has had its time.
 */
namespace Lumaren.Game;

// What the popup itself does: how it comes and goes, and the light on its buttons.
public sealed partial class EFPopupBtn
{
    private const float SecondsBetweenLights = 4;
    private const float SecondsOfLight = 1;

    private Tween? _coming;

    /// <summary>Light sweeps across these pictures again and again, each after its delay; once the popup has been seen, after the other.</summary>
    public List<(Image Picture, float Duration, float DurationShowFull)> LightBtn { get; } = [];

    private void ScalePopup(Vector2 rest)
    {
        if (ScalePopupSlow || ScalePopupGradenScape || ScaleWhenShowPopup && !popuptaty)
        {
            Object.LocalScale = Vector2.Zero;
        }
        // The first flag that is set wins, in this order. With none of them _coming is null, and
        // Breathe need not wait.
        _coming = ScalePopupSlow ? Object.ScaleTo(rest, 0.75f * TimeBack).OnRealTime()
            : ScalePopupGradenScape ? Steps((1, 0.25f * TimeBack), (Small, 0.5f * TimeBack), (1, 0.25f * TimeBack))
            : popuptaty ? Steps((1.01f, 0.15f), (0.995f, 0.1f), (1, 0.1f))
            : ScaleWhenShowPopup ? Object.ScaleTo(rest, 0.25f * TimeBack).OnRealTime()
            : null;
        if (_coming is not null)
        {
            _running.Add(_coming);
        }

        Sequence Steps(params ReadOnlySpan<(float Scale, float Seconds)> steps)
        {
            var way = new Sequence(Object);
            foreach (var (scale, seconds) in steps)
            {
                // Scales are multiples of the rest scale: a popup that rests at 2 goes to 2, 1.8
                // and 2 again for ScalePopupGradenScape.
                way.Append(Object.ScaleTo(scale * rest, seconds).With(Ease.Linear));
            }
            return way;
        }
    }

    /// <summary>A popup that comes slowly is there first.</summary>
    private void Breathe()
    {
        // With the default times a part calls this after 0.2 s, while slow growth takes 0.3 s; two
        // tweens would then pull at the same scale.
        if (_coming is { HasEnded: false })
        {
            _coming.Then(Begin);
        }
        else
        {
            Begin();
        }

        void Begin()
        {
            if (ScalePopupSlow && _restScale is { } rest)
            {
                GiveWay(new Sequence(Object).Wait(0.25f * TimeBack).Append(Object.ScaleTo(rest * Smaller, 0.25f * TimeBack))
                    .Wait(0.25f * TimeBack).Append(Object.ScaleTo(rest, 1.3f * TimeBack)));
            }
        }
    }

    private void GiveWay(Sequence way)
    {
        // Only one such movement may hold the popup's scale, so a newer one replaces the one
        // before.
        _dip?.Stop();
        _dip = way;
        _running.Add(way);
    }

    private IEnumerator<Wait> RunLight()
    {
        while (true)
        {
            LightbtnEF();
            yield return Wait.Seconds(SecondsBetweenLights);
        }
    }

    private void LightbtnEF()
    {
        foreach (var (picture, duration, durationShowFull) in LightBtn)
        {
            var shine = picture.Object.Get<Shine>();
            if (shine is null)
            {
                picture.Object.Add(shine = new Shine { Brightness = 0.1f });
            }
            this.Count(0, 1, SecondsOfLight, place => shine.Location = place).After(ShowPageFull ? durationShowFull : duration).OnRealTime();
        }
    }

    /// <summary>Pages that fade take the popup with them.</summary>
    private void RunEffectClose(EventName name, object? what)
    {
        foreach (var page in Parts.Where(static part => part.MoveType == MoveType.FaceIn_Out && part.Thing.ActiveInScene))
        {
            var way = new Sequence(Object).Wait(page.Duration);
            if (page.Thing.Get<Group>() is { } group)
            {
                group.Opacity = 1;
                // Inserted at 0, the fade runs beside the wait and not after it, so both end
                // together.
                way.Insert(0, group.FadeTo(0, page.Duration));
            }
            _running.Add(way.Call(() => Object.Active = false));
        }
    }
}
