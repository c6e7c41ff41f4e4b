namespace Lumaren.Game;

/// <summary>
/// The things that a festival brings, as they are drawn in a room of their own: each has the name of its place in the game, and
/// its parts that move have that name and a little more.
/// </summary>
internal static class DecorDrawing
{
    /// <summary>Makes one of the things, around its own 0,0; nothing if this festival has none for that place.</summary>
    /// <param name="sheet">The drawing of the festival.</param>
    /// <param name="name">The place.</param>
    /// <param name="isInWorld">It stands in the village, and not on a screen.</param>
    public static SceneObject? Make(string sheet, string name, bool isInWorld)
    {
        if (!ContentStore.Shared.Files($"rooms/{sheet}.plan").Any())
        {
            return null;
        }
        var drawn = Scenery.Load(sheet);
        var parts = drawn.Pieces.Where(piece => piece.Name == name || piece.Name.StartsWith(name + "-", StringComparison.Ordinal)).ToList();
        if (parts.Count == 0)
        {
            return null;
        }
        // Several things that belong together lie around a mark.
        var origin = drawn.Marks.FirstOrDefault(mark => mark.Name == name)?.Position ?? parts[0].Position;
        var all = new SceneObject(name);
        all.LocalScale = isInWorld ? Vector2.One : new(1 / Picture.UnitsPerPixel);
        var things = new Dictionary<string, (Scenery.Piece Piece, SceneObject Thing)>();
        foreach (var part in parts)
        {
            var thing = new SceneObject(part.Name);
            if (things.Values.LastOrDefault(other => part.Name.StartsWith(other.Piece.Name + "-", StringComparison.Ordinal)) is { Thing: { } whole, Piece: { } piece })
            {
                whole.Add(thing.At(part.Position - piece.Position));
            }
            else
            {
                all.Add(thing.At(part.Position - origin));
                things[part.Name] = (part, thing);
                thing.Add(new Group());
                if (isInWorld)
                {
                    thing.Add(new Canvas { Stands = true, Order = part.Order });
                }
            }
            thing.Add(new Sprite(Pictures.Get(part.Picture)));
            if (part.Data.TryGetValue("moves", out var motion))
            {
                thing.Add(new Liveliness(motion));
            }
        }
        return all;
    }
}
