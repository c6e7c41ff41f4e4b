namespace Lumaren.Game;

/// <summary>The kind of a stored value.</summary>
public enum DATA_TYPE
{
    INT,
    FLOAT,
    STRING,
}
