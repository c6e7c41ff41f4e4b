/*
 * Reads one drawn room back as scenery and checks its pieces, marks and lines. The drawing is 1000
 * by 600 with its origin at the top left; the world has its origin in the middle, y pointing up,
 * and 100 units of the drawing to one of its own.
 */
namespace Lumaren.Content.Tests;

public class RoomTests
{
    [Fact]
    public void A_room_is_read_as_pieces_marks_and_lines_in_units_of_the_world()
    {
        using var shop = new Workshop().With("content/rooms/ward.svg", Workshop.Svg("""
            <defs><rect id="bed" x="-50" y="-80" width="100" height="80"/></defs>
            <g id="floor"><rect width="1000" height="600"/></g>
            <g id="furniture">
              <use id="bed-1" href="#bed" x="300" y="400" data-order="6" data-level="2"/>
              <g id="lamp" transform="translate(500 300) scale(-1 1)"><rect width="40" height="10"/></g>
            </g>
            <g id="front"><rect y="590" width="10" height="10"/></g>
            <g id="marks" display="none">
              <circle id="door" cx="0" cy="600" r="6" data-opens="left"/>
              <g><line id="way" x1="500" y1="300" x2="600" y2="200" data-order="7"/></g>
            </g>
            """, "viewBox=\"0 0 1000 600\""));
        var store = shop.Open();

        var room = Scenery.Read(store.Read("rooms/ward.plan")!);

        Assert.Equal(["floor", "bed-1", "lamp", "front"], room.Pieces.Select(static piece => piece.Name));
        // The bed's order is its own data-order; the lamp has none and gets 0. Floor and front lie
        // far below and above them.
        Assert.Equal([-1000, 6, 0, 1000], room.Pieces.Select(static piece => piece.Order));
        // The bed at (300, 400) comes to ((300 - 500) / 100, (300 - 400) / 100) = (-2, -1). Floor
        // and front are not moved, so they sit at the drawing's origin, the top left corner.
        Assert.Equal([new(-5, 3), new(-2, -1), new(0, 0), new(-5, 3)], room.Pieces.Select(static piece => piece.Position));
        Assert.Equal("2", room.Pieces[1].Data["level"]);
        Assert.Equal(new Area(-51, -1, 102, 82), store.Picture(room.Pieces[1].Picture).Bounds);
        // Mirroring is drawn into the picture, so the lamp reaches from -40 to 0 and not from 0 to
        // 40. Its shift went into the position instead.
        Assert.Equal(new Area(-41, -11, 42, 12), store.Picture(room.Pieces[2].Picture).Bounds);
        var door = Assert.Single(room.Marks);
        Assert.Equal(("door", new Vector2(-5, -3), "left"), (door.Name, door.Position, door.Data["opens"]));
        // The line is found although it lies in a group of its own and the marks are not
        // displayed.
        Assert.Equal((new Vector2(0, 0), new Vector2(1, 1)), (Assert.Single(room.Lines).From, room.Lines[0].To));
        Assert.Equal("7", room.Lines[0].Data["order"]);
    }
}
