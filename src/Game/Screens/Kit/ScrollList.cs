namespace Lumaren.Game;

/// <summary>
/// A list longer than its room, with a bar beside it. Its items are written into <see cref="Items"/>:
/// <code>
/// new ScrollList((360, 400), new Column(gap: 14)) { Items = { row, row, row } }
/// </code>
/// </summary>
public sealed class ScrollList : Box
{
    private const float BarWidth = 16;
    private const float BarGap = 12;

    /// <summary>Room for outlines, which would be cut off at the edge.</summary>
    private const float Air = 4;

    /// <summary>Room beside the rows, whose buttons grow under the pointer.</summary>
    private const float Beside = 10;

    /// <param name="size">The room, with the bar in it.</param>
    /// <param name="layout">A column or a grid; or a <see cref="RowList{TRow}"/>, which makes its rows itself.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    public ScrollList((float X, float Y) size, Component layout, (float X, float Y) at = default, Anchor? anchor = null)
        : base("List", size, at, anchor)
    {
        Items = new Box("Items", size: (-2 * Beside, 0), anchor: Anchor.AcrossTop) { layout };
        if (layout is BoxArranger arranger)
        {
            arranger.Padding = arranger.Padding == default ? new(0, Air, 0, Air) : arranger.Padding;
            Items.Add(new Fit(width: false));
        }
        View = new ScrollView();
        const float BarRoom = BarWidth + BarGap;
        Add(new Box("View", size: (2 * Beside - BarRoom, 0), at: (-BarRoom / 2, 0), anchor: Anchor.Fill) { View, Items });
        Add(new Box("Bar", size: (BarWidth, 0), anchor: Anchor.AlongRight)
        {
            new Frame("ui/track", (60, 24)),
            new ScrollBar(View) { Margin = BarGap },
            new Box("Handle", size: (BarWidth, BarWidth)) { new Frame("ui/fill-teal", (60, 24)) },
        });
    }

    public ScrollView View { get; }

    /// <summary>What is scrolled.</summary>
    public Box Items { get; }
}
