namespace Lumaren.Game;

// Boosts that work for the whole level, or for some time on the player's clock.
public sealed partial class UIGameplay
{
    /// <summary>The boosts that were chosen before the level, in the order of <see cref="LevelBoost.All"/>.</summary>
    public Box[] IconBoost = [];

    /// <summary>The paper under them.</summary>
    public Box imgBlur = null!;

    private int _second = -1;

    /// <summary>Shows which boosts work in this level.</summary>
    public void AnimUseBoost()
    {
        for (var i = 0; i < IconBoost.Length; i++)
        {
            if (IconBoost[i].Active != LevelBoost.All[i].IsOn)
            {
                IconBoost[i].Active = LevelBoost.All[i].IsOn;
                Pop(IconBoost[i], from: 2);
            }
        }
        imgBlur.Active = Array.Exists(IconBoost, static icon => icon.Active);
    }

    /// <summary>Looks once a second which boosts still have time.</summary>
    private void ShowTimedBoosts()
    {
        if (_second != (int)Clock.RealTime)
        {
            _second = (int)Clock.RealTime;
            AnimUseBoost();
            _cleanMachine.FollowTime();
        }
    }
}
