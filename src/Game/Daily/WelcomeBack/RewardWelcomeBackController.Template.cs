/*
 * Builds the welcome popup from the configured tables: a row of gifts, a row of timed bonuses and
 * one button that claims both. ClaimReward reads the same tables, so what is shown here is what it
 * gives. Bonus draws a single tile with its percentage and duration.
 */
using System.Globalization;

namespace Lumaren.Game;

public sealed partial class RewardWelcomeBackController
{
    [Template("Prefabs/WelcomeBack/UIRewardWelcomeBack")]
    internal static SceneObject Template()
    {
        // Created before its content, because the claim button and the card's close button are
        // tied to it.
        var popup = new RewardWelcomeBackController();
        var gifts = new Box("Gifts", (640, 140), at: (0, 118)) { new Row(Tile.Gap) { Align = Anchor.Centre } };
        foreach (var gift in Welcome.Rewards)
        {
            gifts.Add(new Tile((REWARD_TYPE)gift.type, gift.quantity));
        }
        var bonuses = new Box("Bonuses", (640, 130), at: (0, -58)) { new Row(Tile.Gap) { Align = Anchor.Centre } };
        // These are the configured amounts; claiming adds them to any percentage still stored.
        foreach (var (percent, seconds) in Extras)
        {
            bonuses.Add(Bonus(percent, seconds));
        }
        return new PopupScreen(popup, new Box("Message")
        {
            new SideFigure("present", at: (-490, -300)),
            new Card("WelcomeBack/Title", (740, 580), at: (90, 0))
            {
                gifts,
                bonuses,
                new PushButton("Common/Claim", size: PushButton.Large, at: (0, 30), anchor: Anchor.Bottom) { Name = "ClaimReturn", Tapped = popup.ClaimReward },
            }.Into(out popup.btnClose),
        });
    }

    private static Box Bonus(int percent, int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        return new("Bonus", (196, 124))
        {
            new Frame("ui/tile", (80, 80)),
            new Icon("upgrades/arrow-up", 52, at: (-52, 22)),
            new Caption(Words.Percent(percent), Lettering.Heading, (110, 50), at: (34, 22)),
            new Caption(string.Create(CultureInfo.InvariantCulture, $"{(int)time.TotalHours:00}:{time.Minutes:00}:{time.Seconds:00}"), Lettering.Counter with { Size = 26 }, (170, 40), at: (0, -32)),
        };
    }
}
