namespace Lumaren.Engine;

/// <summary>The values of all bones at one moment, before they become places.</summary>
internal sealed class FigurePose(FigureModel model)
{
    public float[] Values { get; } = new float[model.ValueCount];

    public void Rest() => Array.Clear(Values);

    public void CopyFrom(FigurePose other) => other.Values.CopyTo(Values, 0);

    /// <summary>Takes over what the animation moves and leaves the rest as it is.</summary>
    public void Apply(FigureAnimation animation, float time, FigureOutfit outfit, FigureView view)
    {
        foreach (var (value, curve) in animation.Movements)
        {
            Values[value] = curve.At(time);
        }
        foreach (var (bone, place) in animation.Fixtures)
        {
            var offset = (place - outfit.Joints(view)[bone]) / outfit.Stature;
            Values[bone * FigureModel.ChannelCount + (int)Channel.X] += offset.X;
            Values[bone * FigureModel.ChannelCount + (int)Channel.Y] += offset.Y;
        }
    }

    /// <summary>Comes from another pose; at 1 nothing of it is left.</summary>
    public void MixFrom(FigurePose other, float share)
    {
        for (var i = 0; i < Values.Length; i++)
        {
            Values[i] = other.Values[i] + (Values[i] - other.Values[i]) * share;
        }
    }
}
