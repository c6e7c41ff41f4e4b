namespace Lumaren.Game;

/// <summary>
/// Gives the label on the same box one of the named colourings, which screens change while they are open: a claimed reward's
/// button turns grey. Size, typeface and the width of the outline stay those of the lettering.
/// </summary>
public sealed class TextStyle(string typeText = "") : Component
{
    private const string None = "None";
    private const float UsualOutline = 4;

    private static readonly Dictionary<string, TextColours> s_styles = new()
    {
        ["Header"] = new("ffffff", "750013", (1, -3)),
        ["InforRed"] = new("ffffff", "840707", (0.5f, -1.5f)),
        ["InforBlue"] = new("ffffff", "084fd7", (0, -1.5f)),
        ["InforBlack"] = new("ffffff", "373637", (0, -1.5f)),
        ["InforGreen"] = new("ffffff", "2b5402", (0, -1.5f)),
        ["TextContent_1"] = new("ffffff", "750013", (0, -1.5f)),
        ["InforBlue2"] = new("ffffff", "00659c", (0, -2)),
        ["TextYellow"] = new("ffd42f", "530008", (0, -2)),
        ["ButtonRed"] = new("ffffff", "de250f", (0, -2)),
        ["ButtonYellow"] = new("ffffff", "9e4500", (0, -2)),
        ["ButtonGreen"] = new("ffffff", "007a00", (0, -2)),
        ["ButtonBlue"] = new("ffffff", "084fd7", (0, -2)),
        ["ButtonPink"] = new("ffffff", "7e00cc", (0, -2)),
        ["ButtonGrey"] = new("ffffff", "2e607e", (0, -2)),
        ["TextReward"] = new("ffdb1c", "a63d05", (2, -2)),
        ["TextContent_3"] = new("485675"),
        ["TextContent_2"] = new("871a37"),
        ["TextBlue"] = new("0077a5"),
    };

    private float _outline = UsualOutline;

    /// <summary>The name of the style; "None" for colours of its own.</summary>
    public string typeText { get; private set; } = typeText;

    /// <summary>Changes the style; a name that is not known changes nothing on the label.</summary>
    public void ChangeStyleText(string _typeText)
    {
        typeText = _typeText;
        SetStyleText();
    }

    /// <summary>Colours the label freely. An empty colour leaves the text's own, and switches outline or shadow off.</summary>
    public void ChangeTextColor(string textColor, string outlineColor, string shadowColor)
    {
        typeText = None;
        if (Object.Get<Label>() is { } label)
        {
            label.Colour = textColor.Length > 0 ? Colour.Hex(textColor) : label.Colour;
            Outline(label, outlineColor);
            label.ShadowColour = shadowColor.Length > 0 ? Colour.Hex(shadowColor) : Colour.Clear;
        }
    }

    protected override void OnStart() => SetStyleText();

    private void SetStyleText()
    {
        if (Object.Get<Label>() is { } label && s_styles.TryGetValue(typeText, out var style))
        {
            label.Colour = Colour.Hex(style.Text);
            Outline(label, style.Edge);
            label.Shadow = new(style.Shadow.X, style.Shadow.Y);
            label.ShadowColour = label.OutlineColour;
        }
    }

    private void Outline(Label label, string colour)
    {
        _outline = label.Outline > 0 ? label.Outline : _outline;
        label.Outline = colour.Length > 0 ? _outline : 0;
        label.OutlineColour = colour.Length > 0 ? Colour.Hex(colour) : label.OutlineColour;
    }

    /// <param name="Text">Colour of the letters.</param>
    /// <param name="Edge">Colour of outline and shadow; empty for neither.</param>
    /// <param name="Shadow">How far the shadow falls.</param>
    private sealed record TextColours(string Text, string Edge = "", (float X, float Y) Shadow = default);
}
