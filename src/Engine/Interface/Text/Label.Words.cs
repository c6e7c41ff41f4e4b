namespace Lumaren.Engine;

// What the label says: a text as it is, or a term in the player's language.
public partial class Label
{
    private string _text = "";
    private string? _term;
    private Dictionary<string, string?>? _values;
    private int _edition;

    /// <summary>What is read now. Setting it unbinds the label from its term.</summary>
    public string Text
    {
        get
        {
            if (_term is not null)
            {
                Translate(_term);
            }
            return _text;
        }
        set => (_text, _term) = (value ?? "", null);
    }

    /// <summary>The label shows the text of this term and follows each change of language; an unknown term shows itself.</summary>
    public string? Term
    {
        get => _term;
        set => (_term, _edition) = (value, 0);
    }

    /// <summary>Fills a place of the term's text: the name "0" stands there as {[0]}. Values stay when the term changes.</summary>
    public void SetValue(string name, string? value)
    {
        (_values ??= [])[name] = value;
        _edition = 0;
    }

    private void Translate(string term)
    {
        if (!World.IsRunning)
        {
            _text = term;
            return;
        }
        var book = World.Current.Words;
        if (_edition == book.Edition)
        {
            return;
        }
        _edition = book.Edition;
        _text = book.Find(term) ?? term;
        foreach (var (name, value) in _values ?? [])
        {
            _text = Words.Fill(_text, name, value);
        }
    }
}
