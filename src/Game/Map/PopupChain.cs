namespace Lumaren.Game;

/// <summary>
/// One step of what the map shows by itself. Either it has nothing to show and answers false, or it shows something, answers
/// true, and calls <paramref name="next"/> when that is over. Without that call the chain ends here.
/// </summary>
public delegate bool ChainStep(Action next);

/// <summary>Goes through steps one after the other. Each of them can go on only once, and only while it is its turn.</summary>
public sealed class PopupChain(IReadOnlyList<ChainStep> steps)
{
    private int _turn = -1;

    /// <summary>Goes to the next step that has something to show.</summary>
    public void GoOn()
    {
        while (++_turn < steps.Count)
        {
            var turn = _turn;
            if (steps[turn](() => GoOnAfter(turn)))
            {
                return;
            }
        }
    }

    private void GoOnAfter(int turn)
    {
        if (turn == _turn)
        {
            GoOn();
        }
    }
}
