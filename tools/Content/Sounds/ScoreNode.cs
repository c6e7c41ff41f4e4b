/*
 * Turns JSON into a tree whose nodes keep their byte place in the file. The static Read walks the
 * tokens by recursion; after that a node is checked with Allow, and its values are fetched by name
 * with Words, Number and Pair, which have a fallback for a missing name. What does not fit is
 * thrown as an Error, which turns the byte place into one counted in letters. Text is null for
 * arrays and objects.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Lumaren.Content;

/// <summary>A value in a score that knows where it stands, so that every mistake is told at its place.</summary>
internal sealed record ScoreNode(SourceFile File, int Place, string Name, string? Text, IReadOnlyList<ScoreNode> Children)
{
    public static ScoreNode Read(SourceFile file)
    {
        var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(file.Text), JsonFile.Reading);
        try
        {
            reader.Read();
            var root = Read(file, ref reader, "");
            // Goes on past the root, so that leftovers which the options do not permit raise a
            // JsonException.
            reader.Read();
            return root;
        }
        catch (JsonException broken)
        {
            throw JsonFile.Error(file, broken);
        }
    }

    /// <summary>
    /// Null if there is no such child; upper and lower case differ.
    /// </summary>
    public ScoreNode? this[string name] => Children.FirstOrDefault(child => child.Name == name);

    public ContentException Error(string message) => Error(0, message);

    /// <summary>An error so many letters behind the beginning of the text.</summary>
    public ContentException Error(int offset, string message) =>
        File.ErrorAt(Encoding.UTF8.GetCharCount(Encoding.UTF8.GetBytes(File.Text), 0, Place) + offset, message);

    /// <summary>This and, where it says nothing, what it is like.</summary>
    public ScoreNode Over(ScoreNode like) =>
        this with { Children = [.. Children, .. like.Children.Where(child => this[child.Name] is null)] };

    public void Allow(params ReadOnlySpan<string> names)
    {
        // Looks at direct children only. Items of an array have the name "", so an array with
        // items is refused too unless that is allowed.
        foreach (var child in Children)
        {
            if (!names.Contains(child.Name))
            {
                throw child.Error($"\"{child.Name}\" is not known here; known are {string.Join(", ", names)}");
            }
        }
    }

    /// <summary>
    /// A number or true comes back as it is written. An array or object is an error and does not
    /// fall back to the usual text.
    /// </summary>
    public string Words(string name, string usual) => this[name] is { } node ? node.Text ?? throw node.Error("needs a text") : usual;

    /// <summary>
    /// Only a number that is written is held against least and most; the usual one is not.
    /// </summary>
    public float Number(string name, float usual, float least = float.MinValue, float most = float.MaxValue) =>
        this[name]?.Number(least, most) ?? usual;

    /// <summary>Two numbers that belong together: [5, 0.2].</summary>
    public (float First, float Second) Pair(string name) => this[name] switch
    {
        null => default,
        { Children: [var first, var second] } => (first.Number(), second.Number()),
        var wrong => throw wrong.Error($"\"{name}\" needs two numbers"),
    };

    /// <summary>
    /// Goes by Text, so "5" in quotes counts as a number as well, while an array or object fails
    /// because its Text is null.
    /// </summary>
    private float Number(float least = float.MinValue, float most = float.MaxValue) =>
        !float.TryParse(Text, CultureInfo.InvariantCulture, out var number) ? throw Error("needs a number")
        : number < least || number > most ? throw Error($"{number} is not between {least} and {most}")
        : number;

    /// <summary>
    /// The reader must stand on the first token of the value and is left on its last. It is a
    /// struct, so without ref the caller would not move on with it.
    /// </summary>
    private static ScoreNode Read(SourceFile file, ref Utf8JsonReader reader, string name)
    {
        var place = (int)reader.TokenStartIndex;
        var children = new List<ScoreNode>();
        switch (reader.TokenType)
        {
            case JsonTokenType.StartArray:
                while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
                {
                    children.Add(Read(file, ref reader, ""));
                }
                return new(file, place, name, null, children);
            case JsonTokenType.StartObject:
                while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
                {
                    var key = reader.GetString()!;
                    reader.Read();
                    var child = Read(file, ref reader, key);
                    // The child is read before the name is checked, so that the error can point at
                    // the second one.
                    children.Add(children.Exists(other => other.Name == key) ? throw child.Error($"\"{key}\" is there twice") : child);
                }
                return new(file, place, name, null, children);
            case JsonTokenType.String:
                // Skips the opening quote, so that an offset given to Error counts from the first
                // letter.
                return new(file, place + 1, name, reader.GetString(), children);
            default:
                // Numbers, true, false and null keep their raw text; ScoreReader.Loops relies on
                // true becoming "true".
                return new(file, place, name, Encoding.UTF8.GetString(reader.ValueSpan), children);
        }
    }
}
