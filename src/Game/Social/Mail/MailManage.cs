namespace Lumaren.Game;

/// <summary>The letter box: all letters on the left, the open one on the right.</summary>
public sealed partial class MailManage : Component
{
    private const float LongestWait = 20;

    /// <summary>The letter that is open.</summary>
    public EmailDetail _mailDetail = null!;

    private ScrollList _target = null!;
    private Box _nothing = null!;

    public static MailManage? instance { get; private set; }

    /// <summary>What lay in the box when it was last looked into; nothing before the first time.</summary>
    public static List<EmailData>? datas { get; private set; }

    public static bool HasMail => datas is { Count: > 0 };

    public List<EmailItem> lstEmailItem { get; } = [];

    /// <summary>
    /// Fetches the letters and opens the box. If there is nothing in it, or nobody answers, the player hears why. Whoever has gone into
    /// a level meanwhile is left in peace.
    /// </summary>
    public static void GetListMail()
    {
        if (!Connection.IsThereOrWarn())
        {
            return;
        }
        UIController.Instance.InitUILoading(LongestWait);
        Fetch(isThere =>
        {
            UIController.DestroyLoading();
            if (!UIController.Instance.IsOnMap)
            {
                return;
            }
            if (isThere && HasMail)
            {
                UIController.Instance.InitMailPopup();
            }
            else
            {
                UIController.Instance.ShowWarning(isThere ? WARNING_TYPE.NO_MAIL : WARNING_TYPE.SERVER_ERROR);
            }
        });
    }

    /// <summary>Looks into the box.</summary>
    /// <param name="done">Hears whether the server has let us.</param>
    public static void Fetch(Action<bool>? done = null)
    {
        UIController.Instance.Ask<APIGetListEmailResult>(
            new Question("email_user_get") { Name = "APIGetListEmail" },
            reply =>
            {
                datas = reply.datas;
                ShowNews();
                if (instance is { lstEmailItem.Count: 0 } empty)
                {
                    empty.RefreshData();
                }
                done?.Invoke(reply.IsSucessRequest());
            },
            () => done?.Invoke(false));
    }

    /// <summary>Lists the letters anew, and opens the first one if it can be seen.</summary>
    public void RefreshData()
    {
        ClearListMail();
        foreach (var mail in datas ?? [])
        {
            if (mail.IsListed)
            {
                var item = new EmailItem(mail, Select);
                lstEmailItem.Add(item);
                _target.Items.Add(item);
            }
        }
        _target.View.VerticalPosition = 1;
        _nothing.Active = lstEmailItem.Count == 0;
        _target.Active = lstEmailItem.Count > 0;
        _mailDetail.Object.Active = false;
        if (HasMail && datas![0].IsListed)
        {
            Select(lstEmailItem[0]);
        }
    }

    public void ClearListMail()
    {
        UIUtils.Destroy(_target.Items);
        lstEmailItem.Clear();
    }

    protected override void OnEnable()
    {
        instance = this;
        EventDispatcher.instance.AddListener(EventName.ClaimMail, SetClaimGift);
        RefreshData();
        if (!HasMail)
        {
            // Some may have come since the map was opened.
            Fetch();
        }
    }

    protected override void OnDisable()
    {
        instance = instance == this ? null : instance;
        EventDispatcher.instance.RemoveListener(EventName.ClaimMail, SetClaimGift);
    }

    /// <summary>Map and settings both lead to the letters, and tell whether there are any.</summary>
    private static void ShowNews()
    {
        MapButtonController.Instance?.CheckShowNoticeMail();
        SettingController.Instance?.SetNotice();
    }

    private void Select(EmailItem chosen)
    {
        if (chosen.IsChosen)
        {
            return;
        }
        lstEmailItem.ForEach(static item => item.Unselect());
        chosen.Select();
        _mailDetail.Object.Active = true;
        _mailDetail.ShowMailDetail(chosen.emailData);
        if (chosen.emailData.is_read == 0 && Connection.IsThere)
        {
            ReadMail(chosen);
        }
    }

    /// <summary>Tells the server. If it does not hear, the letter counts as new the next time.</summary>
    private static void ReadMail(EmailItem item)
    {
        var mail = item.emailData;
        UIController.Instance.Ask<APIResultBase>(
            new Question("email_user_read", ("email_id", mail.id)) { Name = "APIEmailRead" },
            reply =>
            {
                if (reply.IsSucessRequest())
                {
                    mail.is_read = 1;
                    item.UpdateUI();
                    Analytics.TrackMail(("TypeMail", mail.Type.ToString()), ("Reason", mail.content), ("Title", mail.title));
                }
            });
    }

    /// <summary>A letter whose gift has been taken goes, and the next one opens.</summary>
    private void SetClaimGift(EventName key, object? id)
    {
        if (lstEmailItem.Find(item => item.emailData.id == (int)id!) is { } claimed)
        {
            lstEmailItem.Remove(claimed);
            claimed.Destroy();
            // The box may have been looked into again meanwhile.
            datas?.RemoveAll(mail => mail.id == claimed.emailData.id);
            ShowNews();
            if (lstEmailItem.Count > 0)
            {
                Select(lstEmailItem[0]);
            }
            else
            {
                RefreshData();
            }
        }
    }
}
