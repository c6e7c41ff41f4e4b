namespace Lumaren.Game.Tests.Patients;

public sealed class ArrivalTests
{
    [Fact]
    public void Patients_come_in_waves()
    {
        using var ward = new Ward(change: static () =>
        {
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeFirstCus) = (0, 6, 1);
            GameData.SetPatience(GameSetting.PatienceID[0], 2);
            (GameSetting.ListCusWays, GameSetting.ListTimeInitWay, GameSetting.TimeInit) = ([3, 1], [1], 4);
        });
        var came = new List<int>();
        for (var halfSeconds = 0; halfSeconds < 60; halfSeconds++)
        {
            ward.Run(0.5);
            while (came.Count < ward.Patients.MaxCusInit)
            {
                came.Add(halfSeconds / 2);
            }
        }
        Assert.Equal([1, 2, 3, 7, 11, 12], came);
    }
}
