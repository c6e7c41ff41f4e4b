/*
 * Builds the curves of an animation, one for each value of a pose that it moves. ValuesOf turns a
 * written name into value numbers, bone * ChannelCount + channel, and ReadKeys reads the keys
 * through Measure. ReadCurves gathers them by value number in one dictionary: own keys first, then
 * the switch for turns, then the echoes, which copy what is already there.
 */
namespace Lumaren.Engine;

// Keys of animations, from the measures of the drawing to those of the game.
public sealed partial class FigureReader
{
    /// <summary>
    /// "size" sets two channels at once. Where "size" and "wide" are both given for a bone, the one
    /// read last has the width.
    /// </summary>
    private static readonly Dictionary<string, Channel[]> s_channels = new()
    {
        ["angle"] = [Channel.Angle],
        ["x"] = [Channel.X],
        ["y"] = [Channel.Y],
        ["size"] = [Channel.Wide, Channel.Tall],
        ["wide"] = [Channel.Wide],
        ["tall"] = [Channel.Tall],
        ["skew"] = [Channel.Skew],
    };

    private Dictionary<int, Curve> ReadCurves(List<FigureNode> layers, float length, bool closed)
    {
        var keys = new Dictionary<int, List<Curve.Key>>();
        foreach (var entry in Merged(layers, "keys").Values)
        {
            foreach (var (value, channel) in ValuesOf(entry))
            {
                keys[value] = ReadKeys(entry, channel, length, closed);
            }
        }
        // "Turns" switched off is itself a curve, a constant 1 in a value that belongs to no bone.
        if (!Last(layers, "turns").Truth(true))
        {
            keys[_model.NoTurns] = [new Curve.Key(0, 1)];
        }
        // An echo may repeat another echo only if that one was added before it.
        foreach (var echo in Merged(layers, "echo").Values)
        {
            AddEcho(echo, keys, length);
        }
        // An entry whose keys were all faulty gets no curve, so FigurePose.Apply leaves its value
        // alone. Until here its empty list still keeps an echo out.
        return keys.Where(static pair => pair.Value.Count > 0).ToDictionary(static pair => pair.Key, pair => new Curve(pair.Value, length, closed));
    }

    /// <summary>The values that a name like "arm-front.angle" moves.</summary>
    private IEnumerable<(int Value, Channel? Channel)> ValuesOf(FigureNode entry)
    {
        // The last dot splits the name, so a bone's own name may contain dots. Without a dot the
        // whole name is also taken as the field, and "arm-front" alone is faulted.
        var dot = entry.Name.LastIndexOf('.');
        var bone = BoneNumber(entry, dot < 0 ? entry.Name : entry.Name[..dot]);
        if (bone < 0)
        {
            return [];
        }
        var field = entry.Name[(dot + 1)..];
        var leg = Array.FindIndex(_model.Legs, leg => leg.Hip == bone);
        // Only the hip bone of a leg has "free". It carries no channel, so Measure passes its
        // numbers through unchanged.
        if (field == "free" && leg >= 0)
        {
            return [(_model.FreeLeg(leg), null)];
        }
        if (s_channels.TryGetValue(field, out var channels))
        {
            return channels.Select(channel => (bone * FigureModel.ChannelCount + (int)channel, (Channel?)channel));
        }
        entry.Fault($"\"{field}\" is none of {string.Join(", ", s_channels.Keys)}");
        return [];
    }

    /// <summary>
    /// A number that stays; numbers at even distances; or [time, value] and [time, value, "ease"].
    /// </summary>
    private static List<Curve.Key> ReadKeys(FigureNode node, Channel? channel, float length, bool closed)
    {
        var keys = new List<Curve.Key>();
        if (node.IsNumber)
        {
            // Measure makes 0 mean unmoved, as FigurePose.Rest leaves it: a size of 1.2 becomes
            // 0.2, and an angle of 90 becomes minus half pi.
            return [new Curve.Key(0, Measure(node.Number(), channel))];
        }
        FigureNode[] items = [.. node.Items()];
        if (items.Length == 0)
        {
            node.Fault("needs keys");
        }
        // In a loop the end is the beginning again, so it gets no key of its own: four numbers
        // over 1.2 s fall on 0, 0.3, 0.6 and 0.9, but without a loop on 0, 0.4, 0.8 and 1.2. The 1
        // keeps a single number from dividing by zero.
        var step = length / Math.Max(1, closed ? items.Length : items.Length - 1);
        for (var i = 0; i < items.Length; i++)
        {
            if (items[i].IsNumber)
            {
                keys.Add(new Curve.Key(i * step, Measure(items[i].Number(), channel)));
                continue;
            }
            FigureNode[] parts = [.. items[i].Items()];
            if (parts.Length is not (2 or 3))
            {
                node.Fault("a key is [time, value] or [time, value, \"ease\"]");
                continue;
            }
            var ease = KeyEase.Smooth;
            if (parts.Length == 3 && !Enum.TryParse(parts[2].Text(), ignoreCase: true, out ease))
            {
                node.Fault($"\"{parts[2].Text()}\" is none of {string.Join(", ", Enum.GetNames<KeyEase>()).ToLowerInvariant()}");
            }
            var time = parts[0].Number();
            // Written times must rise strictly; the small allowance lets a key at the very end
            // pass despite rounding. A key that fails is left out and the others stay.
            if (time < 0 || time > length + 1e-4f || (keys.Count > 0 && time <= keys[^1].Time))
            {
                node.Fault($"the key at {time} s is out of order");
                continue;
            }
            keys.Add(new Curve.Key(time, Measure(parts[1].Number(), channel), ease));
        }
        return keys;
    }

    /// <summary>From the measures of the drawing to those of the game.</summary>
    private static float Measure(float value, Channel? channel) => channel switch
    {
        Channel.Angle => -value * (MathF.PI / 180),
        Channel.Skew => -MathF.Tan(value * (MathF.PI / 180)),
        Channel.Y => -value,
        Channel.Wide or Channel.Tall => value - 1,
        _ => value,
    };

    /// <summary>"foot-back": ["foot-front", 0.5] does the same half a second later; own keys go first.</summary>
    private void AddEcho(FigureNode echo, Dictionary<int, List<Curve.Key>> keys, float length)
    {
        FigureNode[] parts = [.. echo.Items()];
        if (parts.Length != 2)
        {
            echo.Fault("needs [\"bone\", seconds later]");
            return;
        }
        var (to, from) = (BoneNumber(echo, echo.Name), BoneNumber(echo, parts[0].Text()));
        if (to < 0 || from < 0)
        {
            return;
        }
        // Copies the channels of the bone one by one; a channel with keys of its own keeps them,
        // because TryAdd does not replace. The "free" value of a leg lies outside these and is not
        // echoed.
        for (var channel = 0; channel < FigureModel.ChannelCount; channel++)
        {
            if (keys.TryGetValue(from * FigureModel.ChannelCount + channel, out var source))
            {
                // Keys pushed past the end come in again at the start: over 1 s, keys at 0, 0.4
                // and 0.8 echoed 0.5 later fall on 0.5, 0.9 and 0.3, hence the sorting. A key
                // right at the end is dropped, as it would land on the same time as one at 0.
                keys.TryAdd(
                    to * FigureModel.ChannelCount + channel,
                    [.. source.Where(key => key.Time < length).Select(key => key with { Time = (key.Time + parts[1].Number()) % length }).OrderBy(static key => key.Time)]);
            }
        }
    }
}
