/*
 * Scripts a treatment in two halves. POINT1 to POINT3 credit steps 1 and 2; the second tap of
 * POINT3 sends the hand to list 2, and POINT4 to POINT6 keep it there while they credit steps 3
 * and 4. POINT7 credits step 1 twice. The last taps of POINT6 and POINT7 ask for the end check,
 * which wins only if all credits are in.
 */
namespace Lumaren.Game;

/// <summary>The fourth script: one half of the places after the other.</summary>
public sealed class ClickPointMiniGame4(CareSpot spot) : PointClickBase(spot)
{
    /// <summary>
    /// ClickPointMiniGame5 starts from a copy of this table, so a change to a place it does not
    /// replace, such as POINT1, reaches both treatments.
    /// </summary>
    internal static readonly Dictionary<PointClick, CareTap[]> Script = new()
    {
        [PointClick.POINT1] =
        [
            new("MN4P1S1", 1) { Hand = 1, On = [1] },
            new("MN4P1S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT2] =
        [
            new("MN4P2S1", 1) { Hand = 1 },
            new("MN4P2S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT3] =
        [
            new("MN4P3S1", 1) { BarMoves = true, Hand = 1, On = [2], Off = [1], Done = 1 },
            new("MN4P3S2", 2) { BarMoves = true, Hand = 2, On = [3], Off = [1, 2], Done = 2 },
        ],
        [PointClick.POINT4] =
        [
            new("MN4P4S1", 3) { Hand = 2 },
            new("MN4P4S2", 4) { Hand = 2 },
        ],
        [PointClick.POINT5] =
        [
            new("MN4P5S1", 3) { Hand = 2, On = [1] },
            new("MN4P5S2", 4) { Hand = 2, On = [1] },
        ],
        [PointClick.POINT6] =
        [
            new("MN4P6S1", 3) { BarMoves = true, Hand = 2, On = [4], Off = [1, 2, 3], Done = 3 },
            new("MN4P6S2", 4) { Hand = 2, Ends = true },
        ],
        [PointClick.POINT7] =
        [
            new("Mn2P7S2", 1) { After = 2 },
            new("MN4P7S1", 1) { After = 1, Hand = 1, Ends = true },
        ],
    };

    internal override CareTap[] Taps => Script.GetValueOrDefault(pointClick, []);
}
