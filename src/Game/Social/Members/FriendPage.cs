/*
 * Puts two rows of friends, a chat bubble and a button with its tips on one gallery page, with
 * players taken from TeamSamples.
 */
namespace Lumaren.Game;

/// <summary>What waits for lists of friends and for more talk in the chat, for pictures of it.</summary>
internal static class FriendPage
{
    [Template("Gallery/Friends")]
    internal static SceneObject Template()
    {
        var (friend, other, button) = (new SocialItemFriends(), new SocialItemAskLives(), new PushButton("Social/Ask", at: (0, -220)));
        // The two rows show different cases: a friend in a team with a name, and a selected one
        // with team 0 and no name.
        friend.SetData(Friend(place: 1, team: 1), "Night Owls");
        other.SetData(Friend(place: 4, team: 0), "");
        other.IsSelected = true;
        var bubble = new MsgIndicatorController("Social/Infor_BtnCoin", static () => { }) { At = new(0, 340) };
        // Hangs a tip on the same button for each direction, so a new one in the enum turns up
        // here by itself. Only Down is given a colour.
        foreach (var direction in Enum.GetValues<TipDirection>())
        {
            TipText.Create(button, "Social/request_is_expried", direction, direction == TipDirection.Down ? Palette.Butter : null);
        }
        return new Box("Friends")
        {
            bubble,
            new Box("Rows", (TeamList<SocialItemFriends>.RowWidth, 240), at: (0, 120)) { new Column(10) { Align = Anchor.Top }, friend, other },
            button,
        };
    }

    private static MemberData Friend(int place, int team)
    {
        // The place picks the sample player and is his rank too, so place 4 is shown with rank 4,
        // whatever his points are.
        var player = TeamSamples.Players[place];
        return new() { id = player.id, name = player.name, avatar_id = player.avatar_id, avatar_frame = player.avatar_frame, rank = place, star = player.TotalPoint, team_id = team };
    }
}
