/*
 * Shows the player's own place and a track on which a marker rolls from ScoreOld to his present
 * score, measured against the next unpaid milestone. Show fills in the place and the milestone
 * pictures but leaves the marker alone; MovePlane moves it and then has Arrive called. Arrive
 * either pays a milestone and has the board shown again when the rewards are done, or stores the
 * score as ScoreOld. Both depend on ClaimState, which counts the milestones already paid.
 */
namespace Lumaren.Game;

/// <summary>The player's own place below the board, and the way from the last milestone to the next.</summary>
public sealed class RaceOwnRow : Box
{
    /// <summary>
    /// The track runs from Start to Start + Way, here from -404 to 286, where the finish stands.
    /// Marker and filled part are computed from the same two values.
    /// </summary>
    private const float Way = 690;
    private const float Start = -404;
    private const float Height = -66;
    private const float Track = 34;

    /// <summary>Seconds from one end to the other.</summary>
    private const float LongestRoll = 2;

    /// <summary>
    /// Places 1 to 3 have a chest each, and 4 to 10 share chest 4; place 11 gets 0.
    /// </summary>
    private const int BestChests = 3;
    private const int LastWithChest = 10;

    private readonly OwnPlace _own;
    private readonly Image _taken = new() { KeepShape = true };
    private readonly Box _last = new("Last", (78, 74), at: (-462, Height + 4));
    private readonly Box _done = new("Done", (0, Track), at: (Start, Height));
    private readonly Box _marker = new("Marker", (104, 84), at: (Start, Height + 26)) { new Image("race/race-marker") { KeepShape = true }, new Liveliness("swing 3 .5 1.4") };
    private readonly Image _picture = new() { KeepShape = true };
    private readonly Box _milestone = new("Milestone", (126, 116), at: (440, -46));
    private readonly Note _goal = new("", 150, at: (440, -104));
    private readonly Roller _roller = new();

    /// <param name="at">Where it stands.</param>
    /// <param name="explainPlace">Tells what is in the chest of a place.</param>
    /// <param name="explainMilestone">Tells what the next milestone brings.</param>
    public RaceOwnRow((float X, float Y) at, Action<Box, int> explainPlace, Action<Box> explainMilestone) : base("Own", (1084, 260), at)
    {
        _own = new OwnPlace(1084, faceAt: 118, hint: 340, explainPlace, at: (0, 66));
        _last.Add(_taken);
        _last.Add(new Icon("boards/tick", 40, at: (14, -8), anchor: Anchor.BottomRight));
        _done.Add(new Frame("race/race-track-done", (100, Track)));
        _milestone.Add(_picture);
        _milestone.Add(new Button { Tapped = () => explainMilestone(_milestone) });
        _milestone.Add(new ClickZoomButton());
        Add(new Frame("boards/row-own", (100, 84)));
        Add(new Box("Track", (Way, Track), at: (Start + Way / 2, Height)) { new Frame("race/race-track", (100, Track)) });
        Add(_done);
        Add(_last);
        Add(new Box("Finish", (54, 74), at: (Start + Way, Height + 22)) { new Image("race/race-finish") { KeepShape = true } });
        Add(_marker);
        Add(_milestone);
        Add(_goal);
        Add(_own);
        Add(_roller);
    }

    /// <summary>
    /// ClaimState serves as the index of the next goal: with 1 paid, it is Goals[1]. Once all are
    /// paid, the index stays on the last goal instead of running past it.
    /// </summary>
    private static int Goal => EventRacingManager.Goals[Math.Min(EventRacingManager.ClaimState, EventRacingManager.Milestones - 1)];

    /// <summary>Which of the five chests a place brings; 0 for none.</summary>
    public static int ChestOf(int place) => place <= BestChests ? place : place <= LastWithChest ? 4 : 0;

    public void Show(List<DataItemLeaderBoard> board)
    {
        // Also the number of the last paid milestone, as pictures count from 1. With 2 paid, the
        // tick stands on picture 2 and the next one is 3; with all paid, the next one is hidden.
        var taken = EventRacingManager.ClaimState;
        _own.Show(board, RaceKind.Icon, ChestOf, EventRacingManager.CanPlayEvent(), EventRacingManager.ClaimBoxRankTop == 1);
        (_taken.Picture, _last.Active) = (PictureOf(taken), taken > 0);
        (_picture.Picture, _milestone.Active, _goal.Active) = (PictureOf(taken + 1), taken < EventRacingManager.Milestones, taken < EventRacingManager.Milestones);
    }

    /// <summary>Rolls to where the player is now. A milestone that is reached pays, and then it rolls on.</summary>
    public void MovePlane()
    {
        var (goal, from) = (Goal, EventRacingManager.ScoreOld);
        // Stops at the goal even if the score is beyond it, so that the milestone pays before the
        // next stretch is shown.
        var to = Math.Min(EventRacingManager.ScoreERCurrent, goal);
        // An Arrive still waiting from an earlier call would come in the middle of this roll.
        _roller.CancelCall(nameof(Arrive));
        // Time is in proportion to the share of the goal: from 110 to 142 with a goal of 200 takes
        // 2 * 32 / 200 = 0.32 seconds. If the score has not grown, it is 0 and the marker is
        // placed at once.
        var seconds = LongestRoll * Math.Max(0, to - from) / goal;
        if (seconds > 0)
        {
            _roller.Count(from, to, seconds, points => Roll((int)points, goal)).OnRealTime();
        }
        else
        {
            Roll(to, goal);
        }
        // Also called after 0 seconds, so a milestone reached earlier but not yet paid is still
        // looked for.
        _roller.CallLater(nameof(Arrive), seconds, Arrive);
    }

    private static Picture? PictureOf(int milestone) => milestone switch
    {
        1 => Pictures.Get("race/milestone-1"),
        2 => Pictures.Get("race/milestone-2"),
        3 => Pictures.Get("race/milestone-3"),
        _ => null,
    };

    private void Roll(int points, int goal)
    {
        // At 100 of 200 points way is 345: the marker stands at -59, and the filled part has its
        // middle at -231.5, which keeps its left end at Start. That part is hidden until it is
        // wider than it is high.
        var way = Math.Clamp(points / (float)goal, 0, 1) * Way;
        _marker.At = _marker.At with { X = Start + way };
        (_done.Size, _done.At, _done.Active) = (new(way, Track), new(Start + way / 2, Height), way > Track);
        _goal.Label.Text = $"{Words.Digits(points)} / {Words.Digits(goal)}";
    }

    private void Arrive()
    {
        var gifts = EventRacingManager.CheckClaimMilestonesReward();
        if (gifts.Count > 0)
        {
            UIController.Instance.ShowRewards(gifts, static () => EventRacingController.Instance?.ShowLeaderBoard());
        }
        else if (EventRacingManager.ScoreOld != EventRacingManager.ScoreERCurrent)
        {
            // Stored only on arrival, so a roll that is cut short starts from the old score next
            // time.
            DataSyncUtils.ByItself(static () => EventRacingManager.ScoreOld = EventRacingManager.ScoreERCurrent);
        }
    }

    /// <summary>Keeps the time of a way.</summary>
    private sealed class Roller : Component;
}
