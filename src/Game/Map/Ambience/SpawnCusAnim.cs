namespace Lumaren.Game;

/// <summary>Sends people through the village one after the other. When all have set out, no more come.</summary>
/// <param name="lstCus">Makes them, in this order and from the beginning again.</param>
public sealed class SpawnCusAnim(IReadOnlyList<Func<SceneObject>> lstCus) : Component
{
    private const int MostPeople = 7;

    /// <summary>Shortest and longest time between two of them, in seconds.</summary>
    public float timeMin { get; init; }

    public float timeMax { get; init; }

    protected override void OnStart() => Run(Spawn());

    private IEnumerator<Wait> Spawn()
    {
        var next = Chance.Range(0, lstCus.Count);
        for (var count = 0; count < MostPeople; count++)
        {
            yield return Wait.Seconds(Chance.Range(timeMin, timeMax));
            World.Place(lstCus[next](), Object);
            next = (next + 1) % lstCus.Count;
        }
    }
}
