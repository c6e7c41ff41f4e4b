using System.Globalization;

namespace Lumaren.Game;

/// <summary>Offers one decoration, which stands in the village already to be looked at, for the stars of the player.</summary>
public sealed partial class SelectOptionController : OneScreen<SelectOptionController>
{
    private ItemDecorCfg _row = new();

    /// <summary>The decoration that is offered.</summary>
    public int IDItem => _row.ID;

    /// <summary>It has been bought and is being celebrated.</summary>
    public bool isChangeDecor { get; private set; }

    protected override TopbarState Counters => new(blockClick: true) { showCard = true };

    protected override bool CoversMap => true;

    public void SetData(ItemDecorCfg row)
    {
        _row = row;
        DecorateController.Instance?.Show(row.ID);
        objItem.Title!.SetTextI18n(string.Create(CultureInfo.InvariantCulture, $"Decorate/item{row.ID}_{GameSetting.IDHospital}"));
        btnChange.Label.Text = row.Star.ToString(CultureInfo.InvariantCulture);
        after.Image.Picture = DecorationSheet.Current.PictureOf(row.ID);
        before.Image.Picture = DecorationSheet.Current.PictureBefore(row.ID);
    }

    /// <summary>Buys it.</summary>
    public void ChangeDecor()
    {
        if (isChangeDecor)
        {
            return;
        }
        if (!DecorateManager.Buy(_row))
        {
            UIController.Instance.InitUINeedMoreCard();
            return;
        }
        isChangeDecor = true;
        Run(Celebrate());
    }

    /// <summary>Only the button that closes it leads back, so that nobody loses sight of it by chance.</summary>
    public override void OnClickBtnOutside() { }

    public override void OnBackKey()
    {
        if (!isChangeDecor)
        {
            OnClickBtnClose();
        }
    }

    public override void OnHide(bool close)
    {
        DecorateController.Instance?.TakeBack(IDItem);
        DecorateController.Instance?.CallNurse(isAway: false);
        CameraController.Instance?.ZoomOutCam();
        base.OnHide(close);
    }

    protected override void OnStart()
    {
        objHand.MoveTo(objHand.LocalPosition + new Vector2(14, -14), 0.35f).With(Ease.InOutSine).OnRealTime().Swing();
        CallLater(nameof(objHand), 0.5f, () => objHand.Active = !isChangeDecor);
    }

    protected override void OnDestroy()
    {
        if (isChangeDecor)
        {
            UIController.Instance.imgOverlay.Active = false;
        }
        base.OnDestroy();
    }

    /// <summary>Its stars fly into the village, and everybody sees what is new.</summary>
    private IEnumerator<Wait> Celebrate()
    {
        var (village, bar) = (DecorateController.Instance, TopbarMapController.Instance);
        UIController.Instance.imgOverlay.Active = true;
        Afterimage.Leave(uiCanvas);
        // The price stays where it was seen until it flies, wherever the camera goes.
        var star = btnChange.Icon!;
        star.MoveTo(Object);
        star.ScaleTo(2.5f, 0.5f);
        objItem.Active = objMC.Active = imgBlack.Active = objHand.Active = btnClose!.Object.Active = false;
        village?.CallNurse(isAway: false);
        bar?.OnSetDataUI();
        var place = village?.PositionOf(IDItem) ?? Vector2.Zero;
        CameraController.Instance?.ZoomInCam(place);
        yield return Wait.Seconds(0.5f);
        village?.Celebrate(IDItem);
        yield return Wait.Seconds(0.2f);
        star.JumpToWorld(place + new Vector2(0, 0.6f), 1.5f, 0.75f);
        star.ScaleTo(1.5f, 0.75f);
        star.RotateBy(-360, 0.75f);
        yield return Wait.Seconds(0.75f);
        star.Destroy();
        AudioManager.PlaySoundUpgradeEffect();
        EffectController.Instance.InsEffect(new SceneObject("Sparks") { Sparks() }, place + new Vector2(0, 0.6f), 2);
        yield return Wait.Seconds(1);
        EventManager.RaiseOnChangeUIDecorEvent();
        if (GameData.OnGetLevel() == 1)
        {
            CameraController.Instance?.ZoomOutCamDecorLv4();
        }
        else
        {
            CameraController.Instance?.ZoomOutCam();
        }
        yield return Wait.Seconds(0.6f);
        village?.OfferFirstSmiles();
        MapButtonController.Instance?.CheckShowNoticeDevice();
        UIController.Instance.imgOverlay.Active = false;
        if (!AchievementController.CanAutoShowDeco())
        {
            // Otherwise the next one is offered at once.
            UIController.Instance.InitUIProgressDeco();
        }
        bar?.CheckShowRewardStars(null);
        base.OnHide(true);
    }
}
