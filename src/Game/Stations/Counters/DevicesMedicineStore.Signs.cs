/*
 * Shows the order of the customer in front on a sign, and lets coins, smiles and served things
 * fly. OnCreate puts the sign and both earnings on one canvas, which the other methods then only
 * fill.
 */
namespace Lumaren.Game;

// What the customer in front asks for and pays. The sign stands beside the counter, for above the heads is no room.
public sealed partial class DevicesMedicineStore
{
    /// <summary>The pharmacy has no ranks.</summary>
    private const int BestLook = 4;

    private static readonly Vector2 s_besideCounter = new(106, 4);
    private static readonly Vector2 s_aboveCounter = new(0, 120);
    private static readonly Vector2 s_aboveCoins = new(0, 166);

    private readonly OrderSign _order = new("Order") { At = s_besideCounter };
    private readonly Earning _coins = new("Coins");
    private readonly Earning _smile = new("Smile");

    protected override void OnCreate()
    {
        base.OnCreate();
        _order.Clicked = ClickDevices;
        Object.Add(new WorldCanvas("Signs", (0, 0), layer: Layer.Gameplay) { _order, _coins, _smile });
    }

    /// <summary>
    /// Served entries are 0 in the list and are left out, so a list of 0 and one open order shows a
    /// single picture.
    /// </summary>
    private void ShowOrder() => _order.Say([.. Lst_IdOrder.Where(static order => order != 0).Select(OrderPictures.OfOrder)]);

    private void ShowPayment(int coins)
    {
        AudioManager.PlaySoundCoin();
        _coins.Pop(Pictures.Get("ui/coin"), coins, s_aboveCounter);
        // Only levels whose goal is smiles show one, 46 higher than the coins so that both can be
        // read.
        if (GameSetting.Type == GoalType.Smiles)
        {
            _smile.Pop(Pictures.Get("ui/smile"), 1, s_aboveCoins);
        }
    }

    private void FlyThings(Vector2 from)
    {
        // Pictures and targets come from the sign itself, not from Lst_IdOrder.
        foreach (var (picture, place) in _order.Wanted)
        {
            EffectController.Instance.MoveObject(() => new Icon(picture), from, place, number: 1, duration: 0.5f, delay: 0, action: null);
        }
    }
}
