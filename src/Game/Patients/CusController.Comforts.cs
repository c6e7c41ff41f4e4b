namespace Lumaren.Game;

// Chairs and other comforts, which let people wait longer.
public sealed partial class CusController
{
    private const int PlacesToStand = 4;
    private const int Chairs = 2;

    /// <summary>What can be bought for those who wait, in the order of the upgrades; each may have several pieces.</summary>
    public required SceneObject[] _Patience;

    /// <summary>The chairs, each at its place.</summary>
    public required SceneObject[] _Chair;

    /// <summary>Puts chairs and comforts where they have been bought, and computes everybody's patience.</summary>
    public void LoadPatience()
    {
        LoadChairPoint();
        // In the hospital with emergencies, the last comforts are for those.
        var forAll = GameSetting.IDHospital == 2 ? 3 : 4;
        TimeWait_Cus = TimeWait_CusSos = GameSetting.TimeWait;
        for (var i = 1; i < GameSetting.PatienceID.Count; i++)
        {
            var seconds = GameData.GetPatience(GameSetting.PatienceID[i], 0);
            if (i <= forAll)
            {
                TimeWait_Cus += seconds;
            }
            else
            {
                TimeWait_CusSos += seconds;
            }
            if (i <= _Patience.Length)
            {
                SetPatience(i, isBought: seconds != 0);
            }
        }
    }

    private void LoadChairPoint()
    {
        var chairs = (int)GameData.GetPatience(GameSetting.PatienceID[0], 0);
        Point_Cus = PlacesToStand + chairs;
        for (var i = 0; i < Chairs; i++)
        {
            // The first chair is the one behind, so that the line stays together.
            _NextPoint[i].Object.Active = _Chair[i].Active = i >= Chairs - chairs;
        }
        var key = $"LV_Unlock{GameSetting.IDHospital}_Chair{chairs - 1}";
        if (chairs > 0 && Preferences.GetInt(key) == 0)
        {
            Preferences.SetInt(key, 1);
            Appear(_Chair[Chairs - chairs]);
        }
    }

    private void SetPatience(int row, bool isBought)
    {
        var comfort = _Patience[row - 1];
        comfort.Active = isBought && GameData.OnGetLevel() >= GameSetting.PatienceUnlockLevel[row];
        var key = $"LV_Unlock{GameSetting.IDHospital}Patience{row + 1}";
        if (comfort.Active && GameData.GetRankUpgrade(key, 0) == 0)
        {
            GameData.SetRankUpgrade(key, 1);
            foreach (var piece in comfort.Children)
            {
                Appear(piece);
            }
        }
    }

    /// <summary>Something new pops up.</summary>
    private static void Appear(SceneObject thing)
    {
        EffectController.Instance.InsEffect(EffectInit.Upgraded(), thing.Position, 1);
        thing.LocalScale = Vector2.Zero;
        thing.ScaleTo(1, 0.4f).With(Ease.OutBack);
    }
}
