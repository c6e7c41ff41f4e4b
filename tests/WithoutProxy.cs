using System.Net;
using System.Runtime.CompilerServices;

namespace Lumaren.Tests;

/// <summary>The servers of all tests are on this computer, where a company's proxy finds none of them.</summary>
internal static class WithoutProxy
{
    [ModuleInitializer]
    internal static void Begin() => HttpClient.DefaultProxy = new WebProxy();
}
