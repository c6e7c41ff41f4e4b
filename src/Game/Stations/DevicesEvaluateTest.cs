namespace Lumaren.Game;

/// <summary>Examines results of the lab more closely.</summary>
public sealed class DevicesEvaluateTest : DevicesLab
{
    public override bool IsSample(int item) => item is >= 251 and <= 255;

    public override void HandIn(int item)
    {
        Lst_IdOrder.Add(item);
        _isWork = true;
    }
}
