namespace Lumaren.Game;

/// <summary>One of the two boards of the rush, with the player's own place below.</summary>
public sealed class RushBoard : Box
{
    private const float RowWidth = 1300;
    private const float Pitch = 98;

    private readonly RowList<ContestRow> _rows;
    private readonly ContestRow _own;
    private List<DataItemLeaderBoard> _board = [];

    /// <param name="explain">Tells what is in the chest of a place.</param>
    public RushBoard(Action<Box, int> explain) : base("Board")
    {
        _rows = new(Pitch, () => new ContestRow(RowWidth, explain), (row, place) => Show(row, place + 1));
        _own = new ContestRow(RowWidth + 44, explain) { Anchor = Anchor.Bottom, At = new(0, 40) };
        Add(new ScrollList((RowWidth + 28, 500), _rows, at: (8, 2)));
        Add(_own);
    }

    public void Show(List<DataItemLeaderBoard> board)
    {
        _board = board;
        _rows.Count = board.Count;
        var place = board.FindIndex(static row => row.IsOwn) + 1;
        _own.Active = place > 0;
        if (place > 0)
        {
            Show(_own, place);
        }
    }

    private void Show(ContestRow row, int place) => row.Show(_board[place - 1], place, "ui/coin", EventEmergencyRushManager.ChestOf(place));
}
