/*
 * Checks the picture that stays for a moment when a popup is closed. Leave has to come before
 * Destroy, while the canvas still stands; the second test, which never draws, gets no such
 * picture.
 */
namespace Lumaren.Engine.Tests;

public sealed class AfterimageTests : EngineTests
{
    private readonly DrawBatch _batch = new();
    private readonly Box _popup = new("Popup")
    {
        new Canvas { Layer = Layer.Popup },
        new Image(Colour.Black),
        new Box("Card", size: (400, 200)) { new Image(Colour.White) },
    };

    public AfterimageTests()
    {
        _world.Resize(2000, 1000);
        World.Place(new ScreenCanvas("Screens") { _popup });
    }

    [Fact]
    public void A_closed_screen_shrinks_and_fades_before_its_darkened_ground()
    {
        Look();
        // On a slow computer several frames lie between two pictures.
        _world.Follow(0.1);
        Afterimage.Leave(_popup.Get<Canvas>());
        _popup.Destroy();
        Look(0.06);
        Assert.Equal(2, _batch.Vertices.Length / 4);
        Assert.Equal((0, 2000), (_batch.Vertices[0].Position.X, _batch.Vertices[3].Position.X));
        // The card's left edge, at 1000 - 200 when whole, stands at 810: it has shrunk to 95
        // percent around its middle.
        Assert.Equal(1000 - 190, _batch.Vertices[4].Position.X, 1f);
        Assert.InRange(_batch.Vertices[4].Colour.A, 120, 135);
        Look(0.1);
        Assert.Equal(0, _batch.Vertices.Length);
        // After 0.16 s the afterimage is gone and the screen canvas is the only root.
        Assert.Single(_world.Roots);
    }

    [Fact]
    public void Without_a_window_nothing_is_left()
    {
        _world.Step(0.01);
        Afterimage.Leave(_popup.Get<Canvas>());
        Assert.Single(_world.Roots);
    }

    private void Look(double seconds = 0.01)
    {
        _world.Step(seconds);
        _world.Draw(_batch);
    }
}
