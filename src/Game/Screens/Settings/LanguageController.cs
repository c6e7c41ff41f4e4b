namespace Lumaren.Game;

/// <summary>Offers the languages of the game. The one that is chosen is spoken as soon as the player agrees.</summary>
public sealed partial class LanguageController : PopWindowsBase
{
    private readonly List<LanguageItemController> languageItemControllers = [];
    private string? nameLanguage;

    /// <summary>Where the languages stand.</summary>
    public Box languageParent = null!;
    public Button btnOK = null!;

    protected override void UpdateUI()
    {
        UIUtils.Destroy(languageParent);
        languageItemControllers.Clear();
        foreach (var data in TableLanguage.LoadLocalCfg().Where(static data => data.TurnOn))
        {
            var item = new LanguageItemController(data, Select);
            item.Tick(data.Name == Words.Language);
            languageItemControllers.Add(item);
            languageParent.Add(item);
        }
    }

    private void Select(LanguageItemController item)
    {
        nameLanguage = item.data.Name;
        languageItemControllers.ForEach(each => each.Tick(each == item));
    }

    private void OnClickBtnOK()
    {
        Words.Language = nameLanguage ?? Words.Language;
        EventDispatcher.instance.Dispatch(EventName.ChangeLanguage);
        OnHide(true);
    }
}
