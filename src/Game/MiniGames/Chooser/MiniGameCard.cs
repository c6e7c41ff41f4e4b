namespace Lumaren.Game;

/// <summary>The card of a level in the chooser: its picture, what it pays, and the way into it if it is open.</summary>
public abstract class MiniGameCard : Component
{
    public static readonly (float Width, float Height) Size = (264, 336);

    private const int Hospitals = 3;

    /// <summary>All that is seen, which grows as the card pops in.</summary>
    public Box Face { get; private set; } = null!;

    /// <summary>Only an open level has one.</summary>
    public Button? btnPlay { get; private set; }

    /// <summary>Leaves the map for this level.</summary>
    public abstract void Play();

    /// <param name="name">The name of its button.</param>
    /// <param name="title">Tells which level it is.</param>
    /// <param name="kind">What kind of game it is.</param>
    /// <param name="level">Its number among them.</param>
    /// <param name="rewards">What the first win pays.</param>
    /// <param name="unlock">The player's level at which it opens.</param>
    /// <param name="isNext">The one before it is won.</param>
    /// <param name="isDone">It has been won itself.</param>
    protected Box Build(string name, Caption title, int kind, int level, List<GameRewardItem> rewards, int unlock, bool isNext, bool isDone)
    {
        var isThere = MiniGameScenes.HasLevel(kind, level);
        var card = Lay(title, isThere ? Photo(kind, level, isDone) : new Icon("ui/lock", 90));
        if (!isDone)
        {
            Face.Add(Rewards(rewards));
        }
        Face.Add(!isThere ? new Caption("MapNavigation/Commingsoon", Lettering.Small, (230, 64), at: (0, 14), anchor: Anchor.Bottom)
            : unlock > GameData.OnGetLevel() ? Locked("MiniGame/UnlockAt", PlaceOf(unlock))
            : isNext ? PlayButton(name, isDone ? "Completed" : "Common/Play", isDone ? ButtonColour.Blue : ButtonColour.Green)
            : new Caption("MiniGame/Previous", Lettering.Small, (230, 64), at: (0, 14), anchor: Anchor.Bottom));
        if (isDone)
        {
            Face.Add(new Icon("ui/check", 56, at: (-4, -44), anchor: Anchor.TopRight));
        }
        return card;
    }

    /// <summary>What the level looks like.</summary>
    internal static Box Photo(int kind, int level, bool isDone) => kind switch
    {
        MiniGameTab.Drawing => StrokeMiniature.Of(level, isDone),
        MiniGameTab.Care => CareMiniature.Of(level),
        _ => PinMiniature.Of(level),
    };

    /// <summary>A card with only its title and its picture.</summary>
    protected Box Lay(Caption title, Box picture)
    {
        Face = new Box("Face")
        {
            new Frame("ui/tile", (80, 80)),
            title,
            new Box("Picture", (232, 134), at: (0, 40)) { picture },
        };
        return new Box("Card", Size) { this, Face };
    }

    protected static Caption Title() => new("", Lettering.Heading, (230, 44), at: (0, -14), anchor: Anchor.Top);

    protected PushButton PlayButton(string name, string term, ButtonColour colour = ButtonColour.Green, string? icon = null)
    {
        // It has a sound of its own.
        var button = new PushButton(term, colour, icon, size: (200, 76), at: (0, 12), anchor: Anchor.Bottom) { Name = name, Button = { Clicked = Play } };
        btnPlay = button.Button;
        if (icon is null)
        {
            // Nobody pays for a tap on a picture.
            Face.PartOf(btnPlay);
        }
        return button;
    }

    private static Box Rewards(List<GameRewardItem> items)
    {
        var rewards = new Box("Rewards", (240, 44), at: (0, 98), anchor: Anchor.Bottom) { new Row(6) { Align = Anchor.Centre } };
        // Gems come first.
        foreach (var reward in items.OrderByDescending(static reward => reward.type))
        {
            rewards.Add(new Icon(GameUtils.GetRewardIcon((REWARD_TYPE)reward.type, REWARD_SIZE.SMALL), 40));
            rewards.Add(new Caption(GameSetting.GetExactFormat(reward.quantity), Lettering.Number, (62, 40), align: Anchor.Left));
        }
        return rewards;
    }

    /// <summary>What "MiniGame/UnlockAt" says of a level: its hospital, unless that is not known yet, and its number.</summary>
    internal static IReadOnlyDictionary<string, string?> PlaceOf(int level)
    {
        var hospital = Enumerable.Range(1, Hospitals).FirstOrDefault(hospital => level <= GameSetting.TotalLevelHos(hospital));
        return new Dictionary<string, string?>
        {
            ["0"] = hospital == 0 ? "" : I18nExtension.GetTextI18n("MapNavigation/gym_name" + GameSetting.GetExactFormat(hospital)),
            ["1"] = GameSetting.GetExactFormat(level),
        };
    }

    /// <summary>Tells when it opens.</summary>
    protected static Box Locked(string term, IReadOnlyDictionary<string, string?> values)
    {
        var words = new Caption("", Lettering.Small, (204, 96), at: (20, 6), anchor: Anchor.Bottom, align: Anchor.Left);
        words.Label.SetTextI18n(term, values);
        return new Box("Locked", (250, 100), anchor: Anchor.Bottom) { new Icon("ui/lock", 36, at: (0, 6), anchor: Anchor.Left), words };
    }
}
