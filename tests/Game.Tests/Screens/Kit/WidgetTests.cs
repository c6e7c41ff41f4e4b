/*
 * Checks small widgets one by one: reward icons, ribbon titles, badges, number formats, the strip
 * of news and text styles. Widgets that need no time are built and read directly, while those that
 * move or take effect over time are placed on a canvas and the game of the test is run.
 */
namespace Lumaren.Game.Tests.Screens.Kit;

public sealed class WidgetTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_reward_has_an_icon_and_a_locked_one()
    {
        foreach (var reward in Enum.GetValues<REWARD_TYPE>().Where(static reward => reward != REWARD_TYPE.NONE))
        {
            Assert.NotNull(GameUtils.GetRewardIcon(reward, REWARD_SIZE.LARGE, 1));
        }
        // The locked icon must be made of more regions than the open one, so it cannot be the same
        // picture. NONE has no icon, and an avatar number as high as 99 falls back to the picture
        // of number 1.
        var open = GameUtils.GetRewardIcon(REWARD_TYPE.ROCKET, REWARD_SIZE.SMALL)!;
        var locked = GameUtils.GetRewardIconLock(REWARD_TYPE.ROCKET, REWARD_SIZE.SMALL)!;
        Assert.True(locked.Regions.Count > open.Regions.Count);
        Assert.Null(GameUtils.GetRewardIcon(REWARD_TYPE.NONE, REWARD_SIZE.SMALL));
        Assert.Equal(GameUtils.GetAvatarIcon(1), GameUtils.GetAvatarIcon(99));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ja")]
    [InlineData("de")]
    public void Great_moments_have_a_lettered_title(string language)
    {
        Words.Language = language;
        var ribbon = new Ribbon("Completed/Title", 600);
        // Made with Completed/Title, the ribbon keeps its Title label switched off in all three
        // languages; writing Pause/Title on the same ribbon switches it on.
        Assert.False(ribbon.Title.Object.Active);
        ribbon.Write("Pause/Title");
        Assert.True(ribbon.Title.Object.Active);
    }

    [Fact]
    public void A_badge_is_round_up_to_99_and_then_as_long_as_its_number()
    {
        var badge = new Badge(99);
        // The size is kept as a value from when the badge shows 99, so later changes of the badge
        // do not touch it.
        var (number, round) = (badge.FindAll<Label>().Single(), badge.Size);
        Assert.Equal(round.Y, round.X);
        badge.Show(12345);
        // The number is wider than the round badge, so it could not have fitted there, and the
        // long badge leaves it at least 10 pixels. With 7 the badge must return to its exact round
        // size.
        Assert.InRange(number.ContentSize.X, round.X, badge.Size.X - 10);
        badge.Show(7);
        Assert.Equal(round, badge.Size);
    }

    [Fact]
    public void The_lucky_bar_writes_its_numbers_as_the_language_does()
    {
        Words.Language = "de";
        Assert.Equal(["x1,2", "x2"], new MoveLuckyGameWin([1.2f, 2], speed: 1).FindAll<Label>().Select(static label => label.Text));
    }

    [Fact]
    public void A_strip_of_news_moves_equally_far_at_any_number_of_frames()
    {
        var text = new Box("Text", size: (400, 40));
        World.Place(new ScreenCanvas("Map") { new Box("News", size: (300, 40)) { new SmoothScroller(scrollSpeed: 50), text } });
        for (var frame = 0; frame < 480; frame++)
        {
            // 480 steps of 1/240 second make 2 seconds, and at a speed of 50 that is 100 pixels to
            // the left.
            _game.World.Step(1 / 240.0);
        }
        Assert.Equal(-100, text.At.X, 0.5f);
        // After 8.1 seconds in all the text has gone 405 pixels. At 400, its own width, it is out
        // of sight and starts again at the right edge, 300, so it stands near 295.
        _game.Run(seconds: 6.1);
        Assert.InRange(text.At.X, 290, 300);
    }

    [Fact]
    public void A_style_colours_the_label_and_keeps_the_width_of_its_outline()
    {
        var (label, style) = (Lettering.Button.Write("Claim"), new TextStyle("ButtonGreen"));
        World.Place(new ScreenCanvas("Gifts") { new Box("Text") { label, style } });
        _game.Run(seconds: 0.1);
        Assert.Equal((Colour.Hex("007A00"), 4f), (label.OutlineColour, label.Outline));

        // From here on no time passes: a change of style has to show at once.
        style.ChangeStyleText("TextBlue");
        Assert.Equal((Colour.Hex("0077A5"), 0f, Vector2.Zero), (label.Colour, label.Outline, label.Shadow));
        // ButtonPurple leaves the blue of the letters as it is, whereas ButtonGrey sets white and
        // brings back the outline of 4 and the shadow that TextBlue had taken away.
        style.ChangeStyleText("ButtonPurple");
        Assert.Equal(Colour.Hex("0077A5"), label.Colour);
        style.ChangeStyleText("ButtonGrey");
        Assert.Equal((Colour.White, 4f, new Vector2(0, -2)), (label.Colour, label.Outline, label.Shadow));
        style.ChangeTextColor("", "", "");
        Assert.Equal((Colour.White, 0f), (label.Colour, label.Outline));
    }
}
