using System.Globalization;

namespace Lumaren.Game;

// Smiles and keys fill their boxes.
public sealed partial class TopbarMapController
{
    private bool isRewardSmile;

    /// <summary>Shows the smiles; enough of them open their box.</summary>
    public void UpdateSmile()
    {
        Show(groupSmile, Purse.TotalSmiles, BoxGoals.Smiles);
        progressBarSmile.Value = (float)Purse.TotalSmiles / BoxGoals.Smiles;
        if (!isRewardSmile && Purse.TotalSmiles >= BoxGoals.Smiles)
        {
            isRewardSmile = true;
            Run(OpenSmileBox());
        }
    }

    public void UpdateKey()
    {
        Show(groupKey, Map.TotalKeys, BoxGoals.Keys);
        progressBarKey.Value = (float)Map.TotalKeys / BoxGoals.Keys;
    }

    /// <summary>One step of what the map shows by itself: opens the box if there are keys enough, and goes on after it.</summary>
    public void CheckShowRewardKey(Action? nextStep)
    {
        if (Map.TotalKeys >= BoxGoals.Keys)
        {
            Run(OpenKeyBox(nextStep));
        }
        else
        {
            nextStep?.Invoke();
        }
    }

    private static void Show(Counter counter, int number, int goal)
    {
        var text = string.Create(CultureInfo.InvariantCulture, $"{number}/{goal}");
        if (text != counter.Label.Text)
        {
            counter.Label.Text = text;
            counter.Icon.Pulse();
        }
    }

    private static string SmileShare() =>
        Math.Round(100.0 * Purse.TotalSmiles / BoxGoals.Smiles).ToString(CultureInfo.InvariantCulture);

    private static string? NextSmiles() => DecorateController.SecondsUntilSmiles is > 0 and var wait
        ? I18nExtension.GetTextI18n("Joy_Next", I18nExtension.Text(GameUtils.GetTimeStringUIMap(wait)))
        : null;

    private IEnumerator<Wait> OpenSmileBox()
    {
        _gift.Pulse();
        yield return Wait.Seconds(0.5f);
        // The player may have gone into a level meanwhile, or is being taught something; the box waits until he is back.
        yield return Wait.Until(static () => GameSetting.STATE_GAME == StateGame.MAP && MapController.IsFree() && !TutorialManage.HoldsMap);
        isRewardSmile = false;
        // The progress of another device may have come meanwhile, with fewer smiles.
        if (Purse.TotalSmiles >= BoxGoals.Smiles)
        {
            Open(SmileReward.Draw(), isSmile: true, null);
        }
    }

    private IEnumerator<Wait> OpenKeyBox(Action? nextStep)
    {
        var overlay = UIController.Instance.imgOverlay;
        overlay.Active = true;
        _chest.Pulse();
        yield return Wait.Seconds(0.667f);
        overlay.Active = false;
        if (RewardBox.Instance.Exists())
        {
            nextStep?.Invoke();
        }
        else
        {
            Open(KeyReward.Draw(), isSmile: false, nextStep);
        }
    }

    private static void Open(List<GameRewardItem> rewards, bool isSmile, Action? callBack) => UIController.Instance.InitRewardBoxDecor(
        rewards.ConvertAll(static reward => reward.type), rewards.ConvertAll(static reward => reward.quantity), isSmile, callBack: callBack);
}
