/*
 * Plays through signing in by name and password against a running server: how a name binds to an
 * account, which saves survive a change of name, and how wrong guesses are held back. SignIn only
 * checks a name and hands out data that Join can take, while Join moves the device to the account
 * of that name. Most tests set up their state through devices and then look at the answers, and
 * some read or change the server's database directly through AccountTable and SaveTable. Time
 * moves only through Clock, except where tasks race each other.
 */
using Lumaren.Server.Accounts;
using Lumaren.Server.Saves;

namespace Lumaren.Server.Tests.Accounts;

public sealed class SignInTests : RunningServer
{
    [Fact]
    public async Task Progress_follows_a_name_to_another_device()
    {
        var (one, other) = (Device("a"), Device("b"));
        var account = (int)(await one.LogIn())["data"]!["user_id"]!;
        await one.PushAll(5);
        await other.LogIn();
        // Without found: true a name that nobody has is refused as "unknown" and no account comes
        // of it, so the Join below can still found it.
        Assert.Equal("unknown", (string?)(await one.SignIn("Ada", "secret"))["msg"]);

        var founded = (await one.Join("Ada", "secret", found: true))["data"]!;
        // The first name takes over the account the device already plays in: the number stays the
        // same, and is_first_login_cloud is 1 just this once.
        Assert.Equal((account, 1), ((int)founded["user_id"]!, (int)founded["is_first_login_cloud"]!));
        // Blanks around a name and its capitals make no difference: " ada " leads to the account
        // founded as "Ada".
        var joined = (await other.Join(" ada ", "secret"))["data"]!;
        Assert.Equal((account, 0, 1), ((int)joined["user_id"]!, (int)joined["is_first_login_cloud"]!, (int)joined["show_choice_popup"]!));
        Assert.Equal("""{"currency_i":"{\u0022player_gem\u0022:5}"}""", (string?)joined["all_data"]);

        // Another name on the same device is another player.
        Assert.NotEqual(account, (int)(await other.Join("Ben", "other", found: true))["data"]!["user_id"]!);
    }

    [Fact]
    public async Task Only_what_nobody_can_reach_any_more_is_deleted_with_a_farewell()
    {
        var saves = new SaveTable(Server.Database!, new AccountTable(Server.Database!, Clock), Clock);
        var (home, guest) = (Device("a"), Device("b"));
        var known = (int)(await home.LogIn())["data"]!["user_id"]!;
        await home.PushAll(5);
        await home.Join("Ada", "secret", found: true);
        var left = (int)(await guest.LogIn())["data"]!["user_id"]!;
        await guest.PushAll(7);
        // With an empty Revision the guest moves straight to Ada's account. No name leads to the
        // one he leaves, so its save is gone and Read(left) gives null, while Ada's is still
        // there.
        guest.Revision = "";
        await guest.Join("Ada", "secret");
        Assert.Equal((true, null), (saves.Read(known) is not null, saves.Read(left)));

        // Ada still comes to her hospital by her name.
        await guest.Join("Ben", "other", found: true);
        Assert.NotNull(saves.Read(known));
    }

    [Fact]
    public async Task Eight_hospitals_stay_beside_one_name_if_they_have_left_the_first_levels_behind()
    {
        var accounts = new AccountTable(Server.Database!, Clock);
        var (home, last) = (Device("a"), Device("z"));
        await home.LogIn();
        await home.PushAll(5);
        await home.Join("Ada", "secret", found: true);
        // Level 5 leaves nothing behind. The seven hospitals of level 6 become "ada 2" to "ada 8"
        // and that of level 7 becomes "ada 9", which makes eight. The one of level 8 comes too
        // late for a place, although it is the furthest.
        foreach (var level in (int[])[5, 6, 6, 6, 6, 6, 6, 6, 7, 8])
        {
            var guest = await Guest(level);
            if (level == 7)
            {
                // No password counts for this one, or a newcomer who calls himself "Ada 9" would be in it.
                var who = (await guest.SignIn("Ada", "secret"))["data"]!;
                // SignIn has to come before this, because its answer is what Join hands over once
                // the password no longer counts.
                accounts.AwaitPassword("Ada");
                guest.Revision = "";
                await guest.Join(who, hasPlayed: false);
                await guest.SignIn("Ada", "secret");
            }
            else
            {
                await guest.GiveWay("Ada", "secret");
            }
        }
        Assert.Equal(["ada", .. Enumerable.Range(2, 8).Select(static number => $"ada {number}")], accounts.PlayedNames());
        await last.LogIn();
        // A numbered name opens with the password of the name it stands beside. "Ada 9" is refused
        // because it was left while no password counted.
        Assert.Equal("0", (string?)(await last.SignIn("Ada 8", "secret"))["status"]);
        Assert.Equal("wrong", (string?)(await last.SignIn("Ada 9", "secret"))["msg"]);

        // Whoever deletes his account hears which of them are still his.
        await last.Join("Ada 8", "secret");
        await (await Guest(level: 8)).GiveWay("Ada 8", "secret");
        Assert.Equal("ada 8 2", (string?)(await last.Ask("user_delete_data", form: ("user_id", "1")))["data"]!["stays"]);
    }

