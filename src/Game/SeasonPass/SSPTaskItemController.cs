/*
 * Builds the card for one slot and keeps it in step with the stored record. The constructor puts
 * the parts in place once and ends in SetUI, which reads quest and record anew and then fills,
 * shows or hides them. The screen's UpdateListSsp calls SetUI again when progress may have
 * changed. Claiming and refreshing go through SeasonQuests first and SetUI second, so the card
 * keeps no quest of its own.
 */
namespace Lumaren.Game;

/// <summary>One of the three quests of the day. It begins when the player sees it, and pays in medals.</summary>
public sealed class SSPTaskItemController : Box
{
    /// <summary>
    /// How many medals are seen flying after a claim, the same for each quest; the number on the
    /// card is quest.Point.
    /// </summary>
    private const int Medals = 5;

    private readonly SeasonPassController _screen;
    /// <summary>
    /// Counts from 1, as SelectTab numbers the cards.
    /// </summary>
    private readonly int _slot;
    private readonly Box _picture = new("Picture", (120, 120), at: (0, 118));
    private readonly Image _image = new() { KeepShape = true };
    private readonly Caption _name = new("", Lettering.Heading with { Size = 32 }, (330, 90), at: (0, -14));
    private readonly ProgressBar _bar = new(210, at: (-48, -74));
    private readonly Caption _progress = new("", Lettering.Number with { Size = 28 }, (120, 40), at: (122, -74));
    private readonly Icon _medal = new(SeasonPassManager.LoadObject("medal"), 62, at: (-122, -156));
    private readonly Caption _points = new("", Lettering.Number, (80, 44), at: (-50, -156));
    private readonly PushButton _claim;
    private readonly RoundButton _refresh;
    private readonly Icon _done = new("tasks/done", 92, at: (84, -152));

    internal SSPTaskItemController(SeasonPassController screen, int slot) : base("Quest", (390, 470))
    {
        (_screen, _slot) = (screen, slot);
        _claim = new PushButton("Common/Claim", size: (186, 84), at: (80, -152)) { Name = "Quest" + slot, Tapped = OnClickBtnClaim };
        _refresh = new RoundButton("ui/restart-white", ButtonColour.Blue, (14, 14), Anchor.TopRight)
        {
            Name = "Another" + slot,
            Tapped = OnClickBtnRefresh,
            Face = { new Icon("ui/ad-white", 34, at: (8, -4), anchor: Anchor.BottomRight) },
        };
        _picture.Add(_image);
        Add(new Frame("season/cell-free", (140, 140)));
        Add(new Halo(160, at: (0, 118)));
        Add(_picture);
        Add(_name);
        Add(_bar);
        Add(_progress);
        Add(_medal);
        Add(_points);
        Add(_claim);
        Add(_done);
        Add(_refresh);
        SetUI();
    }

    private static DataSSPTask Store => DataManager.GetDataModel().sspTask;

    /// <summary>Shows how far it is, and draws one if there is none yet.</summary>
    internal void SetUI()
    {
        var quest = SeasonQuests.Get(_slot);
        Active = quest is not null;
        // An empty slot hides the card and stops here, before anything reads the quest.
        if (quest is null)
        {
            return;
        }
        var record = Store.GetSSPTaskData(_slot);
        // The score may run past the goal: 12 of 10 is full, and the text below caps it to 10/10.
        var (isFull, isClaimed) = (record.Score >= quest.Goal, record.ClaimState != 0);
        _image.Picture = Pictures.Find(quest.Icon) ?? Pictures.Get("ui/star");
        _name.Label.SetTextI18n("SeasonPass/" + quest.Keyi2, I18nExtension.Number(quest.Goal));
        _points.Label.Text = "x" + Words.Digits(quest.Point);
        _bar.Value = record.Score / (float)quest.Goal;
        _progress.Label.Text = $"{Words.Digits(Math.Min(record.Score, quest.Goal))}/{Words.Digits(quest.Goal)}";
        _bar.Active = _progress.Active = !isClaimed;
        // The claim button and the tick share nearly the same spot; isClaimed keeps them from
        // showing together.
        _claim.Active = isFull && !isClaimed;
        _done.Active = isClaimed;
        // With a limit of 2, counts 0 and 1 show the button and 2 hides it. A full quest can't be
        // exchanged.
        _refresh.Active = SeasonPassManager.CanSell && !SeasonPassManager.IsCompleted() && !isFull && record.RefreshCount < SeasonPassManager.data.NumAdsOneTask;
    }

    /// <summary>Another quest for an ad.</summary>
    private void OnClickBtnRefresh() => Ads.Watch(_screen, "SSPTaskAds", "Click_RefreshTask", () =>
    {
        SeasonQuests.Refresh(_slot);
        SetUI();
        Analytics.TrackAdsRewardComplete("SSPTaskAds");
    });

    private void OnClickBtnClaim()
    {
        // While gifts or medals still fly, a tap does nothing.
        if (_screen.claimingReward || SeasonQuests.Get(_slot) is not { } quest)
        {
            return;
        }
        SeasonQuests.Claim(_slot, quest);
        SetUI();
        // Keeps claimingReward true until the medals land; then the screen, if it still exists,
        // refreshes its cards.
        _screen.FlyMedals(_medal.Position, Medals);
    }
}
