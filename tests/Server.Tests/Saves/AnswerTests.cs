/*
 * Checks which revision a device is told when another device of the same account pushes between
 * the storing of its copy and the answer. No server runs here: Push builds the form and the
 * headers and hands them straight to SaveProtocols. Hurried wraps the real saves and runs an
 * action right after a push is stored, which makes the race happen the same way each time.
 * _database is shared by the accounts and the saves, and is closed after the test.
 */
using Lumaren.Server.Accounts;
using Lumaren.Server.Protocols;
using Lumaren.Server.Saves;
using Lumaren.Server.Storage;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Primitives;

namespace Lumaren.Server.Tests.Saves;

/// <summary>The answer to a push speaks of that push, whatever comes in between.</summary>
public sealed class AnswerTests : IDisposable
{
    private readonly Database _database = new(null);
    private readonly SaveTable _saves;
    private readonly Device _one;
    private readonly Device _other;

    public AnswerTests()
    {
        var accounts = new AccountTable(_database, TimeProvider.System);
        _saves = new(_database, accounts, TimeProvider.System);
        _one = accounts.AddDevice("one", "a", "");
        // Both devices have to work on one account. The change is made to the copy in hand, which
        // is what Push passes on.
        _other = accounts.AddDevice("other", "b", "") with { Account = _one.Account };
    }

    public void Dispose() => _database.Dispose();

    [Fact]
    public void A_device_never_hears_the_name_of_a_copy_that_it_has_not_seen()
    {
        var first = Push(_saves, _one, "", gems: 5);
        var known = Revision(first);

        // The other device is faster than the answer.
        string? others = null;
        // The action runs when the 6 gems are stored, and Newest is read at that moment. The other
        // device thus builds on the newest copy, and its 7 gems are taken. It uses _saves itself,
        // not the wrapper, or the action would call itself without end.
        var second = Push(new Hurried(_saves, () => others = Revision(Push(_saves, _other, known: Newest, gems: 7))), _one, known, gems: 6);
        Assert.NotNull(others);
        // An answer that looked up the newest revision only now would name the other device's
        // copy, and the next push would overwrite the 7 gems unasked.
        Assert.NotEqual(others, Revision(second));

        // What it builds on its own copy takes nothing away unasked.
        Assert.Equal("choose", Push(_saves, _one, Revision(second), gems: 8).Message);
        Assert.Equal("7", _saves.Read(_one.Account, "currency_i", "player_gem"));
    }

    private string Newest => _saves.Read(_one.Account)!.About.Revision;

    private static string Revision(Answer answer) => (string)answer.Data["revision"]!;

    private static Answer Push(ISaves saves, Device device, string known, int gems)
    {
        var form = new FormCollection(new() { ["data_sync"] = $$"""{ "currency_i": { "ch": "{\"player_gem\":{{gems}} }" } }""" });
        var headers = new HeaderDictionary { ["Save-Revision"] = new StringValues(known), ["Save-Played"] = "1" };
        // Single holds as long as SaveProtocols offers exactly one protocol; a second one would
        // make this throw.
        return new SaveProtocols(saves).All.Single().Answer(new Call(form, headers, "", device));
    }

    /// <summary>Something happens right after each push, before anybody hears of it.</summary>
    private sealed class Hurried(ISaves saves, Action meanwhile) : ISaves
    {
        public FullCopy? Read(long account) => saves.Read(account);

        public string? Read(long account, string category, string key) => saves.Read(account, category, key);

        public void EndRun(Device device, string run) => saves.EndRun(device, run);

        public PushAnswer Push(Device device, Footing footing, SaveChanges changes, string deviceName)
        {
            // The answer is complete before the action runs, so what it says about the push must
            // not change afterwards.
            var answer = saves.Push(device, footing, changes, deviceName);
            meanwhile();
            return answer;
        }

        public bool IsWorthKeeping(long account) => saves.IsWorthKeeping(account);

        public bool Keep(long account, long other) => saves.Keep(account, other);

        public void Delete(long account) => saves.Delete(account);
    }
}
