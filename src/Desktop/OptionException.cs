namespace Lumaren.Desktop;

/// <summary>An option was misspelt; the message says what would be right.</summary>
internal sealed class OptionException(string message) : Exception(message);
