/*
 * Gives each test a server and a device that talks to it, and the steps that the tests share. The
 * server starts first because the device needs its address; the device goes first at the end. A
 * test calls Start on the device itself, and until then there is no game to press or tap.
 * PlayElsewhere stands in for a second device by posting straight to the server, and SignIn goes
 * through the card on the screen.
 */
using Lumaren.Server;

namespace Lumaren.Game.Tests.Player.Sync;

/// <summary>Base of tests with a server of their own, and a device that plays there.</summary>
public abstract class OnlineTests : IAsyncLifetime
{
    private protected GameServer _server = null!;
    private protected CloudDevice _device = null!;
    private protected Vector2 _signIn;

    /// <summary>
    /// Read from the device at each use, so after another Start it is the new game and not the
    /// disposed one.
    /// </summary>
    private protected HeadlessGame Game => _device.Game;

    /// <summary>
    /// Read once, before the server starts; a derived class overrides it to change the settings.
    /// </summary>
    private protected virtual ServerOptions Options => new();

    /// <summary>The player is to say whose progress counts.</summary>
    protected static bool IsAsked => UIController.Instance.IsActivePopup("Prefabs/UI/Social/UIConfirmLogin");

    public async Task InitializeAsync()
    {
        _server = await GameServer.Start(Options);
        _device = new(_server.Address);
    }

    public async Task DisposeAsync()
    {
        _device.Dispose();
        await _server.DisposeAsync();
    }

    /// <summary>Another device of the account wins levels.</summary>
    protected void PlayElsewhere(int level)
    {
        var headers = SyncMemory.Headers();
        // The push names the newest revision that this device's server has spoken of, so it
        // follows on that copy.
        headers["Save-Revision"] = _device.Newest;
        headers["Save-Played"] = "1";
        headers["Save-Pushes"] = $"elsewhere 1 {level}";
        // The world is JSON text inside a JSON string, hence the escaped quotes. Level 7 gives
        // world1_i the text {"ch":{"level": 7 } }.
        var push = new APIPushData($$"""{ "world1_i": "{\"ch\":{\"level\": {{level}} } }" }""", 0);
        var answer = _device.Server.Post(push.Address, push.ToForm(), headers, CancellationToken.None).Result;
        // This also fails when the server is set to be away, since the answer then has no text.
        Assert.Contains("\"status\":\"0\"", answer.Text, StringComparison.Ordinal);
    }

    /// <param name="isNew">Nobody has this name yet, which the card asks twice.</param>
    protected void SignIn(bool isNew, string name = "Ada", string password = "secret")
    {
        AskToSignIn(name, password);
        Game.Run(seconds: 1);
        if (isNew)
        {
            // The second tap goes to the place noted by AskToSignIn.
            Game.TapAt(_signIn);
        }
        Game.Run(seconds: 12);
    }

    protected void AskToSignIn(string name = "Ada", string password = "secret")
    {
        UIController.Instance.InitUILoginFB();
        Game.Run(seconds: 1);
        Game.Tap("LoginFBGo");
        Game.Run(seconds: 1);
        FieldOf("SignIn/Name").Text = name;
        FieldOf("SignIn/Password").Text = password;
        _signIn = Game.PlaceOf("SignIn/Go");
        Game.TapAt(_signIn);
    }

    /// <summary>
    /// Compares the name of the field's parent, and throws unless exactly one field matches.
    /// </summary>
    protected TextField FieldOf(string name) =>
        Game.World.Roots.SelectMany(static root => root.FindAll<TextField>()).Single(each => each.Object.Parent!.Name == name);
}
