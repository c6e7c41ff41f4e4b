namespace Lumaren.Server.Deeds;

/// <summary>The games that hear at once what others do.</summary>
internal interface IListeners
{
    /// <summary>Never waits for anybody: whoever is not there hears it later, by asking.</summary>
    void Tell(IReadOnlyList<Notice> notices);

    /// <summary>This device belongs to somebody else now, or to nobody: it hears nothing more.</summary>
    void Drop(string device);
}
