/*
 * Shows the clinic, level, gems and coins that a deletion would take, and holds the confirm button
 * back for a while. UpdateUI fills the labels from the local progress, and OnStart runs CountDown,
 * which enables the button at its end. Confirming only opens the next step and hides this popup;
 * nothing is deleted here.
 */
namespace Lumaren.Game;

/// <summary>Shows what would be lost, and lets nobody go on in haste.</summary>
public sealed partial class UIAccountProgress : PopWindowsBase
{
    /// <summary>
    /// Seconds still to wait. CountDown lowers the field itself, so a second run on the same popup
    /// would go on from the value reached.
    /// </summary>
    private int time = 10;

    public Label txtMapLocal = null!;
    public Label txtLevelLocal = null!;
    public Counter txtGemLocal = null!;
    public Counter txtCoinLocal = null!;
    public PushButton btnConfirm = null!;

    protected override void UpdateUI()
    {
        var progress = DataSyncUtils.GetLocalStorageData();
        // A hospital that has not shown itself yet is no loss.
        var hospital = DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).HospitalUnlocked;
        // With hospital 3 unlocked and its HospitalGift still 0, this gives 2. From 1 it gives 0,
        // which Math.Max below raises to 1, so the text is gym_name1.
        hospital -= DataManager.Instance.GetDataHospital(hospital).HospitalGift == 0 ? 1 : 0;
        // By the hospital alone, nobody else at home would know whose it is.
        var name = DataLoginUtils.SyncLoginType == 1 ? DataManager.Instance.m_DataSocial.fbName : "";
        var clinic = I18nExtension.GetTextI18n("MapNavigation/gym_name" + Words.Digits(Math.Max(1, hospital)));
        txtMapLocal.Text = name.Length > 0 ? $"{name}, {clinic}" : clinic;
        txtLevelLocal.SetTextI18n("LevelBold", I18nExtension.Number(progress.levelId));
        txtGemLocal.Show(progress.playerGem);
        txtCoinLocal.Show(progress.coins);
    }

    protected override void OnStart() => Run(CountDown());

    private IEnumerator<Wait> CountDown()
    {
        // The button is disabled before the first wait. The passes show 10 down to 1, a second
        // each.
        for (btnConfirm.Button.Enabled = false; time >= 1; time--)
        {
            btnConfirm.Label.SetTextI18n("Settings/Confirm_s", I18nExtension.Number(time));
            yield return Wait.RealSeconds(1);
        }
        btnConfirm.Button.Enabled = true;
        btnConfirm.Colour = ButtonColour.Coral;
        btnConfirm.Label.SetTextI18n("Settings/Confirm");
    }

    private void OnClickBtnConfirm()
    {
        Analytics.CustomEventTracking("Popup AccountProgress", ("State", "ClickConfirm"));
        UIController.Instance.InitUIConfirmDelete();
        Hide();
    }
}
