namespace Lumaren.Game;

// The rush is over: a box for each board, one after the other.
public sealed partial class EventEmergencyRushController
{
    private const float UntilBest = 0.3f;
    private const float UntilTotal = 1;
    private const float UntilOpen = 0.8f;
    private const float OpenFor = 2;
    private const float FadeTime = 0.25f;

    private bool _isOpeningPrizes;

    /// <summary>What is being opened is seen to its end.</summary>
    public override void OnClickBtnClose()
    {
        if (!_isOpeningPrizes)
        {
            base.OnClickBtnClose();
        }
    }

    private IEnumerator<Wait> OpenPrizes()
    {
        _isOpeningPrizes = true;
        foreach (var isBest in (bool[])[true, false])
        {
            ShowLeaderBoard(isBest);
            yield return Wait.Seconds(isBest ? UntilBest : UntilTotal);
            if (EventEmergencyRushManager.ClaimPrize(isBest) is { Count: > 0 } prize)
            {
                yield return Wait.Until(Run(Open(prize)));
            }
        }
        _isOpeningPrizes = false;
        ShowHome();
        EventManager.RaiseOnCheckShowNotiEvent();
    }

    /// <summary>The box drops in, opens, and what it held rises out of a light.</summary>
    internal IEnumerator<Wait> Open(List<GameRewardItem> prize)
    {
        blu.Active = true;
        blu.Get<Group>()!.Opacity = 0;
        blu.FadeTo(1, FadeTime);
        AudioManager.PlaySoundAppearBox();
        aniGiftBox.ShowBox();
        yield return Wait.Seconds(UntilOpen);
        AudioManager.Sound_BoxReward();
        aniGiftBox.OpenBox();
        yield return Wait.Seconds(OpenFor);
        blu.FadeTo(0, FadeTime).Then(() => blu.Active = false);
        var isSeen = false;
        UIController.Instance.ShowRewards(prize, () => isSeen = true);
        yield return Wait.Until(() => isSeen);
    }
}
