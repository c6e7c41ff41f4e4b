namespace Lumaren.Game;

// How far the player is.
public sealed partial class UIGameplay
{
    /// <summary>Where the bar stands when the first and the second goal are reached.</summary>
    private const float FirstMark = 0.65f;
    private const float SecondMark = 0.9f;

    private const float LeastShare = 0.1f;

    public GoalBar progressBar = null!;

    private int _shownCount;
    private int _lit;
    private float _percent;
    private Tween? _counting;
    private Tween? _filling;

    /// <summary>An endless level has only the last star, the rush none.</summary>
    private static int FirstStar => GameSetting.ModeGameplay switch { PlayKind.Endless => 2, PlayKind.Rush => 3, _ => 0 };

    /// <summary>The number that the goals count has changed.</summary>
    /// <param name="value">Coins, patients or smiles, as the level counts.</param>
    /// <param name="updateUI">Whether the strip moves with it.</param>
    public void SetTextComplete(int value, bool updateUI)
    {
        // Whoever has to hold out is not measured by what comes in.
        if (updateUI && GameSetting.Mode != LevelMode.Survive)
        {
            if (value > _shownCount)
            {
                Pop(progressBar.Icon, from: 1.2f);
            }
            Advance(value);
        }
    }

    /// <summary>Coins, patients, smiles or seconds: there are so many now.</summary>
    private void Advance(int value)
    {
        SetFinishGoal(value);
        _percent = value > 0 ? ShareOf(value) : _percent;
        _filling?.Stop();
        _filling = this.Count(progressBar.Share, _percent, 1, share => progressBar.Share = share).OnRealTime();
        _counting?.Stop();
        _counting = this.Count(_shownCount, value, 0.5f, Show).OnRealTime();
    }

    /// <summary>Lights the stars that have been reached, and lets those ring that bring a key.</summary>
    public void SetFinishGoal(int value)
    {
        for (var reached = LevelPay.Reach(value); _lit < reached; _lit++)
        {
            progressBar.Light(Math.Min(FirstStar + _lit, 2));
            if (GameSetting.ModeGameplay != PlayKind.Level || _lit > 0)
            {
                AudioManager.PlaySoundKey();
            }
        }
    }

    /// <summary>How full the bar is: the first goal takes most of it, as it decides about the level.</summary>
    internal static float ShareOf(int value)
    {
        var (first, second, third) = ((float)GameSetting.Goal1, (float)GameSetting.Goal2, (float)GameSetting.Goal3);
        var share = GameSetting.ModeGameplay switch
        {
            PlayKind.Rush => value / (float)GameSetting.Event_Goal[GameSetting.ControlPlus],
            PlayKind.Endless => value / first,
            _ when value >= third => 1,
            _ when value >= second => SecondMark + (1 - SecondMark) * (value - second) / third,
            _ when value >= first => FirstMark + (SecondMark - FirstMark) * (value - first) / second,
            _ => FirstMark * value / first,
        };
        return Math.Clamp(share, LeastShare, 1);
    }

    /// <summary>The number, and what it takes to the next star.</summary>
    private void Show(float count)
    {
        _shownCount = (int)MathF.Round(count);
        progressBar.Count(GoalWords.Count(_shownCount), GoalWords.Count(GameSetting.ModeGameplay == PlayKind.Rush
            ? GameSetting.Event_Goal[GameSetting.ControlPlus]
            : LevelPay.Goals[Math.Min(_lit, LevelPay.Goals.Count - 1)]));
    }
}
