/*
 * Calls the methods of UIController that open a screen, one test per name, and checks that each
 * brings something up. Reflection finds the openers, so a new method whose name starts with Init
 * is tested without a change here. The scene must stand before the controller is asked for, and
 * Example supplies the arguments.
 */
using System.Reflection;
using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Screens;

public sealed class OpenerTests
{
    /// <summary>What openers ask for, where a value of its kind is not enough.</summary>
    private static readonly Dictionary<Type, Func<object?>> s_examples = new()
    {
        [typeof(int)] = static () => 1,
        [typeof(float)] = static () => 1f,
        [typeof(string)] = static () => "Common/OK",
        [typeof(BOOST_TYPE)] = static () => BOOST_TYPE.Freeze,
        [typeof(ItemDecorCfg)] = static () => ConnectDB.dictDecorate.Values.First(),
        [typeof(BoostItemData)] = static () => ConnectDB.dictBooster.Values.First(),
        [typeof(ItemGamePullPin)] = static () => GameConfigManager.Instance.tableGamePullPin.datas[0],
        [typeof(IReadOnlyList<GameRewardItem>)] = static () => new List<GameRewardItem> { GameRewardItem.CreateNew(REWARD_TYPE.GEM, 1) },
        [typeof(IReadOnlyList<int>)] = static () => new List<int> { (int)REWARD_TYPE.GEM },
    };

    /// <summary>They belong to a level that runs, or stand on the map already.</summary>
    private static readonly string[] s_inWard = ["InitUINeedMore", "InitSellectGamePlay", "InitUIMapButtons"];

    /// <summary>
    /// Overloads share a name and count once; the test then calls the first of them.
    /// </summary>
    public static TheoryData<string> All => [.. Openers().Select(static method => method.Name).Distinct()];

    /// <summary>Every screen that can be asked for is there.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void No_opener_leads_to_nothing(string name)
    {
        using IDisposable scene = s_inWard.Contains(name) ? new RunningLevel() : new MapFixture(level: 50, isRevealed: true, hospital: 2, hasOffers: true);
        var screens = UIController.Instance;
        screens.ClearAllPopWindows();
        var opener = Openers().First(method => method.Name == name);
        // Screens are compared by identity and not by number, so one that takes the place of
        // another still counts as new. An opener that starts loading a scene passes too.
        var before = screens.Object.Children.ToHashSet();
        opener.Invoke(screens, [.. opener.GetParameters().Select(Example)]);
        Assert.True(screens.Object.Children.Any(screen => !before.Contains(screen)) || screens.isLoadingScene);
    }

    private static IEnumerable<MethodInfo> Openers() => typeof(UIController).GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
        .Where(static method => method.Name.StartsWith("Init", StringComparison.Ordinal) || method.Name == nameof(UIController.UICompleted));

    /// <summary>
    /// The order matters: a default value wins over an example, and callbacks get null. What is
    /// left is created without arguments, which gives zero for numbers and enums and throws for a
    /// class without a public parameterless constructor; such a type needs an entry in s_examples.
    /// </summary>
    private static object? Example(ParameterInfo asked) =>
        asked.HasDefaultValue ? asked.DefaultValue
        : s_examples.TryGetValue(asked.ParameterType, out var example) ? example()
        : asked.ParameterType.IsAssignableTo(typeof(Delegate)) ? null
        : Activator.CreateInstance(asked.ParameterType);
}
