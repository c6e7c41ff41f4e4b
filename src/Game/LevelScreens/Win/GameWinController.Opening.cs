/*
 * Plays the win screen from its first star to its buttons, as coroutines that OnEnable sets off
 * through DelayAnim. DelayAnim keeps the main clock and starts the others with Run, so stars,
 * nurse and confetti go on beside it without holding it up. ShowItem then lets a tile pop up for
 * each kind of reward, and the callback of the pop fills or counts its label. AddCoin, AddGem and
 * GameSetting must be filled before, for they decide which stars, tiles and keys come.
 */
namespace Lumaren.Game;

// Stars, cheers, and what was won, one after the other.
public sealed partial class GameWinController
{
    /// <summary>The last star has landed.</summary>
    private const float UntilCheer = 2.6f;
    /// <summary>
    /// Counted from the start like UntilCheer, so DelayAnim waits only the difference, 0.9 seconds,
    /// and this has to stay the larger.
    /// </summary>
    private const float UntilTitle = 3.5f;

    /// <summary>The stars have left the place of the title.</summary>
    private const float UntilRoom = 0.12f;

    private IEnumerator<Wait> DelayAnim()
    {
        AudioManager.Sound_GameWin_part1();
        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].LocalScale = Vector2.Zero;
            Run(ShowStar(i));
        }
        yield return Wait.RealSeconds(UntilCheer);
        Cheer();
        yield return Wait.RealSeconds(UntilTitle - UntilCheer);

        AudioManager.Sound_GameWin_part2();
        starRow.MoveTo(s_starRowPlace, 0.4f).With(Ease.OutBack).OnRealTime();
        // The rays are no child of the row, so they get the middle star's place by a sum: (190,
        // 318) + (0, 14) = (190, 332). The offset holds unscaled because the row goes to scale 1
        // meanwhile.
        rays.MoveTo(s_starRowPlace + stars[1].At, 0.4f).With(Ease.OutBack).OnRealTime();
        starRow.ScaleTo(1, 0.4f).With(Ease.OutBack).OnRealTime();
        SpringUp(banner, UntilRoom);
        Run(DelayAnimMC());
        Run(DelayEffectPhaoHoa());
        yield return Wait.RealSeconds(1);

        items.Active = true;
        ShowItem();
        race.Show();
        yield return Wait.Seconds(1);
        buttons.Active = true;
        ShowOffer();
        Teach();
        ShowPiggyBank();
    }

    /// <summary>A full one has no room for the gems of this level.</summary>
    private void ShowPiggyBank()
    {
        // The button then stays off, and by that IeDeLayShowMap knows that no gems are to fly to
        // it.
        if (!IsFed || PiggyBankManager.IsFull())
        {
            return;
        }
        btnPiggy.SetTextGem();
        SpringUp(btnPiggy);
    }

    /// <summary>The first two wins explain what they bring.</summary>
    private static void Teach()
    {
        var (lesson, situation) = GameData.OnGetLevel() switch { 2 => ("TutorialGamewin", 10), 3 => ("TutorialGamewin2", 24), _ => ("", 0) };
        if (situation > 0 && !TutorialManage.HasTutorial(lesson))
        {
            TutorialManage.Instance?.InitStepTutorial(isMap: true, situation, null);
        }
    }

    /// <summary>Each goal or mark that was reached gives a star; in a hospital's levels the second and third come with a key. Endless levels have only one goal.</summary>
    private IEnumerator<Wait> ShowStar(int place)
    {
        // The stars start at 0.5, 1.2 and 1.9 seconds; the last has grown by 2.35, ahead of
        // UntilCheer.
        yield return Wait.RealSeconds(0.5f + 0.7f * place);
        // Places count from 0: in a Level one key wins places 0 and 1, so two stars, while one
        // mark in Survival wins only place 0.
        var isWon = GameSetting.ModeGameplay switch
        {
            PlayKind.Level => place <= GameSetting.collectedKey,
            PlayKind.Survival => place < GameSetting.isAddCoinGemMinigame,
            PlayKind.Rush => place < GameSetting.ControlPlus,
            _ => true,
        };
        stars[place].Image.Picture = Pictures.Get(isWon ? "results/star" : "results/star-off");
        stars[place].ScaleTo(1, isWon ? 0.45f : 0.25f).With(Ease.OutBack).OnRealTime();
        if (isWon)
        {
            AudioManager.PlaySoundSoundStarCongratulation();
            sparks[place].Active = true;
        }
    }

    /// <summary>The row hops for joy, and all that shines in it sparkles once more.</summary>
    private void Cheer()
    {
        // The first star is the surest one.
        if (!sparks[0].Active)
        {
            // The first sparks are on only if ShowStar found that star won, so a Survival or Rush
            // run without a mark gets no hop.
            return;
        }
        starRow.JumpTo(starRow.LocalPosition, 60, 0.45f).OnRealTime();
        foreach (var spark in sparks)
        {
            spark.Get<Particles>()!.Play();
        }
    }

    private IEnumerator<Wait> DelayAnimMC()
    {
        yield return Wait.RealSeconds(0.5f);
        SpringUp(MC);
        AudioManager.Sound_Congrat1();
    }

    private IEnumerator<Wait> DelayEffectPhaoHoa()
    {
        yield return Wait.Seconds(0.2f);
        AudioManager.Sound_Victory();
        confetti.Active = true;
        yield return Wait.Seconds(0.5f);
        AudioManager.Sound_GameWin_part3();
        yield return Wait.Seconds(0.5f);
        AudioManager.PlaySoundRiseUp();
        yield return Wait.RealSeconds(0.8f);
        AudioManager.PlaySoundPopupMenuCongrats();
        yield return Wait.RealSeconds(1);
        AudioManager.PlaySoundAppearButtonContinue();
    }

    private void ShowItem()
    {
        if (IsNormalLevel)
        {
            Run(PopIn(card, () => card.Label.Text = "1"));
        }
        // LoadGameWin leaves AddCoin alone in a Rush, so the run's own count is shown instead,
        // even when it is 0.
        if (AddCoin > 0 || GameSetting.ModeGameplay == PlayKind.Rush)
        {
            Run(PopIn(coin, () => CountNumcoin(0, GameSetting.ModeGameplay == PlayKind.Rush ? GameSetting._CoinCusFinish : AddCoin, () => Run(DelayShowCoinAds()))));
        }
        if (AddGem > 0)
        {
            Run(PopIn(gem, () => Count(gem, 0, AddGem)));
        }
        if (GameSetting.collectedKey > 0)
        {
            Run(ShowKey());
        }
    }

    private static IEnumerator<Wait> PopIn(Tile tile, Action then)
    {
        yield return Wait.EndOfFrame;
        // The box around the tile also holds its sparks, so this brings out both. The label stays
        // blank until the callback fills it, 0.6 seconds later.
        tile.Parent!.Active = true;
        tile.Label.Text = "";
        tile.LocalScale = new(0.3f);
        AudioManager.PlaySoundCoinAppear();
        new Sequence(tile).Append(tile.ScaleTo(1.1f, 0.4f)).Append(tile.ScaleTo(1, 0.2f)).Call(then);
    }

    /// <summary>The coins of the ad come on top.</summary>
    private IEnumerator<Wait> DelayShowCoinAds()
    {
        if (coinAdsUpgrade > 0)
        {
            yield return Wait.Seconds(0.5f);
            txtCoinAdsUpgrade.Text = $"+{coinAdsUpgrade}";
            yield return Wait.Seconds(0.25f);
            // With 240 coins and 30 from the ad, the label goes on from 240 to 270.
            CountNumcoin(AddCoin, AddCoin + coinAdsUpgrade, null);
        }
    }

    private IEnumerator<Wait> ShowKey()
    {
        yield return Wait.Seconds(1.75f);
        // There are two key icons, so a higher count still shows only two.
        for (var i = 0; i < Math.Min(GameSetting.collectedKey, keys.Length); i++)
        {
            SpringUp(keys[i]);
            AudioManager.PlaySoundKeyApperNearStar();
            yield return Wait.Seconds(0.5f);
        }
    }

    private void CountNumcoin(int start, int target, Action? done) => Count(coin, start, target, done);

    private static void Count(Tile tile, int start, int target, Action? done = null)
    {
        AudioManager.PlaySoundSoundCounting();
        UIUtils.OnPlayCountAnimation(tile.Label, start, target, 1, callBack: done);
    }
}
