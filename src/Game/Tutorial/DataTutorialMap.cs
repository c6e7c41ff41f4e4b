namespace Lumaren.Game;

/// <summary>A tutorial of the map.</summary>
public sealed class DataTutorialMap
{
    /// <summary>The player level at which it may run.</summary>
    public int Level;

    /// <summary>The situation that starts it.</summary>
    public int TypeShow;

    /// <summary>The mark that remembers it as done.</summary>
    public string KeySaveTut = "";

    public List<ItemStepTutorial> ListTutorial = [];
}
