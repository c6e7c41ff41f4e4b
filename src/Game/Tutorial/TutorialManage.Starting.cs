namespace Lumaren.Game;

// Which lesson is due.
public sealed partial class TutorialManage
{
    /// <summary>Starts the lesson of exactly this level for a situation. Without one, the caller goes on at once.</summary>
    /// <returns>Whether there is one.</returns>
    public bool InitStepTutorial(bool isMap, int typeShow, Action? FinshCallBack)
    {
        var level = GameData.OnGetLevel();
        var isDue = Begin(Find(isMap, typeShow, from => from == level), typeShow, FinshCallBack);
        if (isDue)
        {
            isTutorialsMap = isMap;
            if (isMap)
            {
                GameSetting.canAutoShowBigSale = false;
            }
            EventDispatcher.instance.Dispatch(EventName.HideHandPlay);
        }
        return isDue;
    }

    /// <summary>The same for a lesson that may have been due for some levels.</summary>
    public void InitStepTutorialMap(bool isMap, int typeShow, Action? FinshCallBack)
    {
        var level = GameData.OnGetLevel();
        Begin(Find(isMap, typeShow, from => from <= level), typeShow, FinshCallBack);
    }

    /// <summary>Begins the lesson of a screen that has opened, if one is due. What was only there to be discovered makes room for it.</summary>
    /// <param name="typeShow">The situation.</param>
    /// <param name="screen">What has opened. If something lies over it already, the lesson comes another time.</param>
    /// <param name="finished">Comes when the lesson is learnt, or put off.</param>
    public void TeachScreen(int typeShow, SceneObject screen, Action? finished = null)
    {
        var level = GameData.OnGetLevel();
        if (Find(isMap: true, typeShow, from => from <= level) is null)
        {
            return;
        }
        PutOff();
        if (!hasTutorial)
        {
            InitStepTutorialMap(isMap: true, typeShow, finished);
            _openPopups = UIController.Instance.OpenPopups.TakeWhile(popup => popup != screen).Count() + 1;
        }
    }

    private static DataTutorial? Find(bool isMap, int typeShow, Predicate<int> isDue)
    {
        IEnumerable<DataTutorial> lessons = isMap ? TutorialMap : TutorialGamePlay;
        return lessons.FirstOrDefault(lesson => isDue(lesson.Level) && lesson.TypeShow == typeShow && !HasTutorial(lesson.KeySaveTut));
    }

    private bool Begin(DataTutorial? lesson, int typeShow, Action? finished)
    {
        PutAway();
        ListTutorial = lesson?.ListTutorial ?? [];
        if (ListTutorial.Count == 0)
        {
            FinishAction = null;
            finished?.Invoke();
            return false;
        }
        (KeySaveTut, _typeShow, FinishAction) = (lesson!.KeySaveTut, typeShow, finished);
        _openPopups = UIController.Instance.OpenPopups.Count;
        Go(to: 0);
        CameraController.Instance?.ZoomCamTutorials();
        return true;
    }
}
