namespace Lumaren.Content;

/// <summary>An importer for which a unit is still the same although its files have changed.</summary>
internal interface IParticular
{
    /// <summary>What the results are made of; nothing if that cannot be told.</summary>
    byte[]? Matter(Unit unit);
}
