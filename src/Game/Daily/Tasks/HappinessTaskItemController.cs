/*
 * Shows one task of the day and turns taps on its button into the next step of that task. The
 * constructor builds the fixed parts and ends with Refresh, which reads the slot's stored record
 * and sets whatever depends on its state. Slot 1 runs a countdown and then claims; the other slots
 * claim a reached goal, or mark the task as taken on and leave the board. Payment goes through the
 * board, which calls Refresh again once the new state is stored.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>A task of the day on its card: what to do, how far it is, and the button that leads there or takes the gem.</summary>
public sealed class HappinessTaskItemController : Box
{
    private const int Personal = 1;

    private static readonly (float X, float Y) s_size = (369, 442);
    /// <summary>
    /// One colour per slot, found by slot - 1 because slots count from 1.
    /// </summary>
    private static readonly Colour[] s_pins = [Palette.Coral, Palette.Blue, Palette.Honey];

    private readonly HappinessController _board;
    private readonly HappinessTaskData _task;
    private readonly Frame _paper = new("tasks/card", (80, 80));
    private readonly Halo _halo = new(158, at: (0, 110));
    private readonly Box _open = new("Open");
    private readonly Icon _done = new("tasks/done", 96, at: (0, -132));
    private readonly ProgressBar _bar = new(190, at: (-50, -66));
    private readonly Caption _progress = new("", Lettering.Number with { Size = 28 }, (110, 40), at: (112, -66));
    private readonly PushButton _button;
    private readonly Dot _waits = new();

    internal HappinessTaskItemController(HappinessController board, int slot, HappinessTaskData task) : base("Task", s_size)
    {
        (_board, Slot, _task) = (board, slot, task);
        _button = new PushButton("", size: (206, 88), at: (62, -150)) { Name = $"Task{slot}", Tapped = OnClickBtnDoIt, Face = { _waits } };
        var name = new Caption("", Lettering.Heading with { Size = 32 }, (336, 84), at: (0, -8));
        name.Label.SetTextI18n("Happiness/" + task.KeysI2, I18nExtension.Number(task.Goal));
        Add(_paper);
        Add(new Box("Pin", (38, 38), at: (0, 19), anchor: Anchor.Top) { new Image("tasks/pin") { Colour = s_pins[slot - 1] } });
        Add(_halo);
        Add(new Box("Picture", (116, 116), at: (0, 110)) { new Image(task.Icon) { KeepShape = true } });
        Add(name);
        Gem = new Icon("ui/gem", 52, at: (-130, -150));
        _open.Add(_bar);
        _open.Add(_progress);
        _open.Add(Gem);
        // Only the first number is shown, so a row needs at least one reward.
        _open.Add(new Caption(task.Num_Reward[0].ToString(CultureInfo.InvariantCulture), Lettering.Number, (52, 48), at: (-84, -150)));
        _open.Add(_button);
        Add(_open);
        Add(_done);
        Refresh();
    }

    public int Slot { get; }

    /// <summary>What the task pays.</summary>
    public Icon Gem { get; }

    private static DataHappinessTask Store => DataManager.GetDataModel().happiness;

    /// <summary>While a gem flies or a clock runs, no other task can be begun.</summary>
    public void SetEnableBtnDoIt(bool enable) => _button.Button.Interactable = enable;

    public void Refresh()
    {
        var record = Store.GetHappinessTaskData(Slot);
        var isDone = record.State == HappinessTaskState.Completed;
        // The goal of slot 1 is a time in seconds, so its card counts the whole wait as one: 0/1
        // even for 30 seconds. In other slots 12 of 20 gives 12/20 and a bar at 0.6.
        var goal = Slot == Personal ? 1 : _task.Goal;
        _open.Active = !isDone;
        _done.Active = isDone;
        _paper.Colour = isDone ? Colour.Hex("DDF3EC") : Colour.White;
        _halo.Get<Frame>()!.Colour = isDone ? Palette.Mint.WithOpacity(0.6f) : Colour.White;
        _bar.Value = record.Score / (float)goal;
        _progress.Label.Text = string.Create(CultureInfo.InvariantCulture, $"{record.Score}/{goal}");
        _waits.Active = record.State == HappinessTaskState.Claim;
        _button.Label.Term = record.State switch
        {
            HappinessTaskState.Claim => "Common/Claim",
            HappinessTaskState.Doing => "Happiness/Doing",
            _ => "Happiness/DoIt",
        };
    }

    private void OnClickBtnDoIt()
    {
        if (Slot == Personal)
        {
            // This card's own button is disabled too, so a second countdown can't start beside the
            // first. The board's EndClaim enables them again.
            _board.EnableCards(false);
            _board.Run(TakeTime());
        }
        else if (Store.GetHappinessTaskData(Slot).State == HappinessTaskState.Claim)
        {
            _board.ClaimReward(this, _task);
        }
        else
        {
            // Must be stored before leaving, since AddTaskScore counts only for a task in this
            // state. Tapping a task already taken on keeps its score and leads there again.
            DataSyncUtils.ByItself(() => Store.SetState(Slot, HappinessTaskState.Doing));
            _board.LeaveFor(Slot, _task);
        }
    }

    /// <summary>Something for the player and not for the game: it only waits. Whoever closes the board can begin again.</summary>
    private IEnumerator<Wait> TakeTime()
    {
        for (var seconds = _task.Goal; seconds > 0; seconds--)
        {
            _button.Label.Text = GameUtils.GetTimeString("%m:%ss", seconds);
            // With a goal of 10 the bar starts at 0 and stands at 0.9 during the last second.
            _bar.Value = 1 - seconds / (float)_task.Goal;
            yield return Wait.RealSeconds(1);
        }
        // Nothing is stored during the wait. The claim takes the slot straight to Completed.
        _board.ClaimReward(this, _task);
    }
}
