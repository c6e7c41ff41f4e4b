namespace Lumaren.Engine;

// What is to be drawn where, worked out when somebody looks.
public sealed partial class FigureActor
{
    /// <summary>Slots of the present view from back to front.</summary>
    internal ReadOnlySpan<int> Order => Model.Orders[(int)View];

    /// <summary>The part that a slot shows; -1 for none.</summary>
    internal int Part(int slot) => _shown[slot];

    /// <summary>Takes the drawing of a slot to the figure: art pixels from the ground between its feet.</summary>
    internal Matrix3x2 SlotPlace(int slot) => BonePlace(Model.Slots[slot].Bone);

    /// <summary>The place of a bone in the figure, for things that follow it.</summary>
    internal Matrix3x2 BonePlace(int bone)
    {
        var place = _body.Places[bone];
        return Mirrored ? place * Matrix3x2.CreateScale(-1, 1) : place;
    }

    /// <summary>Brings the pose up to date.</summary>
    internal void Look()
    {
        if (_posed && _unseen == 0 && _fade >= FadeTime)
        {
            return;
        }
        _pose.Rest();
        for (var slot = 0; slot < _shown.Length; slot++)
        {
            _shown[slot] = _outfit.Parts(View)[slot];
        }
        foreach (ref readonly var track in _tracks.AsSpan())
        {
            if (track.Animation is { } animation)
            {
                _pose.Apply(animation, track.Time, _outfit, View);
                foreach (var (time, slot, part) in animation.Changes)
                {
                    _shown[slot] = time <= track.Time ? part : _shown[slot];
                }
            }
        }
        for (var slot = 0; slot < _shown.Length; slot++)
        {
            _shown[slot] = _swapped[slot] == FigureOutfit.AsWorn ? _shown[slot] : _swapped[slot];
        }
        _fade += _unseen;
        if (_fade < FadeTime)
        {
            var t = _fade / FadeTime;
            _pose.MixFrom(_before, t * t * (3 - 2 * t));
        }
        _body.Solve(_pose, View, _posed ? _unseen : null, _moved);
        _posed = true;
        _unseen = 0;
        _moved = default;
    }
}
