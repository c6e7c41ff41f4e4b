using System.Globalization;

namespace Lumaren.Game;

/// <summary>The large green button of the map, with the number of the level that comes next.</summary>
public sealed class PlayButton : ChunkyButton
{
    private readonly Caption _word = new("Map/Level", Lettering.Tab, (210, 40), at: (36, 29));
    private readonly Caption _number = new("", Lettering.Shout, (210, 76), at: (36, -19));
    private readonly Icon _miniGame = new("minigames/pins", 96, at: (36, 0));
    private readonly Caption _endless = new("Map/Endless", Lettering.Shout, (210, 90), at: (36, 0));

    public PlayButton((float X, float Y) at, Anchor anchor) : base("Play", ButtonColour.Green, (338, 124), at, anchor)
    {
        Face.Add(new Icon("ui/play-white", 74, at: (-104, 0)));
        Face.Add(_word);
        Face.Add(_number);
        Face.Add(_endless);
        Face.Add(_miniGame);
        Show(null);
    }

    /// <summary>The number, which grows for a moment when it goes up.</summary>
    public Label Number => _number.Label;

    /// <summary>Shows this level, or that what comes next has no number.</summary>
    public void Show(int? level)
    {
        _miniGame.Active = false;
        _word.Active = _number.Active = level is not null;
        _endless.Active = level is null;
        Number.Text = level?.ToString(CultureInfo.InvariantCulture) ?? "";
        Number.Size = level switch { < 9 => 70, < 100 => 60, _ => 44 };
    }

    /// <summary>Shows that a mini-game of this kind comes first.</summary>
    public void ShowMiniGame(int kind)
    {
        _miniGame.Image.Picture = Pictures.Get(MiniGameTab.SignOf(kind));
        _word.Active = _number.Active = _endless.Active = false;
        _miniGame.Active = true;
    }
}
