using System.Globalization;

namespace Lumaren.Game;

// From which level on the station works, and what its upgrades make of it.
public partial class Devices
{
    /// <summary>So many levels before it opens, the station comes, under a dust sheet.</summary>
    private const int LevelsUnderSheet = 4;

    /// <summary>The order that it serves, by which the table of unlocks knows it; 1000 and its number if it serves none.</summary>
    public int ID_Order;

    /// <summary>Its rows among the upgrades of stations and of revenues; -1 without one.</summary>
    public int _ID_TableDevices = -1;
    public int _ID_TableRevenue = -1;

    /// <summary>The player level from which the station works.</summary>
    public int LevelUnlock = 1;

    /// <summary>The station's level that the player has seen last.</summary>
    public int _LevelDevices_Old;

    public int _LevelDevices;

    /// <summary>It is shown as open.</summary>
    public bool isUnlock;

    /// <summary>What a service here pays.</summary>
    public int _Revenue;

    /// <summary>Its level comes from the upgrade of its revenue, not from that of the station.</summary>
    protected virtual bool IsRaisedByRevenue => false;

    /// <summary>It opens with this level: the dust sheet goes before the player's eyes.</summary>
    protected virtual bool IsNew => _LevelDevices_Old == 0 && GameData.OnGetLevel() <= LevelUnlock;

    protected bool IsLocked => GameData.OnGetLevel() < LevelUnlock;

    /// <summary>Nothing of it is here yet.</summary>
    protected bool IsFar => GameData.OnGetLevel() < LevelUnlock - LevelsUnderSheet;

    /// <summary>Seconds of work while the super machines run.</summary>
    protected virtual float SuperWorkTime => 0;

    private static TableDevices Shown => DataManager.GetDataModel().tableDevices;

    private int UpgradeRow => IsRaisedByRevenue ? _ID_TableRevenue : _ID_TableDevices;

    /// <summary>Puts the station into its idle state, at its present level.</summary>
    public virtual void LoadInfo()
    {
        if (UpgradeRow < 0)
        {
            return;
        }
        LoadLevel();
        AudioManager.Instance.StopMusic(audioWorking);
        _time = 0;
        _isReady = false;
        _isFinish = false;
        _heartTime.Hide();
        IsTappable = !IsLocked;
        if (IsLocked || IsNew)
        {
            Look.ShowLevel(0, IsFar);
        }
        else
        {
            isUnlock = true;
            Look.ShowLevel(_LevelDevices);
        }
        LoadRevenue();
        UsingBoostSuperMachine();
    }

    /// <summary>At the start of a level: shows what has been bought since the last one.</summary>
    public virtual void LoadLevelUp()
    {
        LoadInfo();
        if (IsLocked || _LevelDevices_Old == _LevelDevices)
        {
            return;
        }
        if (IsNew || _LevelDevices_Old > 0)
        {
            Run(ShowNewLevel(wasShown: !IsNew));
        }
        else
        {
            // It opened in an earlier level, and has stood there uncovered since.
            KeepShown(_LevelDevices);
        }
    }

    /// <summary>Sets the work time anew: the super machines have been switched on or off.</summary>
    public virtual void UsingBoostSuperMachine() =>
        _wordTime = GameSetting.isUsingSuperMachine ? SuperWorkTime : ReadWorkTime();

    protected override void OnEnable()
    {
        foreach (var item in GameSetting._LoadInfoItem.Values)
        {
            if (item.ID_Order_Item == ID_Order)
            {
                LevelUnlock = item.Lv_unlock_Item;
                break;
            }
        }
        // First, because a station may switch itself off while it loads.
        EventManager.onUsingBoostSuperMachine += UsingBoostSuperMachine;
        LoadInfo();
    }

    protected override void OnDisable() => EventManager.onUsingBoostSuperMachine -= UsingBoostSuperMachine;

    /// <summary>Reads the level that has been bought and the one that the player has seen.</summary>
    protected void LoadLevel()
    {
        var (key, rows) = IsRaisedByRevenue
            ? ("RankRevenueItem", GameConfigManager.Instance.upgradeData.Revenue)
            : ("RankDeviceItem", GameConfigManager.Instance.upgradeData.Device);
        var rank = GameData.GetRankUpgrade(
            string.Create(CultureInfo.InvariantCulture, $"{key}{GameSetting.IDHospital}{UpgradeRow + 1}"), 1);
        _LevelDevices = Math.Min(Math.Max((int)rank, 1), rows[UpgradeRow].MaxRank);
        _LevelDevices_Old = LastShown();
    }

    /// <summary>The level that the player has seen last, of this station or of something that all stations share.</summary>
    protected int LastShown(string? shared = null) => Shown.GetInt(ShownKey(shared), 0);

    protected void KeepShown(int level, string? shared = null) => Shown.SetInt(ShownKey(shared), level);

    protected void LoadRevenue() =>
        _Revenue = _ID_TableRevenue < 0 ? GameConfigManager.Instance.tableGameConfig.RevenueDefault
            : (int)GameData.GetRevenue(GameSetting.RevenueID[_ID_TableRevenue], GameSetting.RevenueCoin[_ID_TableRevenue]);

    /// <summary>Seconds that the work takes at the station's level.</summary>
    protected float ReadWorkTime() => _ID_TableDevices < 0 ? _wordTime
        : GameData.GetSpeed(GameSetting.DeviceID[_ID_TableDevices], (int)GameSetting.DeviceSpeed[_ID_TableDevices]);

    /// <summary>A new station appears, one that has been upgraded shows off.</summary>
    private IEnumerator<Wait> ShowNewLevel(bool wasShown)
    {
        if (wasShown)
        {
            Look.Bounce();
            yield return Wait.Seconds(1);
        }
        else
        {
            yield return Wait.Seconds(0.25f);
            Look.Appear(_LevelDevices);
            AudioManager.Sound_UnlockDevices();
            yield return Wait.Seconds(0.5f);
        }
        AudioManager.Sound_Unlock_Arrow_up();
        Look.Sparkle();
        isUnlock = true;
        KeepShown(_LevelDevices);
    }

    private string ShownKey(string? shared) =>
        $"LV_Unlock{GameSetting.IDHospital}" + (shared ?? Id_Devices.ToString(CultureInfo.InvariantCulture));
}
