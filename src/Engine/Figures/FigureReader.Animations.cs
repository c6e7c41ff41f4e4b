/*
 * Turns the animations of each role into entries of the model, filed under role and name.
 * ReadAnimation lays an entry over those it is "like": Last picks single fields, Merged joins
 * named ones, and the results become curves, fixtures, part changes and notices. LinkRest then
 * ties animations of one role together. Names become numbers here, so the skeleton must be read
 * before, and the skins too, since changes written with ".*" are built from their parts.
 */
namespace Lumaren.Engine;

public sealed partial class FigureReader
{
    private void ReadAnimations(FigureNode roles)
    {
        foreach (var role in roles.Entries())
        {
            foreach (var node in role.Entries())
            {
                _model.Animations[(role.Name, node.Name)] = ReadAnimation(node);
            }
            // A second round, because "rest" may name an animation that stands further down in the
            // role.
            foreach (var node in role.Entries())
            {
                LinkRest(role.Name, node);
            }
        }
    }

    /// <summary>
    /// The name is looked up in the role of the entry itself, even when "rest" is taken over from
    /// an entry it is like.
    /// </summary>
    private void LinkRest(string role, FigureNode node)
    {
        var rest = Last(Ancestry(node), "rest");
        if (!rest.IsNothing)
        {
            var found = _model.Animations.TryGetValue((role, rest.Text()), out var animation);
            _model.Animations[(role, node.Name)].Rest = found ? animation : null;
            if (!found)
            {
                rest.Fault($"there is no animation \"{rest.Text()}\" for this role");
            }
        }
    }

    private FigureAnimation ReadAnimation(FigureNode node)
    {
        var layers = Ancestry(node);
        foreach (var layer in layers)
        {
            layer.Allow("like", "length", "loop", "view", "mirrored", "keys", "echo", "parts", "only", "over", "fixed", "turns", "events", "rest");
        }
        var length = Last(layers, "length").Number();
        // ReadKeys divides the length and AddEcho takes remainders by it, so after the fault a
        // positive one takes its place.
        if (length <= 0)
        {
            node.Fault("needs a \"length\" in seconds");
            length = 1;
        }
        var closed = Last(layers, "loop").Truth();
        var view = Last(layers, "view").Text("front");
        if (view is not ("front" or "back"))
        {
            Last(layers, "view").Fault("is \"front\" or \"back\"");
        }
        var curves = ReadCurves(layers, length, closed);
        // Hiding stands before the sorted part changes, so a part shown at 0 in a hidden slot
        // follows its hiding in the list. Unknown bones and slots arrive as -1 and are dropped.
        return new FigureAnimation(node.Name, length)
        {
            View = view == "back" ? FigureView.Back : FigureView.Front,
            Mirrored = Last(layers, "mirrored").Truth(),
            Movements = [.. curves.Select(static pair => new FigureAnimation.Movement(pair.Key, pair.Value))],
            Fixtures = [.. Merged(layers, "fixed").Values.Select(ReadFixture).Where(static fixture => fixture.Bone >= 0)],
            Changes = [.. HideOthers(Last(layers, "only")), .. Merged(layers, "parts").Values.SelectMany(change => ReadChanges(change, length)).OrderBy(static change => change.Time)],
            Over = [.. Last(layers, "over").Items().Select(slot => SlotNumber(slot, slot.Text())).Where(static slot => slot >= 0)],
            Notices = [.. Merged(layers, "events").Values.SelectMany(ReadNotices).OrderBy(static notice => notice.Time)],
        };
    }

    private FigureAnimation.Fixture ReadFixture(FigureNode node) => new(BoneNumber(node, node.Name), node.Point());

    /// <summary>"step": 0.2, or several times: [0.2, 0.7].</summary>
    private static IEnumerable<FigureAnimation.Notice> ReadNotices(FigureNode node) => node.IsNumber
        ? [new FigureAnimation.Notice(node.Number(), node.Name)]
        : node.Items().Select(time => new FigureAnimation.Notice(time.Number(), node.Name));
}
