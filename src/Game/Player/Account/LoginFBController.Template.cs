/*
 * Builds the invitation popup: a card with a text, the reward tiles and two buttons, of which one
 * closes it and the other goes to OnClickBtnLogin.
 */
namespace Lumaren.Game;

public sealed partial class LoginFBController
{
    [Template("Prefabs/UI/Map/UILoginFB")]
    internal static SceneObject Template()
    {
        var popup = new LoginFBController();
        var rewards = new Box("Rewards", (500, 150), at: (0, -14)) { new Row(20) { Align = Anchor.Centre } };
        // Reward makes a new list from the first FaceBook row of the reward table, one gem and one
        // coin entry, so two tiles are added.
        Reward.ForEach(item => rewards.Add(new Tile((REWARD_TYPE)item.type, item.quantity)));
        return new PopupScreen(popup, new Card("LoginFB/Title", (660, 540))
        {
            new Caption("LoginFB/Content", Lettering.Body, (560, 120), at: (0, -64), anchor: Anchor.Top),
            rewards,
            new PushButton("Common/Later", ButtonColour.Blue, size: (260, 92), at: (-145, 34), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnClose },
            new PushButton("SignIn/Go", size: (260, 92), at: (145, 34), anchor: Anchor.Bottom) { Name = "LoginFBGo", Tapped = OnClickBtnLogin },
        });
    }
}
