namespace Lumaren.Game;

/// <summary>How screens, and what is on them, appear and fade away.</summary>
public static class Arrival
{
    private const float Way = 28;
    private const float Time = 0.3f;

    /// <summary>So long a screen fades in.</summary>
    public const float FadeTime = 0.2f;

    /// <summary>Lets a screen fade in, as all of them do. The scene stays to be seen for a moment.</summary>
    public static void FadeIn(this Group screen)
    {
        (screen.TakesTaps, screen.Opacity) = (true, 0.5f);
        screen.FadeTo(1, FadeTime).With(Ease.Linear).OnRealTime();
        (screen.Object.Find("Veil") as Veil)?.TakeOver(screen);
    }

    /// <summary>Gives the sight of what lies behind a screen free, or behind a part of it, and taps there as well.</summary>
    public static Tween FadeOut(this Group screen)
    {
        screen.TakesTaps = false;
        return screen.FadeTo(0, 0.15f).OnRealTime();
    }

    /// <summary>Lets a part of a screen fade in over the others, also one that has not quite gone.</summary>
    /// <param name="part">It has a <see cref="Group"/>.</param>
    public static void Appear(this Box part)
    {
        part.Active = true;
        part.StopTweens();
        part.Get<Group>()!.FadeIn();
    }

    /// <summary>Lets a part of a screen fade away, and is done with it.</summary>
    /// <param name="part">It has a <see cref="Group"/>.</param>
    public static void FadeAway(this Box part) => part.Get<Group>()!.FadeOut().Then(() => part.Active = false);

    /// <summary>Lets something shrink in its place until it is gone.</summary>
    public static void ShrinkAway(this SceneObject thing, float seconds = 0.3f) => thing.ScaleTo(0, seconds).With(Ease.InBack).Then(() => thing.Active = false);

    /// <summary>Lets a sign of waiting appear only when that takes long. Most answers are there sooner, and then nothing has flashed.</summary>
    public static void FadeInLate(this IColoured sign)
    {
        sign.Opacity = 0;
        sign.FadeTo(1, 0.2f).After(0.3f).OnRealTime();
    }

    /// <summary>Lets things grow out of nothing into their places, one after the other.</summary>
    public static void PopIn(this IEnumerable<SceneObject> things)
    {
        const float Each = 0.05f;
        const float Grow = 0.2f;
        foreach (var (i, thing) in things.Where(static thing => !thing.IsDestroyed).Index())
        {
            thing.LocalScale = Vector2.Zero;
            new Sequence(thing).Wait(0.1f + Each * (i + 1))
                .Append(thing.ScaleTo(1.025f, Grow)).Append(thing.ScaleTo(1, Grow).With(Ease.OutBack)).OnRealTime();
        }
    }

    /// <summary>Lets something come up into its place while it appears.</summary>
    /// <param name="thing">It has a <see cref="Group"/>.</param>
    /// <param name="place">Where it comes to rest.</param>
    public static void ComeUp(this Box thing, (float X, float Y) place)
    {
        thing.StopTweens();
        thing.At = new(place.X, place.Y - Way);
        thing.MoveTo(thing.LocalPosition + new Vector2(0, Way), Time).With(Ease.OutCubic).OnRealTime();
        var group = thing.Get<Group>()!;
        group.Opacity = 0;
        group.FadeTo(1, Time).OnRealTime();
    }
}
