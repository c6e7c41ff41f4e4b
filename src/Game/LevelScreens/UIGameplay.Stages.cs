namespace Lumaren.Game;

// Runs without an end grow harder stage by stage, as the clock or the coins pass their marks.
public sealed partial class UIGameplay
{
    private const int LastEventStage = 9;

    private int _stage = -1;

    /// <summary>A run for survival.</summary>
    /// <param name="value">Seconds survived.</param>
    public void LoadControllPlus(float value)
    {
        var stage = value >= GameSetting.Goal2 ? 2 : value >= GameSetting.Goal1 ? 1 : 0;
        if (Enters(stage))
        {
            AudioManager.PlaySoundKey();
            GameSetting.VariablePlus = stage;
            GameController.Instance!.ControlPlusVariable(stage);
        }
    }

    /// <summary>An event.</summary>
    /// <param name="_float">Coins earned. A large sum may skip a stage.</param>
    public void LoadControllEvent(float _float)
    {
        var stage = 0;
        while (stage < LastEventStage && _float >= GameSetting.Event_Goal[stage])
        {
            stage++;
        }
        if (Enters(stage))
        {
            GameController.Instance!.ControlPlusEventMinigameEndless(stage);
            GameSetting.ControlPlus = stage;
        }
    }

    /// <summary>Each stage begins once, the first one with the first patient.</summary>
    private bool Enters(int stage)
    {
        if (stage <= _stage || CusController.Instance.MaxCusInit == 0)
        {
            return false;
        }
        _stage = stage;
        return true;
    }
}
