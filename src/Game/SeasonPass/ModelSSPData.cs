namespace Lumaren.Game;

/// <summary>How far the player has come in one season.</summary>
public sealed class ModelSSPData
{
    public int ID;
    public int Level;

    /// <summary>Points towards the next level.</summary>
    public int Score;

    public List<int> ClaimStateFree = [];

    /// <summary>Free rewards taken a second time after an ad.</summary>
    public List<int> ClaimStateFreeAds = [];

    public List<int> ClaimStateGold = [];

    /// <summary>"free", or "gold" once the pass is bought.</summary>
    public string Type = "free";

    public int ShowIntro;
}
