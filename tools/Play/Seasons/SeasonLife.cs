/*
 * Plays a simulated player day by day through one month's season and gathers in a single
 * SeasonResult what it brought and what went wrong. In each sitting Sit visits the season's stairs
 * through Climb, plays, and visits them again; then Look and LookAtWeek copy the state of the
 * season and of the fashion week into the result. Later sittings overwrite most of these figures,
 * so the last look within the season counts. The regular also has a second device, which LookIn
 * opens each morning.
 */
using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Seasons;

/// <summary>Somebody lives through a season, from the last day of the month before to the first one of the next.</summary>
/// <param name="Level">The level with which he begins.</param>
/// <param name="Climber">How he plays.</param>
/// <param name="Levels">The file in which levels were written down.</param>
internal sealed record SeasonLife(int Year, int Month, int Level, Climber Climber, string Levels) : IJob<SeasonResult>
{
    /// <summary>At seven the next morning.</summary>
    private const int BeforeBreakfast = 24 + 7;

    private readonly SeasonResult _result = new();

    /// <summary>How the quests of each day stood at its end.</summary>
    private readonly Dictionary<int, QuestRecord[]> _quests = [];

    /// <summary>How far he had come when he last closed the game.</summary>
    private int _level;

    /// <summary>
    /// One entry for each sitting of the day, with the levels to win in it: 4 + 3 make the
    /// regular's seven.
    /// </summary>
    private int[] Wins => Climber == Climber.Easygoing ? [3] : [4, 3];

    /// <summary>
    /// The form in which the game numbers its seasons and fashion weeks: March 2030 is 203003.
    /// </summary>
    private int Season => Year * 100 + Month;

    private static ModelSSPData Progress => SeasonPassManager.Progress;

    private static bool IsLastDay => SeasonPassManager.Event.SecondsLeft < TimeSpan.FromDays(1).TotalSeconds;

    public IEnumerable<SeasonResult> Do()
    {
        var first = new DateTimeOffset(Year, Month, 1, 0, 0, 0, TimeSpan.Zero);
        // The name also decides below whether the second device is used, so giving one to another
        // climber changes his days as well.
        using var life = new Life(seed: Month, first.AddDays(-1), PlayedLevels.Read(Levels)) { Name = Climber == Climber.Regular ? "regular" : null };
        // There he only opens the map each morning.
        var second = life.AddDevice();
        try
        {
            life.BeginAt(Level);
            // The two extra days are the last one of the month before and the first one of the
            // next: a month of 30 days takes 32.
            foreach (var day in life.Days(DateTime.DaysInMonth(Year, Month) + 2))
            {
                foreach (var sitting in day.Sittings(Wins))
                {
                    Sit(sitting, life);
                    Look(day);
                    LookAtWeek();
                }
                if (life.Name is not null)
                {
                    LookIn(life, second, day.Date.AddHours(BeforeBreakfast));
                }
            }
        }
        catch (Exception failure)
        {
            // C# allows no yield inside a try with a catch, so the failure becomes a fault, and
            // the result with all that was gathered until then leaves after the block.
            _result.Faults.Add($"{life.Village.Now:d MMMM}: {failure}");
        }
        _result.Faults.AddRange(life.Visits.Where(static visit => visit.StuckAt is not null).Select(static visit => $"on {visit.Date:d MMMM}, level {visit.Level}, {visit.Came}, the map does not go on after {visit.StuckAt}"));
        if (life.Visits.Any(static visit => visit.Popups.Contains("UIConfirmLogin")))
        {
            _result.Faults.Add("he was asked whose progress counts, though he had played on one device only");
        }
        // Counts each showing, so a pack that appears on three visits counts three times.
        _result.Packs = life.Visits.Sum(static visit => visit.Popups.Count(static popup => popup is "UIFashionWeekIAP" or "UIFashionWeekIAPEmerald"));
        _result.Quests.AddRange(_quests.Values.SelectMany(static day => day));
        yield return _result;
    }

    private static void LookIn(Life life, Device second, DateTimeOffset morning)
    {
        // Opening and closing a sitting at once is the whole visit. Afterwards the first device is
        // put back, but the clock stays at the morning.
        var first = life.Device;
        (life.Village.Now, life.Device) = (morning, second);
        using (life.Sit())
        {
        }
        life.Device = first;
    }

    private void Sit(Sitting sitting, Life life)
    {
        // _level is 0 before the first sitting, so the check starts to matter with the second. It
        // finds progress that was lost between two sittings, for instance after the other device
        // was open.
        if (GameData.OnGetLevel() < _level)
        {
            _result.Faults.Add($"he was on level {_level}, and finds himself on {GameData.OnGetLevel()}");
        }
        sitting.Visit.TakeWhatIsFree();
        Climb(sitting, life);
        while (!sitting.IsOver)
        {
            sitting.Play();
        }
        // The second visit to the stairs can claim what the levels just played have earned;
        // without it, the last sitting's gifts would stay behind.
        Climb(sitting, life);
        _level = GameData.OnGetLevel();
    }

