namespace Lumaren.Content;

/// <summary>Something that must hold between the files of content, or between content and code. Named in <see cref="Rules"/>.</summary>
internal interface IRule
{
    IEnumerable<ContentException> Faults(Library library);
}
