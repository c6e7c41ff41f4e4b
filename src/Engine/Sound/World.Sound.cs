namespace Lumaren.Engine;

public sealed partial class World
{
    private Sounds? _sounds;

    /// <summary>What is to be heard, for the window that plays it.</summary>
    public Sounds Sounds => _sounds ??= new Sounds(Options.SoundLength);
}
