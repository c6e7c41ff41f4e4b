/*
 * Picks a way to play by the current scene and the pin mode, and plays the whole mini-game within
 * one call from Live's loop. Afterwards _playedAt holds back the next try for UntilOver seconds,
 * in which LookAround can meet whatever the game shows.
 */
using Lumaren.Play.MiniGames;
using Lumaren.Play.Players;

namespace Lumaren.Play.Evenings;

// Mini-games, as somebody plays them who has never seen them.
internal sealed partial class Newcomer
{
    /// <summary>By then a game that is over has said so.</summary>
    private const float UntilOver = 5;

    /// <summary>
    /// Minus infinity lets the first mini-game begin without the pause.
    /// </summary>
    private double _playedAt = double.NegativeInfinity;

    private static bool IsThere => !UIController.Instance.isLoadingScene && UIController.Instance.OpenPopups.Count == 0 && !IsTaught;

    /// <summary>One waits for him, perhaps for another try.</summary>
    private bool IsMiniGameOpen => GameUtils.IsSceneMiniGame() && IsThere && Clock.RealTime > _playedAt + UntilOver;

    private void PlayMiniGame()
    {
        var (scene, begin) = (GameUtils.GetCurrentScene(), Clock.RealTime);
        Tell("plays " + scene + " " + GameSetting.GetExactFormat(GameSetting.PinRow.ModePin));
        switch (scene)
        {
            case SceneName.SCENE_RUNNER:
                _game.Run(1.5);
                if (MiniGameRunController.Instance is { isPauseGame: true })
                {
                    _game.Tap("Drive");
                }
                RunnerTrial.Drive(_game, _life.Chance, Habits.Person);
                break;
            case SceneName.SCENE_MINIGAME_RUN:
                // Next(3) gives 0, 1 or 2, so he knows what to do in two of three tries.
                StrokeTrial.Draw(_game, _life.Chance, knows: _life.Chance.Next(3) > 0);
                break;
            case SceneName.SCENE_MINIGAME when GameSetting.PinRow.ModePin == 0:
                CareTrial.Treat(_game, _life.Chance, fidgets: false);
                break;
            default:
                PullPins();
                break;
        }
        _playedAt = Clock.RealTime;
        // The trials advance the game themselves, so the time is taken from the clock and not
        // counted in frames.
        Spend(Pastime.MiniGame, (float)(_playedAt - begin));
    }

    /// <summary>
    /// Pulls the pins in random order, each once at most, and stops as soon as the game is decided.
    /// He lets things come to rest and then takes his reaction time before each tap.
    /// </summary>
    private void PullPins()
    {
        var pins = new PinGame(_game, _life.Chance.Next());
        foreach (var pin in Enumerable.Range(0, pins.Pins.Count).OrderBy(_ => _life.Chance.Next()))
        {
            pins.WaitUntilStill();
            if (pins.IsDecided)
            {
                break;
            }
            pins.Wait(Reaction);
            pins.Tap(pin);
        }
        pins.WaitForEnd();
    }
}
