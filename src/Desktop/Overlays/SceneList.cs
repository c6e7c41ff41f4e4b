/*
 * Shows a panel over the game with the average and longest time between pictures, the draw calls
 * and quads, and an indented tree of scene objects. Make puts the list beside a Label in one box.
 * OnFrame gathers times in the fields and, about twice a second, rewrites that label and clears
 * the sums, while List walks down from each root with one budget of lines for all roots.
 */
using System.Globalization;
using System.Text;

namespace Lumaren.Desktop;

/// <summary>Lists how long frames take, what is drawn, and the objects of the game.</summary>
internal sealed class SceneList(DrawBatch picture) : Component
{
    private const float UntilNext = 0.5f;
    private const int MostLines = 42;

    private int _picture;
    private int _pictures;
    private float _time;
    private float _present;
    private float _longest;

    public static SceneObject Make(DrawBatch picture)
    {
        var list = new ScreenCanvas("scene list", Layer.Tutorial, order: 9000)
        {
            new Box("card", size: (620, 980), at: (10, -10), anchor: Anchor.TopLeft)
            {
                new Image(Colour.Hex("3A2B4DD0")),
                new Box("text", size: (600, 960)) { new SceneList(picture), new Label { Size = 17, Align = Anchor.TopLeft } },
            },
        };
        list.Keep();
        return list;
    }

    protected override void OnFrame()
    {
        if (_picture == picture.Frame)
        {
            // Several frames of the game may lie between two pictures.
            _present += Clock.RealDelta;
            return;
        }
        (_picture, _pictures) = (picture.Frame, _pictures + 1);
        // _present holds the whole gap up to this picture, so it is added before this frame's
        // delta starts the next gap.
        _time += _present;
        _longest = Math.Max(_longest, _present);
        _present = Clock.RealDelta;
        if (_time < UntilNext)
        {
            return;
        }
        var text = new StringBuilder();
        // 30 pictures in 0.51 s read as 17.0 ms. _pictures was raised above, so it is at least 1
        // here.
        text.AppendLine(CultureInfo.InvariantCulture, $"{_time / _pictures * 1000:0.0} ms a picture, {_longest * 1000:0.0} the longest");
        text.AppendLine(CultureInfo.InvariantCulture, $"{picture.Calls.Count} calls for {picture.Vertices.Length / 4} quads");
        var lines = MostLines;
        foreach (var root in World.Current.Roots)
        {
            List(root, 0, text, ref lines);
        }
        Object.Get<Label>()!.Text = text.ToString();
        (_pictures, _time, _longest) = (0, 0, 0);
    }

    /// <summary>
    /// An object without components and children returns before lines is lowered, so it costs
    /// nothing of the budget.
    /// </summary>
    private static void List(SceneObject thing, int depth, StringBuilder text, ref int lines)
    {
        // Depths 0 to 3 are printed; at depth 3 the number of children still shows, but not the
        // children.
        const int Deepest = 3;
        // Mere places would fill the list.
        if ((thing.Components.Count == 0 && thing.Children.Count == 0) || lines-- <= 0)
        {
            return;
        }
        var components = string.Join(", ", thing.Components.Select(static component => component.GetType().Name));
        text.Append(' ', depth * 4).Append(thing.ActiveInScene ? "" : "off: ").Append(thing.Name);
        text.AppendLine(CultureInfo.InvariantCulture, $" ({thing.Children.Count}) {components}");
        for (var i = 0; i < thing.Children.Count && depth < Deepest; i++)
        {
            List(thing.Children[i], depth + 1, text, ref lines);
        }
    }
}
