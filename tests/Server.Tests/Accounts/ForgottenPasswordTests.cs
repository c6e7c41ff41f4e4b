using Lumaren.Server.Accounts;

namespace Lumaren.Server.Tests.Accounts;

public sealed class ForgottenPasswordTests : RunningServer
{
    [Theory]
    [InlineData("Ada", "ada")]
    [InlineData("Anna Maria", " ANNA MARIA ")]
    [InlineData("Jörg Ärmel", "jörg ärmel")]
    public async Task The_next_password_counts_at_once_and_nobody_is_signed_out(string name, string typed)
    {
        var device = Device("a");
        await device.LogIn();
        var before = (await device.SignIn(name, "secret", found: true))["data"]!;
        await device.Join(before);
        for (var guess = 0; guess < 6; guess++)
        {
            await device.SignIn(name, "guess");
        }
        Assert.Equal("too_often", (string?)(await device.SignIn(name, "secret"))["msg"]);

        Assert.True(ForgottenPassword.Replace(Folder, typed, isInUse: true));
        Assert.Equal("form", (string?)(await device.SignIn(name, ""))["msg"]);
        Assert.Equal(name.ToLowerInvariant(), (string?)(await device.Join(before))["data"]!["username"]);
        Assert.Equal("0", (string?)(await device.SignIn(name, "new"))["status"]);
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
        var accounts = new AccountTable(Server.Database!, Clock);
        var results = await Task.WhenAll(Enumerable.Range(0, 4).Select(one =>
            Task.Run(() => accounts.SignIn("Ada", $"new {one}", mayFound: false, System.Net.IPAddress.Loopback, "a").Result)));
        Assert.Single(results, SignInResult.Right);
    }

    [Fact]
    public async Task Unknown_names_change_nothing_and_a_first_start_finds_no_traces()
    {
        Assert.False(ForgottenPassword.Replace(Folder, "Ada", isInUse: true));
        var device = Device("a");
        await device.LogIn();
        Assert.Equal("unknown", (string?)(await device.SignIn("Ada", "new"))["msg"]);

        var elsewhere = Path.Combine(Folder, "new");
        Assert.False(ForgottenPassword.Replace(elsewhere, "Ada", isInUse: false));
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
        await device.SignIn("Adda", "secret", found: true);
        Assert.Equal(["ada", "jörg"], ForgottenPassword.Names(Folder, isInUse: true));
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
            File.WriteAllBytes(file, File.ReadAllBytes(file)[..600]);
            if (isMissing)
            {
                File.Delete(file);
            }
            Assert.True(ForgottenPassword.Replace(Folder, "Ada", isInUse: false));
        });
        Assert.Equal(1, (int)(await device.Join("Ada", "new"))["data"]!["user_id"]!);
    }
}
