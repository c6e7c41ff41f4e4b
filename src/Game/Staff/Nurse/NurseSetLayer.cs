namespace Lumaren.Game;

/// <summary>
/// Puts the nurse in front of some furniture and behind other pieces, by the stretch that she walks. The room's drawing says
/// which order belongs to which stretch.
/// </summary>
public sealed class NurseSetLayer : Component
{
    private readonly Dictionary<(int From, int To), int> _orders = [];

    /// <summary>Gives a stretch its order, usually in both directions.</summary>
    public void Add(int from, int to, int order, bool isOneWay = false)
    {
        _orders[(from, to)] = order;
        if (!isOneWay)
        {
            _orders[(to, from)] = order;
        }
    }

    /// <summary>The nurse enters a stretch. One without an order leaves hers as it is.</summary>
    public void SetLayerMoving(int start, int end)
    {
        if (_orders.TryGetValue((start, end), out var order))
        {
            NurseController.Instance.nurseMovement.anmin.Order = order;
        }
    }
}
