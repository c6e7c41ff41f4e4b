namespace Lumaren.Game;

/// <summary>A few words about a step: in a bubble alone, or said by the nurse.</summary>
public sealed class TutorialConversation : Component
{
    private const int WithNurse = 2;
    private const float UntilNext = 0.35f;
    private const float FaceRoom = 92;

    private static readonly (float X, float Y) s_paper = (680, 190);
    private static readonly (float X, float Y) s_note = (660, 124);
    private static readonly Vector2 s_nurse = new(560, -400);

    private Routine? _next;

    /// <summary>The nurse beside her words.</summary>
    public Box MCDeco = null!;

    /// <summary>The bubble stands in it.</summary>
    public Box objBubbleDeco = null!;

    /// <summary>Says that a tap goes on.</summary>
    public Box next = null!;

    /// <param name="words">What is said, and where.</param>
    /// <param name="showsNext">The player may go on with a tap.</param>
    /// <param name="isSolid">A tap on a note means nothing behind it, as on a screen that may cost something.</param>
    public void OnTutorial(ItemConversation words, bool showsNext, bool isSolid)
    {
        var isNurse = words.Type == WithNurse;
        var side = Math.Sign(words.direction);
        Object.Active = true;
        AudioManager.PlaySoundPopupText();
        var place = UIController.Instance.OpenPopups.Count == 0 && words.PosOnMap is { } free ? free : words.Vector2Pos;
        ((Box)Object).At = place is [var x, var y, ..] ? new(x, y) : Vector2.Zero;
        MCDeco.Active = isNurse;
        if (isNurse && MCDeco.Children.Count == 0)
        {
            // Most levels and visits do without her.
            MCDeco.Add(new SideFigure("hi", (0, 0)));
        }
        // She stands where her bubble points, and looks at it.
        MCDeco.At = new(s_nurse.X * side, s_nurse.Y);
        MCDeco.LocalScale = new(-side, 1);
        UIUtils.Destroy(objBubbleDeco);
        objBubbleDeco.Add(isNurse
            ? new Tip(words.I2KeyConversation ?? "", s_paper, side > 0 ? Anchor.Right : Anchor.Left, letters: Lettering.Heading with { Size = 44 })
            : Note(words.I2KeyConversation ?? "", IsNurseSeen ? 0 : FaceRoom, isSolid));
        objBubbleDeco.LocalScale = new(0.85f);
        objBubbleDeco.ScaleTo(1, 0.2f).With(Ease.OutBack).OnRealTime();
        next.At = isNurse ? new(300, -66) : new(297, -30);
        next.Active = false;
        _next?.Stop();
        _next = showsNext ? this.InvokeSafe(() => next.Active = true, UntilNext) : null;
    }

    /// <summary>She stands beside the open screen already.</summary>
    private static bool IsNurseSeen => UIController.Instance.OpenPopups.Any(static screen => screen.Find("Nurse") is SideFigure { ActiveInScene: true });

    /// <summary>Words keep their place; her face makes the paper wider on one side.</summary>
    private static Box Note(string words, float faceRoom, bool isSolid)
    {
        var note = new Box("Paper", (s_note.X + faceRoom, s_note.Y), at: (-faceRoom / 2, 0))
        {
            new Frame("ui/tip", (80, 80)) { Colour = Palette.Butter },
            new Caption(words, Lettering.Heading, (s_note.X - 130, s_note.Y - 24), at: (faceRoom / 2, 0)),
        };
        if (faceRoom > 0)
        {
            note.Add(Face());
        }
        if (isSolid)
        {
            note.Add(new TapArea());
        }
        return note;
    }

    private static FigureBox Face()
    {
        const string LooksAtWords = "idle-right";
        var nurse = new Figure("people", "nurse") { OnRealTime = true };
        NurseFashions.LoadIndexSkin(nurse);
        nurse.Play(0, LooksAtWords);
        var head = nurse.PlaceOf("head").Translation;
        return new(nurse, LooksAtWords, (160, 118), feet: (-1 - head.X, -42 - head.Y), at: (-291, 0));
    }
}
