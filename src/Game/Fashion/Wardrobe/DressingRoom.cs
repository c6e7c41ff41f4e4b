/*
 * Builds the backdrop once, in the constructor, as layers added from back to front: striped wall,
 * panelling, rail, skirting, floor and its joints. The horizontal bands come from Across and take
 * the window's width, while stripes and panels repeat over a fixed width of Widest around the
 * middle.
 */
namespace Lumaren.Game;

/// <summary>The walls and the floor of the room in which the nurse dresses. They fill a window of any shape.</summary>
internal sealed class DressingRoom : Box
{
    private const float FloorHeight = 236;
    private const float PanelHeight = 154;
    private const float Stripe = 40;
    private const float Panel = 260;
    private const float Widest = 2600;

    private static readonly Colour s_wall = Colour.Hex("F9E9CC");
    private static readonly Colour s_stripe = Colour.Hex("F5DFBB");
    private static readonly Colour s_panelling = Colour.Hex("B6E3D6");
    private static readonly Colour s_rail = Colour.Hex("8FCFBD");
    private static readonly Colour s_skirting = Colour.Hex("D69F62");
    private static readonly Colour s_floor = Colour.Hex("EBCB95");
    private static readonly Colour s_joint = Colour.Hex("DDB67C");

    public DressingRoom() : base("Room")
    {
        Add(new Image(s_wall));
        // Stripes start every 80 units, twice their own width, so equally wide strips of wall stay
        // bare between them: -1300, -1220 and so on up to 1260.
        for (var x = -Widest / 2; x < Widest / 2; x += 2 * Stripe)
        {
            Add(new Box("Stripe", (Stripe, 0), (x, 0), new(new(0.5f, 0), new(0.5f, 1))) { new Image(s_stripe) });
        }
        Add(Across(s_panelling, PanelHeight, FloorHeight));
        for (var x = -Widest / 2; x < Widest / 2; x += Panel)
        {
            Add(new Box("Panel", (Panel - 24, PanelHeight - 50), (x, FloorHeight + 20), Anchor.Bottom) { new Image("wardrobe/panelling") { DrawnFor = new(60) } });
        }
        // The rail straddles the upper edge of the panelling: it starts at 236 + 154 - 6 = 384,
        // and half of its 12 lies above 390.
        Add(Across(s_rail, 12, FloorHeight + PanelHeight - 6));
        Add(Across(s_skirting, 14, FloorHeight - 4));
        Add(Across(s_floor, FloorHeight, 0));
        Add(Across(s_joint, 4, FloorHeight - 70));
        Add(Across(s_joint, 4, FloorHeight - 156));
    }

    private static Box Across(Colour colour, float height, float y) => new("Across", (0, height), (0, y), Anchor.AcrossBottom) { new Image(colour) };
}
