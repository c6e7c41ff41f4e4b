/*
 * Plays the album on a running map: its goals, patients, memories and decorations, and the notices
 * that lead to it. A test sets up progress directly in the stored data, opens a page through Open
 * or a tap, and lets the game run so that popups and flying gems can finish. It then compares the
 * stored gems and levels with what is on the screen. The runs between the taps matter, since much
 * of what is checked happens only after some time.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Album;

public sealed class AlbumTests
{
    private static DataAchievement Store => DataManager.GetDataModel().achievement;

    /// <summary>
    /// Read anew from the data model at each use, so a test has to note the amount before it
    /// claims.
    /// </summary>
    private static int Gems => DataManager.GetDataModel().currency.CurrentGem;

    [Fact]
    public void Each_goal_pays_its_gems_once_and_the_album_closes_when_they_have_landed()
    {
        using var map = new MapFixture(level: 2);
        map.Game.Run(MapFixture.Curtain);
        var before = Gems;
        // A score of 40 reaches two levels of goal 2, but each claim raises the level by one: it
        // pays 2 gems first and then 4, which makes 6 in all.
        Store.SetScore(2, 40);
        TutorialManage.SetTutorial("OpenAlbum", 0);
        Open(map, AchievementController.Awards);
        // Nobody has to be shown the way any more.
        Assert.True(TutorialManage.HasTutorial("OpenAlbum"));

        // Two goals were reached at once: they are claimed one after the other.
        map.Game.Tap("Common/Claim");
        Assert.Equal((before + 2, 1), (Gems, Store.GetAchievementData(2).Level));
        map.Game.Press(Key.Back);
        // So soon after the claim, Back has not closed the album yet. It closes later without a
        // second press.
        map.Game.Run(0.3);
        Assert.True(MapFixture.IsOpen("Map/UIAchievement"));
        map.Game.Run(3);
        Assert.False(MapFixture.IsOpen("Map/UIAchievement"));

        Open(map, AchievementController.Awards);
        map.Game.Tap("Common/Claim");
        Assert.Equal((before + 6, 2), (Gems, Store.GetAchievementData(2).Level));
        // This time the wait comes before Back, so the album has nothing left to wait for when the
        // key is pressed.
        map.Game.Run(3);
        map.Game.Press(Key.Back);
        map.Game.Run(2);
        Assert.False(MapFixture.IsOpen("Map/UIAchievement"));
        Assert.False(MapFixture.Buttons.imgNoticeAlbum.Active);
    }

    [Fact]
    public void Whoever_is_to_decorate_first_finds_the_decorations_behind_the_warning()
    {
        using var map = new MapFixture(level: 3);
        UIController.Instance.ShowWarning(WARNING_TYPE.WARNING_DECOR);
        map.Game.Run(1);
        map.Game.Tap("Common/OK");
        map.Game.Run(1);
        // Single would also fail if the warning were still open beside the album.
        Assert.Equal(AchievementController.Decorations, Assert.Single(UIController.Instance.OpenPopups).Get<AchievementController>()?.openingTabID);
    }

    [Fact]
    public void A_page_gives_its_gift_once_when_all_its_patients_have_been_met()
    {
        using var map = new MapFixture(level: 2);
        map.Game.Run(MapFixture.Curtain);
        var before = Gems;
        // Patient 5 is still missing here, which holds back the gift of page 1. Once it has been
        // claimed, that page moves behind the others.
        PatientData.SetListUnlockedPatient([2, 4, 1]);
        Assert.False(PatientManager.CanClaimPatient());
        PatientData.SetListUnlockedPatient([2, 4, 1, 5]);
        Assert.Equal([1, 2, 3, 4], PatientManager.SortListPatient().Select(static page => page.ID));
        Open(map, AchievementController.Patients);
        map.Game.Tap("Common/Claim");
        Assert.Equal(before + 5, Gems);
        map.Game.Run(3);
        Assert.False(PatientManager.CanClaimPatient());
        Assert.Equal([2, 3, 4, 1], PatientManager.SortListPatient().Select(static page => page.ID));
    }

    [Fact]
    public void Memories_bring_their_gift_once_when_none_is_missing()
    {
        using var map = new MapFixture(level: 2);
        map.Game.Run(MapFixture.Curtain);
        var before = Gems;
        // The second number is the gain since the start, not the gain of the round: 5 twice means
        // that unlocking the last memory again pays nothing more.
        foreach (var (memory, gift) in (ReadOnlySpan<(int, int)>)[(1, 0), (2, 0), (3, 5), (3, 5)])
        {
            MemoryItemController.Unlock(memory);
            var row = new MemoryItemController(GameConfigManager.Instance.tableMemory.datas[0]);
            var screen = World.Place(new ScreenCanvas("Memories", Layer.Popup) { row });
            map.Game.Run(0.1);
            // A row without a button is passed over, and the gems then have to stay as they were.
            row.FindAll<Button>().FirstOrDefault()?.Click();
            map.Game.Run(0.1);
            Assert.Equal(before + gift, Gems);
            // The next round builds a new row, which can know of an earlier claim only from what
            // is stored outside it.
            screen.Destroy();
        }
        // The counter in the top bar gets time to reach the new amount before it is compared.
        map.Game.Run(1);
        Assert.Equal(Words.Number(Gems), TopbarMapController.Instance!.groupGem.Label.Text);
    }

    [Fact]
    public void A_decoration_chosen_in_the_album_is_shown_in_the_village()
    {
        using var map = new MapFixture(level: 2, stars: 3);
        DecorateManager.Buy(ConnectDB.dictDecorate[1]);
        map.Game.Run(MapFixture.Curtain);
        map.Game.Tap("Map/Decorate");
        map.Game.Run(1);
        map.Game.Tap("Decorate2");
        map.Game.Run(1);
        Assert.False(MapFixture.IsOpen("Map/UIAchievement"));
        Assert.Equal(2, SelectOptionController.Instance!.IDItem);
    }

    [Fact]
    public void The_decorations_open_at_the_next_one_to_buy()
    {
        using var map = new MapFixture(level: 24, stars: 99);
        map.Game.Run(MapFixture.Curtain);
        // These are the first 17 rows in the order of the table, bought without the screen.
        foreach (var row in ConnectDB.dictDecorate.Values.Take(17))
        {
            DecorateManager.Buy(row);
        }
        Open(map, AchievementController.Decorations);
        // Nothing scrolls between the opening and this tap, so the page itself has to bring the
        // decoration into reach.
        map.Game.Tap("Decorate28");
        map.Game.Run(1);
        Assert.Equal(28, SelectOptionController.Instance!.IDItem);
    }

    [Fact]
    public void Goals_reached_in_the_ward_are_told_one_after_the_other_on_the_map()
    {
        using var map = new MapFixture(level: 2);
        Store.SetScore(1, 149);
        // One more patient makes 150 and puts goal 1 into the queue; the 25 keys do the same for
        // goal 2.
        Store.TakeCareOfPatients(1);
        Store.CollectKey(25);
        Assert.Equal([1, 2], AchievementManager.Waiting);
        GameSetting.isCheckAutoShowPopup = false;
        MapController.Instance!.CanAutoShowPopupList();
        // Looks every 0.1 s for at most 10 s, and stops as soon as the first notice is open, so
        // that the queue can be checked at that moment.
        for (var patience = 100; patience > 0 && !MapFixture.IsOpen("Map/UIAchievementNoti"); patience--)
        {
            map.Game.Run(0.1);
        }
        // A goal leaves the queue when its notice opens, not when it closes.
        Assert.Equal([2], AchievementManager.Waiting);
        map.Game.Run(20);
        Assert.Empty(AchievementManager.Waiting);

        // The last one waits for the player.
        map.Game.Tap("Achievement/Look");
        map.Game.Run(1);
        Assert.True(MapFixture.IsOpen("Map/UIAchievement"));
    }

    private static void Open(MapFixture map, int page)
    {
        // The popup needs this second to come up before a test can tap in it.
        UIController.Instance.InitUIAchievement(page);
        map.Game.Run(1);
    }
}
