namespace Lumaren.Game;

/// <summary>Another player's face: with a crown if he leads the team, and with a little house if he lives in the village.</summary>
public sealed class FriendPortrait : Box
{
    /// <summary>This face is a picture of the player's own.</summary>
    private const int OwnPicture = 999;

    private readonly Portrait _portrait;
    private readonly Icon _crown;
    private string _url = "";

    public FriendPortrait(float size, (float X, float Y) at = default, Anchor? anchor = null) : base("Friend", (size, size), at, anchor)
    {
        _portrait = new Portrait(size: size);
        _crown = new Icon("chat/leader", size * 0.62f, at: (0, size * 0.36f), anchor: Anchor.Top);
        Add(_portrait);
        Add(_crown);
    }

    /// <param name="player">His number; those of villagers are below 0.</param>
    /// <param name="avatar">His face.</param>
    /// <param name="frame">What is around it.</param>
    /// <param name="isLeader">He leads the team.</param>
    /// <param name="url">Where his own picture lies, if he has one. Until it is here, he has the first face.</param>
    public void Show(int player, int avatar, int frame, bool isLeader, string url = "")
    {
        _url = avatar == OwnPicture ? url : "";
        _crown.Active = isLeader;
        if (player < 0 && Pictures.Find($"villagers/villager-{avatar}") is { } villager)
        {
            _portrait.Show(villager, Pictures.Get("villagers/villager-frame"));
        }
        else
        {
            _portrait.Show(avatar, frame);
        }
        if (_url.Length > 0)
        {
            SocialResouces.Load(url, picture =>
            {
                // Meanwhile somebody else may stand here.
                if (this.Exists() && _url == url)
                {
                    _portrait.Show(picture, GameUtils.GetFrameIcon(frame));
                }
            });
        }
    }
}
