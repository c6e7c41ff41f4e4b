/*
 * Tests Entrance without a server, by calling its middleware with contexts made by hand. Ask sends
 * a question from a given address, and the answer passed to it decides whether it blocks its
 * thread or waits without one. The tests hold answers back through a TaskCompletionSource or a
 * pipe and look at who gets through meanwhile.
 */
using System.IO.Pipelines;
using System.Net;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Server.Tests;

public sealed class EntranceTests : IDisposable
{
    private static readonly IPAddress s_school = IPAddress.Parse("10.0.0.1");

    private readonly Entrance _entrance = new();

    [Fact]
    public async Task Few_questions_of_one_address_have_a_thread_at_once_and_others_do_not_wait_for_them()
    {
        var enough = new TaskCompletionSource();
        using var begun = new SemaphoreSlim(0);
        // Wait blocks the thread on purpose: a place is given back only when the answer lets go of
        // its thread. Of the hundred, only BeginningsOfOneAddress can therefore report that they
        // have begun.
        var working = Enumerable.Range(0, 100).Select(_ => Ask(s_school, () =>
        {
            begun.Release();
            enough.Task.Wait();
            return Task.CompletedTask;
        })).ToList();
        for (var number = 0; number < Entrance.BeginningsOfOneAddress; number++)
        {
            Assert.True(await begun.WaitAsync(TimeSpan.FromSeconds(15)));
        }
        await Ask(IPAddress.Loopback, static () => Task.CompletedTask).WaitAsync(TimeSpan.FromSeconds(15));
        // Each of those who had begun has been waited for above, so a count over 0 would mean one
        // too many.
        Assert.Equal(0, begun.CurrentCount);
        enough.SetResult();
        await Task.WhenAll(working).WaitAsync(TimeSpan.FromSeconds(15));
    }

    [Fact]
    public async Task Whoever_waits_for_an_answer_keeps_nobody_of_his_school_out()
    {
        var answer = new TaskCompletionSource();
        // These return an unfinished task at once and hold no thread, so a thousand of them take
        // no place from the next one.
        var waiting = Enumerable.Range(0, 1000).Select(_ => Ask(s_school, () => answer.Task)).ToList();
        await Ask(s_school, static () => Task.CompletedTask).WaitAsync(TimeSpan.FromSeconds(15));
        Assert.DoesNotContain(waiting, static one => one.IsCompleted);
        answer.SetResult();
        await Task.WhenAll(waiting);
    }

    [Fact]
    public async Task An_encryption_begins_when_the_other_end_has_greeted_and_still_finds_the_greeting()
    {
        // Two pipes, crossed: what is written to heard arrives at the server's end as input.
        var (heard, said) = (new Pipe(), new Pipe());
        var line = new DefaultConnectionContext("", new Ends(heard.Reader, said.Writer), new Ends(said.Reader, heard.Writer)) { RemoteEndPoint = new IPEndPoint(s_school, 1) };
        var greeting = 0L;
        var encryption = _entrance.BeforeEncryption(begun =>
        {
            // Waiting for the greeting must not use it up. The handler still has to find all three
            // bytes.
            Assert.True(begun.Transport.Input.TryRead(out var read));
            greeting = read.Buffer.Length;
            return Task.CompletedTask;
        })(line);
        Assert.False(encryption.IsCompleted);
        await heard.Writer.WriteAsync(new byte[3]);
        await encryption.WaitAsync(TimeSpan.FromSeconds(15));
        Assert.Equal(3, greeting);
    }

    public void Dispose() => _entrance.Dispose();

    /// <summary>
    /// Task.Run is needed because an answer may block, which would otherwise stop the test itself.
    /// </summary>
    private Task Ask(IPAddress address, Func<Task> answer)
    {
        var context = new DefaultHttpContext();
        context.Connection.RemoteIpAddress = address;
        return Task.Run(() => _entrance.Before(context, _ => answer()));
    }

    private sealed record Ends(PipeReader Input, PipeWriter Output) : IDuplexPipe;
}
