using System.Globalization;

namespace Lumaren.Engine;

/// <summary>A drawing of a figure in one of its looks; each is a picture of its own.</summary>
/// <param name="Figure">"people".</param>
/// <param name="Id">The id of the drawing: "arm".</param>
/// <param name="Colour">The class that colours it: "green"; empty when it brings its own colours.</param>
/// <param name="Line">The width of its outline, thicker where the part is shown smaller.</param>
/// <param name="Recolour">Colours and drawings in it that others replace: "copper=raven eyes-open=eyes-shut"; empty for none.</param>
public sealed record FigurePart(string Figure, string Id, string Colour, float Line, string Recolour)
{
    public const float UsualLine = 4;

    /// <summary>How skins and the game name it: "arm.green".</summary>
    public string ShortName => string.Create(
        CultureInfo.InvariantCulture,
        $"{Id}{(Colour.Length > 0 ? "." : "")}{Colour}{(Line == UsualLine ? "" : $" {Line:0.#}")}{(Recolour.Length > 0 ? " " : "")}{Recolour}");

    /// <summary>The picture's name: "people/arm.green".</summary>
    public string Picture => $"{Figure}/{ShortName}";

    /// <summary>The picture of the same part, drawn for screens.</summary>
    public string CloseUpPicture => $"{Figure}-close-up/{ShortName}";
}
