namespace Lumaren.Game;

// Lives: how many there are, when the next one comes, or how long none can be lost.
public sealed partial class TopbarMapController
{
    /// <summary>Around the note with the wait.</summary>
    private const float BeforeWait = 10;
    private const float BehindWait = 8;

    private const float MoreWidth = 48;

    private Note _wait = null!;

    /// <summary>Leads to where the player gets a missing life at once.</summary>
    public Button btnHeart = null!;
    public Box imgPlusHeart = null!;

    /// <summary>Gives the lives that have come back and shows how things stand. While there is a bar, this happens every second.</summary>
    public void UpdateHeart()
    {
        HeartController.RestoreHeart();
        ShowFreeGoods();
        var endless = HeartController.GetTotalTimeRemainInfinity();
        var isFull = endless == 0 && HeartController.CheckMaxHeart();
        imgPlusHeart.Active = endless == 0 && !isFull && btnHeart.Interactable;
        groupHeart.Icon.Image.Picture = Pictures.Get(endless > 0 ? "ui/heart-endless" : "ui/heart");
        if (endless > 0)
        {
            groupHeart.Label.Text = "";
            _wait.Label.Text = GameUtils.GetShortTimeString(endless);
        }
        else
        {
            var lives = Words.Digits(HeartController.GetCurrentHeart());
            groupHeart.Label.Text = isFull ? lives : $"{lives}/{Words.Digits(HeartController.GetMaxHeart())}";
            _wait.Label.Term = isFull ? "Full_heart" : "Next_heart";
            _wait.Label.SetValue("0", GameUtils.GetTimeString("%mm:%ss", HeartController.GetTimeRemainHeart()));
        }
        _wait.Fit(isFull ? 100 : 142);
        _wait.At = new(Counter.BeforeNumber + groupHeart.Label.ContentSize.X + BeforeWait, 0);
        groupHeart.Size = new(_wait.At.X + _wait.Size.X + (imgPlusHeart.Active ? MoreWidth : BehindWait), groupHeart.Size.Y);
    }

    private void OnClickBtnHeart()
    {
        if (HeartController.GetTotalTimeRemainInfinity() == 0 && !HeartController.CheckMaxHeart())
        {
            AudioManager.PlaySoundClickBtn();
            UIController.Instance.InitUILostHeart();
        }
    }

    /// <summary>Also the word that something without a signal of its own has changed.</summary>
    private void OnHeartChangeEvent()
    {
        HeartController.BeginInfinityBackup();
        UpdateHeart();
        UpdateKey();
        UpdateCard();
        EventDispatcher.instance.Dispatch(EventName.AnimHeartTopbar);
    }
}
