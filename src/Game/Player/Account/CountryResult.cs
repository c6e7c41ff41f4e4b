using System.Text.Json;

namespace Lumaren.Game;

/// <summary>Where the player is, if the server knows.</summary>
public sealed class CountryResult : APIResultBase
{
    private string _code = "";
    private string _name = "";

    public override bool IsSucessRequest() => _code.Length > 0;

    /// <summary>This answer has no envelope.</summary>
    public override APIResultBase Parse(string text)
    {
        try
        {
            (_code, _name) = Json.Parse(text, static all => (all["countryCode"]?.ToString() ?? "", all["country"]?.ToString() ?? ""));
        }
        catch (JsonException)
        {
            // The game goes on as if nobody knew.
        }
        return this;
    }

    public void Apply()
    {
        DataSyncUtils.ByItself(() =>
        {
            var common = DataManager.GetDataModel().common;
            common.SetString("country_code", _code);
            common.SetString("country", _name);
        });
        (DataLoginUtils.PlayerCountryCode, DataLoginUtils.PlayerCountry) = (_code, _name);
        ConnectDB.LoadDataAdsInterRemote();
    }
}
