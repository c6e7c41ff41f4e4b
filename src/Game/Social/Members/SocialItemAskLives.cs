namespace Lumaren.Game;

/// <summary>A friend whom the player can choose to ask for a life.</summary>
public sealed class SocialItemAskLives : SocialItemFriends
{
    private readonly Switch _checkItem = new(at: (-20, 0), anchor: Anchor.Right);

    public SocialItemAskLives() => Add(_checkItem);

    public bool IsSelected
    {
        get => _checkItem.Toggle.Value;
        set => _checkItem.Toggle.Value = value;
    }

    /// <summary>Whoever comes into the row is not chosen yet.</summary>
    public override void SetData(MemberData friend, string team)
    {
        base.SetData(friend, team);
        IsSelected = false;
    }
}
