/*
 * Holds plain numbers and name lists for telling players apart, with separate network and campaign
 * lists for the suffixes ios and and.
 */
namespace Lumaren.Game;

/// <summary>How players are told apart by the way they came.</summary>
public sealed class TableTypeUser
{
    public int session_count_non_paying;
    public int session_count_paying;
    public int session_count_potential_paying;
    /// <summary>
    /// Unlike the session counts, playing time has no potential_paying number.
    /// </summary>
    public int timeplaying_non_paying;
    public int timeplaying_paying;
    public List<string> list_network_ios = [];
    public List<string> list_campaign_iap_ios = [];
    public List<string> list_campaign_iaa_ios = [];
    public List<string> list_network_and = [];
    public List<string> list_campaign_iap_and = [];
    public List<string> list_campaign_iaa_and = [];
}
