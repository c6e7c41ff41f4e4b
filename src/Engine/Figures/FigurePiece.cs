namespace Lumaren.Engine;

/// <summary>One drawing of a figure as it is seen at this moment.</summary>
/// <param name="Slot">The number of the slot that shows it.</param>
/// <param name="Part">Its number in <see cref="FigureModel.Parts"/>; -1 when the game itself fills the slot.</param>
/// <param name="Place">Takes it to the figure: art pixels from the ground between its feet, y upwards.</param>
public readonly record struct FigurePiece(int Slot, int Part, Matrix3x2 Place);
