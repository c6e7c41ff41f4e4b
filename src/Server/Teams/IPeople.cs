namespace Lumaren.Server.Teams;

/// <summary>Everybody whom players can meet.</summary>
internal interface IPeople
{
    /// <summary>Those of them who are still there.</summary>
    IReadOnlyDictionary<long, Person> Find(IReadOnlyCollection<long> ids);

    /// <summary>Who has the most points, the first one first.</summary>
    /// <param name="country">Only those who play there; everybody if it is empty.</param>
    IReadOnlyList<Person> Best(string country, int count);
}
