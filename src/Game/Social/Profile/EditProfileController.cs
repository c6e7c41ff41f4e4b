namespace Lumaren.Game;

/// <summary>Lets the player choose a face, a frame and a name. Nothing is kept until he agrees.</summary>
public sealed partial class EditProfileController : OneScreen<EditProfileController>
{
    private const int Avatars = 0;

    private int idAvatar;
    private int idFrame;

    protected override bool CoversMap => true;

    /// <summary>Shows a face or frame in the preview, also one that is still to come.</summary>
    public void Select(AvatarItemController item)
    {
        (item.isAvatarType ? ref idAvatar : ref idFrame) = item.data.ID;
        imgAvatar.Show(idAvatar, idFrame);
        foreach (var each in pages[item.isAvatarType ? Avatars : 1 - Avatars].Items.Children.OfType<AvatarItemController>())
        {
            each.SetUI(each.data.ID == item.data.ID);
        }
        var isAllowed = Chosen.All(static each => each.IsUnlocked);
        btnOK.Colour = isAllowed ? ButtonColour.Green : ButtonColour.Off;
        btnOK.Button.Enabled = isAllowed;
        if (!item.IsUnlocked)
        {
            item.Explain();
        }
    }

    public override void OnHide(bool close)
    {
        base.OnHide(close);
        StarterPackManager.ProfileClosed();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (idAvatar, idFrame) = (PlayerProfile.Avatar, PlayerProfile.Frame);
        imgAvatar.Show(idAvatar, idFrame);
        txtName.Text = PlayerProfile.Name;
        SelectTab(Avatars);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        SettingController.Instance?.SetAvatar();
    }

    /// <summary>The face and the frame that are chosen, as far as their pages were seen.</summary>
    private IEnumerable<AvatarItemController> Chosen => pages.SelectMany(static page => page.Items.Children.OfType<AvatarItemController>())
        .Where(item => item.data.ID == (item.isAvatarType ? idAvatar : idFrame));

    private void SelectTab(int tab)
    {
        for (var i = 0; i < pages.Length; i++)
        {
            pages[i].Active = i == tab;
        }
        if (!pages[tab].Items.Children.OfType<AvatarItemController>().Any())
        {
            var table = GameConfigManager.Instance.tableAvatar;
            foreach (var row in (tab == Avatars ? table.Avatar : table.Frame).Where(static row => row.State != 0))
            {
                var item = new AvatarItemController(row, tab == Avatars, Select);
                item.SetUI(row.ID == (tab == Avatars ? idAvatar : idFrame));
                pages[tab].Items.Add(item);
            }
        }
    }

    private void OnClickBtnOK()
    {
        (PlayerProfile.Avatar, PlayerProfile.Frame) = (idAvatar, idFrame);
        MapButtonController.Instance?.SetPlayerAvatar();
        GameUtils.SendProfile();
        OnHide(true);
    }

    /// <summary>The name has a card of its own, after which this one opens anew.</summary>
    private void OnClickBtnName()
    {
        var next = HandOverCallBack();
        UIController.Instance.InitUIUIEditName(() => UIController.Instance.InitUIEditProfile(next));
        OnHide(false);
    }
}
