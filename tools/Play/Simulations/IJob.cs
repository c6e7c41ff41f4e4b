namespace Lumaren.Play.Simulations;

/// <summary>Something for a process of its own, since there is only one game to a process. It is a record that holds all it needs.</summary>
internal interface IJob<out TAnswer>
    where TAnswer : class
{
    /// <summary>Each answer is heard at once, also if the process is killed while it works for the next one.</summary>
    IEnumerable<TAnswer> Do();
}
