namespace Lumaren.Game;

/// <summary>Knows who tests the game, and lays their panel over every scene.</summary>
public sealed class CheatQA : SingletonPersistent<CheatQA>
{
    private SceneObject? _panel;

    /// <summary>The server has marked the account.</summary>
    public static bool isQATest { get; private set; }

    /// <summary>Dates of offers and decorations follow the device's clock, which a tester can move.</summary>
    public static bool isDebugAndroid
    {
        get => TimeUtils.FollowsDevice;
        private set => TimeUtils.FollowsDevice = value;
    }

    /// <summary>The code was right. The next run of the game asks again.</summary>
    public static bool isVerifyCodeCheat { get; private set; }

    /// <summary>What the server says of the account.</summary>
    public static void SetTester(bool isTester) => GameSetting.isUserTest = isDebugAndroid = isQATest = isTester;

    /// <summary>Some devices are known as testers' too. What the server has said before stays.</summary>
    public static void CheckOpenTestButton()
    {
        ConnectDB.LoadInfoTestButton(DataLoginUtils.GetDeviceID());
        isDebugAndroid = isQATest || GameSetting.StateTestButton == 1;
    }

    /// <summary>Without a code there is none that would be right.</summary>
    /// <returns>Whether the pages of the panel are open now.</returns>
    public static bool Verify(string code) => isVerifyCodeCheat |= code.Length > 0 && code == GameSecrets.Current.TesterCode;

    protected override void OnFrame()
    {
        var isShown = isQATest && isDebugAndroid;
        if (isShown && _panel is null)
        {
            _panel = World.Place(new ScreenCanvas("Testers", Layer.Tutorial, order: 9500) { Templates.Make("Gallery/Testers")! });
            _panel.Keep();
        }
        _panel?.Active = isShown;
    }
}
