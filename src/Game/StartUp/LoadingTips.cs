namespace Lumaren.Game;

/// <summary>Advice for waiting players. They are told nothing about what they have not reached yet.</summary>
internal static class LoadingTips
{
    /// <summary>The bin forgives mistakes.</summary>
    private const int Bin = 6;

    private static readonly (int AboveLevel, int[] Tips)[] s_tips =
    [
        (0, [2, 3, 4, 5, 6, 25, 26, 27]), (3, [12, 13, 14, 15, 16, 17, 18, 19]), (6, [22]), (8, [21, 30]), (10, [20]), (11, [11]),
        (14, [31]), (19, [23]), (24, [29]), (34, [28]), (49, [24]),
    ];

    /// <summary>The term of the present tip.</summary>
    public static string Chosen => "Tips/Tip" + GameSetting.idTxtTips;

    /// <summary>Takes another tip; a new player always gets the first one.</summary>
    public static void Choose()
    {
        const string First = "FirstOpenGame";
        if (DataManager.Instance.GetTutorial(First) == 0)
        {
            DataManager.Instance.SetTutorial(First, 1);
            GameSetting.idTxtTips = 1;
            return;
        }
        var level = GameData.OnGetLevel();
        // Where nothing may be thrown away, the bin forgives nobody.
        int[] fitting = [.. s_tips.Where(group => level > group.AboveLevel).SelectMany(static group => group.Tips)
            .Where(static tip => tip != Bin || GameSetting.Condition2 != 1)];
        GameSetting.idTxtTips = fitting[Chance.Range(0, fitting.Length)];
    }
}
