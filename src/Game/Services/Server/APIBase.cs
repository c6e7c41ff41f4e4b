namespace Lumaren.Game;

/// <summary>A question to the server: its name, and a form that is filled as soon as the question is made.</summary>
public abstract class APIBase
{
    private const string Path = "/apix/";

    private readonly List<KeyValuePair<string, string>> data = [];

    /// <summary>The last word of its address.</summary>
    public abstract string protocol { get; }

    /// <summary>What reports call it.</summary>
    public string Name { get => field ?? GetType().Name; init; }

    /// <summary>Where on the server it goes.</summary>
    public string Address => Path + protocol;

    /// <summary>What goes along with it.</summary>
    public virtual Dictionary<string, string> Headers => SyncMemory.Headers();

    /// <summary>The form as it is sent.</summary>
    public string ToForm() => string.Join('&', data.Select(static each => $"{Uri.EscapeDataString(each.Key)}={Uri.EscapeDataString(each.Value)}"));

    /// <summary>What is named again takes the place of what was there: the player whom it is about, of the one who asks.</summary>
    public void AddField(string name, string value)
    {
        data.RemoveAll(each => each.Key == name);
        data.Add(new(name, value));
    }

    public IReadOnlyList<KeyValuePair<string, string>> GetPostData() => data;

    /// <summary>Who asks, as far as the game knows.</summary>
    protected void AddIdentity()
    {
        AddField("user_id", Words.Digits(DataLoginUtils.SyncUserId));
        AddField("username", DataLoginUtils.SyncUserName);
        AddField("login_type", Words.Digits(DataLoginUtils.SyncLoginType));
    }
}
