using System.Globalization;
using System.Reflection;

namespace Lumaren.Game;

/// <summary>All screens and parts of screens by their path. Each call makes a new one.</summary>
public static class Templates
{
    private static readonly HashSet<string> s_alike = [];
    private static readonly Dictionary<string, Func<SceneObject>> s_all = Find();

    public static IEnumerable<string> Paths => s_all.Keys;

    /// <summary>The same without those that differ from another one in pictures only.</summary>
    public static IEnumerable<string> DifferentPaths => Paths.Except(s_alike);

    public static bool Has(string path) => s_all.ContainsKey(path);

    /// <summary>A new copy of what stands under this path; nothing when there is none.</summary>
    /// <param name="path">The path of the screen.</param>
    /// <param name="isSeasonPass">Screens of a season may stand only under the path with a 1 behind it.</param>
    public static SceneObject? Make(string path, bool isSeasonPass = false) =>
        (s_all.GetValueOrDefault(path) ?? (isSeasonPass ? s_all.GetValueOrDefault(path + "1") : null))?.Invoke();

    private static Dictionary<string, Func<SceneObject>> Find()
    {
        const BindingFlags Any = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var all = new Dictionary<string, Func<SceneObject>>();
        foreach (var type in typeof(Templates).Assembly.GetTypes())
        {
            foreach (var method in type.GetMethods(Any))
            {
                if (method.GetCustomAttribute<TemplateAttribute>() is { } template)
                {
                    Add(all, template, method);
                }
            }
        }
        return all;
    }

    private static void Add(Dictionary<string, Func<SceneObject>> all, TemplateAttribute template, MethodInfo method)
    {
        if (template.Last == 0)
        {
            all.Add(template.Path, method.CreateDelegate<Func<SceneObject>>());
            return;
        }
        var make = method.CreateDelegate<Func<int, SceneObject>>();
        for (var i = template.First; i <= template.Last; i++)
        {
            var (number, path) = (i, template.Path + i.ToString(CultureInfo.InvariantCulture));
            all.Add(path, () => make(number));
            if (template.AreAlike && i > template.First)
            {
                s_alike.Add(path);
            }
        }
    }
}
