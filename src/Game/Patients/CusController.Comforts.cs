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

    private static int ChairsBought => Math.Min((int)GameData.GetPatience(GameSetting.PatienceID[0], 0), Chairs);

    /// <summary>Before the level begins, the ward has what the player has seen there. What is new comes before the player's eyes.</summary>
    private void ShowKnownComforts()
    {
        for (var i = 0; i < Chairs; i++)
        {
            var number = Chairs - 1 - i;
            _Chair[i].Active = number < ChairsBought && Preferences.GetInt(ChairKey(number)) != 0;
        }
        for (var row = 1; row < GameSetting.PatienceID.Count && row <= _Patience.Length; row++)
        {
            _Patience[row - 1].Active = HasComfort(row) && GameData.GetRankUpgrade(ComfortKey(row), 0) != 0;
        }
    }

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
                SetPatience(i);
            }
        }
    }

    private void LoadChairPoint()
    {
        var chairs = ChairsBought;
        Point_Cus = PlacesToStand + chairs;
        SceneObject? newest = null;
        for (var i = 0; i < Chairs; i++)
        {
            // The first chair is the one behind, so that the line stays together.
            var number = Chairs - 1 - i;
            _NextPoint[i].Object.Active = _Chair[i].Active = number < chairs;
            if (number < chairs && Preferences.GetInt(ChairKey(number)) == 0)
            {
                Preferences.SetInt(ChairKey(number), 1);
                Grow(_Chair[i]);
                newest ??= _Chair[i];
            }
        }
        if (newest is not null)
        {
            // They stand side by side: sparks at one are enough for both.
            Sparkle(newest);
        }
    }

    private static string ChairKey(int chair) => $"LV_Unlock{GameSetting.IDHospital}_Chair{chair}";

    private static string ComfortKey(int row) => $"LV_Unlock{GameSetting.IDHospital}Patience{row + 1}";

    private static bool HasComfort(int row) =>
        GameData.GetPatience(GameSetting.PatienceID[row], 0) != 0 && GameData.OnGetLevel() >= GameSetting.PatienceUnlockLevel[row];

    private void SetPatience(int row)
    {
        var comfort = _Patience[row - 1];
        comfort.Active = HasComfort(row);
        var key = ComfortKey(row);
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
        Sparkle(thing);
        Grow(thing);
    }

    private static void Sparkle(SceneObject thing) => EffectController.Instance.InsEffect(EffectInit.Upgraded(), thing.Position, 1);

    private static void Grow(SceneObject thing)
    {
        thing.LocalScale = Vector2.Zero;
        thing.ScaleTo(1, 0.4f).With(Ease.OutBack);
    }
}
