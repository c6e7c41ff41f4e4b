namespace Lumaren.Game;

/// <summary>Reveals the next hospital with the gifts for the one that was finished, and leads there.</summary>
public sealed class UnlockNewHos : RewardBox
{
    private const float UntilSeen = 1.5f;

    private int _hospital;

    /// <summary>The postcard of the new hospital.</summary>
    public Box objIcon = null!;
    public Image iconHos = null!;
    public Label txtContent = null!;

    [Template("Prefabs/UnlockNewHos")]
    internal static SceneObject Template()
    {
        var reveal = new UnlockNewHos();
        var screen = Template(reveal);
        screen.Add(new Box("Hospital", (314, 240), at: (0, 174))
        {
            new Box("Rays", (900, 900)) { new Image("gift/rays") { Colour = Palette.Butter.WithOpacity(0.5f) }, new Wheel() },
            new Box("Postcard") { new Image("hospitals/hospital-2") }.Times(0.92f).Into(out reveal.iconHos),
            new Caption("", Lettering.Shout, (1100, 70), at: (0, -142)).Into(out reveal.txtContent),
        }.Into(out reveal.objIcon));
        reveal.objIcon.Active = false;
        // The rays shine behind it.
        screen.Add(reveal.header);
        reveal.header.At = new(0, 352);
        reveal.parent.At = new(0, -78);
        reveal.parent.LocalScale = Vector2.One;
        reveal.animBox.At = new(0, -262);
        reveal.animBox.LocalScale = new(0.8f);
        return screen;
    }

    [Sample("Prefabs/UnlockNewHos", Seconds = 5)]
    internal static void Sample(UnlockNewHos reveal)
    {
        TopbarManager.Instance.ShowTopbarMap();
        reveal.SetData(2, GameConfigManager.Instance.tableHospitals[1][0].Rewards);
    }

    /// <summary>Gives the rewards and reveals the hospital.</summary>
    public void SetData(int idNewHos, IReadOnlyList<GameRewardItem> rewards)
    {
        _hospital = idNewHos;
        Fill("UnlockNewGym", "ui/emblem", rewards, GoThere);
        DataManager.Instance.GetDataHospital(idNewHos).HospitalGift = 1;
        // Whoever leaves the game now finds himself there the next time, with the offers for newcomers.
        GameSetting.IDHospital = idNewHos;
        StarterPackManager.ResetData();
        NewBeginningManager.ResetData();
        if (!MapScene.IsThere(idNewHos))
        {
            // Only its offers are ready: it has to be fetched first.
            GameSetting.IDHospital = idNewHos - 1;
        }
        iconHos.Picture = Pictures.Get($"hospitals/hospital-{idNewHos}");
        var name = GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap][idNewHos - 1].Name;
        txtContent.SetTextI18n(
            "Decorate/unlocked_hos", I18nExtension.Text(I18nExtension.GetTextI18n("MapNavigation/" + name)));
        Run(Reveal());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        AudioManager.Instance.StopAllMusic();
        AudioManager.Sound_Congrat2();
    }

    protected override void UpdateCounters() { }

    private IEnumerator<Wait> Reveal()
    {
        objIcon.Active = true;
        objIcon.LocalScale = Vector2.Zero;
        objIcon.ScaleTo(1, 0.5f).With(Ease.OutBack);
        yield return Wait.Seconds(UntilSeen);
        AudioManager.Sound_BlingSound();
        yield return Wait.Until(Run(Open(untilRewards: 0.6f, untilContinue: 0.4f)));
    }

    /// <summary>Opens the new hospital. One that is not in the game yet is only shown in the chooser, and the player stays.</summary>
    private void GoThere()
    {
        if (MapScene.IsThere(_hospital))
        {
            GameSetting.GetCurrentSceneMap();
            UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap, static () => MapButtonController.Instance?.PlayEffectNewMap(), showTips: false);
            return;
        }
        AudioManager.Instance.PlayMusicMap();
        UIController.Instance.InitUIMapNavigation(idNewHos: _hospital);
    }
}
