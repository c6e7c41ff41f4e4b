/*
 * Draws a thousand loading tips for one player level and checks which of two tip ids turn up among
 * them.
 */
namespace Lumaren.Game.Tests.StartUp;

public sealed class TipTests
{
    private const int Bin = 6;
    private const int StayingMachines = 31;

    [Theory]
    [InlineData(14, 0, true, false)]
    [InlineData(15, 0, true, true)]
    [InlineData(22, 1, false, true)]
    public void Waiting_players_are_told_only_what_is_so_in_the_level_ahead(int level, int nothingWasted, bool binForgives, bool machinesStay)
    {
        using var game = HeadlessGame.Start();
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        GameSetting.Condition2 = nothingWasted;
        var curtain = World.Place(Templates.Make("Prefabs/UI/Map/UILoading")!, UIController.Instance.Object).Get<LoadingController>()!;
        // Each call of ShowTips leaves one id in GameSetting.idTxtTips, so the set gathers what
        // can appear. With few draws a tip that is allowed could be missed by chance.
        HashSet<int> told = [];
        for (var i = 0; i < 1000; i++)
        {
            curtain.ShowTips(true);
            told.Add(GameSetting.idTxtTips);
        }
        Assert.Equal((binForgives, machinesStay), (told.Contains(Bin), told.Contains(StayingMachines)));
    }
}
