/*
 * Builds the tree of buttons over the map and the controller that runs them. As the tree is put
 * together, each Into call stores a part in a field of the controller, and the taps are tied to
 * its methods. The boxes Left, Right and Bottom become the groups that Slide moves off the screen
 * and back. The two columns get no feature buttons here: OnCreate makes those from MapFeatures,
 * and Show switches them on or off in their column. Sample fills the same tree with fixed values.
 */
namespace Lumaren.Game;

public sealed partial class MapButtonController
{
    /// <summary>Fly up when a level has been won.</summary>
    public Particles Effects = null!;

    /// <summary>Celebrates a hospital that has just opened.</summary>
    public Fireworks objEffectNewHos = null!;

    /// <summary>
    /// The controller has to exist before the tree, because the initialisers below write into its
    /// fields and tie taps to it. A field that is declared with null! and left out here stays null
    /// until something uses it.
    /// </summary>
    [Template("Prefabs/UI/Map/UIMapButtons")]
    internal static SceneObject Template()
    {
        // Effects is set here and not through Into, since the play button's face below takes it
        // from the field.
        var map = new MapButtonController
        {
            Effects = new("ui/star", "ui/spark")
            {
                Auto = false,
                Burst = 14,
                Life = (0.5f, 0.9f),
                Speed = (220, 420),
                Gravity = 700,
                Sizes = [0.8f, 0.2f],
            },
        };
        // The three groups have no offset of their own; only their children do. Slide brings a
        // group back to zero and sends it 500 units away, so a group placed elsewhere would jump
        // to zero when it first slides in. The fireworks lie outside the groups and do not slide
        // with them.
        return new Box("MapButtons")
        {
            map,
            new Box("Left")
            {
                new Box("Profile", (88, 88), at: (18, -14), anchor: Anchor.TopLeft) { new Portrait(size: 96).Into(out map.imgAvatar) },
                new MapButtonColumn("Events", Anchor.TopLeft).Into(out map.objBtnLeft),
            }.Into(out map.groupLeft),
            new Box("Right")
            {
                new RoundButton("ui/gear-white", at: (-28, -18), anchor: Anchor.TopRight)
                {
                    // ClickSettings takes no parameters and can be handed over as it is. Methods
                    // with optional ones, such as ClickBtnMap, need a lambda to fit.
                    Name = "Settings", Tapped = map.ClickSettings,
                    Face = { new Dot().Into(out map.objNoticeHelp) },
                }.Into(out map.btnSetting),
                new MapButtonColumn("Offers", Anchor.TopRight).Into(out map.objBtnRight),
            }.Into(out map.groupRight),
            new Box("Bottom")
            {
                new RoundButton("ui/map", ButtonColour.Teal, (28, 25), Anchor.BottomLeft) { Name = "Hospitals", Tapped = () => map.ClickBtnMap() }
                    .Into(out map.btnMapNavigation),
                new RoundButton("offers/album", ButtonColour.Teal, (126, 25), Anchor.BottomLeft)
                {
                    Name = "Album", Tapped = static () => UIController.Instance.InitUIAchievement(AchievementController.Awards),
                    Face = { new Dot().Into(out map.imgNoticeAlbum) },
                }.Into(out map.btnAlbum),
                new RoundButton("minigames/pins", ButtonColour.Teal, (224, 25), Anchor.BottomLeft)
                {
                    Name = "MiniGames", Tapped = () => map.ClickMiniGame(),
                    Face = { new Dot().Into(out map.imgNoticeMinigame) },
                }.Into(out map.btnMiniGame),
                new RoundButton("ui/mail", ButtonColour.Teal, (-28, 25), Anchor.BottomRight)
                {
                    Name = "Mail", Tapped = MailManage.GetListMail,
                    Face = { new Dot().Into(out map.objNoticeMail) },
                }.Into(out map.btnMail),
                new RoundButton("offers/wardrobe", ButtonColour.Teal, (-126, 25), Anchor.BottomRight) { Name = "Wardrobe", Tapped = () => map.ClickEditFashion() }
                    .Into(out map.btnFashion),
                new RoundButton("ui/team", ButtonColour.Teal, (-224, 25), Anchor.BottomRight)
                {
                    Name = "Teams", Tapped = () => map.ClickButtonSocial(),
                    Face = { new Dot().Into(out map.imgNoticeSocial) },
                }.Into(out map.btnSocial),
                new StackButton("Map/Decorate", "ui/brush", ButtonColour.Violet, (-270, 28), Anchor.Bottom)
                {
                    Tapped = () => map.ClickBtnDevice(), Face = { new Dot().Into(out map.imgNoticeDevice) },
                }.Into(out map.btnDevice),
                new StackButton("Map/Upgrade", "upgrades/arrow-up", ButtonColour.Blue, (270, 28), Anchor.Bottom) { Tapped = () => map.OnClickUpgrade() }
                    .Into(out map.btnUpgrade),
                new PlayButton((0, 26), Anchor.Bottom)
                {
                    // It has a sound of its own.
                    Button = { Clicked = map.ClickBtnPlay },
                    Face =
                    {
                        new Box("Effects", (0, 0)) { map.Effects },
                        new Box("Hand", (0, 0)) { new Icon("level/hand") }.Into(out map.objArrow),
                    },
                }.Into(out map.btnPlay),
            }.Into(out map.groupBottom),
            new Fireworks(hasConfetti: true).Later().Into(out map.objEffectNewHos),
        };
    }

    /// <summary>
    /// Needs the list that OnCreate fills; with an empty one both columns would stay bare.
    /// </summary>
    [Sample("Prefabs/UI/Map/UIMapButtons")]
    internal static void Sample(MapButtonController map)
    {
        OfferSamples.BeginAll();
        map.ShowLevel(13);
        // OnEnable makes these depend on the player's level, the tables and waiting news; here
        // they are simply switched on.
        map.btnMail.Active = map.objNoticeMail.Active = map.btnUpgrade.Active = map.btnSocial.Active = map.imgNoticeSocial.Active = true;
        // Picks the side as Show does, but does not ask IsThere, so features that are closed now
        // appear too.
        foreach (var (feature, button) in map._features)
        {
            (feature.IsOffer ? map.objBtnRight : map.objBtnLeft).SetActive(button, true);
            // A fixed text; while CountDown runs, it writes the real time over it for a feature
            // that has time left.
            button.SetTextTimeCountdown("23:59");
            button.SetActiveGoNoti(true);
        }
    }
}
