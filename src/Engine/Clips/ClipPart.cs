/*
 * Puts one track's curve values for a given time onto the object found for it; ClipPlayer binds a
 * clip's tracks when it first shows the clip and reuses them afterwards.
 */
namespace Lumaren.Engine;

/// <summary>A part that was found, and what a clip does to it.</summary>
internal readonly struct ClipPart(ClipTrack track, SceneObject thing, Vector2 place)
{
    /// <summary>
    /// While this is null, opacity and colour tracks match no case in Show and change nothing.
    /// </summary>
    private readonly IColoured? _coloured = thing.Get<IColoured>();

    public void Show(float time)
    {
        var curves = track.Curves;
        var value = curves[0].At(time);
        switch (track.What)
        {
            case ClipChange.Place:
                // Offsets start from the remembered place, not the current position, so repeated
                // calls don't add up.
                thing.LocalPosition = place + new Vector2(value, curves[1].At(time));
                break;
            case ClipChange.Size:
                thing.LocalScale = new Vector2(value, curves[1].At(time));
                break;
            case ClipChange.Angle:
                thing.LocalAngle = value;
                break;
            case ClipChange.Opacity when _coloured is not null:
                _coloured.Opacity = value;
                break;
            case ClipChange.Colour when _coloured is not null:
                _coloured.Colour = new((byte)value, (byte)curves[1].At(time), (byte)curves[2].At(time), _coloured.Colour.A);
                break;
            case ClipChange.Switch:
                // Keys hold 1 for on, 0 for off.
                thing.Active = value > 0;
                break;
        }
    }
}
