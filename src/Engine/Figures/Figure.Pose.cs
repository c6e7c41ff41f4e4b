namespace Lumaren.Engine;

// What is to be drawn where, worked out when somebody looks.
public sealed partial class Figure
{
    /// <summary>All that is seen now, from back to front. Good until time passes.</summary>
    public ReadOnlySpan<FigurePiece> Look()
    {
        Update();
        var count = 0;
        foreach (var slot in Model.Orders[(int)View])
        {
            var part = _swapped[slot] == AsWorn ? _shown[slot] : _swapped[slot];
            if (part != FigureOutfit.Empty)
            {
                _pieces[count++] = new FigurePiece(slot, Math.Max(-1, part), Seen(Model.Slots[slot].Bone));
            }
        }
        return _pieces.AsSpan(0, count);
    }

    /// <summary>Takes what a bone carries to the figure, for things that follow it.</summary>
    public Matrix3x2 PlaceOf(string bone)
    {
        Update();
        return Model.FindBone(bone) is >= 0 and var number
            ? Seen(number)
            : throw new ArgumentException($"{Model.Name} have no bone \"{bone}\".");
    }

    private Matrix3x2 Seen(int bone) => Mirrored ? _body.Places[bone] * Matrix3x2.CreateScale(-1, 1) : _body.Places[bone];

    private void Update()
    {
        if (_posed && _unseen == 0)
        {
            return;
        }
        _pose.Rest();
        _outfit.Parts(View).CopyTo(_shown, 0);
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
