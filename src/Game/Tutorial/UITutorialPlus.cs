namespace Lumaren.Game;

/// <summary>A light that always falls on the same one or two things of a screen, round and a little smaller than they are.</summary>
public sealed class UITutorialPlus(params Box[] imgFocus) : Component
{
    private const float Share = 0.9f;

    protected override void OnStart()
    {
        var light = Object.Get<Spotlight>()!;
        foreach (var thing in imgFocus)
        {
            light.Add(((Box)Object).ToLocal(LessonTargets.MiddleOf(thing)), thing.Size / 2 * Share, isRound: true);
        }
    }

    [Template("Gallery/FixedLight")]
    internal static SceneObject Template()
    {
        var (lamp, heart) = (new Icon("ui/star-large", 220, at: (-300, 0)), new Icon("ui/heart", 160, at: (300, 0)));
        return new Box("Screen") { lamp, heart, new Box("Light") { new Spotlight(), new UITutorialPlus(lamp, heart) } };
    }
}
