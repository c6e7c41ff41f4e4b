namespace Lumaren.Game;

// Boosts that work for the whole level, or for some time on the player's clock.
public sealed partial class UIGameplay
{
    private const float FlyingIcon = 114;
    private const float FlightTime = 0.35f;

    /// <summary>The boosts that were chosen before the level, in the order of <see cref="LevelBoost.All"/>.</summary>
    public Box[] IconBoost = [];

    /// <summary>The paper under them.</summary>
    public Box imgBlur = null!;

    private int _second = -1;

    /// <summary>Shows which boosts work in this level.</summary>
    public void AnimUseBoost()
    {
        var wait = 0f;
        for (var i = 0; i < IconBoost.Length; i++)
        {
            var (place, boost) = (IconBoost[i], LevelBoost.All[i]);
            if (place.Active == boost.IsOn)
            {
                continue;
            }
            place.Active = boost.IsOn;
            if (place.Active)
            {
                place.LocalScale = Vector2.Zero;
                // One after the other, when the row has made room.
                wait += 0.1f;
                CallLater(nameof(FlyToPlace), wait, () => FlyToPlace(boost, place));
            }
        }
        imgBlur.Active = Array.Exists(IconBoost, static icon => icon.Active);
    }

    private static void FlyToPlace(LevelBoost boost, Box place) => EffectController.Instance.MoveObjectGameWin(
        () => new Icon(boost.Icon, FlyingIcon), World.Current.Camera.Position, place.Position, number: 1, FlightTime, delay: 0, () => Pop(place, from: 1.4f));

    /// <summary>Looks once a second which boosts still have time.</summary>
    private void ShowTimedBoosts()
    {
        if (_second != (int)Clock.RealTime)
        {
            _second = (int)Clock.RealTime;
            // What is chosen on a card does not work before that has gone.
            if (GameSetting.IsRunning)
            {
                AnimUseBoost();
            }
            _cleanMachine.FollowTime();
        }
    }
}
