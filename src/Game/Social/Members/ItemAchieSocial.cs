namespace Lumaren.Game;

/// <summary>Something that another player has achieved. A tap tells what it was.</summary>
public sealed class ItemAchieSocial : Box
{
    private const int PlayingTime = 20;

    private readonly int _goal;
    private readonly int idAchie;
    private readonly Medal imgAchie = new();

    /// <param name="row">The achievement.</param>
    /// <param name="level">How far the player has come, from 1 on.</param>
    public ItemAchieSocial(AchievementItemData row, int level) : base("Achievement" + Words.Digits(row.ID), (124, 124))
    {
        idAchie = row.ID;
        var goal = row.ListLevel[Math.Clamp(level, 1, row.ListLevel.Count) - 1];
        _goal = idAchie == PlayingTime ? goal / 3600 : goal;
        Add(new Button { Tapped = ClickButton }.Grows(imgAchie));
        Add(imgAchie.Show(row, level));
    }

    private void ClickButton()
    {
        var goal = Words.Number(_goal);
        var text = $"{I18nExtension.GetTextI18n("Achievement/Content" + Words.Digits(idAchie), I18nExtension.Text(goal))}  {goal}/{goal}";
        UIController.Instance.ShowBubbleReward(BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, UIController.Instance.Object, Position, new(0, 50), strContent: text, sizeBubble: new(420, 120));
    }
}