    /// <summary>Looks at the stairs, draws or claims the quests there, and takes what he wants to take.</summary>
    private void Climb(Sitting sitting, Life life)
    {
        if (!SeasonPassManager.CanShowButton())
        {
            return;
        }
        // Has to be set before the stairs are opened below, as it tells the hand whether to take
        // their gifts.
        sitting.Hand.TakesSteps = Climber != Climber.Easygoing || IsLastDay;
        // Bought before the stairs are opened, so that the same visit can already take gold gifts,
        // and before the sums below, so that the purchase does not enter the comparison.
        if (Climber == Climber.Golden && !SeasonPassManager.HasGoldPass && VillageBank.Purse >= SeasonPassManager.Passes[0].Price)
        {
            sitting.Visit.Ask(static () => UIController.Instance.InitUISSPGoldPass());
        }
        // Both sums run over the whole season, so only their growth during this visit is compared.
        // If the claimed steps grow by 500 coins and the ledger by 300, the gifts did not all
        // arrive; a difference of up to 1 coin passes.
        var (owned, gained) = (SeasonGifts.Claimed(Progress), SeasonGifts.Reported(life.Ledger));
        sitting.Visit.Ask(static () => MapButtonController.Instance!.ClickSeasonPass());
        var (claimed, reported) = (SeasonGifts.Claimed(Progress) - owned, SeasonGifts.Reported(life.Ledger) - gained);
        if (Math.Abs(claimed - reported) > 1)
        {
            _result.Faults.Add($"gifts worth {claimed:0} coins were taken, and {reported:0} have come");
        }
        // Whoever leaves his gifts for the last day is rightly pointed to them until then, so he
        // is left out here.
        if (sitting.Hand.TakesSteps && MapFeatures.Get("SeasonPass").HasNews!())
        {
            _result.Faults.Add($"the map still points at step {Progress.Level + 1}, where nothing is left to take");
        }
    }

    /// <summary>What the fashion week has brought until now.</summary>
    private void LookAtWeek()
    {
        var week = DataManager.GetDataModel().fashionWeek;
        if (DataFashionWeek.Event.ID != Season)
        {
            return;
        }
        _result.Tiers = DataFashionWeek.Tiers.Count(tier => week.HasClaimed(tier.Level));
        _result.WeekWorth = SeasonGifts.WorthOf(DataFashionWeek.Tiers.SelectMany(static tier => tier.Rewards));
        if (week.Next is null)
        {
            // Only the first look after the last gift counts, thanks to ??=. With 129600 seconds
            // left that is 1.5 days.
            _result.WeekLeft ??= DataFashionWeek.Event.SecondsLeft / TimeSpan.FromDays(1).TotalSeconds;
        }
        if (DataFashionWeek.CanShowButton() && MapFeatures.Get("EventFashionWeek").HasNews!())
        {
            _result.Faults.Add($"a gift of the fashion week waits at {week.EmeraldRank}, though he takes whatever shows itself");
        }
    }

    /// <summary>What the season has brought until now.</summary>
    private void Look(Day day)
    {
        // Before the season begins and after the next one has replaced it, the figures are left
        // alone, so those of its last sitting survive.
        if (SeasonPassManager.ID != Season)
        {
            return;
        }
        // Level counts from 0: at Level 11 he stands on step 12, and steps 0 to 11 are searched
        // for gifts not taken.
        _result.Steps = Progress.Level + 1;
        _result.Unclaimed = Enumerable.Range(0, Progress.Level + 1).Count(static step => !Progress.ClaimStateFree.Contains(step));
        _result.GoldLeft = SeasonPassManager.HasGoldPass ? Enumerable.Range(0, Progress.Level + 1).Count(static step => !Progress.ClaimStateGold.Contains(step)) : 0;
        _result.Clothes = FashionKind.All.Count(static kind => DataManager.GetDataModel().fashion.GetFashionData(SeasonPassManager.IDFashion, kind.Type).Unlock == 1);
        (_result.FreeWorth, _result.GoldWorth) = (SeasonGifts.WorthOf(static step => step.FreeRewards), SeasonGifts.WorthOf(static step => step.GoldRewards));
        // The day's number is the key, so a second sitting replaces the quests of the first, and
        // each day enters the result once.
        _quests[day.Number] = [.. Enumerable.Range(1, SeasonQuests.Slots).Select(static slot =>
        {
            var quest = DataManager.GetDataModel().sspTask.GetSSPTaskData(slot);
            return new QuestRecord(slot, quest.CurrentQuest, quest.ClaimState != 0);
        })];
        if (SeasonPassManager.IsCompleted())
        {
            _result.DaysLeft ??= SeasonPassManager.Event.SecondsLeft / TimeSpan.FromDays(1).TotalSeconds;
        }
        // 0 stands for no pass, so the day is written down once, at the first look that finds it.
        if (_result.PassBought == 0 && SeasonPassManager.HasGoldPass)
        {
            _result.PassBought = day.Date.Day;
        }
    }
}
