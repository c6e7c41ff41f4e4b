/*
 * Checks that an OutsideProxy round an ordinary proxy bypasses it for the loopback addresses of
 * IPv4 and IPv6, but not for another host.
 */
using System.Net;

namespace Lumaren.Desktop.Tests;

public sealed class OutsideProxyTests
{
    [Theory]
    [InlineData("http://127.0.0.1:5000/", true)]
    [InlineData("http://[::1]:5000/", true)]
    [InlineData("https://friend.example/", false)]
    public void The_games_own_server_is_asked_without_the_schools_proxy(string address, bool isDirect) =>
        Assert.Equal(isDirect, new OutsideProxy(new WebProxy("http://school.example:8080")).IsBypassed(new Uri(address)));
}
