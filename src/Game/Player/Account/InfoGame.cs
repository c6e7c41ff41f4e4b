namespace Lumaren.Game;

/// <summary>What the player may know of the game, where accounts are not deleted by their owners.</summary>
public sealed class InfoGame : PopWindowsBase
{
    [Template("Prefabs/UI/Map/UIInfoGame")]
    internal static SceneObject Template() => new PopupScreen(new InfoGame(), new Card(GameConstan.NameGame, (560, 470))
    {
        new Halo(170, at: (0, 100)),
        new Icon("ui/emblem", 128, at: (0, 100)),
        new Caption(GameVersion.Text, Lettering.Heading, (480, 50), at: (0, -32)),
        new PushButton("Account/Policy", ButtonColour.Blue, size: (340, 84), at: (0, 50), anchor: Anchor.Bottom) { Name = "Account/Policy", Tapped = AboutUser.OnClickBtnPolicy },
    });
}
