using System.Text;

namespace Lumaren.Engine;

/// <summary>The languages of one running game; each is read when it is first needed.</summary>
internal sealed class WordBook
{
    private const string Key = "Language";
    private const string First = "en";

    private readonly Dictionary<string, IReadOnlyDictionary<string, string>> _languages = [];
    private string? _language;

    /// <summary>Grows with every change, so that labels know when to read their terms again.</summary>
    public int Edition { get; private set; } = 1;

    public string Language
    {
        get => _language ??= Preferences.GetText(Key, First) is var kept && Texts(kept).Count > 0 ? kept : First;
        set
        {
            if (value is not null && value != Language && Texts(value).Count > 0)
            {
                _language = value;
                Edition++;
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
        _languages[language] = texts;
        Edition++;
    }

    public string? Find(string? term) => term is null ? null : Texts(Language).GetValueOrDefault(term);

    public bool Knows(string? term) => term is not null && (Texts(Language).ContainsKey(term) || Texts(First).ContainsKey(term));

    private IReadOnlyDictionary<string, string> Texts(string language)
    {
        if (!_languages.TryGetValue(language, out var texts))
        {
            _languages[language] = texts = Read($"texts/{language}.json");
        }
        return texts;
    }

    private static IReadOnlyDictionary<string, string> Read(string path)
    {
        var texts = ContentStore.Shared.Files(path).Any()
            ? ContentStore.Shared.Read(path, static file => Json.Read<Dictionary<string, string>>(Encoding.UTF8.GetString(file)))
            : null;
        return texts ?? [];
    }
}
