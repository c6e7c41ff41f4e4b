namespace Lumaren.Engine;

/// <summary>The figures of this game, each read once, and again when a bundle has changed the content.</summary>
internal static class FigureModels
{
    private static readonly Dictionary<string, FigureModel> s_models = [];
    private static readonly Lock s_lock = new();
    private static int s_edition;

    public static FigureModel Get(string name)
    {
        lock (s_lock)
        {
            if (s_edition != ContentStore.Shared.Edition)
            {
                s_edition = ContentStore.Shared.Edition;
                s_models.Clear();
            }
            if (!s_models.TryGetValue(name, out var model))
            {
                s_models[name] = model = Read(name);
            }
            return model;
        }
    }

    /// <summary>A figure that is missing or damaged is nobody, and the game goes on.</summary>
    private static FigureModel Read(string name) =>
        ContentStore.Shared.Read($"figures/{name}.json", file => FigureReader.Read(name, file)) ?? new FigureModel(name);
}
