/*
 * Holds the first tap script as a table: for each kind of place, the taps in the order in which
 * they follow each other. Taps picks the row for the kind of this place. The table is static, so
 * all places of this script share it and nothing about a single place may be kept there.
 */
namespace Lumaren.Game;

/// <summary>The first script: dirt, splinters and scratches, and something warm at the end.</summary>
public sealed class ClickPointMiniGame(CareSpot spot) : PointClickBase(spot)
{
    /// <summary>
    /// Credits advance the steps of the treatment, while On, Off and Done set their marks, so both
    /// must be kept in agreement. The first tap of POINT5 credits step 1, counts it as done and
    /// moves the present mark from 1 to 2; its second credits step 2 and leads the hand on to list
    /// 3. POINT10, POINT13, POINT14 and POINT15 play one clip twice and earn their credit only at
    /// the second tap. Ends stands only on the last tap of POINT8 and POINT10.
    /// </summary>
    private static readonly Dictionary<PointClick, CareTap[]> s_script = new()
    {
        [PointClick.POINT1] =
        [
            new("MN1P1S1", 1) { Hand = 1, On = [1] },
            new("MN1P1S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT2] =
        [
            new("MN1P2S1", 1) { Hand = 1 },
            new("MN1P2S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT3] =
        [
            new("MN1P3S1", 1) { Hand = 1 },
            new("MN1P3S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT4] =
        [
            new("MN1P4S1", 1) { Hand = 1, On = [1] },
            new("MN1P4S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT5] =
        [
            new("MN1P5S1", 1) { BarMoves = true, BarAfter = 2, Hand = 1, On = [2], Off = [1], Done = 1 },
            new("MN1P5S2", 2) { BarMoves = true, Hand = 3, On = [3], Off = [1, 2], Done = 2 },
        ],
        [PointClick.POINT6] =
        [
            new("MN1P6S1", 1) { Hand = 3 },
            new("MN1P6S2", 2) { Hand = 3 },
        ],
        [PointClick.POINT7] =
        [
            new("MN1P7S1", 1) { Hand = 3 },
            new("MN1P7S2", 2) { Hand = 3 },
        ],
        [PointClick.POINT8] =
        [
            new("MN1P8S1", 1) { BarMoves = true, Hand = 3, On = [2, 4], Off = [1, 3], Done = 1 },
            new("MN1P8S2", 2) { Hand = 3, Ends = true },
        ],
        [PointClick.POINT10] =
        [
            new("MN1P10S1") { Hand = 4 },
            new("MN1P10S1", 4) { Hand = 4, Ends = true },
        ],
        [PointClick.POINT11] =
        [
            new("MN1P11S1", 1) { Hand = 1 },
            new("MN1P11S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT12] =
        [
            new("MN1P12S1", 1) { Hand = 1, On = [2], Off = [1] },
            new("MN1P12S2", 2) { Hand = 3, On = [3], Off = [1, 2] },
        ],
        [PointClick.POINT13] =
        [
            new("MN1P13S1") { Hand = 3 },
            new("MN1P13S1", 3) { Hand = 3 },
        ],
        [PointClick.POINT14] =
        [
            new("MN1P14S1") { Hand = 3 },
            new("MN1P14S1", 3) { Hand = 3 },
        ],
        [PointClick.POINT15] =
        [
            new("MN1P15S1") { Hand = 3 },
            new("MN1P15S1", 3) { BarMoves = true, Hand = 4, On = [4], Off = [1, 2, 3], Done = 3 },
        ],
        [PointClick.POINT20] =
        [
            new("MN1P4S1", 1) { Hand = 1, On = [1] },
            new("MN1P4S2", 2) { Hand = 2 },
        ],
    };

    /// <summary>
    /// A kind without a row, such as POINT9, gets an empty array instead of null or an exception.
    /// </summary>
    internal override CareTap[] Taps => s_script.GetValueOrDefault(pointClick, []);
}
