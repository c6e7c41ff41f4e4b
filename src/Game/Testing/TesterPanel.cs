/*
 * Writes the frame time and the player's figures to two labels on each frame, and keeps in
 * toggleAds which page of buttons is open. The page button calls TurnPage, which asks for the code
 * until it is verified and from then on steps through the pages with ShowPage.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// How fast the game runs, what kind of player it takes the tester for, and pages of buttons that open once the testers' code
/// has been written.
/// </summary>
public sealed partial class TesterPanel : Component
{
    private const string NoPage = "None";
    private const int Closed = -1;
    private const float Smoothing = 0.1f;

    private float deltaTime;
    private int toggleAds = Closed;

    protected override void OnFrame()
    {
        // Goes a tenth of the way to the newest frame time, which damps single slow frames: after
        // 16 ms, a frame of 116 ms gives 26 ms.
        deltaTime += (Clock.RealDelta - deltaTime) * Smoothing;
        var (screen, map) = (World.Current.Camera.Window, DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap));
        txtSpeed.Text = string.Create(CultureInfo.InvariantCulture, $"{deltaTime * 1000:0.0} ms ({1 / deltaTime:0.} fps)/Size {screen.X}_{screen.Y}");
        txtPlayer.Text = string.Create(
            CultureInfo.InvariantCulture, $"TypeDB: {map.TypeDB}__TypeUser:{GameSetting._typeUser}__TotalIAP:{Player.currency.TotalBuyIAP}___");
    }

    private void TurnPage()
    {
        if (CheatQA.isVerifyCodeCheat)
        {
            // Closed is -1, so adding 1 opens page 0. With three pages the presses give 0, 1, 2
            // and then -1 again.
            ShowPage(toggleAds + 1 < s_pages.Length ? toggleAds + 1 : Closed);
        }
        else if (ComfirmCheat.Instance is null)
        {
            UIController.Instance.InitUIComfirmCheat();
        }
    }

    private void ShowPage(int page)
    {
        toggleAds = page;
        txtHeader.Text = txtTitle.Text = page == Closed ? NoPage : s_pages[page].Title;
        window.Active = page != Closed;
        UIUtils.Destroy(_buttons);
        foreach (var (text, press) in page == Closed ? [] : s_pages[page].Buttons)
        {
            _buttons.Add(MakeButton(text, text, (150, 50), press));
        }
    }
}
