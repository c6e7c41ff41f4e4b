using System.Reflection;
using System.Runtime.CompilerServices;

namespace Lumaren.Game;

/// <summary>
/// Much of the game's state is static, as there is one game to a process. A game that is started anew, by a test or by the
/// balancing tool, begins as a new process would: every static field is emptied and its initialiser runs again.
/// What changes is never <c>readonly</c>: optimised code would keep the old object. So types that have nothing else stay as they are.
/// </summary>
internal static class StaticState
{
    private const BindingFlags Statics =
        BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>What changes, by the type that has it.</summary>
    private static readonly Dictionary<Type, FieldInfo[]> s_fields = FindFields();

    public static void Reset()
    {
        foreach (var field in s_fields.Values.SelectMany(static fields => fields))
        {
            field.SetValue(null, null);
        }
        foreach (var type in s_fields.Keys)
        {
            RunInitialisers(type);
        }
    }

    private static Dictionary<Type, FieldInfo[]> FindFields()
    {
        var all = new Dictionary<Type, FieldInfo[]>();
        foreach (var type in typeof(StaticState).Assembly.GetTypes())
        {
            // The generic bases hold one set of fields for each manager.
            for (var each = type; each?.Assembly == type.Assembly; each = each.BaseType)
            {
                if (!each.ContainsGenericParameters && !all.ContainsKey(each)
                    && Array.FindAll(each.GetFields(Statics), static field => field is { IsInitOnly: false, IsLiteral: false }) is { Length: > 0 } fields)
                {
                    all.Add(each, fields);
                }
            }
        }
        return all;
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
