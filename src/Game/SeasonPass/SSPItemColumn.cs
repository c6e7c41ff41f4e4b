/*
 * Builds one column of the stairs from a reward row: the step with its tag, the free and the gold
 * gift, and on some rows a button that sells steps for gems. The constructor lays out what stays
 * the same and ends with Refresh, which reads the player's progress and passes on to both gifts.
 * Refresh has to run again whenever the progress changes, for the column does not watch it. A
 * purchase only changes the data and raises events.
 */
namespace Lumaren.Game;

/// <summary>One step of the season's stairs, with the gifts above it.</summary>
public sealed class SSPItemColumn : Box
{
    public const float Width = 188;

    /// <summary>How much higher each step is than the one before.</summary>
    public const float Rise = 22;

    /// <summary>
    /// The height of the first step; each further one adds Rise. Level 1 is 239 high, level 10 is
    /// 239 + 22 * 9 = 437.
    /// </summary>
    private const float LowestStep = 239;
    private const float Strip = 30;

    private readonly SSPRewardData _row;
    private readonly Frame _step = new("season/step-ahead", (184, 156));
    private readonly Image _way = new("season/step-strip") { Fill = ImageFill.FromLeft };
    private readonly StepTag _tag = new(at: (0, -35), anchor: Anchor.Top);
    private readonly Button _ask = new();
    private readonly PushButton? _buy;

    /// <summary>
    /// Levels count from 1, so level 1 stands at x 0 and level 3 at 2 * 188 = 376.
    /// </summary>
    internal SSPItemColumn(SeasonPassController screen, SSPRewardData row) : base("Step" + row.Level, (Width, 0), at: ((row.Level - 1) * Width, 0), anchor: Anchor.AlongLeft)
    {
        _row = row;
        _tag.Name = "Tag" + row.Level;
        _tag.Add(_ask.Grows(_tag));
        // Explains a step that is still ahead. Refresh switches the button off once the step is
        // reached.
        _ask.Tapped = () => screen.ShowBubbleBelow(_tag, "SeasonPass/Infor_3");
        Gold = new SSPItemController(screen, row, isGold: true, above: 238);
        Free = new SSPItemController(screen, row, isGold: false, above: 80);
        var step = new Box("Stair", (Width, LowestStep + Rise * (row.Level - 1)), anchor: Anchor.Bottom)
        {
            _step,
            new Box("Way", (Width, Strip), anchor: Anchor.Top) { _way },
            _tag,
            Free,
            Gold,
        };
        Add(step);
        Add(new ScrollItem(Free));
        Add(new ScrollItem(Gold));
        // Rows without BuyLevel leave _buy null, which Refresh allows for. Where the button
        // exists, Refresh still decides whether it shows.
        if (row.BuyLevel != 0 && SeasonPassManager.data.LevelNextGem > 0)
        {
            _buy = new PushButton(Words.Digits(SeasonPassManager.data.GemNextLevel), ButtonColour.Violet, "ui/gem", at: (-18, -80), anchor: Anchor.Top) { Name = "BuyStep", Buys = OnClickBtnNextLevel }.Times(0.7f);
            _buy.Face.Add(StepTag.Ahead(SeasonPassManager.data.LevelNextGem, at: (72, 32)).Times(0.87f));
            step.Add(_buy);
        }
        Refresh();
    }

    /// <summary>What everybody gets.</summary>
    public SSPItemController Free { get; }

    /// <summary>What comes with the gold pass.</summary>
    public SSPItemController Gold { get; }

    /// <summary>Shows how far the player is by now.</summary>
    internal void Refresh()
    {
        var (progress, steps) = (SeasonPassManager.Progress, SeasonPassManager.Steps);
        // Counts the steps from the player to this one; the record counts from 0, the rows from 1.
        // With progress at level 3, row 6 is 2 ahead, row 4 is where the player stands (0), and
        // row 2 lies behind (-2).
        var ahead = _row.Level - 1 - progress.Level;
        _step.Picture = Pictures.Get(ahead > 0 ? "season/step-ahead" : "season/step-reached");
        _way.Hidden = ahead != 1;
        // The cast keeps the fraction: 30 of 120 points fill 0.25 of the strip. Math.Max prevents
        // a division by zero for a row whose Point is 0.
        _way.Amount = progress.Score / (float)Math.Max(1, _row.Point);
        _tag.Show(_row.Level, isReached: ahead <= 0);
        // Whoever is there knows the way.
        _ask.Enabled = ahead > 0;
        // Where the player stands, one does not climb. At the end there is nothing to climb.
        _buy?.Active = ahead != 0 && progress.Level < steps.Count - 1 && progress.Level <= SeasonPassManager.data.MaxRankFree && SeasonPassManager.CanSell;
        Free.SetUI();
        Gold.SetUI();
    }

    /// <summary>Lifts the player for gems.</summary>
    private void OnClickBtnNextLevel()
    {
        var data = SeasonPassManager.data;
        // With too few gems the tap opens the store, and neither gems nor level change.
        if (!GameUtils.CheckEnoughGem(data.GemNextLevel, out _))
        {
            UIController.Instance.InitUIStore("Click_AddPointSSP");
            return;
        }
        AudioManager.Sound_Upgrade_Item();
        DataManager.GetDataModel().currency.MinusGem(data.GemNextLevel, "SSPItem", "SSPItem" + Words.Digits(SeasonPassManager.ID), raiseEvents: true);
        // Points already collected towards the next step remain, as AddLevel does not touch the
        // score.
        DataManager.GetDataModel().seasonPass.AddLevel(SeasonPassManager.ID, data.LevelNextGem, raiseEvents: true);
    }
}
