using System.Reflection;
using System.Runtime.CompilerServices;

namespace Lumaren.Game;

/// <summary>
/// Much of the game's state is static, as there is one game to a process. A game that is started anew, by a test or by the
/// balancing tool, begins as a new process would: every static field is emptied and its initialiser runs again.
/// What changes is never <c>readonly</c>: optimised code would keep the old object.
/// </summary>
internal static class StaticState
{
    private const BindingFlags Statics =
        BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Type[] s_types = FindTypes();

    public static void Reset()
    {
        foreach (var type in s_types)
        {
            foreach (var field in type.GetFields(Statics))
            {
                if (field is { IsInitOnly: false, IsLiteral: false })
                {
                    field.SetValue(null, null);
                }
            }
        }
        foreach (var type in s_types)
        {
            RunInitialisers(type);
        }
    }

    private static Type[] FindTypes()
    {
        var all = new HashSet<Type>();
        foreach (var type in typeof(StaticState).Assembly.GetTypes())
        {
            // The generic bases hold one set of fields for each manager.
            for (var each = type; each?.Assembly == type.Assembly; each = each.BaseType)
            {
                if (!each.ContainsGenericParameters && each != typeof(StaticState) && each.GetFields(Statics).Length > 0)
                {
                    all.Add(each);
                }
            }
        }
        return [.. all];
    }

    private static unsafe void RunInitialisers(Type type)
    {
        if (type.TypeInitializer is not { } initialiser)
        {
            return;
        }
        RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        var arguments = type.IsGenericType ? Array.ConvertAll(type.GetGenericArguments(), static each => each.TypeHandle) : null;
        RuntimeHelpers.PrepareMethod(initialiser.MethodHandle, arguments);
        ((delegate*<void>)initialiser.MethodHandle.GetFunctionPointer())();
    }
}
