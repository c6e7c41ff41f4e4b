using System.Net;
using System.Security.Cryptography.X509Certificates;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Server;

/// <summary>
/// Lets in only games. Web pages in the player's browser reach this device too: they name the page they come from, or call the
/// server by a name of their own.
/// </summary>
internal sealed class Gate(X509Certificate2? certificate)
{
    public Task Check(HttpContext context, RequestDelegate next)
    {
        // Pictures and scripts come without an Origin, but with the way they take.
        if (context.Request.Headers.ContainsKey("Origin")
            || context.Request.Headers["Sec-Fetch-Site"].ToString() is not ("" or "none" or "same-origin")
            || !IsOurs(context.Request.Host.Host))
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return Task.CompletedTask;
        }
        return next(context);
    }

    private bool IsOurs(string host)
    {
        var name = host.Trim('[', ']');
        return certificate is null
            ? name.Equals("localhost", StringComparison.OrdinalIgnoreCase) || IPAddress.TryParse(name, out var address) && IPAddress.IsLoopback(address)
            : name.Length > 0 && certificate.MatchesHostname(name);
    }
}
