/*
 * Builds a hidden panel over the quest that explains its first day: the day's title, its task, an
 * arrow turned downwards and a gift. Show makes it visible and lets the paper grow, and Close
 * hides it again, so one panel serves each opening.
 */
namespace Lumaren.Game;

/// <summary>Explains with the first day how the quest goes. A click anywhere puts it away.</summary>
public sealed class InforWelcomeBack : Box
{
    private readonly Box _paper;

    public InforWelcomeBack() : base("Info")
    {
        var day = new Caption("", Lettering.Heading, (420, 50), at: (0, 128));
        day.Label.SetTextI18n("DailyBonus/Day", I18nExtension.Number(1));
        var task = new Caption("", Lettering.Body, (420, 44), at: (0, 78));
        // Day and task count from 1. This reads the goal from the tables, so they must be loaded
        // before the panel is built.
        ItemWelcomeBackDay.Describe(task.Label, day: 1, task: 1);
        Add(new Button { Clicked = Close });
        Add(_paper = new Box("Paper", (520, 390))
        {
            new Frame("ui/card", (150, 156)),
            day,
            task,
            new Icon("upgrades/arrow-up", 52, at: (0, 26)) { LocalAngle = 180 },
            new Halo(150, at: (0, -84)),
            new Icon("ui/gift", 120, at: (0, -84)),
        });
        Active = false;
    }

    public void Show()
    {
        Active = true;
        // Starts from nothing again, as the last showing left the paper at full size.
        _paper.LocalScale = Vector2.Zero;
        new Sequence(_paper).Append(_paper.ScaleTo(1.025f, 0.2f)).Append(_paper.ScaleTo(1, 0.2f).With(Ease.OutBack));
    }

    private void Close()
    {
        AudioManager.PlaySoundClickClose();
        Active = false;
    }
}
