/*
 * Checks how the lessons on the map lead to the teams page and the chat, and what happens when the
 * server or the internet cannot be reached. ReadLessons takes the two kinds of lesson from the
 * game's table and renames their keys so that they count as not yet learnt. MapFixture then opens
 * a map with such a lesson, and taps and game time move it on.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Social;

public sealed class TeamLessonTests
{
    [Fact]
    public void The_map_leads_to_teams_and_the_chat_says_what_it_is_for()
    {
        var lessons = ReadLessons();
        using var map = new MapFixture(level: 50, isRevealed: true, hospital: 2, lesson: lessons[0]);
        // The player is in a team, so the button opens the chat page, where the second lesson
        // waits.
        SocialDataManager.Instance.teamData = new() { id = 1, name = "Owls", join_status = 0 };
        map.Game.Run(6);
        Assert.Equal("NewUnlock_Social", TutorialManage.Instance!.KeySaveTut);
        TutorialManage.TutorialMap = lessons;
        map.Game.TapAt(map.Game.World.Camera.ToWindow(MapButtonController.Instance!.btnSocial.Position));
        map.Game.Run(2);
        Assert.Equal((true, SocialPage.Chat), (TutorialManage.HasTutorial("NewUnlock_Social"), SocialManager.Instance!.Page));

        Assert.Equal("NewTutorial-SocialChat", TutorialManage.Instance.KeySaveTut);
        // A tap on no button in particular is enough to end the chat lesson, which is then saved
        // as learnt.
        map.Game.TapAt(new(400, 400));
        map.Game.Run(1);
        Assert.True(TutorialManage.HasTutorial("NewTutorial-SocialChat"));
    }

    /// <summary>
    /// Both rows end alike: no teams page opens, and the hand stays away until the popup that
    /// opened instead is closed.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_map_goes_on_although_nobody_answers(bool hasInternet)
    {
        using var map = new MapFixture(level: 50, isRevealed: true, hospital: 2, lesson: ReadLessons()[0]);
        map.Game.Run(6);
        Connection.IsThere = hasInternet;
        map.Game.TapAt(map.Game.World.Camera.ToWindow(MapButtonController.Instance!.btnSocial.Position));
        map.Game.Run(2);
        // Set back before the asserts, so that a failure does not leave the game without internet.
        Connection.IsThere = true;
        Assert.Equal((null, false), (SocialManager.Instance, MapButtonController.canShowHand));
        UIController.Instance.CloseCurrentPopup();
        map.Game.Run(1);
        Assert.True(MapButtonController.canShowHand);
    }

    [Fact]
    public void The_way_to_teams_is_shown_when_they_can_be_reached()
    {
        var lessons = ReadLessons();
        using var map = new MapFixture(level: 50, isRevealed: true, hospital: 2);
        TutorialManage.TutorialMap = lessons;
        // Without a connection first: that visit to the map must not use the lesson up, as it has
        // to appear on the next one.
        foreach (var isThere in new[] { false, true })
        {
            Connection.IsThere = isThere;
            // Reset for each load, so that both visits start alike.
            GameSetting.isCheckAutoShowPopup = false;
            map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
            map.Game.Run(6);
            Assert.Equal((isThere, !isThere), (TutorialManage.Instance!.hasTutorial, MapButtonController.canShowHand));
        }
    }

    [Fact]
    public void A_click_elsewhere_closes_the_hint_and_the_next_one_counts()
    {
        using var map = new MapFixture(level: 50, isRevealed: true, hospital: 2, lesson: ReadLessons()[0]);
        map.Game.Run(6);
        Assert.True(TutorialManage.Instance!.hasTutorial);
        map.Game.Tap("Settings");
        map.Game.Run(1);
        // The first tap on Settings closes only the hint. Neither the hint nor the settings may be
        // open now.
        Assert.False(TutorialManage.Instance.hasTutorial || MapFixture.IsOpen("Map/UISetting"));
        map.Game.Tap("Settings");
        map.Game.Run(1);
        Assert.True(MapFixture.IsOpen("Map/UISetting"));
    }

    /// <summary>
    /// Starts a game just to read the table. It is disposed on return, before a MapFixture starts
    /// its own.
    /// </summary>
    private static List<DataTutorialMap> ReadLessons()
    {
        using var game = HeadlessGame.Start();
        // The order of the table matters, since the tests take the first entry as the lesson that
        // leads to teams. "Unlock_Social" becomes "NewUnlock_Social" below.
        var lessons = TableReader.Read<List<DataTutorialMap>>("TutorialsMap").FindAll(static lesson => lesson.TypeShow is 22 or 26);
        // The player of tests has learnt everything that there is.
        lessons.ForEach(static lesson => lesson.KeySaveTut = "New" + lesson.KeySaveTut);
        return lessons;
    }
}
