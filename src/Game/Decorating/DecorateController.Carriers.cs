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
            var carrier = _carriers[i];
            var isThere = RandomAdsController.Left > i * BoxesEach;
            if (isThere && !carrier.Active)
            {
                FadeIn(carrier);
            }
            carrier.Active = isThere;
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

    /// <summary>He may come back in the middle of the village, before the player's eyes.</summary>
    private static void FadeIn(SceneObject carrier)
    {
        foreach (var part in carrier.FindAll<IColoured>())
        {
            part.Opacity = 0;
            part.FadeTo(1, 0.4f);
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
