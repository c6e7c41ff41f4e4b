namespace Lumaren.Game;

/// <summary>
/// The gems for a new team. The player owes them from the question on: whoever loses the answer, or the game, on the way pays as soon
/// as he hears that the team is his.
/// </summary>
internal static class FoundingFee
{
    private const string Reason = "Create_Team";

    public static int Price => GameConfigManager.Instance.tableGameConfig.GemCreateTeam;

    /// <summary>Only the server that was asked knows whether there is such a team.</summary>
    private static string Owed => ServerFiles.NameOf("TeamFeeOwed");

    private static DataCommon Notes => DataManager.GetDataModel().common;

    public static void Owe() => Notes.SetInt(Owed, Price);

    /// <param name="isFounded">Otherwise there is no such team, and nothing to pay.</param>
    public static void Settle(bool isFounded)
    {
        var price = Notes.GetInt(Owed);
        if (price == 0)
        {
            return;
        }
        Notes.SetInt(Owed, 0);
        if (isFounded)
        {
            DataManager.GetDataModel().currency.MinusGem(price, Reason, Reason, raiseEvents: true);
            Analytics.TrackSocial("CreateTeam");
        }
    }
}
