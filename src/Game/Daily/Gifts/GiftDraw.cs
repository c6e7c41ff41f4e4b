namespace Lumaren.Game;

/// <summary>Draws one row of a table by the weights that its rows have.</summary>
public static class GiftDraw
{
    /// <returns>Nothing if no row has any weight.</returns>
    public static T? Weighted<T>(IReadOnlyList<T> rows, Func<T, float> weight) where T : class
    {
        var total = rows.Sum(weight);
        if (total <= 0)
        {
            return null;
        }
        var point = Chance.Range(0, total);
        foreach (var row in rows)
        {
            point -= weight(row);
            if (point <= 0 && weight(row) > 0)
            {
                return row;
            }
        }
        return rows[0];
    }
}
