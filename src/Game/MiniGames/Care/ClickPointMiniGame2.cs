/*
 * Holds the second tap script in the same form as the first: a shared static table from the kind
 * of a place to its taps in order, from which Taps takes the row of this place. Seven kinds have
 * three taps, the other nine have two. In rows of three the first tap earns no credit, and the
 * next two credit two successive steps.
 */
namespace Lumaren.Game;

/// <summary>The second script: most places are touched three times.</summary>
public sealed class ClickPointMiniGame2(CareSpot spot) : PointClickBase(spot)
{
    /// <summary>
    /// The order within a row matters, as After and its relatives name a tap by its number from 1.
    /// The third tap of POINT2 has After = 2, so what follows waits for the clip of the second tap.
    /// POINT14 and POINT15 play one clip twice and credit step 1 both times, so each such place
    /// adds two to that step; their second tap waits for the first clip. The first taps of POINT4
    /// to POINT8 turn Refreshes off. POINT8 takes back the done mark of step 1 at its second tap.
    /// Ends is set only on last taps: those of POINT4, POINT8, POINT13 and POINT16.
    /// </summary>
    private static readonly Dictionary<PointClick, CareTap[]> s_script = new()
    {
        [PointClick.POINT1] =
        [
            new("Mn2P1S1", 1) { BarMoves = true, Hand = 1, On = [1, 2], Done = 1 },
            new("Mn2P1S2", 2) { BarMoves = true, Hand = 3, On = [3], Off = [1, 2], Done = 2 },
        ],
        [PointClick.POINT2] =
        [
            new("Mn2P2S1") { Hand = 3 },
            new("Mn2P2S2", 3) { Hand = 3 },
            new("Mn2P2S3", 4) { After = 2, Hand = 3 },
        ],
        [PointClick.POINT3] =
        [
            new("Mn2P3S1") { Hand = 3 },
            new("Mn2P3S2", 3) { Hand = 3 },
            new("Mn2P3S3", 4) { Hand = 3, HandAfter = 2 },
        ],
        [PointClick.POINT4] =
        [
            new("Mn2P4S1") { Refreshes = false, Hand = 3 },
            new("Mn2P4S2", 3) { BarMoves = true, Hand = 3, On = [4], Off = [1, 2, 3], Done = 3 },
            new("Mn2P4S3", 4) { Hand = 3, Ends = true, On = [4], Off = [1, 2, 3] },
        ],
        [PointClick.POINT5] =
        [
            new("Mn2P5S1") { Refreshes = false, Hand = 1 },
            new("Mn2P5S2", 1) { Hand = 1 },
            new("Mn2P5S3", 2) { Hand = 1 },
        ],
        [PointClick.POINT6] =
        [
            new("Mn2P6S1") { Refreshes = false, Hand = 1 },
            new("Mn2P6S2", 1) { Hand = 1 },
            new("Mn2P6S3", 2) { Hand = 1 },
        ],
        [PointClick.POINT7] =
        [
            new("Mn2P7S1") { Refreshes = false, Hand = 1 },
            new("Mn2P7S2", 1) { Hand = 1 },
            new("Mn2P7S3", 2) { Hand = 1 },
        ],
        [PointClick.POINT8] =
        [
            new("Mn2P8S1") { Refreshes = false, Hand = 1 },
            new("Mn2P8S2", 1) { BarMoves = true, Hand = 1, On = [2], Off = [1], Undone = 1 },
            new("Mn2P8S3", 2) { Hand = 1, Ends = true },
        ],
        [PointClick.POINT9] =
        [
            new("Mn2P9S1", 1) { Hand = 1 },
            new("Mn2P9S2", 2) { Hand = 1, On = [2], Off = [1] },
        ],
        [PointClick.POINT10] =
        [
            new("Mn2P10S1", 1) { Hand = 1 },
            new("Mn2P10S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT11] =
        [
            new("Mn2P11S1", 1) { Hand = 1 },
            new("Mn2P11S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT12] =
        [
            new("Mn2P12S1", 1) { RefreshAfter = 2, Hand = 1 },
            new("Mn2P12S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT13] =
        [
            new("Mn2P13S1", 1) { BarMoves = true, Hand = 1, On = [2], Off = [1], Done = 1 },
            new("Mn2P13S2", 2) { Hand = 1, Ends = true },
        ],
        [PointClick.POINT14] =
        [
            new("Mn2P14S1", 1) { Hand = 1 },
            new("Mn2P14S1", 1) { After = 1, Hand = 1 },
        ],
        [PointClick.POINT15] =
        [
            new("Mn2P15S1", 1) { Hand = 1 },
            new("Mn2P15S1", 1) { After = 1, BarMoves = true, Hand = 2, On = [2], Off = [1], Done = 1 },
        ],
        [PointClick.POINT16] =
        [
            new("Mn2P16S1", 2) { BarMoves = true, Hand = 2, On = [3], Off = [1, 2], Done = 2 },
            new("Mn2P16S2", 3) { Hand = 2, Ends = true },
        ],
    };

    /// <summary>
    /// A kind that has no row here, such as POINT20, gives an empty array, so callers need no check
    /// for null.
    /// </summary>
    internal override CareTap[] Taps => s_script.GetValueOrDefault(pointClick, []);
}
