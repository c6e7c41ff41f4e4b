namespace Lumaren.Game;

/// <summary>Asks for the gift of a letter.</summary>
public sealed class APIUserClaimGift : APIBase
{
    public APIUserClaimGift(int id)
    {
        AddIdentity();
        AddField("email_id", DataLoginUtils.Text(id));
    }

    public override string protocol => "email_user_claim_gift";
}
