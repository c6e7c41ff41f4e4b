/*
 * Tests how whoever runs the server helps a player who has forgotten a password or a name.
 * ForgottenPassword works on the server's folder, whether the server is running or not, and the
 * flag isInUse says which. Replace does not set a password: it lets the next one that is typed
 * count as the new one. The tests then sign in through devices, call the accounts directly, or
 * start the real command as a process of its own.
 */
using System.Diagnostics;
using Lumaren.Server.Accounts;

namespace Lumaren.Server.Tests.Accounts;

public sealed class ForgottenPasswordTests : RunningServer
{
    /// <summary>
    /// The name may be typed in other letters' case and with blanks around it, also where it has
    /// umlauts.
    /// </summary>
    [Theory]
    [InlineData("Ada", "ada")]
    [InlineData("Anna Maria", " ANNA MARIA ")]
    [InlineData("Jörg Ärmel", "jörg ärmel")]
    public async Task The_next_password_counts_at_once_and_nobody_is_signed_out(string name, string typed)
    {
        var device = Device("a");
        await device.LogIn();
        // The first sign-in creates the name, and its data stand for somebody who is signed in
        // already.
        var before = (await device.SignIn(name, "secret", found: true))["data"]!;
        await device.Join(before);
        for (var guess = 0; guess < 6; guess++)
        {
            await device.SignIn(name, "guess");
        }
        // After six wrong guesses even the right password is refused, so what follows also shows
        // that Replace lifts this ban.
        Assert.Equal("too_often", (string?)(await device.SignIn(name, "secret"))["msg"]);

        Assert.True(ForgottenPassword.Replace(Folder, typed, isInUse: true));
        // An empty password is refused and does not use up the chance: "new" is still taken two
        // lines on.
        Assert.Equal("form", (string?)(await device.SignIn(name, ""))["msg"]);
        // What was handed out before the change still works, so nobody who is signed in has to
        // type anything.
        Assert.Equal(name.ToLowerInvariant(), (string?)(await device.Join(before))["data"]!["username"]);
        Assert.Equal("0", (string?)(await device.SignIn(name, "new"))["status"]);
        // From the moment "new" has been taken, the old password is simply wrong.
        Assert.Equal("wrong", (string?)(await device.SignIn(name, "secret"))["msg"]);
        Assert.Equal(1, (int)(await device.Join(name, "new"))["data"]!["user_id"]!);
    }

    [Fact]
    public async Task Of_many_who_write_a_new_password_at_once_one_gets_in()
    {
        var device = Device("a");
        await device.LogIn();
        await device.SignIn("Ada", "secret", found: true);
        Assert.True(ForgottenPassword.Replace(Folder, "Ada", isInUse: true));
        // A second table on the same database, so that the calls meet there without going through
        // the web server.
        var accounts = new AccountTable(Server.Database!, Clock);
        var results = await Task.WhenAll(Enumerable.Range(0, 4).Select(one =>
            Task.Run(() => accounts.SignIn("Ada", $"new {one}", mayFound: false, System.Net.IPAddress.Loopback, "a").Result)));
        // Four different passwords are tried at once. If two were right, one player would believe
        // in a password that was already overwritten.
        Assert.Single(results, SignInResult.Right);
    }

    [Fact]
    public async Task Unknown_names_change_nothing_and_a_first_start_finds_no_traces()
    {
        Assert.False(ForgottenPassword.Replace(Folder, "Ada", isInUse: true));
        var device = Device("a");
        await device.LogIn();
        // The failed Replace did not create the name either.
        Assert.Equal("unknown", (string?)(await device.SignIn("Ada", "new"))["msg"]);

        var elsewhere = Path.Combine(Folder, "new");
        Assert.False(ForgottenPassword.Replace(elsewhere, "Ada", isInUse: false));
        // A mistyped folder must not leave an empty one behind.
        Assert.False(Directory.Exists(elsewhere));
    }

