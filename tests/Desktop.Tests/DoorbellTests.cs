/*
 * Follows a doorbell through the life of a game: it answers while open, is taken for gone, and has
 * really closed. Answer runs as a task until its token is cancelled, while Ring reports whether
 * somebody answered and asks isGone when to give up.
 */
namespace Lumaren.Desktop.Tests;

public sealed class DoorbellTests
{
    [Fact]
    public async Task An_open_game_answers_and_one_that_closes_makes_room()
    {
        var folder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        using var closing = new CancellationTokenSource();
        var called = new TaskCompletionSource();
        // The action may run again at a later ring, and TrySetResult, unlike SetResult, does not
        // throw the second time.
        var answering = Doorbell.Answer(folder, () => called.TrySetResult(), closing.Token);
        Assert.True(Doorbell.Ring(folder, isGone: static () => false));
        await called.Task.WaitAsync(TimeSpan.FromSeconds(20));

        // It was killed at this moment, and only its bell is still there.
        var looks = 0;
        // The answering task still runs here, yet the result must be false once isGone says so.
        Assert.False(Doorbell.Ring(folder, isGone: () => ++looks > 1));

        closing.Cancel();
        await answering.WaitAsync(TimeSpan.FromSeconds(20));
        looks = 0;
        Assert.False(Doorbell.Ring(folder, isGone: () => ++looks == 3));
        // Ring has to keep asking while the answer is no, and stop at the first yes.
        Assert.Equal(3, looks);
    }
}
