using System.Globalization;

namespace Lumaren.Game;

/// <summary>What the hospital has just earned: it pops up above a patient, rises and fades.</summary>
public sealed class Earning : Box
{
    private const float Seconds = 0.9f;

    private readonly Icon _mood = new((Picture?)null, 60, at: (-86, 0));
    private readonly Icon _icon = new("ui/coin", 52, at: (-40, 0));
    private readonly Caption _amount = new("", Lettering.Button, (120, 44), at: (48, 0), align: Anchor.Left);
    private readonly Group _group = new();

    public Earning(string name) : base(name, (120, 52))
    {
        Add(_group);
        Add(_mood);
        Add(_icon);
        Add(_amount);
        Active = false;
    }

    /// <param name="icon">What was earned.</param>
    /// <param name="amount">How many.</param>
    /// <param name="at">Where it pops up.</param>
    /// <param name="mood">The face of whoever pays, if that decides about the amount.</param>
    public void Pop(Picture icon, int amount, Vector2 at, Picture? mood = null)
    {
        this.StopTweens();
        Active = true;
        At = at;
        LocalScale = new(0.4f);
        _group.Opacity = 1;
        _icon.Image.Picture = icon;
        _mood.Image.Picture = mood;
        _mood.Active = mood is not null;
        _amount.Label.Text = string.Create(CultureInfo.InvariantCulture, $"+{amount}");
        this.ScaleTo(1, 0.25f).With(Ease.OutBack);
        this.MoveTo(LocalPosition + new Vector2(0, 46), Seconds).With(Ease.OutQuad);
        _group.FadeTo(0, 0.3f).After(Seconds - 0.1f).Then(() => Active = false);
    }
}
