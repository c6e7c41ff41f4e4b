namespace Lumaren.Game;

/// <summary>The tutorials, and the marks of those that are done.</summary>
public static class TutorialManage
{
    public static List<DataTutorialGamePlay> TutorialGamePlay = [];
    public static List<DataTutorialMap> TutorialMap = [];

    public static bool HasTutorial(string _key) => DataManager.Instance.GetTutorial(_key) != 0;

    public static void SetTutorial(string _key, int _state) => DataManager.Instance.SetTutorial(_key, _state);
}
