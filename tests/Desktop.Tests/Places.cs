/*
 * Plays the game without a window and records where its buttons lie, so that a test can click the
 * same pixels in a real one. Find goes from the start through the first level to the map and on to
 * the decorations, noting each place while its button is on the screen. Screens that lie off this
 * way are opened one by one and closed again. Learn stands apart and only prepares a folder.
 */
using Lumaren.Game;

namespace Lumaren.Desktop.Tests;

/// <summary>Where buttons lie in the window of a player who knows the game. The same player, without a window, tells.</summary>
internal sealed record Places
{
    public Vector2 Play { get; private init; }

    /// <summary>Closes the first decoration's offer.</summary>
    public Vector2 Close { get; private init; }

    public Vector2 Settings { get; private init; }

    // The way to a name and its password.
    public Vector2 ToSignIn { get; private init; }

    public Vector2 ToName { get; private init; }

    public Vector2 Name { get; private init; }

    public Vector2 Password { get; private init; }

    public Vector2 SignIn { get; private init; }

    /// <summary>Leaves the account.</summary>
    public Vector2 SignOut { get; private init; }

    /// <summary>Takes a reward.</summary>
    public Vector2 Claim { get; private init; }

    /// <summary>Leaves a level that is won.</summary>
    public Vector2 GoOn { get; private init; }

    // Two decorations, and the way to them.
    public Vector2 Album { get; private init; }

    public Vector2 First { get; private init; }

    public Vector2 Second { get; private init; }

    public Vector2 Buy { get; private init; }

    // The answers to the question whose progress counts.
    public Vector2 KeepLocal { get; private init; }

    public Vector2 KeepServer { get; private init; }

    /// <summary>Lets the player of this folder know all lessons.</summary>
    public static void Learn(string folder)
    {
        // Starting a game on this progress and ending it is all that is done. The game is declared
        // last and so disposed first, while its file is still open.
        using var progress = new PreferenceFile(folder);
        using var game = HeadlessGame.Start(progress: progress);
    }

    /// <summary>
    /// The places are pixels of a window of this size and do not fit another.
    /// </summary>
    public static Places Find((int Width, int Height) size)
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(size.Width, size.Height);
        GameStart.OpenDownloads();
        game.Run(seconds: 8);
        // The place is read before the tap, since the tap closes the offer that holds the button.
        var close = game.PlaceOf("ui/close-white");
        game.Tap("ui/close-white");
        game.Run(seconds: 1);
        var play = game.PlaceOf("Play");
        game.Tap("Play");
        game.Run(seconds: 5);
        // The button to go on is looked up only after the win, as it belongs to a level that is
        // won.
        Win(game, new WardPlayer(hospital: 1, new(size.Width, size.Height)));
        var goOn = game.PlaceOf("Common/Continue");
        game.Tap("Common/Continue");
        // The map tells of an achievement in passing.
        game.Run(seconds: 15);
        Assert.True(UIController.Instance.IsNoActivePopup(), "Something else lies over the map.");
        // Initializers run in the order written: Settings and Album are read from the bare map
        // before On opens its first screen. On clears its popups each time, so the next call finds
        // the map bare again.
        var places = new Places
        {
            Close = close,
            Play = play,
            GoOn = goOn,
            Settings = game.PlaceOf("Settings"),
            Album = game.PlaceOf("Map/Decorate"),
            ToSignIn = On("Prefabs/UI/Map/UISetting", "SettingsSignIn"),
            ToName = On("Prefabs/UI/Map/UILoginFB", "LoginFBGo"),
            Name = On("Prefabs/UI/Social/UISignIn", "SignIn/Name"),
            Password = On("Prefabs/UI/Social/UISignIn", "SignIn/Password"),
            SignIn = On("Prefabs/UI/Social/UISignIn", "SignIn/Go"),
            SignOut = On("Prefabs/UI/Map/UIWarningLogOut", "Common/Yes"),
            Claim = On("Prefabs/UI/Map/UIIAPReward", "Common/Claim"),
            KeepLocal = On("Prefabs/UI/Social/UIConfirmLogin", "KeepLocal"),
            KeepServer = On("Prefabs/UI/Social/UIConfirmLogin", "KeepServer"),
        };
        // The decorations have places only once the album is open, and Buy only once a decoration
        // is chosen, so these are added to copies of the record.
        game.Tap("Map/Decorate");
        game.Run(seconds: 1);
        places = places with { First = game.PlaceOf("Decorate1"), Second = game.PlaceOf("Decorate2") };
        game.Tap("Decorate1");
        game.Run(seconds: 1);
        return places with { Buy = game.PlaceOf("Buy") };

        // Opens a screen over the map, finds one button or text field in it and closes it again.
        Vector2 On(string screen, string button)
        {
            // Only the reward screen gets something to show, 20 gems. For other screens the cast
            // gives null and the call is skipped.
            UIController.Instance.OpenPopupWindows(screen, static popup => (popup as IAPRewardController)?.SetRewardTypeAndQuantity(REWARD_TYPE.GEM, 20));
            game.Run(seconds: 3);
            // A text field is known by the name of its parent object, and its position is turned
            // from the world's into the window's. If no field has that name, it is taken for a
            // button.
            var field = game.World.Roots.SelectMany(static root => root.FindAll<TextField>()).FirstOrDefault(field => field.Object.Parent!.Name == button);
            var place = field is null ? game.PlaceOf(button) : game.World.Camera.ToWindow(field.Object.Position);
            UIController.Instance.ClearAllPopWindows();
            game.Run(seconds: 1);
            return place;
        }
    }

    private static void Win(HeadlessGame game, WardPlayer player)
    {
        // With 0.7 seconds after each tap, this allows 280 seconds of the game's time.
        const int MostTaps = 400;
        // The player chooses its taps with the help of the log, so it must listen before the first
        // one.
        Log.Written += Hear;
        for (var taps = 0; !UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGameWin"); taps++)
        {
            Assert.True(taps < MostTaps, "Without a window, the first level is not won.");
            game.TapAt(player.Next());
            game.Run(seconds: 0.7);
        }
        // The event is static and would otherwise go on calling this player in later games.
        Log.Written -= Hear;
        game.Run(seconds: 10);

        void Hear(string level, string text) => player.Hear(text);
    }
}
