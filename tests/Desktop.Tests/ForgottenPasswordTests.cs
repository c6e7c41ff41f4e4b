/*
 * Plays in a real window how a player signs in and out, forgets her password and gets to choose
 * another through a second start of the program. The steps depend on each other: every click or
 * wait goes on only when the game has told the expected line. The second process finds the running
 * game by its save folder and hands the request over to it.
 */
using System.Diagnostics;

namespace Lumaren.Desktop.Tests;

/// <summary>Ada has signed out at home, and no longer knows her password.</summary>
public sealed class ForgottenPasswordTests
{
    /// <summary>
    /// The places to click are found for this size, so the game has to be started with the same
    /// one.
    /// </summary>
    private static readonly (int Width, int Height) s_size = (960, 540);

    private readonly Places _places = Places.Find(s_size);

    [RealWindow]
    public void While_the_game_is_open_a_second_start_lets_her_write_a_new_one()
    {
        var folder = "";
        using var screen = new VirtualScreen();
        // The game's own folder is caught here, because the second start must name the same one.
        using var game = new RunningGame(screen, own => Places.Learn(folder = own), "--size", $"{s_size.Width}x{s_size.Height}");
        game.WaitFor("SelectOptionController is open.");
        game.Click(_places.Close, until: "SelectOptionController is closed.");
        SignIn(game, "forgotten", "IAPRewardController is open.");
        game.Click(_places.Claim, until: "IAPRewardController is closed.");
        game.Click(_places.Settings, until: "SettingController is open.");
        // The same button as in SignIn, but she is signed in now, so it leads to the question
        // whether to sign out.
        game.Click(_places.ToSignIn, until: "WarningLogoutFBController is open.");
        game.Click(_places.SignOut, until: "The map is open.");

        // The search may find several windows, one on each line; the first is taken.
        screen.Do("windowminimize", screen.Do("search", "--name", "^Lumaren$").Split('\n')[0]);
        game.WaitFor("The player has left.");
        // The name is written in capitals here and as "Ada" in the game, so case must not matter.
        // No password is passed on: what she writes at the next sign-in becomes the new one.
        using var second = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Lumaren"), ["--password", "ADA", "--save", folder])
        {
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = screen.Name },
        })!;
        Assert.True(second.WaitForExit(TimeSpan.FromMinutes(3)), "A box waits for somebody who reads it.");
        Assert.Equal(("", 0), (second.StandardError.ReadToEnd(), second.ExitCode));
        game.WaitFor("The player is back.");
        SignIn(game, "new", "SignInCard is closed.");
    }

    /// <summary>
    /// Expects the map to be open and nobody signed in. The caller says which line ends it, as a
    /// first sign-in is followed by a reward.
    /// </summary>
    private void SignIn(RunningGame game, string password, string done)
    {
        game.Click(_places.Settings, until: "SettingController is open.");
        game.Click(_places.ToSignIn, until: "LoginFBController is open.");
        game.Click(_places.ToName, until: "SignInCard is open.");
        game.Write(_places.Name, "Ada");
        game.Write(_places.Password, password);
        game.Click(_places.SignIn, until: done);
    }
}
