/*
 * Keeps one record for each season, found by its ID. AddScore collects points and lets LiftLevels
 * trade them for levels, while AddLevel raises the level directly and leaves the points alone. The
 * other methods change a single field or list. Changes end in SaveSSPState, and the events for
 * points and levels are raised only if the caller asks for them.
 */
namespace Lumaren.Game;

/// <summary>The player's seasons: points, levels and rewards taken.</summary>
public sealed class DataSeasonPass : DataManagerBase
{
    private readonly RecordStore<ModelSSPData> _seasons;

    public DataSeasonPass() => _seasons = KeepRecords<ModelSSPData>();

    public override string StorageKeyPrefix => "season_pass";

    /// <summary>
    /// Creates and stores the record if the season has none yet, so a caller that must know whether
    /// it is new has to ask before calling this.
    /// </summary>
    public ModelSSPData GetSSPData(int sspID)
    {
        if (_seasons.All.GetValueOrDefault(sspID) is { } season)
        {
            return season;
        }
        season = new ModelSSPData { ID = sspID };
        // Whoever only looks has not played.
        DataSyncUtils.ByItself(() => SaveSSPState(season));
        return season;
    }

    public void SaveSSPState(ModelSSPData season) => _seasons.Set(season.ID, season);

    /// <summary>Adds points; enough of them lift the player one or more levels.</summary>
    public void AddScore(int sspID, int score, bool raiseEvents)
    {
        // Has to be read before GetSSPData, which stores a missing season and would make it look
        // old.
        var isNew = !_seasons.All.ContainsKey(sspID);
        var season = GetSSPData(sspID);
        season.Score = Amount.Plus(season.Score, score);
        // The first points of a new season are stored but lift no level, even if there are enough
        // of them. The next AddScore counts them too.
        if (!isNew)
        {
            LiftLevels(season, raiseEvents);
        }
        SaveSSPState(season);
        Raise(REWARD_TYPE.POINT_SSP, raiseEvents);
    }

    public void AddLevel(int sspID, int _level, bool raiseEvents)
    {
        var isNew = !_seasons.All.ContainsKey(sspID);
        var season = GetSSPData(sspID);
        // A new season starts at level 1, whatever _level says. Otherwise MaxRankGold is the
        // ceiling: if it is 50, level 48 plus 5 ends at 50.
        season.Level = isNew ? 1 : Math.Min(Amount.Plus(season.Level, _level), SeasonPassManager.data.MaxRankGold);
        Analytics.TrackSSP(("Type", "CompleteLevel"), ("LevelSSP", Words.Digits(season.Level)));
        SaveSSPState(season);
        Raise(REWARD_TYPE.RANK_SSP, raiseEvents);
    }

    /// <summary>Marks a free reward as taken; the second time it was taken after an ad.</summary>
    public void AddClaimStateFree(int sspID, int claimStateFree)
    {
        var season = GetSSPData(sspID);
        (season.ClaimStateFree.Contains(claimStateFree) ? season.ClaimStateFreeAds : season.ClaimStateFree).Add(claimStateFree);
        SaveSSPState(season);
    }

    public void AddClaimStateGold(int sspID, int claimStateGold)
    {
        var season = GetSSPData(sspID);
        season.ClaimStateGold.Add(claimStateGold);
        SaveSSPState(season);
    }

    public void SetType(int sspID, string type)
    {
        var season = GetSSPData(sspID);
        season.Type = type;
        SaveSSPState(season);
    }

    public void SetShowIntro(int sspID, int showIntro)
    {
        var season = GetSSPData(sspID);
        season.ShowIntro = showIntro;
        SaveSSPState(season);
    }

    private static void Raise(REWARD_TYPE type, bool raiseEvents)
    {
        if (raiseEvents)
        {
            DataManagerEvent.RaiseCurrencyEvents(type);
        }
    }

    /// <summary>
    /// Pays for levels one at a time: the current level is the index of the row whose Point is the
    /// price. With level 2, 130 points and prices of 50 and 60 in rows 2 and 3, the player reaches
    /// level 4 with 20 points left, and goes on only if row 4 costs no more than that. The caller
    /// has to save the season afterwards.
    /// </summary>
    private static void LiftLevels(ModelSSPData season, bool raiseEvents)
    {
        var rows = SeasonPassManager.Steps;
        while (season.Level < SeasonPassManager.data.MaxRankGold)
        {
            // The table may be shorter than MaxRankGold. Stopping here avoids an index out of
            // range, and the points stay with the player.
            if (season.Level >= rows.Count)
            {
                Log.Error($"The season pass has no row for level {season.Level + 1}.");
                return;
            }
            if (season.Score < rows[season.Level].Point)
            {
                return;
            }
            season.Score -= rows[season.Level].Point;
            season.Level++;
            // Set for each level won through points, also when no events are raised.
            SeasonPassManager.canAutoShow = true;
            Raise(REWARD_TYPE.RANK_SSP, raiseEvents);
        }
    }
}
