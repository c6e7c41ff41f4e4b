namespace Lumaren.Game;

/// <summary>One of the two boards of the rush, with the player's own place below.</summary>
public sealed class RushBoard : Box
{
    private const float RowWidth = 1300;
    private const float Pitch = 98;

    private static readonly (float, float) s_place = (8, 18);

    private readonly RowList<ContestRow> _rows;
    private readonly ScrollList _list;
    private readonly OwnPlace _own;
    private readonly Box _paper = new("Paper", (1356, 138), at: (0, -322)) { new Frame("boards/row-own", (100, 84)) };
    private List<DataItemLeaderBoard> _board = [];

    /// <param name="explain">Tells what is in the chest of a place.</param>
    public RushBoard(Action<Box, int> explain) : base("Board")
    {
        _rows = new(Pitch, () => new ContestRow(RowWidth, explain), (row, place) =>
            row.Show(_board[place], place + 1, "ui/coin", EventEmergencyRushManager.ChestOf(place + 1)))
        {
            Air = ContestRow.Air,
        };
        _own = new OwnPlace(1356, faceAt: 182, hint: 370, explain);
        _paper.Add(_own);
        _list = new ScrollList((RowWidth + 28, 506), _rows, s_place);
        _list.Add(new Group());
        Add(_list);
        Add(_paper);
    }

    /// <param name="board">Who is where.</param>
    /// <param name="isTaken">The player has his prize.</param>
    /// <param name="won">So many places higher than the last time.</param>
    public void Show(List<DataItemLeaderBoard> board, bool isTaken, int won)
    {
        _board = board;
        _rows.Count = board.Count;
        _list.ComeUp(s_place);
        _paper.Active = board.Exists(static row => row.IsOwn);
        if (_paper.Active)
        {
            _own.Show(board, "ui/coin", EventEmergencyRushManager.ChestOf, EventEmergencyRushManager.CanShowButton(), isTaken, won);
            _own.Cheer();
        }
    }
}
