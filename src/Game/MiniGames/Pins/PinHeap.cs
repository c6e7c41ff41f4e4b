namespace Lumaren.Game;

/// <summary>What has landed in a basket stays in sight there: the player sees it fill.</summary>
public sealed class PinHeap : Component
{
    private const int Columns = 5;
    private const int Layers = 3;

    /// <summary>From one thing to the next, and where the first layer lies.</summary>
    private const float Apart = 0.36f;
    private const float Rise = 0.19f;
    private const float Bottom = 0.36f;

    private const int InBasket = -5;

    private int _count;

    public void Add(Picture? look)
    {
        var (layer, column) = (_count / Columns, _count % Columns);
        _count++;
        if (layer < Layers)
        {
            // From the middle outwards; each layer lies in the gaps of the one below.
            var x = (column + 1) / 2 * (column % 2 == 0 ? Apart : -Apart) + (layer % 2 == 0 ? 0 : Apart / 4);
            var thing = new SceneObject("Landed") { new Sprite(look) { Order = InBasket + layer } }.At(x, Bottom + Rise * layer);
            thing.LocalAngle = 47 * _count % 90 - 45;
            Object.Add(thing);
        }
    }
}
