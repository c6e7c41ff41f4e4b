namespace Lumaren.Play.Months;

/// <summary>How somebody comes to more than levels pay.</summary>
internal enum Way
{
    /// <summary>Takes what is free.</summary>
    Free,

    /// <summary>Watches every ad that pays, too.</summary>
    Ads,

    /// <summary>Spends the play money, too, on the best bargain that it pays.</summary>
    PlayMoney,
}
