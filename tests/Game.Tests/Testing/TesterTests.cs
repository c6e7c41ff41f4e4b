/*
 * Checks the testers' panel on a device that plays against a test server. Mark writes the tester
 * flag for the signed-in account into the server's database and starts the device again, and
 * IsShown then looks for the panel. The pages behind it open only after the code in GameSecrets
 * has been given, either through the dialog with Answer or directly with CheatQA.Verify in
 * OpenPages. Pages come one after another at each tap on Page, so a test has to turn to the right
 * one before it taps a button there.
 */
using Lumaren.Game.Tests.Player.Sync;
using Lumaren.Server.Accounts;

namespace Lumaren.Game.Tests.Testing;

public sealed class TesterTests : OnlineTests
{
    [Fact]
    public void Only_testers_see_the_panel_and_only_their_code_opens_its_pages()
    {
        _device.Start();
        Assert.False(IsShown);
        Mark(isTester: true);
        Assert.True(IsShown);

        Game.Tap("Page");
        Game.Run(seconds: 1);
        // No code is set, so none is right.
        Answer("");
        Answer("None");
        Assert.False(CheatQA.isVerifyCodeCheat);
        GameSecrets.Current.TesterCode = "Abc12345";
        // The case of the letters counts: the wrong spelling leaves the dialog open, so the next
        // Answer can use it again.
        Answer("abc12345");
        Assert.NotNull(ComfirmCheat.Instance);
        Answer("Abc12345");
        Assert.Null(ComfirmCheat.Instance);

        var gems = CloudDevice.Purse.CurrentGem;
        Game.Tap("Page");
        Game.Tap("Add Gems");
        Assert.Equal(gems + 50, CloudDevice.Purse.CurrentGem);
        foreach (var button in (string[])["PickOne", "Gamewin", "ResetBoost"])
        {
            Game.Tap("Page");
            Game.Run(seconds: 0.1);
            Game.Tap(button);
        }
        Assert.Equal((1, 0), (CloudDevice.Purse.TotalBuyIAP, CloudDevice.Purse.GetBoost(BOOST_TYPE.Freeze)));
        Game.Tap("Page");
        Game.Run(seconds: 0.1);
        // ResetBoost was on the page before, so one more tap on Page must take the button away,
        // and tapping what is not there throws.
        Assert.Throws<InvalidOperationException>(() => Game.Tap("ResetBoost"));

        Mark(isTester: false);
        Assert.False(IsShown);
    }

    [Theory]
    [InlineData("Gamewin", "Prefabs/UI/Gameplay/UIGameWin")]
    [InlineData("Gamelose", "Prefabs/UI/Gameplay/UIGameLose")]
    public void A_level_ends_as_testers_like(string button, string screen)
    {
        OpenPages();
        CloudDevice.World.Level = 10;
        GameStart.PlayLevel();
        Game.Run(seconds: 4);
        Game.Tap("Common/Play");
        Game.Run(seconds: 3);
        Assert.True(GameSetting.IsRunning);
        Turn(3);
        Game.Tap(button);
        Game.Run(seconds: 2);
        Assert.True(UIController.Instance.IsActivePopup(screen), string.Join(' ', UIController.Instance.OpenPopups));
    }

    /// <summary>
    /// "101" without a map gives hospital 3 and three stars in hospital 2. With map "x" the level
    /// is also 101, but the hospital stays 1, no stars are given, and the cards grow by 101 - 7 =
    /// 94. "many" is no number, so the level stays 7.
    /// </summary>
    [Theory]
    [InlineData("40", "", 1, 1, "110 000")]
    [InlineData("57", "", 2, 2, "111 000")]
    [InlineData("100", "", 1, 1, "000 110")]
    [InlineData("101", "", 3, 3, "000 111")]
    [InlineData("101", "x", 1, 1, "000 000")]
    [InlineData("many", "", 1, 1, "000 000")]
    public void A_tester_jumps_to_a_level_with_what_belongs_to_it(string level, string map, int newest, int present, string stars)
    {
        OpenPages();
        CloudDevice.World.Level = 7;
        var cards = CloudDevice.World.TotalCard;
        Turn(3);
        Game.Tap("Unlock Level");
        Game.Run(seconds: 1);
        Fill("Testers/Level", level);
        Fill("Testers/Map", map);
        Game.Tap("UnlockLevel");
        Assert.Equal(
            (int.TryParse(level, out var wanted) ? wanted : 7, newest, present, stars),
            (CloudDevice.World.Level, CloudDevice.World.HospitalUnlocked, GameSetting.IDHospital, $"{Stars(1)} {Stars(2)}"));
        Assert.Equal(map.Length > 0, CloudDevice.World.TotalCard == cards + wanted - 7);
        Game.Run(seconds: 8);
        Assert.True(GameUtils.InSceneMap());

        static string Stars(int id)
        {
            var hospital = DataManager.Instance.GetDataHospital(id);
            return $"{hospital.CompleteStar1}{hospital.CompleteStar2}{hospital.CompleteStar3}";
        }
    }

    private static bool IsShown => World.Current.Roots.Any(static root => root is { Name: "Testers", Active: true });

    private void Mark(bool isTester)
    {
        new AccountTable(_server.Database!, TimeProvider.System).SetTester(DataLoginUtils.SyncUserId, isTester);
        _device.Start();
    }

    private void OpenPages()
    {
        _device.Start();
        Mark(isTester: true);
        GameSecrets.Current.TesterCode = "x";
        Assert.True(CheatQA.Verify("x"));
    }

    /// <summary>
    /// Three turns lead to the page with Gamewin, Gamelose and Unlock Level.
    /// </summary>
    private void Turn(int pages)
    {
        for (; pages > 0; pages--)
        {
            Game.Tap("Page");
        }
        Game.Run(seconds: 0.1);
    }

    private void Answer(string code)
    {
        Fill("TesterCode", code);
        Game.Tap("UnlockCode");
        Game.Run(seconds: 1);
    }

    /// <summary>
    /// Single makes this fail if no text field, or more than one, lies under the name. A name such
    /// as "Testers/Level" is compared whole with the object and its parents, not split into a path.
    /// </summary>
    private void Fill(string field, string text) =>
        Game.World.Roots.SelectMany(static root => root.FindAll<TextField>()).Single(each => IsIn(each.Object, field)).Text = text;

    private static bool IsIn(SceneObject? thing, string name) => thing is not null && (thing.Name == name || IsIn(thing.Parent, name));
}
