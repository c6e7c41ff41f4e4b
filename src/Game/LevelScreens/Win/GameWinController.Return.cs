namespace Lumaren.Game;

// Back to the map: rewards fly to their counters, keys to their box.
public sealed partial class GameWinController
{
    private bool _isLeaving;

    /// <summary>Once; a second tap changes nothing.</summary>
    public void OnClickBtnContinue()
    {
        if (_isLeaving)
        {
            return;
        }
        _isLeaving = true;
        Ads.Forget();
        buttons.FadeAway();
        items.ScaleTo(1.1f * items.LocalScale, 0.15f);
        GameSetting.Num_Levels = GameData.OnGetLevel();
        AppAnalytics.TrackLevelEnd(_level, 1, TotalCoinEarn);
        if (GameSetting.IsHospitalLevel)
        {
            Analytics.TrackBalance(_level, IsNormalLevel ? "" : "GameWin");
        }
        Run(IeDeLayShowMap());
    }

    /// <summary>Opens the map and takes this screen away.</summary>
    public void CloseGamewin()
    {
        AudioManager.Instance.UnPauseAllMusic(true);
        GameSetting.isGameWin = IsNormalLevel;
        GameSetting.rewardGem = 0;
        ShowAdsInter();
        UIController.Instance.OpenMap(showTips: true);
        CallLater(nameof(OnHide), LoadingController.UntilHidden, () => OnHide(false));
    }

    private IEnumerator<Wait> IeDeLayShowMap()
    {
        var topbar = TopbarManager.Instance;
        ShowCounters(new(blockClick: true) { showCoin = AddCoin > 0, showGem = AddGem > 0, showCard = IsNormalLevel, awaitsRewards = true });
        UIGameplay.Instance?.Object.Destroy();
        // Papers that are left stay where they are.
        items.Get<Row>()!.Enabled = false;
        yield return Wait.Seconds(0.25f);
        if (GameSetting.ModeGameplay == PlayKind.Rush && !_isLate)
        {
            yield return Wait.Until(Run(FeedRush()));
        }
        if (AddGem > 0)
        {
            Fly(gem, REWARD_TYPE.GEM, topbar.UpdateGemGameWin);
            yield return Wait.Seconds(0.75f);
        }
        if (AddCoin > 0)
        {
            Fly(coin, REWARD_TYPE.COIN, topbar.UpdateCoinGameWin);
            yield return Wait.Seconds(GameSetting.ModeGameplay switch
            {
                PlayKind.Level => 1.5f,
                // Nothing follows here, and the purse has yet to count.
                PlayKind.Survival => 0.5f,
                _ => 0,
            });
        }
        if (IsNormalLevel)
        {
            FlyCard();
        }
        else if (GameSetting.ModeGameplay != PlayKind.Rush)
        {
            yield return Wait.Seconds(1);
        }
        if (btnPiggy.Active)
        {
            yield return Wait.Seconds(IsNormalLevel ? 0.4f : 0.8f);
            yield return Wait.Until(Run(FeedPiggyBank()));
        }
        if (GameSetting.collectedKey > 0)
        {
            // The card lands first.
            yield return Wait.Seconds(0.4f);
            yield return Wait.Until(Run(CollectKeys()));
            if (Map.TotalKeys >= BoxGoals.Keys)
            {
                OpenKeyBox();
                yield break;
            }
            yield return Wait.Seconds(0.5f);
        }
        else
        {
            yield return Wait.Seconds(1);
        }
        CloseGamewin();
    }

    /// <summary>The coins of a run are points: they go to the rush, not to the purse.</summary>
    private IEnumerator<Wait> FeedRush()
    {
        SpringUp(btnEventEmercy);
        yield return Wait.Seconds(0.75f);
        EffectController.Instance.FlyGemPiggy(REWARD_TYPE.COIN, coin.TakeDown(), btnEventEmercy.Position, () => btnEventEmercy.ShrinkAway());
        yield return Wait.Seconds(1.25f);
    }

    private IEnumerator<Wait> FeedPiggyBank()
    {
        EffectController.Instance.FlyGemPiggy(REWARD_TYPE.GEM, Object.Position, btnPiggy.Position, () =>
        {
            AudioManager.PlaySoundGemRiseUp();
            btnPiggy.PlayCountGemAnimation();
        });
        yield return Wait.Seconds(2.5f);
        btnPiggy.ShrinkAway();
    }

    private static void Fly(Tile tile, REWARD_TYPE type, Action landed) =>
        EffectController.Instance.IncreaseCurrency(tile.TakeDown(), type, landed);

    /// <summary>The star itself leaves its paper and flies straight to its counter, in front of everything.</summary>
    private void FlyCard()
    {
        card.Icon.MoveTo(AnimationController.Instance.Object);
        EffectController.Instance.FlyObject(card.Icon, EffectController.GetEndPosition(REWARD_TYPE.DECO), 0.3f, 0, () =>
        {
            AudioManager.Sound_Fly_Star();
            TopbarManager.Instance.UpdateCardGameWin();
        });
        card.TakeDown();
    }

    /// <summary>The keys of this level fly one by one to those that wait for the next box.</summary>
    private IEnumerator<Wait> CollectKeys()
    {
        var (won, goal) = (GameSetting.collectedKey, BoxGoals.Keys);
        var before = Map.TotalKeys - won;
        txtkeyCollected.Text = $"{before}/{goal}";
        celebration.FadeAway();
        SpringUp(BoxRewardKey);
        yield return Wait.Seconds(0.4f);
        for (var i = 0; i < Math.Min(won, keys.Length); i++)
        {
            var (key, count) = (keys[i], before + i + 1);
            key.Active = true;
            key.MoveTo(BoxRewardKey);
            key.MoveToWorld(posBoxKey.Position, 0.2f).Then(() =>
            {
                AudioManager.PlaySoundKey1Box();
                txtkeyCollected.Text = $"{count}/{goal}";
                posBoxKey.ShakeAngle(8, 0.3f);
                sparksOfBox.Active = true;
                sparksOfBox.Get<Particles>()!.Play();
                key.Active = false;
            });
            yield return Wait.Seconds(0.4f);
        }
    }

    private void OpenKeyBox()
    {
        root!.FadeAway();
        var rewards = KeyReward.Draw();
        UIController.Instance.InitRewardBoxDecor(
            [.. rewards.Select(static reward => reward.type)], [.. rewards.Select(static reward => reward.quantity)], callBack: CloseGamewin);
        // It is night already, and one night is dark enough.
        RewardBox.Instance!.Object.Find("Veil")!.Active = false;
    }

    /// <summary>Whoever has just watched an ad, or reached a new hospital, is left in peace.</summary>
    private void ShowAdsInter()
    {
        if (!watchedAds && !GameSetting.IsFirstLevelHos(GameData.OnGetLevel()))
        {
            Ads.Interrupt(GameSetting.ModeGameplay == PlayKind.Endless ? "GamewinEndless" : "Gamewin", ConfigAdsInter.CheckShowAdsInterGamewin);
        }
    }
}