    /// <summary>While he reads the question, Ada plays on at home.</summary>
    [Fact]
    public async Task Whoever_keeps_his_hospital_in_place_of_an_older_one_is_asked_again()
    {
        var (home, guest) = (await Guest(level: 4), await Guest(level: 7));
        await home.Join("Ada", "secret", found: true);
        var asked = (await guest.Join("Ada", "secret"))["data"]!;
        // This push gives Ada's save a new revision, so the one the guest was shown is out of date
        // when he sends it back. He gets "choose" again, now with home.Revision.
        await home.Push("""{ "world1_i": "{\"ch\":{\"level\": 5 } }" }""");
        guest.Revision = $"other-1.1 {asked["revision"]}";
        var again = await guest.Join("Ada", "secret");
        Assert.Equal(("choose", home.Revision), ((string?)again["msg"], (string?)again["data"]!["revision"]));
    }

    [Fact]
    public async Task The_gift_of_the_first_time_comes_once_whatever_names_follow()
    {
        var device = Device("a");
        await device.LogIn();
        Assert.Equal(1, (int)(await device.Join("Ada", "secret", found: true))["data"]!["is_first_login_cloud"]!);
        // The second name must come after a save that carries RewardLoginFB. From then on
        // is_first_login_cloud is 0, even for a name that is founded only now.
        await device.Push("""{ "social_i": { "ch": "{\"RewardLoginFB\":1}" } }""");
        Assert.Equal(0, (int)(await device.Join("Ben", "other", found: true))["data"]!["is_first_login_cloud"]!);
    }

