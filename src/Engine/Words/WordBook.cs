using System.Text;

namespace Lumaren.Engine;

/// <summary>The languages of one running game; each is read when it is first needed.</summary>
internal sealed class WordBook
{
    private const string Key = "Language";
    private const string First = "en";

    /// <summary>What texts call the key that fills the screen. On a Mac it shows the desktop, and windows have keys of their own for it.</summary>
    private const string FullScreen = "F11";
    private const string FullScreenOnMac = "Ctrl+Cmd+F";

    private readonly Dictionary<(string Language, int Content), IReadOnlyDictionary<string, string>> _languages = [];
    private string? _language;
    private int _changes = 1;

    /// <summary>Grows with every change, so that labels know when to read their terms again.</summary>
    public int Edition => _changes + ContentStore.Shared.Edition;

    public string Language
    {
        get => _language ??= Preferences.GetText(Key, First) is var kept && Texts(kept).Count > 0 ? kept : First;
        set
        {
            if (value is not null && value != Language && Texts(value).Count > 0)
            {
                _language = value;
                _changes++;
                Preferences.SetText(Key, value);
            }
        }
    }

    /// <summary>Whoever has never played begins in the language of his system. Everybody else keeps the one he knows.</summary>
    public void Begin(WorldOptions options)
    {
        var spoken = options.Locale.Split('-')[0];
        if (options.Preferences.IsUnused && Texts(spoken).Count > 0)
        {
            options.Preferences.Set(Key, spoken);
        }
    }

    public void Add(string language, IReadOnlyDictionary<string, string> texts)
    {
        _languages[(language, ContentStore.Shared.Edition)] = texts;
        _changes++;
    }

    public string? Find(string? term) => term is null ? null : Texts(Language).GetValueOrDefault(term);

    public bool Knows(string? term) => term is not null && (Texts(Language).ContainsKey(term) || Texts(First).ContainsKey(term));

    private IReadOnlyDictionary<string, string> Texts(string language)
    {
        var key = (language, ContentStore.Shared.Edition);
        if (!_languages.TryGetValue(key, out var texts))
        {
            _languages[key] = texts = Read($"texts/{language}.json");
        }
        return texts;
    }

    /// <summary>A bundle brings only what is new in it.</summary>
    private static Dictionary<string, string> Read(string path)
    {
        var all = new Dictionary<string, string>();
        foreach (var (term, text) in ContentStore.Shared.ReadAll(path, static file => Json.Read<Dictionary<string, string>>(Encoding.UTF8.GetString(file))).SelectMany(static texts => texts))
        {
            all[term] = OperatingSystem.IsMacOS() ? text.Replace(FullScreen, FullScreenOnMac, StringComparison.Ordinal) : text;
        }
        return all;
    }
}
