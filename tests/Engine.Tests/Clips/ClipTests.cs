/*
 * Checks that a clip player moves, scales, turns, fades, tints and switches the objects below its
 * own, and tells of words and endings. The constructor builds a small tree with a player and two
 * clips, and xUnit does so anew for each test. A test plays a clip by name, lets quarter seconds
 * pass, and compares the objects and what was heard.
 */
namespace Lumaren.Engine.Tests;

public sealed class ClipTests : EngineTests
{
    private readonly List<string> _heard = [];
    private readonly SceneObject _coin = new("coin") { LocalPosition = new(2, 3) };
    private readonly Sprite _glow = new();
    /// <summary>
    /// Each key begins with its time. Moves are added to the place where the object rests: the coin
    /// at (2, 3) starts at (2, 7).
    /// </summary>
    private readonly ClipPlayer _player = new(
        new Clip("show")
            .With(KeyEase.Linear)
            .Move("card/coin", (0, 0, 4), (1, 0, 0))
            .Scale("card", (0, 0.5f), (1, 1))
            .Turn("card", (0, 90), (1, 0))
            .Fade("card/coin/glow", (0.5f, 0), (1, 1))
            .Tint("card/coin/glow", (0, Colour.Black), (1, Colour.White))
            .Switch("lamp", (0, false), (0.75f, true))
            .Say(0.75f, "light"),
        new Clip("beat") { Loops = true, Speed = 2 }.Scale("card", (0, 1), (0.5f, 2), (1, 1)).Say(0.5f, "boom"));
    private readonly SceneObject _card;
    private readonly SceneObject _lamp = new("lamp");

    public ClipTests()
    {
        _coin.Add(new SceneObject("glow") { _glow });
        _card = new SceneObject("card") { _coin };
        // Paths in the clips start below the object that holds the player, so "card/coin" is found
        // from the popup.
        World.Place(new SceneObject("popup") { _player, _card, _lamp });
        // Words and endings go into one list, so their order is checked, too.
        _player.Noticed += _heard.Add;
        _player.Completed += name => _heard.Add($"{name} done");
    }

    [Fact]
    public void All_parts_follow_their_keys_and_stay_at_the_last()
    {
        _player.Play("show");
        Assert.Equal((new Vector2(2, 7), 0, false), (_coin.LocalPosition, _glow.Colour.A, _lamp.Active));
        Assert.Equal((new Vector2(0.5f), 90), (_card.LocalScale, _card.LocalAngle));
        Pass(3);
        // At 0.75 the coin has 4 * 0.25 = 1 left to fall, the scale is 0.5 + 0.5 * 0.75, and the
        // glow is halfway from its key at 0.5 to the one at 1.
        Assert.Equal((new Vector2(2, 4), new Colour(191, 191, 191, 128), true), (_coin.LocalPosition, _glow.Colour, _lamp.Active));
        Assert.Equal((new Vector2(0.875f), 22.5f), (_card.LocalScale, _card.LocalAngle));
        // This goes a quarter past the end, and the last keys still hold.
        Pass(2);
        Assert.Equal((new Vector2(2, 3), Colour.White), (_coin.LocalPosition, _glow.Colour));
        Assert.Equal((Vector2.One, 0), (_card.LocalScale, _card.LocalAngle));
        Assert.Equal(["light", "show done"], _heard);
        Assert.Null(_player.Playing);
    }

    [Fact]
    public void A_loop_goes_on_at_its_own_speed_until_another_clip_plays()
    {
        _player.Play("beat");
        Pass(5);
        // At speed 2 a quarter second is half the clip, so five steps reach 2.5 rounds: "boom" at
        // each half, an ending at each whole.
        Assert.Equal(["boom", "beat done", "boom", "beat done", "boom"], _heard);
        Assert.Equal(2, _card.LocalScale.X);
        _player.Speed = 0;
        Pass(4);
        Assert.Equal(5, _heard.Count);
        _player.Play("show");
        Assert.Equal("show", _player.Playing);
    }

    [Fact]
    public void A_listener_may_play_the_next_clip()
    {
        _player.Completed += name => _player.Play("beat");
        _player.Play("show");
        Pass(4);
        // The clip that the listener starts must survive the ending of the first, so Playing may
        // not be cleared after Completed.
        Assert.Equal(("beat", Vector2.One), (_player.Playing, _card.LocalScale));
    }

    [Fact]
    public void A_wrong_name_is_told()
    {
        Assert.Throws<ArgumentException>(() => _player.Play("hide"));
        var player = new ClipPlayer(new Clip("a").Turn("nobody", (0, 1)));
        World.Place(new SceneObject("empty") { player });
        // The missing object is noticed when the clip plays, not when the player is placed.
        Assert.Throws<InvalidOperationException>(() => player.Play("a"));
    }

    private void Pass(int quarters)
    {
        for (var i = 0; i < quarters; i++)
        {
            _world.Step(0.25);
        }
    }
}
