namespace Lumaren.Game;

/// <summary>The player's own place below the board, and the way to the next milestone.</summary>
public sealed class RaceOwnRow : Box
{
    private const float Way = 690;
    private const float Start = -420;
    private const float Height = -62;
    private const float Track = 34;

    /// <summary>Seconds from one end to the other.</summary>
    private const float LongestRoll = 2;

    private const int BestChests = 3;
    private const int LastWithChest = 10;

    private readonly Icon _medal = new((Picture?)null, 88, at: (-476, 70));
    private readonly Caption _place = new("", Lettering.Number with { Size = 28 }, (60, 44), at: (-476, 79));
    private readonly FriendPortrait _face = new(92, at: (-376, 70));
    private readonly Box _hint = new("Next", (304, 56), at: (0, 70));
    private readonly Caption _missing = new("", Lettering.Number with { Size = 26 }, (180, 44), at: (-46, 0));
    private readonly Image _better = new() { KeepShape = true };
    private readonly Icon _sign = new((Picture?)null, 60, at: (212, 70));
    private readonly Caption _points = new("", Lettering.Heading, (140, 56), at: (322, 70), align: Anchor.Left);
    private readonly Image _chest = new() { KeepShape = true };
    private readonly Box _done = new("Done", (0, Track), at: (Start, Height));
    private readonly Box _marker = new("Marker", (104, 84), at: (Start, Height + 26)) { new Image("race/race-marker") { KeepShape = true } };
    private readonly Image _milestone = new() { KeepShape = true };
    private readonly Note _goal = new("", 150, at: (456, -98));
    private readonly Roller _roller = new();

    public RaceOwnRow((float X, float Y) at) : base("Own", (1084, 260), at)
    {
        _hint.Add(new Frame("ui/counter", (120, 54)));
        _hint.Add(_missing);
        _hint.Add(new Box("Better", (76, 60), at: (100, 2)) { _better });
        _done.Add(new Frame("race/race-track-done", (100, Track)));
        Add(new Frame("boards/row-own", (100, 84)));
        Add(new Box("Track", (Way, Track), at: (Start + Way / 2, Height)) { new Frame("race/race-track", (100, Track)) });
        Add(_done);
        Add(new Box("Finish", (54, 74), at: (Start + Way, Height + 22)) { new Image("race/race-finish") { KeepShape = true } });
        Add(_marker);
        Add(new Box("Milestone", (120, 110), at: (456, -38)) { _milestone });
        Add(_goal);
        Add(_medal);
        Add(_place);
        Add(_face);
        Add(new Caption("EventRacing/You", Lettering.Heading, (150, 56), at: (-238, 70), align: Anchor.Left));
        Add(_hint);
        Add(_sign);
        Add(_points);
        Add(new Box("Chest", (96, 84), at: (462, 70)) { _chest });
        Add(_roller);
    }

    private static int Goal => EventRacingManager.Goals[Math.Min(EventRacingManager.ClaimState, EventRacingManager.Milestones - 1)];

    /// <summary>Which of the five chests a place brings; 0 for none.</summary>
    public static int ChestOf(int place) => place <= BestChests ? place : place <= LastWithChest ? 4 : 0;

    public void Show(List<DataItemLeaderBoard> board)
    {
        var place = board.FindIndex(static row => row.IsOwn) + 1;
        var (own, chest) = (board[place - 1], ChestOf(place));
        ContestRow.ShowMedal(_medal, _place, place);
        _face.Show(own.user_id, own.avatar_id, own.avatar_frame, isLeader: false);
        _sign.Image.Picture = Pictures.Get(RaceKind.Icon);
        _points.Label.Text = Words.Number(own.score);
        (_chest.Picture, _chest.Hidden) = (ContestRow.PictureOf(chest), chest == 0);
        _milestone.Picture = Pictures.Get(EventRacingManager.ClaimState switch { 0 => "race/milestone-1", 1 => "race/milestone-2", _ => "race/milestone-3" });
        _hint.Active = place > 1 && EventRacingManager.CanPlayEvent();
        if (_hint.Active)
        {
            var next = chest == 0 ? LastWithChest : chest > BestChests ? BestChests : place - 1;
            var other = board[next - 1];
            // Whoever has as much as a villager stands before him.
            _missing.Label.SetTextI18n("EventRacing/More", I18nExtension.Number(Math.Max(1, other.score - own.score + (other.user_id > 0 ? 1 : 0))));
            _better.Picture = ContestRow.PictureOf(ChestOf(next));
        }
    }

    /// <summary>Rolls to where the player is now. A milestone that is reached pays, and then it rolls on.</summary>
    public void MovePlane()
    {
        var (goal, from) = (Goal, EventRacingManager.ScoreOld);
        var to = Math.Min(EventRacingManager.ScoreERCurrent, goal);
        _roller.CancelCall(nameof(Arrive));
        var seconds = LongestRoll * Math.Max(0, to - from) / goal;
        if (seconds > 0)
        {
            _roller.Count(from, to, seconds, points => Roll((int)points, goal)).OnRealTime();
        }
        else
        {
            Roll(to, goal);
        }
        _roller.CallLater(nameof(Arrive), seconds, Arrive);
    }

    private void Roll(int points, int goal)
    {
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
            UIController.Instance.InitUIIAPReward(popup => popup.SetReward(gifts, isShowTxt: false), static () => EventRacingController.Instance?.ShowLeaderBoard());
        }
        else if (EventRacingManager.ScoreOld != EventRacingManager.ScoreERCurrent)
        {
            DataSyncUtils.ByItself(static () => EventRacingManager.ScoreOld = EventRacingManager.ScoreERCurrent);
        }
    }

    /// <summary>Keeps the time of a way.</summary>
    private sealed class Roller : Component;
}
