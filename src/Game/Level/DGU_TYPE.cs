namespace Lumaren.Game;

/// <summary>The second chances that a level can give.</summary>
public enum DGU_TYPE
{
    /// <summary>A patient has left who should not.</summary>
    PATIENCE = 0,

    /// <summary>More time.</summary>
    NMT = 1,

    /// <summary>More patients.</summary>
    NMC = 2,

    /// <summary>Something was thrown away that should not.</summary>
    NSC = 3,
}
