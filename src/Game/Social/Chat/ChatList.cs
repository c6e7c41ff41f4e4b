namespace Lumaren.Game;

/// <summary>
/// The lines of a chat, the newest at the bottom. Only those in sight have a box; when they leave, it serves others of their
/// kind. It stands on the content of a <see cref="ScrollView"/>.
/// </summary>
public sealed class ChatList : Component
{
    private readonly Dictionary<MessageData, float> _heights = [];
    private readonly Dictionary<MessageData, MessageItemBase> _shown = [];
    private readonly Dictionary<string, Stack<MessageItemBase>> _spare = [];
    private readonly List<float> _starts = [0];
    private IReadOnlyList<MessageData> _lines = [];

    private Box Content => (Box)Object;

    private ScrollView View => Object.Parent!.Get<ScrollView>()!;

    /// <summary>The newest line is in sight, or will be in a moment.</summary>
    public bool IsAtEnd => View.Goal.Y >= View.Range.Y - 1;

    /// <summary>Shows these lines; those that have changed since show how they are now.</summary>
    public void Show(IReadOnlyList<MessageData> lines)
    {
        _lines = lines;
        PutAside(static _ => false);
        foreach (var gone in _heights.Keys.Except(lines).ToList())
        {
            _heights.Remove(gone);
        }
        _starts.RemoveRange(1, _starts.Count - 1);
        foreach (var line in lines)
        {
            if (!_heights.TryGetValue(line, out var height))
            {
                _heights.Add(line, height = ChatItems.HeightOf(line));
            }
            _starts.Add(_starts[^1] + height);
        }
        Content.Size = new(Content.Size.X, _starts[^1]);
        if (Object.Parent is not null)
        {
            Follow();
        }
    }

    /// <summary>Goes to the newest line.</summary>
    public void GoToEnd() => View.VerticalPosition = 0;

    /// <summary>Lets the lines move up to make room for a new one.</summary>
    public void GlideToEnd() => View.GlideTo(View.Content.Size);

    /// <summary>The box of a line, if it is in sight.</summary>
    public MessageItemBase? Find(int request) => _shown.FirstOrDefault(each => each.Key.request_id == request).Value;

    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        var (top, bottom) = (View.Offset.Y, View.Offset.Y + ((Box)View.Object).Size.Y);
        var first = PlaceAt(top);
        var next = first;
        // The next line is there before it glides into sight.
        while (next < _lines.Count && _starts[next] < bottom + 1)
        {
            next++;
        }
        if (_shown.Count == next - first && (next == first || _shown.ContainsKey(_lines[first]) && _shown.ContainsKey(_lines[next - 1])))
        {
            return;
        }
        var seen = _lines.Skip(first).Take(next - first).ToHashSet();
        PutAside(seen.Contains);
        for (var place = first; place < next; place++)
        {
            if (!_shown.ContainsKey(_lines[place]))
            {
                _shown.Add(_lines[place], Place(_lines[place], _starts[place]));
            }
        }
    }

    /// <summary>The line at this height.</summary>
    private int PlaceAt(float height)
    {
        var place = _starts.BinarySearch(height);
        return Math.Clamp(place >= 0 ? place : ~place - 1, 0, _lines.Count);
    }

    private MessageItemBase Place(MessageData line, float start)
    {
        var kind = ChatItems.KindOf(line);
        if (_spare.GetValueOrDefault(kind) is { Count: > 0 } spare)
        {
            var known = spare.Pop();
            known.Active = true;
            return Fill(known);
        }
        var item = ChatItems.Make(kind);
        Object.Add(item);
        return Fill(item);

        MessageItemBase Fill(MessageItemBase item)
        {
            item.Size = new(item.Size.X, _heights[line]);
            item.At = new(0, -start);
            item.Init(line);
            return item;
        }
    }

    private void PutAside(Func<MessageData, bool> stays)
    {
        foreach (var (line, item) in _shown.ToList())
        {
            if (stays(line))
            {
                continue;
            }
            item.Active = false;
            _shown.Remove(line);
            var kind = ChatItems.KindOf(line);
            if (!_spare.TryGetValue(kind, out var spare))
            {
                _spare.Add(kind, spare = []);
            }
            spare.Push(item);
        }
    }
}
