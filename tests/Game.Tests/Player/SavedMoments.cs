namespace Lumaren.Game.Tests.Player;

/// <summary>Progress that remembers each state in which it was saved: a game that is killed leaves one of them behind.</summary>
internal sealed class SavedMoments : PreferenceStore
{
    private readonly List<Dictionary<string, string>> _moments = [];

    public int Count => _moments.Count;

    public PreferenceStore At(int moment)
    {
        var copy = new PreferenceStore();
        foreach (var (key, value) in _moments[moment])
        {
            copy.Set(key, value);
        }
        return copy;
    }

    protected override void Save(params ReadOnlySpan<string> keys) => _moments.Add(Keys.ToDictionary(static key => key, key => Find(key)!));
}
