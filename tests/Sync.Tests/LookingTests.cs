/*
 * Takes a device at a given level through a start on the next day, the map, a list of screens and
 * features, the upgrades and the next level, and checks after each step that nothing counts as
 * played. One revision, taken after setting up, is the measure for the whole tour. Close clears
 * the windows before the next screen is opened.
 */
namespace Lumaren.Sync.Tests;

/// <summary>A device that was only opened must not win over the one that was played on.</summary>
public sealed class LookingTests : OnlineTests
{
    private string _known = "";

    [Theory]
    [InlineData(8)]
    [InlineData(16)]
    [InlineData(45)]
    [InlineData(62)]
    [InlineData(221)]
    public void Who_only_looks_around_has_not_played(int level)
    {
        var day = new DateTimeOffset(2030, 3, 4, 12, 0, 0, TimeSpan.Zero);
        _device.Date = () => day.AddSeconds(Clock.RealTime);
        _device.Start();
        CloudDevice.World.Level = level;
        DataManager.Instance.GetDataWorldmap(1).HospitalUnlocked = GameSetting.IDHospital = TableHospitals.HospitalOf(level);
        // The next endless level will be harder than the last one.
        DataManager.GetDataModel().tableEndLess.SetInt("Level_EndLessNew4", 2);
        _device.Start();
        Close();
        // Taken only after the second start and the eight seconds in Close, so the setup's own
        // changes are already part of it.
        _known = SyncMemory.Now.revision;

        day = day.AddDays(1);
        _device.Start(seconds: 20);
        Look("the map");
        var screens = UIController.Instance;
        foreach (var (name, open) in ((string, ScreenOpener)[])
        [
            .. new[] { "UIStore", "UIFashion", "UIAchievement", "UIMapNavigation", "UISetting", "UIEditProfile" }
                .Select(name => (name, (ScreenOpener)((_, _) => screens.OpenPopupWindows("Prefabs/UI/Map/" + name)))),
            .. MapFeatures.All.Where(static each => each.IsThere).Select(each => (each.Name, each.Opener(screens))),
        ])
        {
            Close();
            open();
            Game.Run(seconds: 3);
            Look(name);
        }
        Close();
        UIController.Instance.InitUIUpgrade();
        Game.Run(seconds: 3);
        Look("the upgrades");
        Close();
        Game.Tap("Play");
        Game.Run(seconds: 3);
        Look("the next level");
    }

    private void Close()
    {
        UIController.Instance.ClearAllPopWindows();
        Game.Run(seconds: 8);
    }

    /// <summary>
    /// The name stands on both sides so that a failure tells which screen counted as a deed.
    /// </summary>
    private void Look(string where) => Assert.Equal((where, _known, false), (where, SyncMemory.Now.revision, SyncMemory.Now.hasPlayed));
}
