/*
 * Live repeats one small step until the time is up or nothing has happened for Longest seconds:
 * TreatPatients in a running ward, PlayMiniGame when one is open, LookAround otherwise. Each step
 * books its time in _seconds through Spend. Tell records a moment and resets _stuck, and _busy is
 * the one countdown to his next tap that lessons, screens, ads and the map share. The finished
 * record gathers all of this, and Dispose closes the game.
 */
using Lumaren.Play.Lives;
using Lumaren.Play.Players;

namespace Lumaren.Play.Evenings;

/// <summary>
/// Lives an evening as somebody does who has just got the game: nothing is skipped, and he reads what is new to him, follows what
/// points or has a dot, and plays on.
/// </summary>
internal sealed partial class Newcomer : IDisposable
{
    private const float Frame = 1 / 30f;
    private const float Reaction = 0.8f;

    /// <summary>Nothing that can be tapped keeps anybody so long.</summary>
    private const float Longest = 150;

    private readonly Life _life;
    private readonly Eyes _eyes;
    private readonly HeadlessGame _game;
    private readonly Hand _hand;
    private readonly int _number;
    private readonly Dictionary<Pastime, double> _seconds = [];
    private readonly List<Moment> _moments = [];
    private Player? _player;
    /// <summary>
    /// Seconds until he taps again: his reaction time plus whatever he still has to read.
    /// </summary>
    private float _busy;
    /// <summary>
    /// Seconds spent looking around since the last moment or ward step.
    /// </summary>
    private float _stuck;

    /// <param name="life">Whose evening.</param>
    /// <param name="eyes">What he has read before.</param>
    /// <param name="tried">Mini-games that he has tried before.</param>
    /// <param name="number">Which evening.</param>
    public Newcomer(Life life, Eyes eyes, HashSet<string> tried, int number)
    {
        (_life, _eyes, _number) = (life, eyes, number);
        _game = life.OpenGame(new VillageAds());
        _hand = new(_game) { Explores = true, Tried = tried };
        GameStart.OpenDownloads();
    }

    public IReadOnlyList<Moment> Moments => _moments;

    private static bool IsTaught => TutorialManage.Instance is { isTutorial: true, hasTutorial: true };

    /// <summary>
    /// An open popup makes this false, so LookAround deals with it even in the middle of a level.
    /// </summary>
    private static bool IsInWard => GameUtils.InSceneGameplay() && GameSetting.IsRunning && UIController.Instance.OpenPopups.Count == 0;

    private static double Minute => Clock.RealTime / 60;

    public EveningRecord Live(double minutes)
    {
        // Checked between steps only, so a mini-game begun just before the end is still played
        // out.
        while (Minute < minutes && _stuck < Longest)
        {
            if (IsInWard)
            {
                TreatPatients();
            }
            else if (IsMiniGameOpen)
            {
                PlayMiniGame();
            }
            else
            {
                LookAround();
            }
        }
        // Must come before the record is made, or the last visit would be missing from it.
        EndVisit();
        return new(_number, GameData.OnGetLevel(), _seconds.ToDictionary(static each => each.Key, static each => each.Value / 60), _introductions, _moments, _stuck < Longest ? null : "Held up by " + WhatIsThere());
    }

    public void Dispose() => _life.CloseGame(_game);

    private void TreatPatients()
    {
        if (_player is null)
        {
            Tell($"level {GameSetting.Num_Levels} begins");
            // The condition is read whenever it is asked, so he leaves patients alone while a
            // lesson runs and goes on afterwards.
            _player = new Player(_game, Habits.Person, _life.Chance.Next()) { MayTap = static _ => !IsTaught };
        }
        _stuck = 0;
        _player.Step();
        // A ward step counts as a sixtieth of a second, half of LookAround's Frame.
        Spend(Pastime.Ward, 1 / 60f);
        if (IsTaught)
        {
            Answer(1 / 60f);
        }
    }

    private void LookAround()
    {
        _game.World.Step(Frame);
        _stuck += Frame;
        Notice();
        var isAsked = IsTaught || !Hand.IsFree;
        var isWaiting = UIController.Instance.isLoadingScene || LoadingScreen.Instance.Exists() || UIController.Instance.imgOverlay.Active || Ads.IsShowing;
        // Waiting goes before screens, and screens before the map: a popup behind a loading screen
        // counts as waiting.
        Spend(isWaiting ? Pastime.Waiting : isAsked ? Pastime.Screens : Pastime.Map, Frame);
        if (World.Find<AdCard>() is { IsOver: false } ad)
        {
            Leave(ad);
        }
        else if (isAsked)
        {
            Answer(Frame);
        }
        else if (GameUtils.InSceneMap() && MapButtonController.canShowHand && (_busy -= Frame) <= 0)
        {
            _busy = Reaction;
            ChooseOnMap();
        }
    }

    /// <summary>Reads, and then taps what he would tap.</summary>
    private void Answer(float frame)
    {
        var place = IsTaught ? TutorialManage.Instance!.tutorialConversation.Object : RewardBox.Instance?.Object ?? Hand.Top?.Object;
        // Twelve new words add 4 seconds to the 0.8 left from the last tap, so he taps after about
        // 4.8. In later frames the same text adds nothing, because _eyes knows it. Without a place
        // to read only the countdown runs, and he still taps.
        _busy += (place.Exists() ? _eyes.Read(place!) : 0) - frame;
        if (_busy <= 0)
        {
            _busy = Reaction;
            _hand.Tap();
        }
    }

    /// <summary>Watches it until it is over.</summary>
    private void Leave(AdCard ad)
    {
        // While the ad's time is shown the countdown rests, so his reaction time starts once it is
        // gone.
        if (!ad.txtTime.Object.ActiveInScene && (_busy -= Frame) <= 0)
        {
            _busy = Reaction;
            Tell("closes an ad");
            _hand.Tap();
        }
    }

    private void Spend(Pastime pastime, float seconds) => _seconds[pastime] = _seconds.GetValueOrDefault(pastime) + seconds;

    private void Tell(string what)
    {
        _moments.Add(new(Minute, what));
        // Something has happened, so he is not held up.
        _stuck = 0;
    }

    /// <summary>
    /// Names the lesson first, then the top popup, then a reward box, and the scene if there is
    /// nothing else.
    /// </summary>
    private static string WhatIsThere() =>
        IsTaught ? "the lesson " + TutorialManage.Instance!.KeySaveTut : Hand.Top?.popupName ?? RewardBox.Instance?.GetType().Name ?? GameUtils.GetCurrentScene();
}
