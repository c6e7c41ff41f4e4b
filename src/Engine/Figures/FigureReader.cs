/*
 * Builds a FigureModel in a fixed order, as each step looks up what earlier ones stored. The
 * skeleton gives the bones, legs and slots; skins add parts for them; animations refer to all of
 * these; blinking comes last, though it is written in the skeleton, because it needs every face
 * shown anywhere. The steps share _model, which they fill as they go. A failed lookup reports a
 * fault and gives -1, which callers must drop or replace before using it as an index.
 */
using System.Text.Json;

namespace Lumaren.Engine;

/// <summary>
/// Reads the files of a figure, joined to { skeleton, skins, animations }. Their form is described in
/// content/figures/README.md. Whatever is wrong is reported, and the rest read on.
/// </summary>
public sealed partial class FigureReader
{
    private readonly FigureModel _model;
    /// <summary>
    /// The root of all files, kept so that Ancestry can find the entries named by "like".
    /// </summary>
    private readonly FigureNode _files;

    private FigureReader(string name, FigureNode files)
    {
        _model = new FigureModel(name);
        _files = files;
    }

    /// <summary>Reads a figure and adds all faults to the list.</summary>
    public static FigureModel Read(string name, JsonElement files, List<FigureFault> faults)
    {
        var root = new FigureNode(files, [], faults);
        var reader = new FigureReader(name, root);
        reader.ReadSkeleton(root["skeleton"]);
        reader.ReadSkins(root["skins"]);
        reader.ReadAnimations(root["animations"]);
        reader.ReadBlink(root["skeleton"]["blink"]);
        return reader._model;
    }

    /// <summary>Reads a figure that was checked before.</summary>
    public static FigureModel Read(string name, ReadOnlyMemory<byte> json)
    {
        var faults = new List<FigureFault>();
        // The document is disposed on return, so the model must not hold on to any of its
        // elements.
        using var document = JsonDocument.Parse(json);
        var model = Read(name, document.RootElement, faults);
        // Here a single fault is enough to refuse the figure; the message carries only the first.
        return faults.Count == 0 ? model : throw new InvalidDataException($"{name}: {faults[0]}");
    }

    private void ReadSkeleton(FigureNode skeleton)
    {
        skeleton.Allow("bones", "legs", "front", "back", "blink", "more", "close-up");
        var bones = new List<Bone>();
        foreach (var node in skeleton["bones"].Entries())
        {
            node.Allow("on", "at", "back", "pivot", "swing", "with");
            // Only bones already read are searched, so a parent always has a lower number than its
            // children, and walks from parent to parent end at -1. The first bone becomes the
            // root; a later one without a known parent is faulted and hung on bone 0.
            var parent = node["on"].IsNothing ? -1 : bones.FindIndex(bone => bone.Name == node["on"].Text());
            if (parent < 0 && bones.Count > 0)
            {
                node.Fault("needs the name of a bone above it: \"on\"");
                parent = 0;
            }
            var at = node["at"].Point();
            // Unless given, the place from behind is the mirrored one: (5, 12) becomes (-5, 12).
            var back = node["back"].Point(new Vector2(-at.X, at.Y));
            // Taken over from the parent, which has its own value settled by now, so it reaches
            // down a whole chain of bones.
            var with = node["with"].Text(parent < 0 ? "" : bones[parent].With);
            bones.Add(new Bone(node.Name, parent, at, back, node["pivot"].Point(), ReadSwing(node["swing"]), with));
        }
        // Stored before legs and slots are read, since these find their bones by name in the
        // model.
        _model.Bones = [.. bones];
        _model.Legs = [.. skeleton["legs"].Items().Select(ReadLeg).OfType<Leg>()];
        var slots = new List<Slot>();
        // Both orders add to one list, so a slot has the same number from the front and from
        // behind.
        _model.Orders[(int)FigureView.Front] = ReadOrder(skeleton["front"], slots);
        _model.Orders[(int)FigureView.Back] = ReadOrder(skeleton["back"], slots);
        _model.Slots = [.. slots];
        _model.CloseUp = ReadCloseUp(skeleton["close-up"]);
        foreach (var part in skeleton["more"].Items())
        {
            // The number is not needed; the call enters the part in the model even if no skin or
            // animation shows it.
            PartNumber(part, FigurePart.UsualLine, "");
        }
    }

    private static CloseUp? ReadCloseUp(FigureNode node)
    {
        if (node.IsNothing)
        {
            return null;
        }
        node.Allow("size", "line", "pixels", "star");
        return new CloseUp(node["size"].Number(1), node["line"].Number(FigurePart.UsualLine), node["pixels"].Number(2), node["star"].Text());
    }

    private static Swing? ReadSwing(FigureNode node)
    {
        if (node.IsNothing)
        {
            return null;
        }
        node.Allow("speed", "calm", "weight", "limit", "towards", "hangs");
        // Only the direction counts, as its length is brought to 1: (3, 4) becomes (0.6, 0.8).
        var towards = node["towards"].Point(new Vector2(0, -1));
        return new Swing(
            node["speed"].Number(1.6f), node["calm"].Number(0.25f), node["weight"].Number(1),
            node["limit"].Number(50) * (MathF.PI / 180), Vector2.Normalize(towards), node["hangs"].Truth());
    }

    private Leg? ReadLeg(FigureNode node)
    {
        int[] bones = [.. node.Items().Select(bone => BoneNumber(bone, bone.Text()))];
        // One unknown bone discards the whole leg; the null is filtered out by OfType in
        // ReadSkeleton.
        if (bones.Length == 3 && !bones.Contains(-1))
        {
            return new Leg(bones[0], bones[1], bones[2]);
        }
        node.Fault("a leg needs three bones: [\"upper leg\", \"lower leg\", \"foot\"]");
        return null;
    }

    private int[] ReadOrder(FigureNode node, List<Slot> slots)
    {
        var order = new List<int>();
        foreach (var item in node.Items())
        {
            // "hat on head" names a slot and its bone. Without " on " the first and last word are
            // the same, so the slot sits on the bone of its own name.
            var words = item.Text().Split(" on ");
            var slot = slots.FindIndex(known => known.Name == words[0]);
            // The first mention settles the bone; when the other side names the slot again, a bone
            // written there is not read.
            if (slot < 0)
            {
                slot = slots.Count;
                // An unknown bone is faulted and replaced by bone 0, so that SizeOf can start from
                // it.
                slots.Add(new Slot(words[0], Math.Max(0, BoneNumber(item, words[^1]))));
            }
            order.Add(slot);
        }
        return [.. order];
    }

    private int BoneNumber(FigureNode at, string name)
    {
        var bone = _model.FindBone(name);
        if (bone < 0)
        {
            at.Fault($"there is no bone \"{name}\"");
        }
        return bone;
    }

    /// <summary>
    /// Finds slots only after ReadSkeleton has stored them, when both orders are read.
    /// </summary>
    private int SlotNumber(FigureNode at, string name)
    {
        var slot = _model.FindSlot(name);
        if (slot < 0)
        {
            at.Fault($"there is no slot \"{name}\"");
        }
        return slot;
    }
}
