namespace Lumaren.Game;

/// <summary>A lesson: when it is due, and its steps.</summary>
public abstract class DataTutorial
{
    /// <summary>The player level at which it may run.</summary>
    public int Level;

    /// <summary>The situation that starts it.</summary>
    public int TypeShow;

    /// <summary>The mark that remembers it as done.</summary>
    public string KeySaveTut = "";

    public List<ItemStepTutorial> ListTutorial = [];
}
