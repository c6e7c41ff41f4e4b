/*
 * Builds the happiness board and keeps hold of the parts that change later. Template makes the
 * popup first, because the tree takes in its chests and hands back the task row, bar, clock and
 * close button through Into. HangUpTasks, UpdateUI and ShowTime then fill those parts.
 */
namespace Lumaren.Game;

public sealed partial class HappinessController
{
    /// <summary>From one chest to the next.</summary>
    private const float Step = 337;

    /// <summary>
    /// Middle of the calendar and left end of the bar. The bar is 3 * 337 = 1011 wide and centred
    /// on -11.5, so it runs from -517 to 494, and a third of it ends at the first chest, at -180.
    /// </summary>
    private const float Start = -517;

    private const float Width = 1252;

    /// <summary>Board and offer stand side by side in a narrow window, too.</summary>
    private const float Narrow = 0.88f;

    /// <summary>
    /// UpdateUI indexes this array up to Group, and Template places its entries one by one, so a
    /// change in length must be made in all three places.
    /// </summary>
    private readonly HappinessChest[] chests = [new("offers/lucky-box", Start + Step), new("offers/mysterious-gift", Start + 2 * Step), new("shop/all-three", Start + 3 * Step)];

    public Box lstTaskItems = null!;
    public ProgressBar progressReward = null!;
    public Box objTime = null!;
    public Label txtTime = null!;

    [Template("Prefabs/UI/Map/UIHappiness")]
    internal static SceneObject Template()
    {
        var popup = new HappinessController();
        return new PopupScreen(popup, new Box("Screen")
        {
            new GiftStand(Width, new Box("Board", (Width, 838), at: (0, -58))
            {
                new TapArea(),
                new Frame("tasks/board", (160, 160)),
                new Box("Robin", (110, 110), at: (-170, 79), anchor: Anchor.TopRight) { new Image("tasks/robin") { KeepShape = true } },
                new Ribbon("Happiness/Title", 564, at: (0, 29), anchor: Anchor.Top),
                new Box("Tasks", (1156, 442), at: (0, 106)) { new Row(23) { Align = Anchor.Centre } }.Into(out popup.lstTaskItems),
                new Box("Days", (1156, 210), at: (0, -270))
                {
                    new Frame("tasks/days", (80, 80)),
                    new ProgressBar(3 * Step, at: (Start + 3 * Step / 2, -43)).Into(out popup.progressReward),
                    new Box("Calendar", (75, 75), at: (Start, -43)) { new Image("tasks/stop"), new Icon("ui/calendar", 52) },
                    popup.chests[0],
                    popup.chests[1],
                    popup.chests[2],
                    new Box("Time", (250, 90), at: (-434, 48))
                    {
                        new Caption("Happiness/Next", Lettering.Body, (250, 40), at: (0, 20)),
                        new Caption("", Lettering.Counter, (250, 44), at: (0, -18)).Into(out popup.txtTime),
                    }.Later().Into(out popup.objTime),
                },
            }).IsSmallerInNarrowWindow(Narrow),
            new RoundButton("ui/close-white", ButtonColour.Coral, at: (-28, -8), anchor: Anchor.TopRight).Into(out popup.btnClose),
        }.FillsWindow());
    }

    [Sample("Prefabs/UI/Map/UIHappiness")]
    internal static void Sample(HappinessController popup)
    {
        var store = DataManager.GetDataModel().happiness;
        store.SetInt("Day", 4);
        store.SetState(1, HappinessTaskState.Completed);
        store.SaveHappinessState(new() { ID = 3, CurrentTask = 7, Goal = 20, Score = 12, State = HappinessTaskState.Doing });
        // Comes after the records are written: GetTask keeps a task that is being done as long as
        // its row is in the table, so slot 3 shows the score of 12.
        popup.HangUpTasks();
        popup.UpdateUI();
    }
}
