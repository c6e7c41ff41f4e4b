namespace Lumaren.Engine;

/// <summary>What one figure wears: its skins, one over the other, and what the game changed since.</summary>
internal sealed class FigureOutfit
{
    /// <summary>The part number of a slot that shows nothing.</summary>
    public const int Empty = -1;

    private readonly FigureModel _model;
    private readonly Vector2[][] _joints;
    private readonly int[][] _parts;
    private readonly float[][] _turns;

    public FigureOutfit(FigureModel model)
    {
        _model = model;
        _joints = [new Vector2[model.Bones.Length], new Vector2[model.Bones.Length]];
        _parts = [new int[model.Slots.Length], new int[model.Slots.Length]];
        _turns = [new float[model.Bones.Length], new float[model.Bones.Length]];
        Sizes = new float[model.Bones.Length];
        Wear([]);
    }

    /// <summary>Whose animations are played.</summary>
    public string Role { get; private set; } = "";

    /// <summary>How much longer the legs are than usual; steps and hops grow with them.</summary>
    public float Stature { get; private set; } = 1;

    public float[] Sizes { get; }

    public Vector2[] Joints(FigureView view) => _joints[(int)view];

    /// <summary>How far each bone is always turned, in radians.</summary>
    public float[] Turns(FigureView view) => _turns[(int)view];

    /// <summary>The part of each slot; -1 for none.</summary>
    public int[] Parts(FigureView view) => _parts[(int)view];

    public void Wear(ReadOnlySpan<string> skins)
    {
        Array.Fill(Sizes, 1);
        foreach (var view in (ReadOnlySpan<FigureView>)[FigureView.Front, FigureView.Back])
        {
            Array.Fill(Parts(view), Empty);
            Array.Fill(Turns(view), 0);
            for (var bone = 0; bone < _model.Bones.Length; bone++)
            {
                Joints(view)[bone] = _model.Bones[bone].At(view);
            }
        }
        Role = "";
        foreach (var name in skins)
        {
            if (_model.Skins.TryGetValue(name, out var skin))
            {
                PutOn(skin);
            }
            else
            {
                Log.Error($"The figure {_model.Name} has no skin \"{name}\".");
            }
        }
        Stature = _model.Legs.Length == 0 ? 1 : LegHeight(Joints(FigureView.Front)) / LegHeight([.. _model.Bones.Select(static bone => bone.Front)]);
    }

    private void PutOn(FigureSkin skin)
    {
        Role = skin.Role ?? Role;
        foreach (var (view, slot, part) in skin.Parts)
        {
            Parts(view)[slot] = part;
        }
        foreach (var (view, bone, place) in skin.Joints)
        {
            Joints(view)[bone] = place;
        }
        foreach (var (bone, angle) in skin.Turns)
        {
            Turns(FigureView.Front)[bone] = angle;
            Turns(FigureView.Back)[bone] = _model.Bones[bone].Front.X == 0 ? angle : -angle;
        }
        foreach (var (bone, size) in skin.Sizes)
        {
            Sizes[bone] = size;
        }
    }

    private float LegHeight(Vector2[] joints)
    {
        var height = 0f;
        for (var bone = _model.Legs[0].Hip; bone >= 0; bone = _model.Bones[bone].Parent)
        {
            height += joints[bone].Y;
        }
        return height;
    }
}
