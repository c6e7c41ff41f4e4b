namespace Lumaren.Game;

/// <summary>As long as such a thing is on, the back key does nothing: a scene is loading, a gift is being opened, a level is over.</summary>
public interface IBlocksBackKey;
