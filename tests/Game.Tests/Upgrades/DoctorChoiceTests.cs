/*
 * Checks when the window for choosing a doctor opens and what it hires. Doctors are hired in
 * advance with GameData.SetDataDoctor, which adds one to a speciality at each call. The window is
 * then opened by the map itself or through InitUIChooseDoctor, and the counts in GameData tell who
 * has come.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Upgrades;

public sealed class DoctorChoiceTests
{
    [Theory]
    [InlineData(9, "0,0,0,0,0", 3, 0)]
    [InlineData(9, "1,1,1,0,0", 0, 0)]
    [InlineData(14, "1,1,1,0,0", 1, 1)]
    public void Doctors_come_when_their_level_is_reached(int level, string hired, int speciality, int isSecond)
    {
        using var map = new MapFixture(1);
        MapFixture.Progress.Level = level;
        // Specialities count from 1, so "1,1,1,0,0" means one doctor each in 1, 2 and 3.
        foreach (var (number, place) in hired.Split(',').Select(static (number, place) => (int.Parse(number), place + 1)))
        {
            // Starts from the doctors already there and adds only those that are missing.
            for (var i = GameData.GetDataDoctor(place).numDoctor; i < number; i++)
            {
                GameData.SetDataDoctor(place, 0);
            }
        }
        ConnectDB.LoadOffers(1);
        map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        GameSetting.isCheckAutoShowPopup = false;
        map.Game.Run(3);
        // Rewards open before the choice does, so each is taken first.
        while (RewardBox.Instance.Exists())
        {
            map.Game.Run(6);
            map.Game.Tap("Continue");
            map.Game.Run(4);
        }

        // Without a window both numbers are 0, as in the second case. At level 14 with three
        // specialities staffed, a second doctor for speciality 1 is offered: (1, 1).
        Assert.Equal((speciality, isSecond), (UIChooseDoctor.Instance?.Id_Sick ?? 0, UIChooseDoctor.Instance?.LvUnlock > 0 ? 1 : 0));
    }

    [Fact]
    public void The_player_chooses_where_and_who()
    {
        using var map = new MapFixture(1);
        UIController.LoadLevel();
        GameData.SetDataDoctor(4, 0);
        var isClosed = false;
        UIController.Instance.InitUIChooseDoctor(0, 12, () => isClosed = true);
        map.Game.Run(0.6);
        // It has opened by itself, and the click was meant for the map.
        map.Game.Tap("ChooseDoctor/Choose");
        map.Game.Run(0.4);
        UIChooseDoctor.Instance!.SetNumDoctor(4);
        // A double click hires nobody yet.
        var button = map.Game.PlaceOf("ChooseDoctor/Choose");
        map.Game.TapAt(button);
        map.Game.TapAt(button);
        map.Game.Run(0.6);
        map.Game.TapAt(button);
        map.Game.Run(0.4);
        // Still only the doctor from the beginning: Choose hires nobody, Welcome does.
        Assert.Equal(1, GameData.GetDataDoctor(4).numDoctor);
        UIChooseDoctor.Instance.SetGenderDoctor(1);
        // Back must neither end the choice nor lose it, as Welcome still works afterwards.
        map.Game.Press(Key.Back);
        map.Game.Tap("ChooseDoctor/Welcome");
        map.Game.Run(1);

        Assert.Equal((2, 12, true), (GameData.GetDataDoctor(4).numDoctor, DataManager.Instance.GetDataHospital(1).Lv_UpDoctor, isClosed));
        // The 0 belongs to the doctor hired in advance, the 1 to the one chosen here.
        Assert.Equal([0, 1], GameData.GetDataDoctor(4).IdGender!);
    }

    [Fact]
    public void Where_help_is_possible_in_one_place_only_the_player_just_chooses_who_comes()
    {
        using var map = new MapFixture(1);
        UIController.LoadLevel();
        // Fills each speciality with two doctors but leaves one in the third, the only place with
        // room.
        for (var speciality = 1; speciality <= DoctorController.Specialities; speciality++)
        {
            while (GameData.GetDataDoctor(speciality).numDoctor < (speciality == 3 ? 1 : 2))
            {
                GameData.SetDataDoctor(speciality, 0);
            }
        }
        UIController.Instance.InitUIChooseDoctor(0, 40, null);
        map.Game.Run(1);
        map.Game.Tap("ChooseDoctor/Welcome");
        Assert.Equal(2, GameData.GetDataDoctor(3).numDoctor);
    }
}
