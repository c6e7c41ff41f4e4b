namespace Lumaren.Game;

/// <summary>Tells the game which kind of scene has opened.</summary>
public sealed class StateGameControl(StateGame state) : Component
{
    protected override void OnEnable() => GameSetting.STATE_GAME = state;
}
