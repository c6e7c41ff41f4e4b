namespace Lumaren.Game;

/// <summary>
/// A gift box. It drops in, waits and trembles, bursts open, and stays open with its light behind what it held.
/// </summary>
public sealed class GiftBox : Box
{
    private const float Height = 152;

    /// <summary>The box with a clover that villagers carry.</summary>
    public const string Lucky = "lucky";

    /// <summary>The box that does not tell what it holds.</summary>
    public const string Surprise = "surprise";

    /// <summary>The box that the ambulance brings.</summary>
    public const string Rush = "rush/rush-box";

    private const string Spawn = "Spawn";
    private const string IdleClose = "IdleClose";
    private const string Open = "Open";
    private const string IdleOpen = "IdleOpen";

    private readonly ClipPlayer _anim;

    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    /// <param name="look">Which one; the usual box has a ribbon.</param>
    public GiftBox((float X, float Y) at = default, Anchor? anchor = null, string look = "") : base("Gift", (240, Height), at, anchor)
    {
        _anim = new ClipPlayer(
            // It may have been open before.
            new Clip(Spawn)
                .Move("Body", (0, 0, 900), (0.3f, 0, 0))
                .Scale("Body", (0, 0.9f, 1.15f), (0.3f, 1, 1), (0.38f, 1.18f, 0.8f), (0.52f, 0.95f, 1.07f), (0.65f, 1, 1))
                .Move("Lid", (0, 0, 0))
                .Turn("Lid", (0, 0), (0.38f, 0), (0.48f, 6), (0.6f, 0))
                .Switch("Dust", (0, false), (0.3f, true))
                .Switch("Confetti", (0, false))
                .Switch("Rays", (0, false))
                .Fade("Light", (0, 0)),
            new Clip(IdleClose) { Loops = true }
                .Turn("Body", (0, 0), (0.5f, 0), (0.58f, -4), (0.68f, 4), (0.78f, -3), (0.88f, 2), (0.98f, 0), (1.3f, 0))
                .Move("Lid", (0, 0, 0), (0.5f, 0, 0), (0.62f, 0, 12), (0.74f, 0, 0), (0.84f, 0, 7), (0.94f, 0, 0)),
            new Clip(Open)
                .Turn("Body", (0, 0))
                .Scale("Body", (0, 1, 1), (0.22f, 1.16f, 0.78f), (0.36f, 0.88f, 1.16f), (0.55f, 1.05f, 0.95f), (0.7f, 1, 1))
                .Move("Lid", (0, 0, 0), (0.22f, 0, 0), (0.46f, 90, 260), (0.76f, 168, -36), (0.86f, 158, -26), (0.96f, 148, -38))
                .Turn("Lid", (0, 0), (0.22f, 0), (0.76f, -404), (0.96f, -434))
                .Switch("Confetti", (0, false), (0.3f, true))
                .Switch("Rays", (0, false), (0.25f, true))
                .Scale("Rays", (0.25f, 0), (0.65f, 1.1f), (0.8f, 1))
                .Fade("Light", (0, 0), (0.25f, 0), (0.4f, 1)),
            new Clip(IdleOpen) { Loops = true }
                .Scale("Body", (0, 1, 1), (1, 1.02f, 0.98f), (2, 1, 1)));
        _anim.Completed += GoOn;
        Add(_anim);
        Add(new Box("Rays", (600, 600), at: (0, 130)) { new Box("Wheel") { new Image("gift/rays"), new Wheel() } });
        var body = new Box("Body", (240, Height))
        {
            Part("Back", PictureOf(look, "back"), 0),
            new Box("Light", (260, 260), at: (0, Height / 2 + 20)) { new Group { Opacity = 0 }, new Image("gift/light") },
            Part("Front", PictureOf(look, "front"), 0),
            Effect("Dust", -Height, new Particles("ui/halo")
            {
                Duration = 0.1f, Burst = 14, Life = (0.3f, 0.5f), Speed = (120, 320), Shape = ParticleShape.Line(200),
                Direction = (0, 180), Size = (0.15f, 0.35f), Sizes = [1, 0], Colour = Palette.Cream,
            }),
            Effect("Confetti", 0, new Particles("gift/confetti-rose", "gift/confetti-sky", "gift/confetti-butter", "gift/confetti-mint", "gift/confetti-lilac")
            {
                Duration = 0.15f, Burst = 60, Life = (1.2f, 2), Speed = (400, 1250), Direction = (45, 135), Gravity = 1000,
                Spin = (-400, 400), Size = (1, 1.8f), Speeds = [1, 0.6f], Colours = [Colour.White, Colour.White, Colour.White.WithOpacity(0)],
            }),
            Part("Lid", PictureOf(look, "lid"), -12),
        };
        body.Pivot = new(0.5f, 0);
        Add(body);
        foreach (var later in (string[])["Rays", "Dust", "Confetti"])
        {
            Find(later)!.Active = false;
        }
    }

    /// <summary>The point of the world out of which things fly.</summary>
    public Vector2 Opening => Find("Light")!.Position;

    /// <summary>Puts something between the rays of the open box and its lid, which flies before it.</summary>
    public GiftBox LightsUp(Box things)
    {
        Add(things);
        things.Place = Find("Body")!.Place;
        return this;
    }

    /// <summary>Lets it drop in and wait.</summary>
    public void ShowBox() => _anim.Play(Spawn);

    /// <summary>Lets it burst open; it stays open.</summary>
    public void OpenBox() => _anim.Play(Open);

    /// <summary>Puts a sign on its front: what it was earned with.</summary>
    public void Mark(string picture) => Find("Front")!.Add(new Icon(picture, 84, at: (0, -82)));

    private void GoOn(string clip)
    {
        if (clip is Spawn or Open)
        {
            _anim.Play(clip == Spawn ? IdleClose : IdleOpen);
        }
    }

    private static string PictureOf(string look, string part) => look switch
    {
        "" => $"gift/{part}",
        Rush => $"{Rush}-{part}",
        _ => $"gifts/{look}-{part}",
    };

    /// <summary>A part at the opening, or so much above it.</summary>
    private static Box Part(string name, string picture, float above) => new(name, (100, 100), at: (0, Height / 2 + above))
    {
        new Group(),
        new Image(picture) { DrawnFor = new(100) },
    };

    private static Box Effect(string name, float above, Particles particles) =>
        new(name, (0, 0), at: (0, Height / 2 + above)) { particles };
}
