/*
 * Checks what a patient pays and what the coins or smiles over his head say about it. Patience is
 * set as a share of TimeWait_Cus, and a short run lets price and mood follow before the tap that
 * makes him pay. The amounts are then compared with the totals in GameSetting and with the text or
 * face shown.
 */
namespace Lumaren.Game.Tests.Patients.Orders;

public sealed class EarningTests
{
    /// <param name="patience">The share of it that is left.</param>
    /// <param name="boost">The strength of the boost that multiplies coins; only whole numbers count.</param>
    /// <param name="share">What is paid of the price of a bed.</param>
    /// <param name="face">What tells why.</param>
    [Theory]
    [InlineData(0.8f, 0, 1, "calm")]
    [InlineData(0.8f, 2, 2, "calm")]
    [InlineData(0.8f, 1.5f, 1, "calm")]
    [InlineData(0.4f, 0, 0.5, "uneasy")]
    [InlineData(0.1f, 0, 0, "upset")]
    public void A_bed_pays_by_mood_and_boost(float patience, float boost, double share, string face)
    {
        using var ward = Ward.Full();
        var cus = ward[0];
        (cus.isNotSick, cus.timeCus) = (false, cus.TimeWait_Cus * patience);
        // Price and mood are worked out as time passes; without this step the tap would still use
        // the full patience.
        ward.Run(0.1);
        GameSetting.isUsingDoubleRevenue = boost > 0;
        ConnectDB.dictBooster[9].Effect = boost;
        ward.Tap(cus);
        // The cast drops fractions, so half of an odd price is rounded down. A boost of 1.5 pays
        // the plain price, while a boost of 2 pays twice as much.
        Assert.Equal((int)(GameSetting.CoinBed * share), GameSetting._CoinCusFinish);
        Assert.Contains(Pictures.Get("ui/face-" + face), cus._CusOrder.Object.Find("Coins")!.FindAll<Image>().Select(static image => image.Picture));
    }

    /// <summary>Some levels pay only a share of what they count.</summary>
    [Theory]
    [InlineData(PlayKind.Level, "+10", "+35")]
    [InlineData(PlayKind.Endless, "+5", "+17")]
    [InlineData(PlayKind.Survival, "+2", "+7")]
    [InlineData(PlayKind.Rush, "+10", "+35")]
    public void What_pops_up_is_what_the_player_gets(int kind, string forBed, string forHealth)
    {
        using var ward = Ward.Full();
        var cus = ward[0];
        (cus.isNotSick, cus._CoinBed, GameSetting.ModeGameplay, GameSetting.E_Ratio) = (false, 10, kind, 0.2f);
        ward.Tap(cus);
        Assert.Equal(forBed, Popped());
        // Endless pays half and Survival the share in E_Ratio, both rounded down: 35 becomes 17
        // and 35 * 0.2 becomes 7. The other two modes pay it in full.
        cus._CusOrder.ShowObjCoinFinishOrder(LevelPay.PayForHealth(cus, 35));
        Assert.Equal(forHealth, Popped());

        // Exactly one label may be there, so the second amount must not pile up on the first.
        string Popped() => Assert.Single(cus._CusOrder.Object.Find("Coins")!.FindAll<Label>()).Text;
    }

    [Theory]
    [InlineData(0.8f, 2)]
    [InlineData(0.1f, 1)]
    public void A_checkup_shows_the_smiles_that_it_brings(float patience, int smiles)
    {
        using var ward = Ward.Full(level: 30, static () => GameSetting.Type = GoalType.Smiles);
        var cus = ward[0];
        (cus.isNotSick, cus.timeCus) = (true, cus.TimeWait_Cus * patience);
        ward.Run(0.1);
        ward.Tap(cus);
        var shown = Assert.Single(cus._CusOrder.Object.Find("Goal")!.FindAll<Label>());
        // The label must agree with the total: a calm patient brings two smiles, and one with a
        // tenth of his patience left still brings one.
        Assert.Equal((smiles, $"+{smiles}"), (GameSetting.totalSmile, shown.Text));
    }
}
