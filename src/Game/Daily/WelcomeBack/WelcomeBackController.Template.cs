/*
 * Builds the quest popup: three days in a row, the time left and the explanation on top. Template
 * fills the fields that Random and CountDown later use. Sample prepares a store with one day
 * claimed, one under way and one waiting, then draws it through those same methods.
 */
namespace Lumaren.Game;

public sealed partial class WelcomeBackController
{
    private const float Gap = 20;

    /// <summary>The three days.</summary>
    public readonly ItemWelcomeBackDay[] lstTask = new ItemWelcomeBackDay[Days];

    /// <summary>Until the last day is over.</summary>
    public Label txtTimeclose = null!;

    /// <summary>
    /// Set by Template; the info button reads it only when tapped, so it may be built after the
    /// button.
    /// </summary>
    public InforWelcomeBack objInfor = null!;

    [Template("Prefabs/WelcomeBack/UIWelcomeBack")]
    internal static SceneObject Template()
    {
        var popup = new WelcomeBackController();
        // Three days of 316 plus a gap of 20 each make 1008, which fits the card's 1060.
        var days = new Box("Days", (Days * (ItemWelcomeBackDay.Usual.X + Gap), ItemWelcomeBackDay.Usual.Y), at: (0, -32)) { new Row(Gap) { Align = Anchor.Centre } };
        for (var day = 1; day <= Days; day++)
        {
            popup.lstTask[day - 1] = new(popup, day);
            days.Add(popup.lstTask[day - 1]);
        }
        return new PopupScreen(popup, new Card("WelcomeBack/Quest", (1060, 640))
        {
            days,
            new Box("Time", (300, 44), at: (0, -60), anchor: Anchor.Top)
            {
                new Row(10) { Align = Anchor.Centre }, new Icon("ui/clock", 40), new Note("", 180).Into(out popup.txtTimeclose),
            },
            new RoundButton("ui/info", at: (-20, 34), anchor: Anchor.TopLeft) { Name = "AboutQuest", Tapped = () => popup.objInfor.Show() },
            new InforWelcomeBack().Into(out popup.objInfor),
        });
    }

    [Sample("Prefabs/WelcomeBack/UIWelcomeBack")]
    internal static void Sample(WelcomeBackController popup)
    {
        var quest = Begin();
        GetTimeClose();
        quest.AddPoints(FirstTask, 1, 2);
        quest.Claim(1);
        // Ends the first day so that the second runs. It must follow GetTimeClose, which starts
        // all the days.
        quest.TimeClose(1).Start(-1);
        // With a task on day 1, Random draws nothing and keeps the ones set here.
        quest.SetTask(1, FirstTask);
        quest.SetTask(2, 3);
        quest.SetTask(3, 2);
        quest.AddPoints(3, 2, 17);
        popup.Random();
        popup.CountDown();
    }

    /// <summary>Wakes the quest, as nothing in the game does yet.</summary>
    internal static DataWelcomeBack Begin()
    {
        // The welcome counts as claimed, since AddScoreWCB ignores points before that.
        var quest = DataManager.GetDataModel().welcomeBack = new() { ClaimRewardWCB = true };
        return quest;
    }
}
