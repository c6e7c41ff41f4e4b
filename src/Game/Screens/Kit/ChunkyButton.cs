namespace Lumaren.Game;

/// <summary>
/// A button that stands above the page on its lip. Under the pointer it grows a little; pressed, its face goes down onto the
/// lip. What is added to <see cref="Face"/> goes with it.
/// </summary>
public class ChunkyButton : Box
{
    private const float Lip = 7;
    private const float LeastTapSize = 80;

    private readonly Image _frame = new();
    private readonly Box _body;
    private readonly (string Name, float Width, float Height) _shape;
    private ButtonLook _look;
    private ButtonColour _colour;
    private string? _own;
    private LightUI? _light;

    public ChunkyButton(
        string name, ButtonColour colour, (float X, float Y) size, (float X, float Y) at = default, Anchor? anchor = null)
        : base(name, size, at, anchor)
    {
        _colour = colour;
        _shape = size.X < 90 ? ("round", 76, 83) : size.Y < 100 ? ("medium", 196, 84) : ("large", 260, 100);
        Face = new Box("Face", size: (0, -Lip), anchor: Anchor.Fill);
        _body = new Box("Body") { _frame, Face };
        Button = new Button
        {
            Look = Dress,
            Margin = Math.Max(0, (LeastTapSize - Math.Min(size.X, size.Y)) / 2),
        }.Grows(_body);
        Add(Button);
        Add(_body);
        Dress(ButtonLook.Up);
    }

    public Button Button { get; }

    /// <summary>What a tap does. It plays the click too; while the popup around the button still opens, nothing happens.</summary>
    public Action Tapped
    {
        set => Button.Tapped = value;
    }

    /// <summary>What a tap buys or gives up, without another question: once, and only when the player can have read what it is.</summary>
    public Action Buys
    {
        set => Button.Buys = value;
    }

    /// <summary>What lies on the button: icons, texts, badges.</summary>
    public Box Face { get; }

    /// <summary>Pops in a moment after the screen, so that the eye finds it.</summary>
    public bool PopsIn
    {
        init
        {
            if (value)
            {
                Add(new EFPopupBtn());
            }
        }
    }

    public ButtonColour Colour
    {
        get => _colour;
        set
        {
            _colour = value;
            Dress(_look);
        }
    }

    /// <summary>The name of a picture that takes the place of its colour; pressed, it is followed by "-down".</summary>
    public string? Look
    {
        get => _own;
        set
        {
            _own = value;
            Dress(_look);
        }
    }

    /// <summary>The screen is about this button: light sweeps over it again and again, as long as it is in colour.</summary>
    public void Gleam()
    {
        _body.Add(_light = new LightUI(TypeUI.Button));
        Dress(_look);
    }

    /// <summary>A button's face without the button.</summary>
    public static Picture FaceOf(string shape, ButtonColour colour, bool isDown = false) =>
        Pictures.Get($"{(colour > ButtonColour.Off ? "offers" : "ui")}/{shape}-{colour.ToString().ToLowerInvariant()}{(isDown ? "-down" : "")}");

    private void Dress(ButtonLook look)
    {
        _look = look;
        var isOff = look == ButtonLook.Off || _colour == ButtonColour.Off;
        var isDown = isOff || look == ButtonLook.Down;
        _frame.Picture = _own is not null && !isOff ? Pictures.Get(isDown ? _own + "-down" : _own) : FaceOf(_shape.Name, isOff ? ButtonColour.Off : _colour, isDown && !isOff);
        _frame.DrawnFor = new(_shape.Width, _shape.Height);
        Face.At = new(0, isDown ? -Lip / 2 : Lip / 2);
        _light?.Enabled = !isOff;
        if (look == ButtonLook.Off)
        {
            _body.StopTweens();
            _body.LocalScale = Vector2.One;
        }
    }
}
