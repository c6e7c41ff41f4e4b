/*
 * Shows a popup of three pages that share one card, one button and one index. Template builds the
 * card and ties its parts to the fields, OnStart adds a tab for each page and shows the first, and
 * each tap on the button runs ClickNextStep. That either has ShowPage rewrite title, text, picture
 * and tabs, or closes the popup.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>Tells in three pages that this was the last hospital for now, and what to play there.</summary>
public sealed class UIComingSoon : PopWindowsBase
{
    /// <summary>
    /// One picture for each page. The length also sets the number of tabs and the tap that closes,
    /// so a fourth picture needs texts under CM_title4 and CM_text4 as well.
    /// </summary>
    private static readonly string[] s_pictures = ["hospitals/hospital-0", "ui/trophy", "ui/star"];

    private int index;

    public PushButton btnNext = null!;
    public Label txtHeader = null!;
    public Label txtPage = null!;
    public Image imgPage = null!;
    public Box tabs = null!;

    protected override bool CoversMap => true;

    [Template("Prefabs/UI/Map/UIComingSoon")]
    internal static SceneObject Template()
    {
        // A tap outside does not close it, so the pages are turned by the button.
        var popup = new UIComingSoon { closeOutSide = false };
        var card = new Card("MapNavigation/CM_title1", (720, 640))
        {
            new HelpButton((-20, 34), Anchor.TopLeft),
            new Box("Picture", (390, 290), at: (0, -56), anchor: Anchor.Top) { new Image(s_pictures[0]) { KeepShape = true } }
                .Into(out popup.imgPage),
            new Caption("", Lettering.Heading, (620, 110), at: (0, -88)).Into(out popup.txtPage),
            new Box("Tabs", (200, 24), at: (0, 136), anchor: Anchor.Bottom) { new Row(14) }.Into(out popup.tabs),
            new PushButton("MapNavigation/CM_btn1", at: (0, 32), anchor: Anchor.Bottom) { Tapped = popup.ClickNextStep }
                .Into(out popup.btnNext),
        };
        popup.txtHeader = card.Title!;
        return new PopupScreen(popup, card);
    }

    /// <summary>Turns the page; after the last one the popup closes.</summary>
    public void ClickNextStep()
    {
        // The index goes up before the test: from 0, two taps give 1 and 2 and show a page, while
        // the third gives 3 and closes. ShowPage must not run then, as it would read past the last
        // picture.
        if (++index < s_pictures.Length)
        {
            ShowPage();
        }
        else
        {
            OnHide(true);
        }
    }

    protected override void OnStart()
    {
        foreach (var _ in s_pictures)
        {
            tabs.Add(new Box("Tab", (20, 20)) { new Image("ui/knob") });
        }
        // Comes after the loop, since ShowPage colours the tabs that are there by then.
        ShowPage();
    }

    private void ShowPage()
    {
        // Text keys count from 1 and the index from 0: index 0 reads CM_title1 and CM_text1.
        var page = (index + 1).ToString(CultureInfo.InvariantCulture);
        txtHeader.SetTextI18n("MapNavigation/CM_title" + page);
        var hospitals = GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap].Count;
        txtPage.SetTextI18n("MapNavigation/CM_text" + page, I18nExtension.Number(hospitals));
        btnNext.Label.SetTextI18n(index == s_pictures.Length - 1 ? "MapNavigation/CM_btn2" : "MapNavigation/CM_btn1");
        imgPage.Picture = Pictures.Get(s_pictures[index]);
        for (var i = 0; i < tabs.Children.Count; i++)
        {
            tabs.Children[i].Get<Image>()!.Colour = i == index ? Palette.Honey : Palette.Grey;
        }
    }
}
