namespace Lumaren.Game;

/// <summary>What a won level has brought to the race, on top of what the player had.</summary>
public sealed class RaceGain : Box
{
    private const float PopTime = 0.35f;
    private const float UntilCount = 0.6f;

    private readonly Counter txtScoreEventRacing = new("race/race-medicine", 148, at: (18, 28));
    private readonly Caption _won = new("", Lettering.Number with { Colour = Palette.DeepTeal }, (200, 44), at: (0, -30));

    public RaceGain((float X, float Y) at, Anchor anchor) : base("Race", (226, 134), at, anchor)
    {
        Add(new Frame("boards/row-own", (100, 84)));
        Add(txtScoreEventRacing);
        Add(_won);
    }

    /// <summary>Appears, if there is anything to tell, and counts up.</summary>
    public void Show()
    {
        var (won, all) = (GameSetting.Ward.RacePointsWon, EventRacingManager.ScoreERCurrent);
        Active = won > 0;
        if (!Active)
        {
            return;
        }
        txtScoreEventRacing.Icon.Image.Picture = Pictures.Get(RaceKind.Icon);
        txtScoreEventRacing.Show(all - won);
        _won.Label.Text = "+" + Words.Digits(won);
        LocalScale = Vector2.Zero;
        new Sequence(this).Append(this.ScaleTo(1, PopTime).With(Ease.OutBack)).Wait(UntilCount).Call(() =>
        {
            txtScoreEventRacing.CountTo(all);
            txtScoreEventRacing.Icon.Pulse();
        });
    }
}
