/*
 * Shows one day of the quest as waiting, under way or claimed. SetUIItem keeps the player's store
 * and draws the state from it; the popup calls it once tasks are drawn and again after a gift has
 * landed. CountDown, called by the popup each second, updates the wait and redraws the day when it
 * begins. The button compares points with the goal, and either starts a level or hands the claim
 * to the popup, which pays it.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>A day of the quest: what is to be done, how far it is, and its gift; or how long it takes until it begins.</summary>
public sealed class ItemWelcomeBackDay : Box
{
    public static readonly (float X, float Y) Usual = (316, 470);

    /// <summary>Its paper is drawn for small tiles.</summary>
    private const float PaperSize = 1.6f;

    /// <summary>What the tasks say, from the first one on.</summary>
    private static readonly string[] s_missions = ["Happiness/win_levels", "SeasonPass/Quest_beds", "SeasonPass/Quest_orders", "Happiness/upgrades"];

    private readonly WelcomeBackController _popup;
    private readonly int _day;
    private readonly Frame _paper = new("gifts/day-coming", (116, 132));
    private readonly Tile _reward = new(null, at: (0, 92));
    private readonly Caption txtGoalTask = new("", Lettering.Heading with { Size = 30 }, (284, 80), at: (0, -24));
    private readonly Box objProcess = new("Progress");
    private readonly ProgressBar imgProcess = new(180, at: (-40, -86));
    private readonly Caption txtGoal = new("", Lettering.Number with { Size = 28 }, (96, 40), at: (104, -86));
    private readonly Caption txtCountTime = new("", Lettering.Counter, (260, 44), at: (0, -92));
    private readonly Icon iconCheck = new("ui/clock", 84, at: (0, -168));
    private readonly Dot _waits = new();
    /// <summary>
    /// Null until the first SetUIItem; until then Point and Goal give 0 and CountDown does nothing.
    /// </summary>
    private DataWelcomeBack? _quest;

    internal ItemWelcomeBackDay(WelcomeBackController popup, int day) : base("Day", Usual)
    {
        (_popup, _day) = (popup, day);
        btnClaim = new PushButton("", size: (230, 88), at: (0, 24), anchor: Anchor.Bottom) { Name = $"QuestDay{day}", Tapped = ClickButton, Face = { _waits } };
        var title = new Caption("", Lettering.Tab, (260, 44), at: (0, -4), anchor: Anchor.Top);
        title.Label.SetTextI18n("DailyBonus/Day", I18nExtension.Number(day));
        // The box is made smaller by the factor that then enlarges it: 316 / 1.6 = 197.5 wide, and
        // 197.5 * 1.6 = 316 again. Changing PaperSize alone therefore keeps the paper as large as
        // the day.
        Add(new Box("Paper", (Usual.X / PaperSize, Usual.Y / PaperSize)) { _paper }.Times(PaperSize));
        Add(title);
        Add(_reward);
        Add(txtGoalTask);
        objProcess.Add(imgProcess);
        objProcess.Add(txtGoal);
        Add(objProcess);
        Add(txtCountTime);
        Add(iconCheck);
        Add(btnClaim);
    }

    /// <summary>Leads into the next level, or takes the gift.</summary>
    public PushButton btnClaim { get; }

    /// <summary>
    /// Days count from 1 and rows from 0, so the table needs a row for each day shown.
    /// </summary>
    private ItemWCBTask Row => GameConfigManager.Instance.tableItemWCB.datas[_day - 1];

    private int Point => _quest?.GetPoints(_quest.GetTask(_day), _day) ?? 0;

    private int Goal => _quest is null ? 0 : GoalOf(_day, _quest.GetTask(_day));

    /// <summary>The day before still lasts.</summary>
    private bool IsWaiting => _day > 1 && _quest?.TimeClose(_day - 1).IsRunning == true;

    /// <summary>What a task says on a day.</summary>
    internal static void Describe(Label label, int day, int task) => label.SetTextI18n(s_missions[task - 1], I18nExtension.Number(GoalOf(day, task)));

    /// <summary>Shows the day as it is now.</summary>
    public void SetUIItem(DataWelcomeBack quest)
    {
        // Must come first: IsWaiting, Point and Goal read this field, and without it a second day
        // would look begun on the first call.
        _quest = quest;
        var (isWaiting, isDone) = (IsWaiting, quest.IsClaimed(_day));
        _reward.Show((REWARD_TYPE)Row.ID_Reward, Row.Num_Reward);
        _paper.Picture = Pictures.Get(isWaiting ? "gifts/day-coming" : isDone ? "gifts/day-claimed" : "gifts/day-today");
        // Button and progress share one condition, so both vanish while the day waits and once it
        // is claimed.
        btnClaim.Active = objProcess.Active = !isWaiting && !isDone;
        iconCheck.Active = !btnClaim.Active;
        txtCountTime.Active = isWaiting;
        iconCheck.Image.Picture = Pictures.Get(isDone ? "gifts/stamp" : "ui/clock");
        // Leaves before the task is looked up, as neither a waiting nor a claimed day shows a
        // goal.
        if (!btnClaim.Active)
        {
            txtGoalTask.Label.Term = isDone ? "SeasonPass/Completed" : "WelcomeBack/Opens";
            return;
        }
        // The task must have been drawn by now: 0 would look for entry -1 and throw.
        Describe(txtGoalTask.Label, _day, quest.GetTask(_day));
        // The cast keeps the fraction: 3 of 4 gives 0.75, where whole numbers would give 0.
        imgProcess.Value = Point / (float)Goal;
        txtGoal.Label.Text = string.Create(CultureInfo.InvariantCulture, $"{Point}/{Goal}");
        // Reaching the goal exactly is enough: at 5/5 the dot shows and the button claims, at 4/5
        // it plays.
        _waits.Active = Point >= Goal;
        btnClaim.Label.Term = Point < Goal ? "Common/Play" : "Common/Claim";
    }

    /// <summary>The day begins while somebody looks.</summary>
    internal void CountDown()
    {
        // The visible countdown doubles as the mark of a waiting day. Once SetUIItem hides it,
        // later ticks end here, so the day is redrawn just once when it begins.
        if (!txtCountTime.Active || _quest is null)
        {
            return;
        }
        if (IsWaiting)
        {
            txtCountTime.Label.Text = GameUtils.GetTimeStringUIMap(_quest.TimeClose(_day - 1).SecondsLeft);
        }
        else
        {
            SetUIItem(_quest);
        }
    }

    /// <summary>Leaves the quest for the next level.</summary>
    public void ClickPlay()
    {
        _popup.OnHide(false);
        MapButtonController.Instance?.ClickBtnPlay();
    }

    private void ClickButton()
    {
        // Compares afresh at the tap instead of trusting what was drawn.
        if (Point < Goal)
        {
            ClickPlay();
        }
        else if (_quest is { } quest && !quest.IsClaimed(_day))
        {
            // Reached only while the day is unclaimed. The button stays until the gift lands, but
            // the claim is stored before it flies, so a second tap pays nothing. The position is
            // where the gift starts its flight.
            _popup.ClaimTask(quest, _day, _reward.Icon.Position);
        }
    }

    private static int GoalOf(int day, int task)
    {
        var goals = GameConfigManager.Instance.tableItemGoalTaskWCB;
        // Tasks count from 1 and rows from 0: day 2 with task 3 reads Day2[2]. A day other than 1
        // or 2 uses the goals of the third.
        return (day switch { 1 => goals.Day1, 2 => goals.Day2, _ => goals.Day3 })[task - 1].Goal;
    }
}
