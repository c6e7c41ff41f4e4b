/*
 * Runs jobs in separate worker processes and checks that these neither colour the results nor
 * outlive a kill. Workers spreads a list of jobs over several processes and returns the results in
 * the order of the jobs, while a single Worker does one job after another.
 */
using System.Text.Json;
using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Tests.Simulations;

public sealed class WorkerTests
{
    [Fact]
    public void An_attempt_ends_the_same_way_in_every_process_and_after_every_other()
    {
        var level = new LevelRun(1, 3, Seed: 5, Habits.Person, Earned: [100, 130]);
        using var workers = new Workers(2);
        // The same attempt comes first, in the middle and last, with another level and another
        // seed between, so it runs after different predecessors.
        var results = workers.DoAll([level, level with { Level = 2 }, level, level with { Seed = 6 }, level]);
        Assert.All(results, static result => Assert.Null(result.Fault));
        // As text, so that all deeds are compared, too.
        Assert.Single(new[] { results[0], results[2], results[4] }.Select(static result => JsonSerializer.Serialize(result)).Distinct());
    }

    [Fact]
    public async Task A_server_goes_on_beside_other_jobs_until_its_process_is_killed()
    {
        using var worker = new Worker();
        using var client = new HttpClient();
        // The server job yields one result, its address, and keeps answering there while the
        // worker takes the next job.
        var question = new Uri(worker.Do(new RunServer()).Single(), "here");
        Assert.Equal("yes", await client.GetStringAsync(question));

        var attempt = worker.Do(new LevelRun(1, 10, Seed: 1, Habits.Slow, Earned: []));
        worker.Kill();

        // A job whose process is killed ends without results instead of throwing.
        Assert.Empty(attempt);
        await Assert.ThrowsAsync<HttpRequestException>(() => client.GetStringAsync(question));
    }
}
