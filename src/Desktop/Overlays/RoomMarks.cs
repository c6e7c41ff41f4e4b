/*
 * Draws a room's lines as thin strips and its marks as small squares, with a label over each mark.
 * Make loads the room's scenery and builds the object with this drawable and the labels as
 * children.
 */
using System.Numerics;

namespace Lumaren.Desktop;

/// <summary>Shows the named places and the ways of a room over its furniture.</summary>
internal sealed class RoomMarks(Scenery room) : Drawable
{
    /// <summary>The marks as a thing to place in the room.</summary>
    public static SceneObject Make(string name)
    {
        var room = Scenery.Load(name);
        var marks = new SceneObject("marks") { new RoomMarks(room) { Layer = Layer.Tutorial } };
        foreach (var mark in room.Marks)
        {
            marks.Add(new Box(mark.Name, size: (200, 20))
            {
                new Canvas { Layer = Layer.Tutorial, Order = 1 },
                new Label { Text = mark.Name, Size = 15, Outline = 3, OutlineColour = Colour.Hex("3A2B4D") },
            }.At(mark.Position + new Vector2(0, 0.12f)));
            // The box just added is sized in pixels, the room in units.
            marks.Children[^1].LocalScale = new Vector2(Picture.UnitsPerPixel);
        }
        return marks;
    }

    protected override void Draw(DrawBatch batch)
    {
        foreach (var line in room.Lines)
        {
            var way = line.To - line.From;
            // The strip lies along the x axis, so it is turned first and moved afterwards: from
            // (1, 1) to (1, 4) it is 3 long, turned by 90 degrees and moved to (1, 1).
            var place = Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation(line.From);
            batch.Fill(new(0, -0.02f, way.Length(), 0.04f), place * Object.Matrix, Colour.Hex("4A8FDBC0"));
        }
        foreach (var mark in room.Marks)
        {
            batch.Fill(new(-0.05f, -0.05f, 0.1f, 0.1f), Matrix3x2.CreateTranslation(mark.Position) * Object.Matrix, Colour.Hex("E8486F"));
        }
    }
}
