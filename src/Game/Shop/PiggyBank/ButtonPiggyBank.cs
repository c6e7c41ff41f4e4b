namespace Lumaren.Game;

/// <summary>The piggy bank on the screen after a won level: the gems of the win fly to it, and it is visibly fuller.</summary>
public sealed class ButtonPiggyBank : Box
{
    private const float CountTime = 0.5f;
    private const float GainTime = 1.5f;

    private readonly PiggyPicture _piggy = new();
    private readonly Note _gems = new("", 130, at: (0, -122));
    private readonly Caption _gain = new("", Lettering.Shout, (160, 60), at: (0, 124));

    public ButtonPiggyBank((float X, float Y) at = default, Anchor? anchor = null) : base("PiggyBank", (240, 210), at, anchor)
    {
        Add(new Halo(200, at: (0, -34)));
        Add(_piggy);
        Add(_gems);
        Add(_gain);
        _gain.Active = false;
    }

    /// <summary>Shows what the player knows to be in it.</summary>
    public void SetTextGem()
    {
        _piggy.Show(PiggyBankManager.GemCurrent);
        _gems.Label.Text = PiggyBankManager.Badge();
    }

    /// <summary>The gems of the win have arrived.</summary>
    public void PlayCountGemAnimation()
    {
        var (before, now) = (PiggyBankManager.GemCurrent, PiggyBankManager.Gem);
        PiggyBankManager.GemCurrent = now;
        _piggy.Swallow(now);
        _gain.Label.Text = $"+{now - before}";
        _gain.Active = true;
        _gain.At = new(0, 104);
        new Sequence(_gain)
            .Append(_gain.MoveTo(new Vector2(0, 140), GainTime).With(Ease.OutQuad))
            .Call(() => _gain.Active = false)
            .OnRealTime();
        UIUtils.OnPlayCountAnimation(_gems.Label, before, now, CountTime, after: "/" + Words.Digits(PiggyBankManager.data.Rank2), callBack: () => _gems.Label.Text = PiggyBankManager.Badge());
    }
}
