namespace Lumaren.Game;

/// <summary>Explains with the first day how the quest goes. A click anywhere puts it away.</summary>
public sealed class InforWelcomeBack : Box
{
    public InforWelcomeBack() : base("Info")
    {
        var day = new Caption("", Lettering.Heading, (420, 50), at: (0, 104));
        day.Label.SetTextI18n("DailyBonus/Day", I18nExtension.Number(1));
        var task = new Caption("", Lettering.Body, (420, 60), at: (0, -128));
        ItemWelcomeBackDay.Describe(task.Label, day: 1, task: 1);
        Add(new Button { Clicked = Close, Look = static _ => { } });
        Add(new Box("Paper", (520, 360))
        {
            new Frame("ui/card", (150, 156)),
            day,
            new Halo(150, at: (0, -8)),
            new Icon("ui/gift", 120, at: (0, -8)),
            task,
        });
        Active = false;
    }

    private void Close()
    {
        AudioManager.PlaySoundClickClose();
        Active = false;
    }
}
