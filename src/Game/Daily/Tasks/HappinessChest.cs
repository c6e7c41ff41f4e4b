namespace Lumaren.Game;

/// <summary>A full day on the way of full days, with its chest above. A tap tells what is in it.</summary>
public sealed class HappinessChest : Box
{
    private const float BarHeight = -43;

    private readonly Caption _day = new("", Lettering.Body with { Weight = Weight.Heavy }, (220, 36), at: (0, -88));
    private readonly Image _picture;
    private readonly Icon _tick = new("tasks/done", 52, at: (0, BarHeight));
    private readonly Button _button;
    private int _chest;

    public HappinessChest(string picture, float x) : base("Chest", (200, 210), at: (x, 0))
    {
        _picture = new Image(picture) { KeepShape = true };
        _button = new Button { Tapped = Tell };
        Add(new Box("Stop", (50, 50), at: (0, BarHeight)) { new Image("tasks/stop") });
        Add(_tick);
        Add(new Box("Picture", (130, 112), at: (0, 42)) { _picture, _button, new ClickZoomButton() });
        Add(_day);
    }

    /// <summary>Shows the chest of one of the days in a row, the first being 0.</summary>
    public void Show(int chest, bool isTaken)
    {
        _chest = chest;
        Active = HappinessManager.RewardsIn(chest).Count > 0;
        _day.Label.SetTextI18n("DailyBonus/Day", I18nExtension.Number(chest + 1));
        _tick.Active = isTaken;
        _button.Enabled = !isTaken;
        _picture.Colour = Colour.White.WithOpacity(isTaken ? 0.5f : 1);
    }

    private void Tell()
    {
        _button.Enabled = false;
        UIController.Instance.ShowBubbleReward(BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.REWARD, Parent!, _picture.Object.Position, new(0, 50),
            HappinessManager.RewardsIn(_chest), onHideCallBack: () => _button.Enabled = true);
    }
}
