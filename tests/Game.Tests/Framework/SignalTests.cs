/*
 * Checks the order and the moment in which EventDispatcher calls its listeners. The listeners
 * write what they hear into _heard, and the tests compare that list after dispatching.
 * EventListener and EventDataBinder are tried as components that depend on their object being
 * active.
 */
namespace Lumaren.Game.Tests.Framework;

public sealed class SignalTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly List<string> _heard = [];

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Lower numbers are called first. In the last case listener 2 goes behind its equal 1, since 3
    /// is the highest so far; listener 4 comes after the 5 and goes in front of both.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0, 0, 0 }, "2 1 0")]
    [InlineData(new[] { 5, 1, 3 }, "1 2 0")]
    [InlineData(new[] { 1, 5, 5, 1 }, "3 0 1 2")]
    [InlineData(new[] { 1, 3, 3, 5, 3 }, "0 4 1 2 3")]
    public void Listeners_are_called_by_priority_and_each_has_its_place_among_equals(int[] priorities, string order)
    {
        for (var i = 0; i < priorities.Length; i++)
        {
            // The name is made inside the loop because the listeners would otherwise share i and
            // report its final value.
            var name = $"{i}";
            EventDispatcher.instance.AddListener(EventName.ShowNavi, (_, _) => _heard.Add(name), priorities[i]);
        }
        EventDispatcher.instance.Dispatch(EventName.ShowNavi);
        Assert.Equal(order, string.Join(' ', _heard));
    }

    [Fact]
    public void Whoever_comes_or_goes_during_a_call_counts_from_the_next_on()
    {
        var dispatcher = EventDispatcher.instance;
        void Late(EventName key, object? data) => _heard.Add("late");
        void Once(EventName key, object? data)
        {
            _heard.Add($"once {data}");
            dispatcher.RemoveListener(key, Once);
            dispatcher.AddListener(key, Late);
        }
        dispatcher.AddListener(EventName.AnimSSP, Once);
        // Adding the same listener again has no effect: "once 5" is heard a single time.
        dispatcher.AddListener(EventName.AnimSSP, Once);
        dispatcher.Dispatch(EventName.AnimSSP, 5);
        dispatcher.Dispatch(EventName.AnimSSP, 6);
        // Late was added during the first call and is silent until the second, when Once is
        // already gone.
        Assert.Equal(["once 5", "late"], _heard);
    }

    [Fact]
    public void Components_listen_only_while_they_are_on()
    {
        var hand = World.Place(new SceneObject("hand")
        {
            new EventListener(EventName.ShowHandPlay, () => _heard.Add("show")),
            new EventDataBinder(EventName.AnimSSP, text => _heard.Add($"{text}"), "Level {0}"),
        });
        EventDispatcher.instance.Dispatch(EventName.ShowHandPlay);
        EventDispatcher.instance.Dispatch(EventName.AnimSSP, 5);
        hand.Active = false;
        EventDispatcher.instance.Dispatch(EventName.ShowHandPlay);
        Assert.Equal(["show", "Level 5"], _heard);
    }
}