    [Fact]
    public async Task A_class_signs_in_together_and_leaves_the_server_to_those_who_play()
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(5);
        // WhenAll runs through the sequence at once, so all thirty are on their way before the
        // gems are pushed. That they aren't finished afterwards shows that the push was answered
        // ahead of them.
        var all = Task.WhenAll(Enumerable.Range(0, 30).Select(pupil => device.SignIn($"Pupil {pupil}", "secret", found: true)));
        Assert.Equal("0", (string?)(await device.PushGems(6))["status"]);
        Assert.False(all.IsCompleted);
        Assert.All(await all, static answer => Assert.Equal("0", (string?)answer["status"]));
    }

    [Fact]
    public async Task Nobody_waits_for_those_who_have_left()
    {
        var (crowd, player) = (Device("a"), Device("b"));
        await crowd.LogIn();
        await player.LogIn();
        // ToList starts each request exactly once. Without it WhenAny would be handed a lazy
        // sequence that starts requests only while it is read.
        var all = Enumerable.Range(0, 300).Select(one => crowd.SignIn($"Guest {one}", "secret", found: true)).ToList();
        // Once the first one is through, the server is at work on the crowd. Only then does
        // leaving it, by Dispose, show whether the rest still hold up the player.
        await Task.WhenAny(all);
        crowd.Dispose();
        Assert.Equal("0", (string?)(await player.SignIn("Ada", "secret", found: true).WaitAsync(TimeSpan.FromSeconds(10)))["status"]);
    }

    [TwoAddressesFact]
    public async Task Whoever_asks_for_hundreds_keeps_nobody_else_waiting()
    {
        var (crowd, player) = (Device("a", from: TestDevice.OtherAddress), Device("b"));
        await crowd.LogIn();
        await player.LogIn();
        var all = Enumerable.Range(0, 300).Select(one => crowd.SignIn($"Guest {one}", "secret", found: true)).ToList();
        await Task.WhenAny(all);
        Assert.Equal("0", (string?)(await player.SignIn("Ada", "secret", found: true).WaitAsync(TimeSpan.FromSeconds(10)))["status"]);
        // Some of the crowd must still be waiting, or the quick answer to the player would prove
        // nothing: the queue might simply have been empty by then.
        Assert.Contains(all, static one => !one.IsCompleted);
    }

    /// <summary>
    /// Refused are names that are empty, blank, hold a control character or run to 42 characters,
    /// and an empty password. As found is true, the answer "form" can't come from a name that is
    /// merely unknown.
    /// </summary>
    [Theory]
    [InlineData("", "secret")]
    [InlineData("   ", "secret")]
    [InlineData("a\0b", "secret")]
    [InlineData("Ada\nAda", "secret")]
    [InlineData("a name that is much longer than all others", "secret")]
    [InlineData("Ada", "")]
    public async Task Nobody_is_called_so(string name, string password)
    {
        var device = Device("a");
        await device.LogIn();
        Assert.Equal("form", (string?)(await device.SignIn(name, password, found: true))["msg"]);
    }

    [Fact]
    public async Task Guessing_takes_longer_and_longer()
    {
        var device = Device("a");
        await device.LogIn();
        await device.SignIn("Ada", "secret", found: true);
        // Five wrong guesses are still answered with "wrong". The sixth attempt hears "too_often"
        // although its password is right, and one second later the same password is accepted.
        for (var guess = 0; guess < 5; guess++)
        {
            Assert.Equal("wrong", (string?)(await device.SignIn("Ada", "guess"))["msg"]);
        }
        Assert.Equal("too_often", (string?)(await device.SignIn("Ada", "secret"))["msg"]);
        Clock.Now += TimeSpan.FromSeconds(1);
        Assert.Equal("0", (string?)(await device.SignIn("Ada", "secret"))["status"]);

        // A clock that was a year ahead closes nobody out for a year.
        for (var guess = 0; guess < 5; guess++)
        {
            await device.SignIn("Ada", "guess");
        }
        // Set back a year, the clock stands far before the moment of the last guesses. A wait
        // measured blindly against that moment would last the whole year.
        Clock.Now -= TimeSpan.FromDays(365);
        Assert.Equal("0", (string?)(await device.SignIn("Ada", "secret"))["status"]);
    }

    [TwoAddressesFact]
    public async Task Whoever_guesses_keeps_out_nobody_elsewhere_and_a_new_password_counts_at_once()
    {
        var (owner, guesser) = (Device("a"), Device("b", from: TestDevice.OtherAddress));
        await owner.LogIn();
        await guesser.LogIn();
        await owner.SignIn("Ada", "secret", found: true);
        for (var guess = 0; guess < 5; guess++)
        {
            await guesser.SignIn("Ada", "guess");
        }
        // The wait belongs to the one who guessed: he is refused even with the right password,
        // while the owner at another address signs in. SetPassword ends the wait for him too.
        Assert.Equal("too_often", (string?)(await guesser.SignIn("Ada", "secret"))["msg"]);
        Assert.Equal("0", (string?)(await owner.SignIn("Ada", "secret"))["status"]);
        Assert.True(new Server.Accounts.AccountTable(Server.Database!, Clock).SetPassword("Ada", "new"));
        Assert.Equal("0", (string?)(await guesser.SignIn("Ada", "new"))["status"]);
    }

    /// <summary>A whole school may have one address.</summary>
    [Fact]
    public async Task Whoever_guesses_keeps_out_no_classmate_but_new_devices_bring_only_so_many_guesses()
    {
        var (owner, guesser) = (Device("a"), Device("b"));
        await owner.LogIn();
        await guesser.LogIn();
        await owner.SignIn("Ada", "secret", found: true);
        for (var guess = 0; guess < 12; guess++)
        {
            Assert.Equal("wrong", (string?)(await guesser.SignIn("Ada", "guess"))["msg"]);
            // A quarter of an hour outlasts the wait after each of the first eleven guesses. After
            // the twelfth the clock stands still, so the thirteenth attempt, with the right
            // password, meets the wait.
            Clock.Now += TimeSpan.FromSeconds(guess < 11 ? 900 : 0);
        }
        Assert.Equal("too_often", (string?)(await guesser.SignIn("Ada", "secret"))["msg"]);
        Assert.Equal("0", (string?)(await owner.SignIn("Ada", "secret"))["status"]);

        var guesses = 0;
        string? answer;
        do
        {
            // Each guess comes from a device not seen before: the secret for 7 is 63 times "c" and
            // a 7. This way no wait of a single device can be what stops the loop.
            var next = Device($"c{guesses}", $"{guesses}".PadLeft(64, 'c'));
            await next.LogIn();
            answer = (string?)(await next.SignIn("Ada", "guess"))["msg"];
        }
        while (answer == "wrong" && ++guesses < 50);
        // guesses rises only after "wrong". Twenty devices hear that, the next one hears
        // "too_often" and leaves the count at 20. The limit of 50 ends the loop if no refusal
        // comes.
        Assert.Equal(("too_often", 20), (answer, guesses));
    }

    [Fact]
    public async Task A_new_password_sends_everybody_back_to_the_card()
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(5);
        var who = (await device.SignIn("Ada", "secret", found: true))["data"]!;
        await device.Join(who);
        // This leaves a second hospital, "Ada 2", beside the name, to show below that a new
        // password set for "ADA" opens it as well.
        await (await Guest(level: 6)).GiveWay("Ada", "secret");
        Assert.True(new Server.Accounts.AccountTable(Server.Database!, Clock).SetPassword("ADA", "new"));
        // What SignIn handed out under the old password is worth nothing now: the same who that
        // worked before is answered with need_sign_in.
        Assert.Equal(1, (int)(await device.Join(who))["data"]!["need_sign_in"]!);
        await device.LogIn();
        Assert.Equal("wrong", (string?)(await device.SignIn("Ada", "secret"))["msg"]);
        Assert.Equal("0", (string?)(await device.SignIn("Ada 2", "new"))["status"]);
        Assert.Equal(1, (int)(await device.Join("Ada", "new"))["data"]!["user_id"]!);
    }

    /// <summary>Somebody who has played without a name.</summary>
    private async Task<TestDevice> Guest(int level)
    {
        // A fresh Guid serves as both name and secret, so each call is a new player, however often
        // a test asks for one.
        var id = Guid.NewGuid().ToString();
        var guest = Device(id, secret: id);
        await guest.LogIn();
        await guest.Push($$"""{ "world1_i": { "ch": "{\"level\": {{level}} }" } }""");
        return guest;
    }
}
