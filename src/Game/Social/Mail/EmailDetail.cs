namespace Lumaren.Game;

/// <summary>An open letter: what it says, what it brings, and how long that waits.</summary>
public sealed partial class EmailDetail : Component
{
    /// <summary>What can be taken, as it lies there.</summary>
    private readonly List<GameRewardItem> _lstRewardItem = [];

    /// <summary>The server has been asked and has not answered yet.</summary>
    private bool isClaim;

    public EmailData email { get; private set; } = new();

    public void ShowMailDetail(EmailData mail)
    {
        (email, isClaim) = (mail, false);
        txtTitle.Text = mail.title;
        txtSender.Text = mail.Sender;
        txtContent.Text = mail.content;
        _words.Size = _words.Size with { Y = mail.HasGift ? RoomAboveGifts : RoomWithoutGifts };
        _words.View.VerticalPosition = 1;
        ShowEnd();
        ShowGift();
    }

    protected override void OnEnable() => this.InvokeRepeatingSafe(ShowEnd, Wait.RealSeconds(1), Wait.RealSeconds(1));

    /// <summary>A life waits until there is room for it.</summary>
    protected override void OnFrame()
    {
        var (isFull, isOver) = (CheckFullHeart(), CheckExpireMail());
        btnClaim.Button.Interactable = !isFull && !isOver;
        _isFull.Active = btnClaim.Active && isFull && !isOver;
    }

    /// <summary>Asks the server for the gift. Whoever hears nothing may ask again; it comes once all the same.</summary>
    public void ClaimGift()
    {
        if (isClaim)
        {
            return;
        }
        if (!Connection.IsThereOrWarn())
        {
            return;
        }
        if (!CheckFullHeart() && !CheckExpireMail())
        {
            isClaim = true;
            Ask(email);
        }
    }

    /// <summary>It brings nothing but a life, and there is no room for one.</summary>
    public bool CheckFullHeart() => _lstRewardItem is [{ type: (int)REWARD_TYPE.HEART }] && HeartController.CheckMaxHeart();

    public bool CheckExpireMail() => email.TryParseExpireTime() is { } end && end <= TimeUtils.GetStableServerTime();

    private void Ask(EmailData mail)
    {
        // The answer counts even if the letter has been closed meanwhile.
        UIController.Instance.Ask<APIResultBase>(
            new Question("email_user_claim_gift", ("email_id", mail.id)) { Name = "APIUserClaimGift" },
            reply =>
            {
                isClaim &= mail != email;
                if (reply.IsSucessRequest())
                {
                    UIController.Instance.Run(Take(mail));
                }
            },
            () =>
            {
                isClaim &= mail != email;
                if (UIController.Instance.IsOnMap)
                {
                    UIController.Instance.ShowWarning(WARNING_TYPE.SERVER_ERROR);
                }
            });
    }

    /// <summary>What comes late, while the player is in a level, waits until he is back.</summary>
    private static IEnumerator<Wait> Take(EmailData mail)
    {
        yield return Wait.Until(static () => UIController.Instance.IsOnMap);
        if (mail.isClaim == 0)
        {
            MailGift.Take(mail);
        }
    }

    private void ShowEnd()
    {
        var end = email.TryParseExpireTime();
        objExPrice.Active = end is not null;
        if (end is { } time)
        {
            txtExpireTime.Text = CheckExpireMail() ? I18nExtension.GetTextI18n("Offer/Ended")
                : I18nExtension.GetTextI18n("email_expire_after") + GameUtils.GetLongTimeString(time - TimeUtils.GetStableServerTime());
        }
    }

    private void ShowGift()
    {
        var rewards = email.ParseRewards();
        _lstRewardItem.Clear();
        _lstRewardItem.AddRange(rewards.Where(static reward => reward.quantity > 0));
        objGroupgift.Active = email.HasGift;
        btnClaim.Active = rewards.Count > 0 && email.isClaim == 0;
        UIUtils.Destroy(_gifts);
        foreach (var reward in _lstRewardItem)
        {
            var tile = new Tile((REWARD_TYPE)reward.type, reward.quantity);
            tile.Label.Text = AmountOf(reward);
            _gifts.Add(tile);
        }
        _gifts.Size = _gifts.Size with { X = Math.Max(RoomForGifts, _lstRewardItem.Count * (Tile.Usual.Width + Tile.Gap)) };
    }

    /// <summary>Times are told in minutes.</summary>
    private static string AmountOf(GameRewardItem reward) => (REWARD_TYPE)reward.type switch
    {
        REWARD_TYPE.INFINITY_HEART or (>= REWARD_TYPE.SUPERMACHINE_INFI and <= REWARD_TYPE.ROBOTSERVICE_INFI) => GameUtils.Minutes(reward.quantity / 60),
        _ when reward.IsUnique => "",
        _ => Words.Number(reward.quantity),
    };
}
