/*
 * Checks how stock comes back and which goods can be asked for. _Min is what a station holds now
 * and _Max the most it can hold, so the tests set them directly, let the ward run and read _Min
 * again, mostly just before and just after the moment of a change. The pharmacist fills shelves
 * unasked, while water and tools need a call to start. The last test builds its own ward, because
 * the lists of goods depend on the level.
 */
using Lumaren.Game.Tests.Patients;
using Lumaren.Game.Tests.Staff;

namespace Lumaren.Game.Tests.Stations;

public sealed class GoodsTests
{
    private static TypeMedicine Shelf(int station) => DevicesController.Instance.Get<TypeMedicine>(station)!;

    [Fact]
    public void The_pharmacist_fills_up_the_emptiest_shelf_first_and_leaves_full_ones_alone()
    {
        using var ward = Rounds.Begin();
        var (pills, syrup, bandages) = (Shelf(1), Shelf(3), Shelf(6));
        // Full, though it holds less than the others have left.
        pills._Min = pills._Max = 1;
        syrup._Max = bandages._Max = 4;
        (syrup._Min, bandages._Min) = (3, 2);
        ward.RunUntil(() => bandages._Min == 4);
        // Bandages had 2 of 4 and syrup 3 of 4. Syrup still at 3 when the bandages are full shows
        // that the emptier shelf came first.
        Assert.Equal(3, syrup._Min);
        ward.RunUntil(() => syrup._Min == 4);
        ward.Run(1);
        Assert.Equal(1, pills._Min);
    }

    [Fact]
    public void A_shelf_is_filled_up_at_once_however_much_is_missing_and_faster_with_super_machines()
    {
        using var ward = Rounds.Begin();
        var shelf = Shelf(1);
        shelf._Min = 0;
        ward.RunUntil(() => DevicesDrugstores.Instance.IsFilling(shelf));
        ward.Run(shelf._wordTime - 0.2);
        // The stock does not creep up: it is 0 until _wordTime is over and then jumps to _Max.
        Assert.Equal(0, shelf._Min);
        ward.Run(0.4);
        Assert.Equal(shelf._Max, shelf._Min);

        GameSetting.isUsingSuperMachine = true;
        EventManager.RaiseOnUsingBoostSuperMachineEvent();
        shelf._Min = 0;
        // With super machines a tenth of a second is enough for the whole shelf.
        ward.Run(0.1);
        Assert.Equal(shelf._Max, shelf._Min);
    }

    // Seconds until the dispenser is full again after two cups were taken a second apart.
    [Theory]
    [InlineData(1, 8)]
    [InlineData(2, 5)]
    public void Each_tap_of_the_dispenser_fills_one_cup_at_a_time(int level, double seconds)
    {
        using var ward = Rounds.Begin();
        var water = DevicesController.Instance.Get<DevicesWater>(5)!;
        (water._LevelDevices, water._wordTime) = (level, 4);
        water._Min = water._Max = 2;
        water.StartWater();
        ward.Run(1);
        water.StartWater();
        // A cup takes 4 seconds and the second is taken after 1. One tap fills them in turn, from
        // 0 to 4 and from 4 to 8; two taps overlap, from 0 to 4 and from 1 to 5. This stops 0.2
        // seconds before the last cup is full.
        ward.Run(seconds - 1.2);
        Assert.Equal(1, water._Min);
        ward.Run(0.4);
        Assert.Equal(2, water._Min);
        ward.Run(5);
        // Filling stops at _Max, even when much more time goes by.
        Assert.Equal(2, water._Min);
    }

    [Fact]
    public void A_clean_tool_waits_while_the_next_one_is_cleaned()
    {
        using var ward = Rounds.Begin();
        var steriliser = DevicesController.Instance.Get<DevicesNeedlesPasteurize>(8)!;
        steriliser.StartNeedlesPasteurize();
        ward.Run(steriliser._wordTime - 0.2);
        Assert.Equal(0, steriliser._Min);
        ward.Run(0.4);
        Assert.Equal((1, false), (steriliser._Min, steriliser._isReady));
        steriliser.StartNeedlesPasteurize();
        // The clean tool can be taken while the next is in the steriliser, and taking it does not
        // interrupt the cleaning.
        steriliser.TakeNeedlesPasteuriz();
        Assert.Equal((0, true), (steriliser._Min, steriliser._isReady));
        steriliser.LoadInfo();
        // LoadInfo drops the cleaning that was under way, and no tool comes out of it.
        Assert.Equal((0, false), (steriliser._Min, steriliser._isReady));
    }

    // Pills from the first level, syrup from 3, tools from 6, bandages from 8, water from 10, needles from 16.
    [Theory]
    [InlineData(5, new[] { 1, 3 }, new int[0], new int[0], new[] { 1, 3 }, new[] { 1, 3 })]
    [InlineData(16, new[] { 1, 3, 6 }, new[] { 4 }, new[] { 5 }, new[] { 1, 3, 4, 5, 6, 8 }, new[] { 1, 3, 4, 5, 6, 8, 203 })]
    public void Only_what_is_open_can_be_asked_for(int level, int[] medicine, int[] tools, int[] drinks, int[] checkup, int[] store)
    {
        using var ward = new Ward(level);
        ward.Run(0.1);
        Assert.Equal(medicine, GameSetting.Group1.Order());
        Assert.Equal(tools, GameSetting.Group2);
        Assert.Equal(drinks, GameSetting.Group3);
        // Sorted, since only the contents matter. At level 16 the checkup adds 8 to the three
        // groups, and the store adds 203 to that.
        Assert.Equal(checkup, GameSetting.List_ID_OrderCheckUp.Order());
        Assert.Equal(store, GameSetting.List_ID_OrderMedicineStore.Order());
    }
}
