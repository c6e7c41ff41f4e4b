namespace Lumaren.Game;

/// <summary>A kind of mini-game in the chooser.</summary>
/// <param name="Kind">The levels of this kind, as their table says.</param>
/// <param name="Term">What it is called.</param>
/// <param name="Icon">Its sign.</param>
/// <param name="State">0 hides it, 1 shows it, 2 shows only its tab.</param>
internal sealed record MiniGameTab(int Kind, string Term, string Icon, int State)
{
    public const int Care = 0;
    public const int Pins = 1;
    public const int Runner = 2;
    public const int Drawing = 3;

    /// <summary>Runs for survival; each hospital has one.</summary>
    public const int Survival = 4;

    /// <summary>The picture by which a kind is known.</summary>
    public static string SignOf(int kind) => kind switch
    {
        Care => "minigames/care",
        Runner => "minigames/runner",
        Drawing => "minigames/drawing",
        Survival => "ui/clock",
        _ => "minigames/pins",
    };

    /// <summary>All that are seen, from left to right.</summary>
    public static List<MiniGameTab> Shown()
    {
        var config = GameConfigManager.Instance.tableGameConfig;
        List<MiniGameTab> all =
        [
            new(Pins, "MiniGame/Pins", SignOf(Pins), config.ShowPullpin),
            new(Care, "MiniGame/Care", SignOf(Care), config.ShowASMR),
            new(Drawing, "MiniGame/Drawing", SignOf(Drawing), config.ShowDraw),
            new(Runner, "MiniGame/Runner", SignOf(Runner), config.ShowRunner),
            new(Survival, "MapNavigation/Minigame_Timeup", SignOf(Survival), config.ShowEndless),
        ];
        return all.FindAll(static tab => tab.State != 0);
    }

    /// <summary>Whether games of this kind can be played. Without the map's button there are none at all.</summary>
    public static bool IsOpen(int kind) => GameConfigManager.Instance.tableGameConfig.StateBtnMinigame == 1 && Shown().Exists(tab => tab.Kind == kind && tab.State == 1);

    /// <summary>Something can be played that was never won, or a ward can be held.</summary>
    public bool HasNews() => Kind == Survival
        ? State == 1 && GameConfigManager.Instance.tableGameMinigameEndLess.datas.Exists(ItemEndLess.IsOpen)
        : Rows().Exists(ItemPullPin.IsNew);

    /// <summary>Its levels, the first one first; none if only the tab is shown.</summary>
    public List<ItemGamePullPin> Rows() => GameConfigManager.Instance.tableGamePullPin.datas.FindAll(row => State == 1 && row.ModePin == Kind);
}