    [Fact]
    public async Task Whoever_has_forgotten_the_name_hears_under_which_somebody_has_played()
    {
        Assert.Empty(ForgottenPassword.Names(Path.Combine(Folder, "new"), isInUse: false));
        var device = Device("a");
        await device.LogIn();
        await device.Join("Jörg", "secret", found: true);
        await device.Join("Ada", "secret", found: true);
        // Creates the name without joining it to an account, so it is missing from the list below.
        await device.SignIn("Adda", "secret", found: true);
        // Names come in lower case and in order.
        Assert.Equal(["ada", "jörg"], ForgottenPassword.Names(Folder, isInUse: true));
    }

    /// <summary>A teacher types it beside the running server.</summary>
    [Theory]
    [InlineData("Max", "new", 0, """
        Whoever signs in as "Max" is called "Ben" in the game, and has the number 2.

        """, "")]
    [InlineData("max", "", 1, """
        Whoever signs in as "max" is called "Ben" in the game, and has the number 2.

        """, """
        There was no password, so nothing has changed.

        """)]
    [InlineData("Adda", "new", 1, "", """
        Whoever signs in as "ada" is called "Player#1" in the game, and has the number 1.
        Whoever signs in as "max" is called "Ben" in the game, and has the number 2.
        Nobody has played as "Adda".

        """)]
    public async Task Whoever_runs_the_server_reads_first_whose_password_it_is_and_who_there_is_if_he_errs(
        string name, string password, int code, string said, string complaint)
    {
        // The order of the logins gives Ada the number 1 and Max the number 2, which the expected
        // texts contain.
        var (ada, max) = (Device("a"), Device("m"));
        await ada.LogIn();
        await max.LogIn();
        await ada.Join("Ada", "secret", found: true);
        // This name exists but nobody has played by it, so the command treats it like an unknown
        // one.
        await ada.SignIn("Adda", "secret", found: true);
        await max.Join("Max", "secret", found: true);
        // The name in the game differs from the name for signing in, which is why the command has
        // to say both.
        await max.Ask("user_change_profile", form: ("new_profile", """{ "fullname": "Ben" }"""));

        // The real program runs beside the test's server on the same folder, so its exit code and
        // both of its streams are tested, too.
        using var command = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Lumaren.Server.dll"), "--folder", Folder, "password", name])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // An empty line means that no password was given.
        await command.StandardInput.WriteLineAsync(password);
        var heard = (await command.StandardOutput.ReadToEndAsync(), await command.StandardError.ReadToEndAsync());
        await command.WaitForExitAsync();
        // The command writes the line ends of its platform, so these are made equal before
        // comparing.
        Assert.Equal((code, said, complaint), (command.ExitCode, heard.Item1.ReplaceLineEndings("\n"), heard.Item2.ReplaceLineEndings("\n")));
        // The new password works only if the command reported success. After an empty line "new"
        // is still a wrong password.
        Assert.Equal(code == 0 ? "0" : "1", (string?)(await ada.SignIn("Max", "new"))["status"]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_damaged_or_missing_file_gives_way_to_its_good_copy_first(bool isMissing)
    {
        var device = Device("a");
        await device.LogIn();
        await device.Join("Ada", "secret", found: true);
        await Restart(() =>
        {
            var file = Path.Combine(Folder, "server.db");
            // Only the first 600 bytes remain, so the accounts can no longer be read from this
            // file.
            File.WriteAllBytes(file, File.ReadAllBytes(file)[..600]);
            if (isMissing)
            {
                File.Delete(file);
            }
            // This can be true only if the name was found, so the copy has to be brought back
            // before the password is replaced.
            Assert.True(ForgottenPassword.Replace(Folder, "Ada", isInUse: false));
        });
        // The account is still number 1, so it came from the copy and was not created anew.
        Assert.Equal(1, (int)(await device.Join("Ada", "new"))["data"]!["user_id"]!);
    }
}
