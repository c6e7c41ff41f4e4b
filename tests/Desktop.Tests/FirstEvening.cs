using Lumaren.Game;

namespace Lumaren.Desktop.Tests;

/// <summary>A new player's way by mouse: the first decoration, the first level, and back to the map.</summary>
internal sealed record FirstEvening
{
    private Vector2 Buy { get; init; }

    private Vector2 Begin { get; init; }

    private Vector2 GoOn { get; init; }

    private Vector2[] Ward { get; init; } = [];

    /// <summary>The same, played without a window, tells where to click.</summary>
    public static FirstEvening Find((int Width, int Height) size)
    {
        using var game = HeadlessGame.Start(isNewcomer: true);
        game.World.Resize(size.Width, size.Height);
        GameStart.OpenDownloads();
        game.Run(seconds: 5);
        game.TapAt(new Vector2(size.Width, size.Height) / 2);
        game.Run(seconds: 5);
        var buy = game.PlaceOf("Buy");
        game.Tap("Buy");
        game.Run(seconds: 8);
        var begin = game.PlaceOf("Play");
        game.Tap("Play");
        game.Run(seconds: 5);
        var ward = PlacesOfWard(new(size.Width, size.Height));
        while (!UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGameWin"))
        {
            foreach (var place in ward)
            {
                game.TapAt(place);
                game.Run(seconds: 1);
            }
        }
        game.Run(seconds: 5);
        return new() { Buy = buy, Begin = begin, GoOn = game.PlaceOf("Common/Continue"), Ward = ward };
    }

    /// <summary>Plays it in a window.</summary>
    /// <returns>What the game then says of the player's progress.</returns>
    public string Play(RunningGame game)
    {
        game.WaitFor("Level 1 comes next, and there are 0 coins.");
        game.WaitFor("The map is open.");
        game.ClickUntil("The player has decoration 1.", Buy);
        game.ClickUntil("Level 1 begins.", Begin);
        game.ClickUntil("The level is won.", Ward);
        game.ClickUntil("The player goes back to the map.", GoOn);
        var reached = game.WaitFor("comes next, and there are");
        Assert.Matches("Level 2 comes next, and there are [1-9][0-9]* coins", reached);
        return reached;
    }

    /// <summary>
    /// In the first level everybody wants pills. So it is enough to go round: patients are sent to bed, pills are taken and
    /// brought, doctors are called, beds are cleaned.
    /// </summary>
    private static Vector2[] PlacesOfWard(Vector2 size)
    {
        const float HeightOfRoom = 10;
        const float Body = 0.6f;
        const float Foot = 0.25f;
        var room = Scenery.Load("hospital1");
        return
        [
            .. new[] { "place-2", "place-3", "place-4" }.Select(name => Pixel(room.Marks.First(mark => mark.Name == name).Position, Body)),
            .. new[] { "shelf-pills", "bed-1", "bed-2" }.Select(name => Pixel(room.Pieces.First(piece => piece.Name == name).Position, Foot)),
        ];

        Vector2 Pixel(Vector2 place, float above) => size / 2 + new Vector2(place.X, -place.Y - above) * (size.Y / HeightOfRoom);
    }
}
