using System.Globalization;

namespace Lumaren.Game;

/// <summary>Tells before the game begins that there is a newer version. The player may go on with this one, unless it must not be played any more.</summary>
public sealed class UIUpdateVersion : Component
{
    private const int MostPixels = 1024;

    private Action _later = null!;

    public PushButton btnUpdateLater = null!;
    public Label txtContent = null!;
    public Image imgContent = null!;

    /// <summary>Stands there as long as no picture has come.</summary>
    public Box objEmblem = null!;

    /// <summary>The server has announced a version that this one is older than. One that is mistyped announces nothing.</summary>
    public static bool IsAnnounced => GameSetting.strState == "ON"
        && GameSetting.strVersion is { } version
        && version.Split('.').All(static part => int.TryParse(part, CultureInfo.InvariantCulture, out _))
        && GameConstan.CompareString(GameVersion.Text, version);

    /// <summary>Says whether the picture on this device belongs to the announced version.</summary>
    internal static string PictureKey => "DownLoadSprUpdate" + GameSetting.strVersion;

    internal static string PicturePath => ServerFiles.PathOf("bg_content");

    [Template("Prefabs/UI/Map/UIUpdateVersion")]
    internal static SceneObject Template()
    {
        var popup = new UIUpdateVersion();
        return new Box("UpdateVersion")
        {
            // The loading picture lies below.
            new Canvas { Layer = Layer.Effects, Order = 4 },
            popup,
            new Box("Shade") { new TapArea(), new Image(Palette.Ink.WithOpacity(Veil.Dusk)) },
            new Card("Announement/Title", (700, 580), closes: false)
            {
                new Box("Emblem", (170, 170), at: (0, 150)) { new Halo(170), new Icon("ui/emblem", 128) }.Into(out popup.objEmblem),
                new Box("Picture", (600, 180), at: (0, 134)) { new Image { KeepShape = true } }.Into(out popup.imgContent).Later(),
                new Caption("", Lettering.Heading, (600, 170), at: (0, -40)).Into(out popup.txtContent),
                new Box("Buttons", (640, 92), at: (0, 36), anchor: Anchor.Bottom)
                {
                    new Row(24) { Align = Anchor.Centre },
                    new PushButton("Common/Later", ButtonColour.Blue, size: (270, 92)) { Name = "UpdateLater", Tapped = popup.GoOn }.Into(out popup.btnUpdateLater),
                    new PushButton("Announement/Update", size: (270, 92)) { Name = "Update", Tapped = static () => WebPages.Open("Store") },
                },
            },
        };
    }

    [Sample("Prefabs/UI/Map/UIUpdateVersion")]
    internal static void Sample(UIUpdateVersion popup) => popup.ShowInfo("NO", static () => { });

    /// <param name="forceUpdate">"YES" if this version must not be played any more.</param>
    /// <param name="later">Begins the game all the same.</param>
    public void ShowInfo(string? forceUpdate, Action later)
    {
        _later = later;
        btnUpdateLater.Active = !string.Equals(forceUpdate, "YES", StringComparison.OrdinalIgnoreCase);
        txtContent.Term = Words.Find("Announement/Content_" + GameSetting.strVersion) is { Length: > 0 } news ? news : "Announement/Content_Defauft";
        if (ServerFiles.StateOf(PictureKey) is not null && File.Exists(PicturePath))
        {
            imgContent.Picture = Photo.Read("photos/update", File.ReadAllBytes(PicturePath), MostPixels);
            imgContent.Object.Active = imgContent.Picture is not null;
            objEmblem.Active = !imgContent.Object.Active;
        }
    }

    /// <summary>Runs beside the game.</summary>
    internal static void KeepPicture(string path, byte[] file)
    {
        if (!Photo.IsPhoto(file, MostPixels))
        {
            throw new InvalidDataException("It is no picture.");
        }
        WholeFile.Write(path, file);
    }

    private void GoOn()
    {
        Object.Destroy();
        _later();
    }
}
