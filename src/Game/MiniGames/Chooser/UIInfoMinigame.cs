/*
 * Shows one mini-game with its picture and rewards, and waits for the player to play or skip it.
 * Template builds the popup and fills its fields, then SetData must supply the row before Play is
 * tapped, since ClickPlay relies on it. Playing hides the popup once the game starts; skipping
 * hides it, records the skip and moves map and lessons on.
 */
namespace Lumaren.Game;

/// <summary>Offers a mini-game in place of the next level: play it, or go on in the ward.</summary>
public sealed class UIInfoMinigame : OneScreen<UIInfoMinigame>
{
    public Button btnPlay = null!;
    public Button btnSkip = null!;

    /// <summary>What the nurse says of it.</summary>
    public Label bbMinigame = null!;

    /// <summary>What it is and what it pays.</summary>
    public Box group = null!;

    private ItemGamePullPin? _row;

    protected override bool CoversMap => true;

    [Template("Prefabs/UI/Map/UIInfoMiniGame")]
    internal static SceneObject Template()
    {
        var popup = new UIInfoMinigame { closeOutSide = false };
        return new PopupScreen(popup, new Box("Panel")
        {
            new SideFigure("whisper", at: (-424, -360)),
            new Card("MiniGame/Intro_title", (620, 620), closes: false, at: (110, -10))
            {
                new Caption("MiniGame/Intro", Lettering.Body, (540, 80), at: (0, -49), anchor: Anchor.Top).Into(out popup.bbMinigame),
                new Box("Game", (540, 300), at: (0, 6)).Into(out popup.group),
                new PushButton("MiniGame/Skip", ButtonColour.Blue, size: (250, 90), at: (-136, 36), anchor: Anchor.Bottom) { Name = "Skip", Tapped = popup.ClickSkip }
                    .Into(out popup.btnSkip),
                new PushButton("Common/Play", icon: "ui/play-white", size: (250, 90), at: (136, 36), anchor: Anchor.Bottom)
                {
                    Name = "PlayMiniGame", PopsIn = true, Button = { Clicked = popup.ClickPlay },
                }.Into(out popup.btnPlay),
            },
        });
    }

    [Sample("Prefabs/UI/Map/UIInfoMiniGame")]
    internal static void Sample(UIInfoMinigame popup) => popup.SetData(GameConfigManager.Instance.tableGamePullPin.datas.First(static row => row.ModePin == 0));

    /// <summary>
    /// Call it once for a popup: it adds picture and rewards to group and clears nothing there
    /// first.
    /// </summary>
    public void SetData(ItemGamePullPin row)
    {
        _row = row;
        // The first care level has words of its own; other rows keep the term set in Template.
        if (row is { ModePin: 0, LevelMode: 1 })
        {
            bbMinigame.Term = "MiniGame/Intro_care";
        }
        group.Add(new Box("Picture", (260, 162), at: (0, 78)) { new Frame("ui/tile", (80, 80)), MiniGameCard.Photo(row.ModePin, row.LevelMode, isDone: false) }.Times(1.12f));
        var rewards = new Box("Rewards", (540, 140), at: (0, -84)) { new Row(Tile.Gap) { Align = Anchor.Centre } };
        row.Rewards.ForEach(reward => rewards.Add(new Tile((REWARD_TYPE)reward.type, reward.quantity)));
        group.Add(rewards);
    }

    private void ClickPlay()
    {
        // When Play returns false the popup stays, so the player can still skip.
        if (MiniGameStart.Play(_row!))
        {
            OnHide(true);
        }
    }

    private void ClickSkip()
    {
        OnHide(true);
        // The skip is recorded before the map and the lessons are told: from here on
        // MiniGameIntro.Next returns null for this level, and Play leads to the ward.
        MiniGameIntro.Skip();
        MapButtonController.Instance?.SetUISkipMiniGame();
        if (TutorialManage.Instance is { hasTutorial: true } lessons)
        {
            // It has been seen and declined, and Play leads to the ward now: its lesson must not begin again.
            lessons.NextStep();
        }
        // This comes after NextStep, so that the declined lesson is already passed when the map's
        // lessons are set up.
        TutorialManage.Instance?.InitStepTutorial(isMap: true, typeShow: 3, FinshCallBack: null);
        Analytics.CustomEventTracking("SkipMiniGame",
            ("Level", GameSetting.GetExactFormat(GameSetting.Num_Levels)), ("LevelMinigame", MiniGameProgress.Number));
    }
}
