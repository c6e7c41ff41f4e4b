/*
 * Translates what is written for slots and parts into numbers, and collects the parts themselves.
 * PartNumber enters a part in the model the first time it is asked for, so reading skins,
 * animations and blinks is also what fills PartList. ShownPart and ReadBlink derive further parts
 * from those already shown, which is why they depend on the skins, and ReadBlink on the animations
 * as well.
 */
namespace Lumaren.Engine;

// What is shown in the slots.
public sealed partial class FigureReader
{
    /// <summary>Whoever lies under a blanket shows only these slots.</summary>
    private IEnumerable<FigureAnimation.Change> HideOthers(FigureNode node)
    {
        // Without "only" the set is empty and nothing is hidden. An unknown name leaves -1 in it,
        // which matches no slot.
        var kept = node.Items().Select(slot => SlotNumber(slot, slot.Text())).ToHashSet();
        return kept.Count == 0
            ? []
            : Enumerable.Range(0, _model.Slots.Length).Where(slot => !kept.Contains(slot)).Select(static slot => new FigureAnimation.Change(0, slot, FigureOutfit.Empty));
    }

    /// <summary>A part that stays, or a list of [time, "part"]; "" shows none.</summary>
    private IEnumerable<FigureAnimation.Change> ReadChanges(FigureNode node, float length)
    {
        // Being an iterator, this runs when it is enumerated, and a second enumeration would
        // report faults and add shapes again.
        var slot = SlotNumber(node, node.Name);
        if (slot < 0)
        {
            yield break;
        }
        if (node.IsText)
        {
            yield return new FigureAnimation.Change(0, slot, ShownPart(node, slot));
            yield break;
        }
        foreach (var item in node.Items())
        {
            FigureNode[] parts = [.. item.Items()];
            if (parts.Length != 2 || parts[0].Number() > length)
            {
                node.Fault("needs \"part\" or [[time, \"part\"], ...] within the length");
                continue;
            }
            yield return new FigureAnimation.Change(parts[0].Number(), slot, ShownPart(parts[1], slot));
        }
    }

    /// <summary>A part of its own, or "hand-open.*": that drawing in whatever colour the skin shows there.</summary>
    private int ShownPart(FigureNode node, int slot)
    {
        if (!node.Text().EndsWith(".*", StringComparison.Ordinal))
        {
            return PartNumber(node, FigurePart.UsualLine, "");
        }
        // Everything that any skin puts in this slot, from either side; empty slots have no colour
        // to take over.
        var worn = _model.Skins.Values.SelectMany(static skin => skin.Parts).Where(part => part.Slot == slot && part.Part >= 0).Select(static part => part.Part);
        // Only the drawing changes, while colour, line and recolouring stay: "hand-open.*" over a
        // worn "hand.green" leads to "hand-open.green".
        var shape = worn.Distinct().ToDictionary(static part => part, part => PartNumber(node, _model.PartList[part] with { Id = node.Text()[..^2] }));
        _model.Shapes.Add(shape);
        // Shapes are numbered downwards from FirstShape, so the second one gets FirstShape - 1,
        // and its index is FirstShape minus its number.
        return FigureModel.FirstShape - (_model.Shapes.Count - 1);
    }

    /// <summary>For every face that somebody shows, the same with closed eyes.</summary>
    private void ReadBlink(FigureNode blink)
    {
        if (blink.IsNothing || SlotNumber(blink["slot"], blink["slot"].Text()) is not (>= 0 and var slot))
        {
            return;
        }
        var closed = string.Join(' ', blink["with"].Entries().Select(static pair => $"{pair.Name}={pair.Text()}"));
        // Faces come from skins and from animations, so both must be complete by now.
        var faces = _model.Skins.Values.SelectMany(static skin => skin.Parts).Where(part => part.Slot == slot).Select(static part => part.Part)
            .Concat(_model.Animations.Values.SelectMany(static animation => animation.Changes).Where(change => change.Slot == slot).Select(static change => change.Part));
        foreach (var face in faces.Where(static part => part >= 0).Distinct().ToArray())
        {
            var open = _model.PartList[face];
            // The closed eyes are added behind the recolouring the face already has. Trimming
            // matters when it has none: a leading space would become part of the name and make a
            // different part.
            _model.Blinks[face] = PartNumber(blink["with"], open with { Recolour = $"{open.Recolour} {closed}".TrimStart() });
        }
    }

    /// <summary>The number of a part by what is written for it: "arm.green", or "" for none.</summary>
    private int PartNumber(FigureNode node, float line, string recolour)
    {
        var text = node.Text();
        if (text.Length == 0)
        {
            return -1;
        }
        // The first dot splits here, so everything behind it belongs to the colour.
        var dot = text.IndexOf('.');
        return PartNumber(node, new FigurePart(_model.Name, dot < 0 ? text : text[..dot], dot < 0 ? "" : text[(dot + 1)..], line, recolour));
    }

    /// <summary>
    /// Parts are the same when their short names are, which includes line and recolouring. The
    /// number is the index in PartList, so that list may only grow at its end. The origin kept is
    /// the first place that named the part.
    /// </summary>
    private int PartNumber(FigureNode node, FigurePart part)
    {
        if (!_model.PartNumbers.TryGetValue(part.ShortName, out var number))
        {
            number = _model.PartList.Count;
            _model.PartList.Add(part);
            _model.PartNumbers.Add(part.ShortName, number);
            _model.PartOrigins.Add(part.ShortName, node.Steps);
        }
        return number;
    }
}
