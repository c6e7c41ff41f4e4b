namespace Lumaren.Play.Evenings;

/// <summary>Reads each text once.</summary>
internal sealed class Eyes
{
    private const float WordsASecond = 3;

    private readonly HashSet<string> _known = [];

    /// <summary>How many seconds it takes to read what is new there. Numbers are seen at a glance.</summary>
    public float Read(SceneObject place)
    {
        var words = 0;
        foreach (var label in place.FindAll<Label>())
        {
            var text = label.Text;
            if (label.Object.ActiveInScene && text.Any(char.IsLetter) && _known.Add(string.Concat(text.Where(static letter => !char.IsDigit(letter)))))
            {
                words += text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length;
            }
        }
        return words / WordsASecond;
    }
}
