namespace Lumaren.Content;

/// <summary>
/// Something that must hold between the files of content, or between content and code. <see cref="Rules"/> names them all.
/// </summary>
internal interface IRule
{
    IEnumerable<ContentException> Faults(Library library);
}
