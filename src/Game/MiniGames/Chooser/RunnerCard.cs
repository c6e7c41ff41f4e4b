/*
 * Builds the runner's single card, which SelectMiniGameController.Show puts into its box when the
 * runner's tab opens. The constructor lays out frame, photo and title, then adds either a play
 * button or a lock, depending on the first row of the runner's table. Road paints the photo from
 * separate pieces, with Driver and Piece as helpers, and Play starts the run and closes the
 * chooser.
 */
namespace Lumaren.Game;

/// <summary>The one card of the runner: its road, how far the player has come on it, and the way there.</summary>
public sealed class RunnerCard : Box
{
    private static readonly (float Width, float Height) s_size = (1060, 560);
    private static readonly (float Width, float Height) s_picture = (1010, 380);

    public RunnerCard() : base("Runner", s_size)
    {
        var title = new Caption("", Lettering.Heading, (420, 60), at: (40, 40), anchor: Anchor.BottomLeft, align: Anchor.Left);
        // Adds one to the stored rank, so 0 is shown as 1.
        title.Label.SetTextI18n("MiniGame/Run_rank", I18nExtension.Number(GameSetting.RankMinigameRun + 1));
        Add(new Frame("ui/tile", (80, 80)));
        Add(new Box("Photo", s_picture, at: (0, -25), anchor: Anchor.Top) { Road(), LevelPhoto.Rim(s_picture) });
        Add(title);
        // Without its table there is no road.
        if (GameConfigManager.Instance.tableLevelMinigameRun.datas is [{ LeadsSomewhere: true }, ..])
        {
            var play = new PushButton("Common/Play", size: PushButton.Large, at: (-40, 24), anchor: Anchor.BottomRight) { Name = "PlayRunner", Button = { Clicked = Play } };
            Add(play);
            this.PartOf(play.Button);
        }
        else
        {
            Add(new Icon("ui/lock", at: (-60, 40), anchor: Anchor.BottomRight));
        }
    }

    private static void Play()
    {
        // The chooser closes only when PlayRunner returns true; otherwise it stays open.
        if (MiniGameStart.PlayRunner())
        {
            SelectMiniGameController.Instance?.OnClickBtnClose();
        }
    }

    /// <summary>
    /// Later pieces lie over earlier ones: the nurse comes between the back of the sledge and its
    /// front, so she sits inside it. The scene is shrunk to 0.8, so a piece at x 330 lands 264 from
    /// the scene's middle.
    /// </summary>
    private static Box Road() => new("Road", s_picture)
    {
        new Clipping(),
        new Box("Scene", (0, 0), at: (0, -50))
        {
            Piece("runner-day/sky", 0, 130),
            Piece("runner-day/strip", -800, 130),
            Piece("runner-day/road", -800, -90),
            Piece("runner-day/road", 0, -90),
            Piece("runner-day/rim", -640, -90),
            Piece("runner/item-15", 330, 34, 0.8f),
            Piece("runner/item-0", 60, -90),
            Piece("runner/pennant", -444, 10),
            Piece("runner/sledge-back", -330, -132),
            Driver(-346, -66),
            Piece("runner/wheel", -296, -40),
            Piece("runner/sledge", -330, -132),
            Piece("runner/lamp", -442, 44),
            Piece("runner/item-2", 230, -90),
            Piece("runner/item-2", 330, -90),
            Piece("runner/item-2", 430, -90),
        }.Times(0.8f),
    };

    private static FigureBox Driver(float x, float y)
    {
        var nurse = new Figure("people", "nurse");
        NurseFashions.LoadIndexSkin(nurse);
        return new FigureBox(nurse, "drive", (240, 300), feet: (0, 0), at: (x, y));
    }

    private static Icon Piece(string picture, float x, float y, float size = 1) => new(picture, Icon.Usual * size, at: (x, y));
}
