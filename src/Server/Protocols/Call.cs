using System.Globalization;
using System.Net;
using Lumaren.Server.Accounts;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Server.Protocols;

/// <summary>A question of a game, with all that came along.</summary>
/// <param name="Form">The fields of its form.</param>
/// <param name="Headers">What the game says beside the form.</param>
/// <param name="Secret">The secret by which its device proves itself; empty if it has none.</param>
/// <param name="Device">The device that this secret belongs to.</param>
internal sealed record Call(IFormCollection Form, IHeaderDictionary Headers, string Secret, Device? Device)
{
    /// <summary>The account that asks. It follows from the secret alone, whatever the form says.</summary>
    public long Account => Device!.Account;

    /// <summary>Where it comes from. A whole school may have one address.</summary>
    public IPAddress Address { get; init; } = IPAddress.None;

    public string this[string field] => Form[field].ToString();

    public string Header(string name) => Headers[name].ToString();

    /// <summary>Cuts what is too long, but no letter in two.</summary>
    public static string Shorten(string text, int longest) =>
        text.Length <= longest ? text : text[..(char.IsHighSurrogate(text[longest - 1]) ? longest - 1 : longest)];

    public int Number(string field) =>
        int.TryParse(this[field], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
