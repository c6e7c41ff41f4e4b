/*
 * Tests how a world passes on pauses and its end, and how Follow turns the time between two
 * pictures into frames. Guests write what they hear into one shared list, so the order across
 * objects can be compared. The timing tests feed Follow with made-up seconds and read Clock or the
 * progress of a tween.
 */
namespace Lumaren.Engine.Tests;

public sealed class ApplicationTests : EngineTests
{
    [Fact]
    public void Leaving_coming_back_and_closing_reach_all_that_is_on_once_and_closing_the_newest_first()
    {
        var heard = new List<string>();
        var off = new SceneObject("off") { new Guest("off", heard) };
        off.Active = false;
        World.Place(new SceneObject("ward") { new Guest("ward", heard), off });
        World.Place(new SceneObject("level") { new Guest("level", heard) });
        _world.Pause(true);
        // The repeated pause changes nothing, so each guest hears of it once. The guest on the
        // inactive object hears nothing at all.
        _world.Pause(true);
        _world.Pause(false);
        _world.Quit();
        Assert.Equal(["ward pause True", "level pause True", "ward pause False", "level pause False", "level quit", "ward quit"], heard);
    }

    [Theory]
    [InlineData(1 / 144.0, 1)]
    [InlineData(1 / 60.0, 1)]
    [InlineData(0.1, 6)]
    [InlineData(0.25, 15)]
    [InlineData(0.26, 15)]
    [InlineData(3, 15)]
    public void Where_all_pictures_are_slow_each_is_several_frames_of_the_game(double seconds, int frames)
    {
        _world.Follow(seconds);
        var first = Clock.Frame;
        _world.Follow(seconds);
        // At 60 frames a second, 0.1 s makes 6. The count stops at 15, so 3 s bring no more frames
        // than 0.25 s, though the real time counts in full.
        Assert.Equal(frames, Clock.Frame - first);
        Assert.Equal(2 * seconds, Clock.RealTime, 0.0001);
    }

    [Theory]
    [InlineData(1 / 144.0, 0.3)]
    [InlineData(1 / 60.0, 3)]
    [InlineData(0.05, 0.25)]
    public void What_opens_with_a_hiccup_is_seen_from_its_beginning(double usual, double hiccup)
    {
        _world.Follow(usual);
        _world.Follow(usual);
        var (card, curtain) = (new SceneObject("card"), new SceneObject("curtain"));
        World.Place(card);
        World.Place(curtain);
        card.MoveTo(Vector2.One, 0.4f).With(Ease.Linear);
        curtain.MoveTo(Vector2.One, 0.4f).With(Ease.Linear).OnRealTime();
        _world.Follow(hiccup);
        // Of a move of 0.4 s, 0.01 to 0.13 is 0.004 to 0.052 s, about one usual picture and not
        // the hiccup: 0.05 / 0.4 = 0.125.
        Assert.InRange(card.LocalPosition.X, 0.01f, 0.13f);
        // The curtain runs on real time and still must not leap ahead, although Clock.RealTime
        // takes in the whole hiccup.
        Assert.Equal(card.LocalPosition, curtain.LocalPosition);
        Assert.Equal(2 * usual + hiccup, Clock.RealTime, 0.0001);
    }

    private sealed class Guest(string name, List<string> heard) : Component
    {
        protected override void OnPause(bool paused) => heard.Add($"{name} pause {paused}");

        protected override void OnQuit() => heard.Add($"{name} quit");
    }
}
