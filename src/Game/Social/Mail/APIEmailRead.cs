namespace Lumaren.Game;

/// <summary>Tells the server that the player has read a letter.</summary>
public sealed class APIEmailRead : APIBase
{
    public APIEmailRead(int id)
    {
        AddIdentity();
        AddField("email_id", DataLoginUtils.Text(id));
    }

    public override string protocol => "email_user_read";
}
