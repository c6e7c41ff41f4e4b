namespace Lumaren.Engine;

/// <summary>
/// Shows a part of a larger box, the first one in it, and lets the player move that with wheel and pointer. The content
/// begins at the top left and may change its size at any time.
/// </summary>
public sealed class ScrollView : TapArea
{
    private const float WheelStep = 120;
    private const float Friction = 4;
    private const float Pull = 14;
    private const float Resistance = 0.4f;

    /// <summary>How soon it takes on the speed at which it is drawn. Not every picture of a quick screen brings news of the pointer.</summary>
    private const float Grip = 30;

    /// <summary>What runs faster can be stopped, but hardly be aimed at.</summary>
    private const float Readable = 200;

    private Vector2 _offset;
    private Vector2 _speed;
    private Vector2? _goal;
    private Vector2 _last;
    private Vector2 _dragged;
    private float _notches;

    public ScrollView(bool vertical = true, bool horizontal = false) => (Vertical, Horizontal) = (vertical, horizontal);

    public bool Vertical { get; }

    public bool Horizontal { get; }

    /// <summary>The size of a row with its gap, if the wheel takes one row a notch and always stops at a whole one.</summary>
    public float? Row { get; init; }

    /// <summary>Hears that the content has moved.</summary>
    public Action? Moved { get; set; }

    /// <summary>What is moved.</summary>
    public Box Content => (Box)Object.Children[0];

    /// <summary>How far the content has gone left and up.</summary>
    public Vector2 Offset => _offset;

    /// <summary>Where it will come to rest, if it glides.</summary>
    public Vector2 Goal => _goal ?? _offset;

    /// <summary>How far it can go.</summary>
    public Vector2 Range => Vector2.Max(Vector2.Zero, Content.Size - Box.Size) * Axes;

    /// <summary>1 shows the top, 0 the bottom.</summary>
    public float VerticalPosition
    {
        get => Range.Y > 0 ? 1 - _offset.Y / Range.Y : 1;
        set => GoTo(new(_offset.X, (1 - value) * UpToDateRange().Y));
    }

    /// <summary>0 shows the left, 1 the right.</summary>
    public float HorizontalPosition
    {
        get => Range.X > 0 ? _offset.X / Range.X : 0;
        set => GoTo(new(value * UpToDateRange().X, _offset.Y));
    }

    private Vector2 Axes => new(Horizontal ? 1 : 0, Vertical ? 1 : 0);

    /// <summary>Brings a box of the content into the middle, as far as the content reaches.</summary>
    public void Focus(Box item, bool atOnce = false)
    {
        var range = UpToDateRange();
        var middle = Content.ToLocal(Vector2.Transform(item.Area.Centre, item.Matrix));
        var corner = new Vector2(Content.Area.Left, Content.Area.Top);
        var goal = Vector2.Clamp((middle - corner) * new Vector2(1, -1) - Box.Size / 2, Vector2.Zero, range);
        if (atOnce)
        {
            GoTo(goal);
        }
        else
        {
            GlideTo(goal);
        }
    }

    /// <summary>Lets the content go so far left and up, as far as it reaches.</summary>
    public void GlideTo(Vector2 offset) => (_goal, _speed) = (Vector2.Clamp(offset, Vector2.Zero, UpToDateRange()), default);

    /// <summary>Moves the content as the wheel does; notches away from the player lead back to its beginning.</summary>
    public void Turn(float notches)
    {
        var from = Goal;
        if (Row is { } row)
        {
            // A touchpad turns by parts of a notch. What is left of them counts until it turns back.
            _notches = notches + (notches * _notches > 0 ? _notches : 0);
            notches = MathF.Truncate(_notches);
            if (notches == 0)
            {
                return;
            }
            _notches -= notches;
            from = new(MathF.Round(from.X / row) * row, MathF.Round(from.Y / row) * row);
        }
        var step = (Vertical ? -Vector2.UnitY : -Vector2.UnitX) * (Row ?? WheelStep);
        GlideTo(from + step * notches);
    }

    protected internal override void OnCreate()
    {
        if (Object.Get<Clipping>() is null)
        {
            Object.Add(new Clipping());
        }
        // Held at its beginning, the content keeps its place when it grows.
        var (min, max) = (Content.Anchor.Min, Content.Anchor.Max);
        Content.Anchor = new(
            new(Horizontal ? 0 : min.X, Vertical ? 1 : min.Y), new(Horizontal ? 0 : max.X, Vertical ? 1 : max.Y));
        GoTo(_offset);
    }

    /// <summary>Whoever presses on a list that he has flicked stops it, and means none of its buttons.</summary>
    protected internal override bool TakesPress => _speed.Length() > Readable;

    /// <summary>Where all is in sight, a finger that slips still means the button under it.</summary>
    protected internal override bool TakesDrag(Vector2 way) =>
        Range != Vector2.Zero && (Horizontal && Vertical || (Math.Abs(way.X) > Math.Abs(way.Y) ? Horizontal : Vertical));

    protected override void OnPress() =>
        (_last, _dragged, _speed, _goal) = (Box.ToLocal(Pointer.WorldPosition), default, default, null);

    protected internal override void OnDrag()
    {
        var at = Box.ToLocal(Pointer.WorldPosition);
        var way = (at - _last) * new Vector2(-1, 1) * Axes;
        (_last, _goal) = (at, null);
        if (Beyond() != Vector2.Zero)
        {
            way *= Resistance;
        }
        _dragged += way;
        Put(_offset + way);
    }

    protected internal override void OnFrame()
    {
        var time = Math.Clamp(Clock.RealDelta, 0.001f, 0.1f);
        if (IsPressed)
        {
            _speed = Vector2.Lerp(_speed, _dragged / time, 1 - MathF.Exp(-Grip * time));
            _dragged = default;
        }
        else if (_goal is { } goal)
        {
            var left = (goal - _offset) * MathF.Exp(-Pull * time);
            Put(left.Length() < 0.5f ? goal : goal - left);
            _goal = _offset == goal ? null : goal;
        }
        else if (Beyond() is var beyond && beyond != Vector2.Zero)
        {
            // It keeps its speed until it rests, as a press that comes now was meant to stop it.
            if (beyond.Length() < 0.5f)
            {
                GoTo(_offset);
            }
            else
            {
                Put(_offset - beyond * (1 - MathF.Exp(-Pull * time)));
            }
        }
        else if (_speed != Vector2.Zero)
        {
            Put(_offset + _speed * time);
            _speed *= MathF.Exp(-Friction * time);
            _speed = _speed.Length() < 10 ? default : _speed;
        }
    }

    private Vector2 UpToDateRange()
    {
        Canvas.Above(Object)?.Arrange();
        return Range;
    }

    private Vector2 Beyond() => _offset - Vector2.Clamp(_offset, Vector2.Zero, Range);

    private void GoTo(Vector2 offset)
    {
        (_speed, _goal) = (default, null);
        Put(Vector2.Clamp(offset, Vector2.Zero, Range));
    }

    private void Put(Vector2 offset)
    {
        var at = Content.At;
        Content.At = new(Horizontal ? -offset.X : at.X, Vertical ? offset.Y : at.Y);
        if (_offset != offset)
        {
            _offset = offset;
            Moved?.Invoke();
        }
    }
}
