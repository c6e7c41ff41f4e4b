namespace Lumaren.Game;

// Villagers who carry lucky boxes through the village, as long as there are some left today.
public sealed partial class DecorateController
{
    /// <summary>Each carrier stands for so many boxes that are left.</summary>
    private const int BoxesEach = 3;

    private IReadOnlyList<SceneObject> _carriers = [];

    /// <summary>Lets as many of them walk as there are boxes for.</summary>
    public void CheckShowAds()
    {
        if (!GameUtils.CheckUnlockFeature(DailyRewardManager.data3.LevelUnlock))
        {
            return;
        }
        for (var i = 0; i < _carriers.Count; i++)
        {
            _carriers[i].Active = RandomAdsController.Left > i * BoxesEach;
        }
    }

    /// <summary>Nobody walks through the picture.</summary>
    public void DisableAds()
    {
        foreach (var carrier in _carriers)
        {
            carrier.Active = false;
        }
    }

    private void PlaceCarriers()
    {
        _carriers = MapLayout.MakeCarriers(GameSetting.IDHospital);
        foreach (var carrier in _carriers)
        {
            carrier.Active = false;
            Object.Add(carrier);
        }
    }
}
