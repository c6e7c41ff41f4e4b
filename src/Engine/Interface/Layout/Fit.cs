namespace Lumaren.Engine;

/// <summary>Makes its box as large as its content: a text, a picture, a row, a column or a grid.</summary>
public sealed class Fit(bool width = true, bool height = true) : Arranger
{
    private Vector2 Wanted
    {
        get
        {
            var wanted = Vector2.Zero;
            for (var i = 0; i < Box.Components.Count; i++)
            {
                if (Box.Components[i] is IContent content)
                {
                    wanted = Vector2.Max(wanted, content.ContentSize);
                }
            }
            var size = Box.Size;
            return new(width ? wanted.X : size.X, height ? wanted.Y : size.Y);
        }
    }

    protected override int Signature() => HashCode.Combine(Wanted, Box.Size);

    protected override void Arrange() => Box.Size = Wanted;
}
