using Lumaren.Play.Lives;
using Lumaren.Play.Players;

namespace Lumaren.Play.Whims;

// Now and then he has had enough, and plays on as anybody would.
internal sealed partial class Tinkerer
{
    private const float Frame = 1 / 60f;
    private const float Reaction = 0.8f;

    /// <summary>Seconds in which everybody finds a way, also if he takes a minute for himself, as the tasks of the day ask him to.</summary>
    private const int Longest = 200;

    private const int HintsBelieved = 3;

    private int _hints;

    /// <summary>A lesson shows something, and doesn't only wait for its time.</summary>
    private static bool IsTaught => TutorialManage.Instance is { isTutorial: true, hasTutorial: true } lessons && (lessons.objBlock.Active || lessons.tutorialTarget.Shown.Any());

    private static bool IsFree => Hand.IsFree && !IsTaught && UIController.Instance.OpenPopups.Count == 0;

    /// <summary>Goes back to the map, and from there into a level if he feels like it. He may have won one meanwhile.</summary>
    /// <returns>Where there is no way; nothing if he has arrived.</returns>
    public string? GoOn()
    {
        Note("wants to play on");
        _hand = new(_game);
        if (!Reach(static () => IsFree && GameUtils.InSceneMap()))
        {
            return WhatIsThere();
        }
        switch (_chance.Next(3))
        {
            case 0:
                return null;
            case 1:
                WinLevel();
                return null;
        }
        for (var wait = HeartController.GetTimeRemainHeart(); HeartController.GetCurrentHeart() < 1; wait = HeartController.GetTimeRemainHeart())
        {
            _game.World.Step(wait + 1);
        }
        _hand.GoesToLevel = true;
        return Reach(static () => Hand.IsFree && GameUtils.InSceneGameplay() && GameSetting.IsRunning) ? null : WhatIsThere();
    }

    /// <summary>Comes back to the map with all that a won level brings, and finds other things there than before.</summary>
    private void WinLevel()
    {
        Note("wins a level");
        UIController.LoadLevel();
        LevelReplay.Live(_life.Levels.All[Math.Min(GameData.OnGetLevel(), _life.Levels.All.Count) - 1][0], _life);
        Shuffle();
        UIController.Instance.OpenMap();
    }

    private bool Reach(Func<bool> isThere)
    {
        var (player, pause) = (new Player(_game, Habits.Person, _chance.Next()), Reaction);
        for (var seconds = 0f; seconds < Longest; seconds += Frame)
        {
            if (GameUtils.InSceneGameplay() && TutorialManage.HoldsLevel)
            {
                // A lesson that holds the ward wants its patients to be treated.
                player.Step();
            }
            else
            {
                _game.World.Step(Frame);
            }
            if (isThere())
            {
                return true;
            }
            if ((pause -= Frame) < 0)
            {
                pause = Reaction;
                TakeStep();
            }
        }
        return false;
    }

    private void TakeStep()
    {
        // Whoever gets no answer where the hand points tries something else, more than once: out of a level, two cards lead one after the other.
        if (IsTaught && _hints++ / HintsBelieved % 2 == 0)
        {
            _hand.Tap();
        }
        else if (!IsFree)
        {
            _hand.TapScreen();
        }
        else if (GameUtils.IsSceneMiniGame())
        {
            _game.Press(Key.Back);
        }
        else if (GameUtils.InSceneGameplay())
        {
            Click(UIGameplay.Instance!.btnPause.Object);
        }
        else if (_hand.GoesToLevel)
        {
            Click(MapButtonController.Instance!.btnPlay);
        }
    }

    private void Click(SceneObject button) => _game.TapAt(_game.World.Camera.ToWindow(button.Position));

    private static string WhatIsThere() => string.Join(", ", new[]
    {
        GameUtils.InSceneMap() ? "the map" : GameUtils.GetCurrentScene(),
        IsTaught ? $"the lesson \"{TutorialManage.Instance!.KeySaveTut}\" at step {TutorialManage.Instance.idStep + 1}" : Hand.Top?.popupName ?? UIController.Instance.OpenPopups.LastOrDefault()?.Name,
        RewardBox.Instance?.GetType().Name,
        UIController.Instance.isLoadingScene ? "the curtain" : null,
        UIController.Instance.imgOverlay.Active ? "something that keeps taps away" : null,
    }.OfType<string>());
}
