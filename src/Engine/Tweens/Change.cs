namespace Lumaren.Engine;

/// <summary>A tween from the value that is found to another one.</summary>
internal sealed class Change<T>(object target, float seconds, Func<T> read, T end, Func<T, T, float, T> mix, Action<T> write)
    : Tween(target, seconds)
{
    private T? _start;

    protected override void Begin() => _start = read();

    protected override void Apply(float share) => write(share switch
    {
        0 => _start!,
        1 => end,
        _ => mix(_start!, end, share),
    });
}
