namespace Lumaren.Game;

/// <summary>A popup that is made before a player asks for it.</summary>
/// <param name="popupName">Its path.</param>
/// <param name="prefab">Makes it instead of what stands under the path.</param>
/// <param name="isSeasonPass">Belongs to a season: it may stand only under the path with a 1 behind it.</param>
public sealed record PopupPreloadData(string popupName, Func<SceneObject>? prefab = null, bool isSeasonPass = false);
