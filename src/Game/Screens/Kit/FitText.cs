namespace Lumaren.Game;

/// <summary>Makes its box as wide as the text on it, up to a limit; a longer text is set smaller or in two lines.</summary>
public sealed class FitText(float most) : Arranger
{
    /// <summary>The limit.</summary>
    public float Most { get; set; } = most;

    protected override int Signature() => Object.Get<Label>() is { } label ? HashCode.Combine(label.Text, label.Size, Most) : 0;

    protected override void Arrange()
    {
        var label = Object.Get<Label>()!;
        var least = label.LeastSize;
        (label.LeastSize, label.Wrap) = (0, false);
        var wanted = label.ContentSize.X;
        (label.LeastSize, label.Wrap) = (least, wanted > Most && label.Text.Contains(' '));
        Box.Size = Box.Size with { X = Math.Min(wanted, Most) };
    }
}
