/*
 * Checks how PopupChain walks through its steps: one that returns false is passed over, one that
 * returns true holds the chain until the callback it was given is called. No game is needed, as
 * the steps are small functions that note their names.
 */
namespace Lumaren.Game.Tests.Map;

public class PopupChainTests
{
    [Fact]
    public void Each_step_goes_on_once_and_only_in_its_turn()
    {
        var seen = "";
        var goOn = new List<Action>();
        var chain = new PopupChain(
        [
            Skip("a"), Show("b"), Skip("c"), Show("d"), Show("e"),
        ]);

        chain.GoOn();
        Assert.Equal("ab", seen);
        goOn[0]();
        Assert.Equal("abcd", seen);
        // This callback belongs to b, whose turn is over, so c and d must not run again.
        goOn[0]();
        Assert.Equal("abcd", seen);
        goOn[1]();
        // The first call ran e. The repeated one and the old one of b change nothing.
        goOn[1]();
        goOn[0]();
        Assert.Equal("abcde", seen);

        ChainStep Skip(string name) => _ =>
        {
            seen += name;
            return false;
        };
        ChainStep Show(string name) => next =>
        {
            seen += name;
            goOn.Add(next);
            return true;
        };
    }

    [Fact]
    public void A_step_that_is_over_at_once_does_not_hold_the_chain()
    {
        var ended = 0;

        // The callback comes before the step has returned true, and the chain must still reach the
        // second step just once.
        new PopupChain([static next => { next(); return true; }, _ => { ended++; return false; }]).GoOn();

        Assert.Equal(1, ended);
    }
}
