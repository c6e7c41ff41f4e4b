namespace Lumaren.Game;

/// <summary>What the boxes of the map cost: smiles, or keys.</summary>
public static class BoxGoals
{
    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    private static TableConfigBoxReward Table => GameConfigManager.Instance.tableConfigBoxReward;

    /// <summary>Smiles for the next box. After the last number of the list each box costs the first one more.</summary>
    public static int Smiles
    {
        get
        {
            var (goals, step) = (Table.SmileMap.Goal, Purse.currentStepSmile);
            var last = goals.Count - 1;
            return step < last ? goals[step + 1] : (int)Math.Min(goals[last] + (long)goals[0] * (step - last), int.MaxValue);
        }
    }

    /// <summary>Keys for the next box; the last number of the list holds for all that follow.</summary>
    public static int Keys
    {
        get
        {
            var goals = Table.KeyGameWin.Goal;
            return goals[Math.Min(Purse.TotalBoxKey, goals.Count - 1)];
        }
    }

    public static void SpendSmiles()
    {
        DataManager.Instance.SetTutorial($"ClaimSmile{Purse.currentStepSmile}", 1);
        Purse.TotalSmiles -= Smiles;
        Purse.currentStepSmile++;
    }

    public static void SpendKeys()
    {
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).TotalKeys -= Keys;
        if (Purse.TotalBoxKey < Table.KeyGameWin.Goal.Count - 1)
        {
            Purse.TotalBoxKey++;
        }
    }
}
