/*
 * Holds the settings of one lesson step as plain fields, from which LessonWait makes its waits and
 * LessonWords decides whether the conversation is true now.
 */
namespace Lumaren.Game;

/// <summary>One step of a tutorial: when it shows, what it points at, how the player answers.</summary>
public sealed class ItemStepTutorial
{
    public int ID;
    public int IdOrder;
    public int LayerCanvas;
    public bool isBlock;
    public int[]? LstOrder;
    public int TypeInitCus;
    public int IdFoodTray;
    public int IdTypeCus;
    public bool isMoveNurse;
    public int typeWaitShowStep;
    public int InitCus;
    public float timeWaitShowStep;
    public bool isHideNavi = true;
    public int TypeClick;
    public bool timeCus;
    public int idAction;
    public bool isBlur;
    /// <summary>
    /// Left at 0 it matches no kind in LessonWait.Advancing, which then returns null.
    /// </summary>
    public int typeDelayNextStep;
    /// <summary>
    /// In seconds; LessonWait.Of also uses it before the step, for kinds 48 to 51.
    /// </summary>
    public float timeWaitShowNextStep;
    public ItemConversation? conversation;
    public int numTypeTarget;
    public Target[]? LstTarget;
    public bool isFinish;
    public bool isShowTapToContinue;
    public bool showStar;
    public int UpdateLevel;
    public float alphaBlur = 0.4f;
}
