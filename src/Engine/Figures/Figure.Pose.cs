namespace Lumaren.Engine;

// What is to be drawn where, worked out when somebody looks.
public sealed partial class Figure
{
    /// <summary>All that is seen now, from back to front. Good until time passes.</summary>
    public ReadOnlySpan<FigurePiece> Look()
    {
        Update();
        var count = 0;
        foreach (var slot in _order.AsSpan(0, _orderCount))
        {
            var part = _swapped[slot] == AsWorn ? _shown[slot] : _swapped[slot];
            if (IsBlinking && Model.Blinks.TryGetValue(part, out var closed))
            {
                part = closed;
            }
            if (part != FigureOutfit.Empty)
            {
                _pieces[count++] = new FigurePiece(slot, Math.Max(-1, part), Seen(Model.Slots[slot].Bone));
            }
        }
        return _pieces.AsSpan(0, count);
    }

    /// <summary>Takes what a bone carries to the figure: to find its head, for example.</summary>
    public Matrix3x2 PlaceOf(string bone)
    {
        Update();
        if (Model.FindBone(bone) is >= 0 and var number)
        {
            return Seen(number);
        }
        Log.Error($"The figure {Model.Name} has no bone \"{bone}\".");
        return Matrix3x2.Identity;
    }

    /// <summary>Eyes close for a moment every few seconds, now and then twice in a row.</summary>
    private bool IsBlinking => _age % 3.1f < 0.12f || _age % 9.3f is > 0.26f and < 0.36f;

    /// <summary>Finds which slots are there, and what lies before what, after the animations changed.</summary>
    private void Arrange()
    {
        _orderCount = 0;
        AddSlots(over: false);
        AddSlots(over: true);
    }

    private void AddSlots(bool over)
    {
        foreach (var slot in Model.Orders[(int)View])
        {
            if (IsOver(slot) == over && Model.Bones[Model.Slots[slot].Bone].With is var with && (with.Length == 0 || IsPlaying(with)))
            {
                _order[_orderCount++] = slot;
            }
        }
    }

    private bool IsOver(int slot)
    {
        foreach (ref readonly var track in _tracks.AsSpan())
        {
            if (track.Animation is { } animation && animation.Over.AsSpan().Contains(slot))
            {
                return true;
            }
        }
        return false;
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
            if (track.Seen is ({ } animation, var now))
            {
                _pose.Apply(animation, now, _outfit, View);
                foreach (var (time, slot, part) in animation.Changes)
                {
                    _shown[slot] = time > now ? _shown[slot]
                        : part <= FigureModel.FirstShape ? Model.Shapes[FigureModel.FirstShape - part].GetValueOrDefault(_shown[slot], _shown[slot])
                        : part;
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
