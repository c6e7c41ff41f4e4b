namespace Lumaren.Game;

/// <summary>A second bar of tabs for the groups of a list. Only its last tab also glides to its group.</summary>
public sealed class UiUpgradeGrBtn(TabRow tabs, ScrollView scrollRect, IReadOnlyList<Box> lstObj) : OneInScene<UiUpgradeGrBtn>
{
    private const int LastPage = 4;

    /// <summary>How fast it glides: so many ways a second.</summary>
    private const float duration = 1;

    /// <summary>Opens a page. They are counted from 1; 0 is the first one, too.</summary>
    public void Scroll(int Page)
    {
        if (Page == LastPage)
        {
            Run(ScrollViewFocusFunctions.FocusOnItemCoroutine(scrollRect, lstObj[Page], duration));
        }
        if (Page is >= 0 and <= LastPage)
        {
            ShowGrBtn(Math.Max(0, Page - 1));
        }
    }

    /// <summary>Lights one of the four tabs.</summary>
    public void ShowGrBtn(int Page) => tabs.Show(Page);
}
