namespace Lumaren.Game;

/// <summary>Stands beside a bed where somebody has breathed it empty, under a sign that wants it to be taken away.</summary>
public sealed class UsedBottle : SceneObject
{
    private static readonly Vector2 s_foot = new(0.62f, 0.02f);
    private static readonly Vector2 s_sign = new(0.48f, 1.5f);

    public UsedBottle(DevicesBed bed) : base("UsedBottle")
    {
        Add(new SceneObject("bottle") { new Sprite(Pictures.Find("items4/220-carried")) { Layer = Layer.Gameplay, Order = -2 } }.At(s_foot));
        Add(new StationSign(bed, new("items4/220", size: 60), s_sign));
    }
}
