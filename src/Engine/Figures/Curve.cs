/*
 * Turns the keys of an animation into a value for any moment. The constructor does the work that
 * depends on keys alone: it closes the ring and gives each key a slope. `At` then finds the span
 * around a time and blends its two keys by the ease of the earlier one. Nothing changes after
 * construction, and at least one key is needed.
 */
namespace Lumaren.Engine;

/// <summary>One value of one bone over the time of an animation.</summary>
internal sealed class Curve
{
    private readonly float[] _times;
    private readonly float[] _values;
    private readonly float[] _slopes;
    private readonly KeyEase[] _eases;
    private readonly float _end;

    /// <param name="keys">In the order of their times.</param>
    /// <param name="length">Length of the animation.</param>
    /// <param name="closed">After the last key the value goes on to the first.</param>
    public Curve(IReadOnlyList<Key> keys, float length, bool closed)
    {
        var ring = closed && keys.Count > 1 && keys[^1].Time < length;
        // The first key comes again one length later, so the way back is a span like others: keys
        // at 0.2 and 0.8 with length 1 gain one at 1.2.
        var all = ring ? [.. keys, keys[0] with { Time = keys[0].Time + length }] : keys;
        _times = [.. all.Select(static key => key.Time)];
        _values = [.. all.Select(static key => key.Value)];
        _eases = [.. all.Select(static key => key.Ease)];
        _slopes = new float[all.Count];
        for (var i = 0; i < all.Count; i++)
        {
            // Needs times and values already filled. Two keys have a single span, so their ends
            // stay level even when closed.
            _slopes[i] = SlopeAt(i, closed && all.Count > 2);
        }
        _end = ring ? length : float.PositiveInfinity;
    }

    public readonly record struct Key(float Time, float Value, KeyEase Ease = KeyEase.Smooth);

    public float At(float time)
    {
        var times = _times;
        if (time < times[0])
        {
            if (_end == float.PositiveInfinity)
            {
                return _values[0];
            }
            // Moves into the closing span: with those keys, 0.1 becomes 1.1, three quarters from
            // 0.8 to 1.2.
            time += _end;
        }
        var last = times.Length - 1;
        var i = 0;
        // Passes keys of equal time, so the span below is never zero.
        while (i < last && times[i + 1] <= time)
        {
            i++;
        }
        if (i == last)
        {
            return _values[last];
        }
        var span = times[i + 1] - times[i];
        var t = (time - times[i]) / span;
        var from = _values[i];
        var way = _values[i + 1] - from;
        return _eases[i] switch
        {
            KeyEase.Linear => from + way * t,
            KeyEase.Hold => from,
            KeyEase.In => from + way * Easing.At(Ease.InQuad, t),
            KeyEase.Out => from + way * Easing.At(Ease.OutQuad, t),
            KeyEase.Over => from + way * Easing.At(Ease.OutBack, t),
            _ => from + t * (span * _slopes[i] * (1 - t) * (1 - t) + t * (way * (3 - 2 * t) - span * _slopes[i + 1] * (1 - t))),
        };
    }

    /// <summary>Level at turning points, so that no value overshoots its keys; between them the mean of both sides.</summary>
    private float SlopeAt(int i, bool closed)
    {
        var last = _times.Length - 1;
        if (!closed && (i == 0 || i == last))
        {
            return 0;
        }
        var before = Steepness(i == 0 ? last - 1 : i - 1);
        var after = Steepness(i == last ? 0 : i);
        // The harmonic mean stays near the flatter side: 1 and 3 give 1.5.
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    private float Steepness(int i) => (_values[i + 1] - _values[i]) / Math.Max(1e-5f, _times[i + 1] - _times[i]);
}
