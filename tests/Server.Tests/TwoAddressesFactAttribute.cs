namespace Lumaren.Server.Tests;

/// <summary>For tests that need a second computer. The own one plays it under another of its addresses, which a Mac does not have.</summary>
internal sealed class TwoAddressesFactAttribute : FactAttribute
{
    public TwoAddressesFactAttribute() => Skip = OperatingSystem.IsMacOS() ? "It needs a second address." : null;
}
