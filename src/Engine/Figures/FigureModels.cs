namespace Lumaren.Engine;

/// <summary>The figures of this game, each read once.</summary>
internal static class FigureModels
{
    private static readonly Dictionary<string, FigureModel> s_models = [];
    private static readonly Lock s_lock = new();

    public static FigureModel Get(string name)
    {
        lock (s_lock)
        {
            if (!s_models.TryGetValue(name, out var model))
            {
                var file = ContentStore.Shared.Read($"figures/{name}.json") ?? throw new ArgumentException($"There is no figure \"{name}\".");
                s_models[name] = model = FigureReader.Read(name, file);
            }
            return model;
        }
    }
}
