namespace Lumaren.Game;

/// <summary>The tutorials, and the marks of those that are done.</summary>
public static class TutorialManage
{
    public static List<DataTutorialGamePlay> TutorialGamePlay = [];
    public static List<DataTutorialMap> TutorialMap = [];

    public static bool HasTutorial(string _key) => DataManager.Instance.GetTutorial(_key) != 0;

    /// <summary>
    /// Shows the map's tutorial of this kind that is due at the player's level, and goes on after it. Until there are tutorials,
    /// none is due.
    /// </summary>
    public static bool InitStepTutorial(int type, Action nextStep) => false;

    public static void SetTutorial(string _key, int _state) => DataManager.Instance.SetTutorial(_key, _state);
}
