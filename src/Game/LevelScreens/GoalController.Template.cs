/*
 * Builds the goal card and hands its labels, icons and rows to the GoalController that fills them
 * later. Goal makes a row of icon and text, and Condition reuses it for rows whose words are
 * fixed. The texts of the two goal rows stay empty until Tell writes them from GameSetting.
 */
namespace Lumaren.Game;

public sealed partial class GoalController
{
    [Template("Prefabs/UI/Gameplay/UIGoal")]
    internal static SceneObject Template()
    {
        var popup = new GoalController();
        // The order matters: Tell shows row 0 for Condition1 and row 1 for Condition2, and
        // imgCondition has to follow the same order for the flight to the bar.
        popup.Gr_Condition =
        [
            Condition("level/nobody-leaves", "Goal_Condition1", out var nobodyLeaves),
            Condition("level/nothing-wasted", "Goal_Condition2", out var nothingWasted),
        ];
        popup.imgCondition = [nobodyLeaves, nothingWasted];
        var card = new Card("Level", (560, 470), closes: false, at: (120, 0))
        {
            new Box("Rows", (500, 250), at: (0, -64), anchor: Anchor.Top)
            {
                new Column(gap: 14),
                Goal("ui/smile", Lettering.Heading, 84, out popup.imgTreat, out popup.txtTreat),
                Goal("ui/clock", Lettering.Body, 64, out popup.imgWithin, out popup.txtWithin),
                popup.Gr_Condition[0],
                popup.Gr_Condition[1],
            },
            new PushButton("Common/Play", icon: "ui/play-white", size: PushButton.Large, at: (0, 28), anchor: Anchor.Bottom) { Tapped = popup.PlayGame }
                .Into(out popup.btnPlay),
        };
        popup.txtLevel = card.Title!;
        DecorateForFestival(card);
        return new PopupScreen(popup, new Box("Panel") { new SideFigure("popup", at: (-366, -300)), card });
    }

    /// <summary>
    /// UpdateUI has already set the timer that begins the level, so it is cancelled first. Tell
    /// then runs again, because the texts were written before these settings were made.
    /// </summary>
    [Sample("Prefabs/UI/Gameplay/UIGoal")]
    internal static void Sample(GoalController popup)
    {
        popup.CancelCall(nameof(PlayGame));
        (GameSetting.Type, GameSetting.Goal1, GameSetting.Mode, GameSetting.Cus, GameSetting.Condition1) = (GoalType.Coins, 250, LevelMode.Patients, 8, 1);
        popup.Tell();
    }

    private static Box Goal(string icon, Lettering look, float size, out Icon image, out Label text)
    {
        // Keeps icons of different sizes on one vertical line: size 84 starts at 20 and size 64 at
        // 30, and both have their middle at 62.
        image = new Icon(icon, size, at: (62 - size / 2, 0), anchor: Anchor.Left);
        return new Box("Goal", (500, size))
        {
            image,
            new Caption("", look, (370, size), at: (120, 0), anchor: Anchor.Left, align: Anchor.Left).Into(out text),
        };
    }

    private static Box Condition(string icon, string term, out Icon image)
    {
        var row = Goal(icon, Lettering.Body, 64, out image, out var text);
        text.Term = term;
        return row;
    }
}
