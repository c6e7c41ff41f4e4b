/*
 * Reads each skin with all the entries it is "like" into one FigureSkin. Nothing is replaced in
 * its lists: ReadBuild and ReadParts append layer by layer, and FigureOutfit.PutOn goes through
 * them in order, so the last entry for a bone or slot wins. ReadBuild has to finish with every
 * layer before ReadParts begins, because the outline of a part depends on the final sizes.
 */
namespace Lumaren.Engine;

public sealed partial class FigureReader
{
    private void ReadSkins(FigureNode skins)
    {
        foreach (var node in skins.Entries())
        {
            var skin = new FigureSkin(node.Name);
            var layers = Ancestry(node);
            foreach (var layer in layers)
            {
                layer.Allow("like", "role", "parts", "front", "back", "joints", "back-joints", "turns", "sizes", "colours");
                ReadBuild(skin, layer);
            }
            // The colours of all layers together apply to inherited parts too, so a skin can
            // recolour what it is like without naming its parts again.
            var recolour = string.Join(' ', Merged(layers, "colours").Select(static pair => $"{pair.Key}={pair.Value.Text()}"));
            foreach (var layer in layers)
            {
                ReadParts(skin, layer["parts"], [FigureView.Front, FigureView.Back], recolour);
                ReadParts(skin, layer["front"], [FigureView.Front], recolour);
                ReadParts(skin, layer["back"], [FigureView.Back], recolour);
            }
            _model.Skins[skin.Name] = skin;
        }
    }

    private void ReadBuild(FigureSkin skin, FigureNode node)
    {
        skin.Role = node["role"].IsNothing ? skin.Role : node["role"].Text();
        foreach (var joint in node["joints"].Entries())
        {
            if (BoneNumber(joint, joint.Name) is >= 0 and var bone)
            {
                var at = joint.Point();
                skin.Joints.Add((FigureView.Front, bone, at));
                // From behind, left and right change places: a joint at (3, 10) sits at (-3, 10).
                skin.Joints.Add((FigureView.Back, bone, new Vector2(-at.X, at.Y)));
            }
        }
        // Read after "joints" to override the mirrored places. In a later layer, "joints" in turn
        // overrides the "back-joints" of an earlier one.
        foreach (var joint in node["back-joints"].Entries())
        {
            if (BoneNumber(joint, joint.Name) is >= 0 and var bone)
            {
                skin.Joints.Add((FigureView.Back, bone, joint.Point()));
            }
        }
        foreach (var turn in node["turns"].Entries())
        {
            if (BoneNumber(turn, turn.Name) is >= 0 and var bone)
            {
                skin.Turns.Add((bone, turn.Angle()));
            }
        }
        foreach (var size in node["sizes"].Entries())
        {
            if (BoneNumber(size, size.Name) is >= 0 and var bone)
            {
                skin.Sizes.Add((bone, size.Number(1)));
            }
        }
    }

    private void ReadParts(FigureSkin skin, FigureNode parts, ReadOnlySpan<FigureView> views, string recolour)
    {
        foreach (var part in parts.Entries())
        {
            if (SlotNumber(part, part.Name) is >= 0 and var slot)
            {
                // A part shown smaller gets a thicker line, so that it looks alike once scaled:
                // size 0.8 gives 5, size 1.5 gives 2.7. Rounding keeps nearly equal sizes from
                // making parts of their own: 1.01 gives 4, the usual line.
                var line = MathF.Round(FigurePart.UsualLine / SizeOf(skin, _model.Slots[slot].Bone), 1);
                var number = PartNumber(part, line, recolour);
                foreach (var view in views)
                {
                    skin.Parts.Add((view, slot, number));
                }
            }
        }
    }

    /// <summary>How much smaller or larger a skin shows what sits on a bone.</summary>
    private float SizeOf(FigureSkin skin, int bone)
    {
        // Sizes multiply up to the root: 0.5 on a hand below a body of 0.9 makes 0.45. Only the
        // sizes of this skin count, the last one for each bone.
        var size = 1f;
        for (; bone >= 0; bone = _model.Bones[bone].Parent)
        {
            var own = skin.Sizes.FindLastIndex(entry => entry.Bone == bone);
            size *= own < 0 ? 1 : skin.Sizes[own].Size;
        }
        return size;
    }
}
