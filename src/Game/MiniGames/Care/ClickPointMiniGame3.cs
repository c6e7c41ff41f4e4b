/*
 * Holds the tap script of one treatment: two taps for each kind of place, with the clip each plays
 * and the step it credits. PointClickBase picks the entry by how many taps the place has had, so
 * array order is playing order. It then credits MiniGameManager, marks the bar and times the bar,
 * the hand and the end check from that entry. The table is static and shared, so progress lives in
 * the places, the manager and the bar.
 */
namespace Lumaren.Game;

/// <summary>The third script: everything once, then everything again.</summary>
public sealed class ClickPointMiniGame3(CareSpot spot) : PointClickBase(spot)
{
    /// <summary>
    /// After is a tap number from 1: follow-ups without a setting of their own wait for the length
    /// of that tap's clip, and 0 means the current tap. POINT7 starts with After = 2, so it waits
    /// as long as MN3P7S1 lasts. A clip named twice, as at POINT5, counts once when clips are
    /// paired with the spot's tools.
    /// </summary>
    private static readonly Dictionary<PointClick, CareTap[]> s_script = new()
    {
        [PointClick.POINT1] =
        [
            new("MN3P1S1", 1) { Hand = 1, On = [1] },
            new("MN3P1S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT2] =
        [
            new("MN3P2S1", 1) { Hand = 1 },
            new("MN3P2S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT3] =
        [
            new("MN3P3S1", 1) { Hand = 1 },
            new("MN3P3S2", 2) { Hand = 1 },
        ],
        [PointClick.POINT4] =
        [
            new("MN3P4S1", 1) { BarMoves = true, Hand = 1, On = [2], Off = [1], Done = 1 },
            new("MN3P4S2", 2) { Hand = 1, Ends = true },
        ],
        [PointClick.POINT5] =
        [
            new("MN3P5S1", 1) { Hand = 1, On = [1] },
            new("MN3P5S1", 1) { After = 1, Hand = 1, On = [1] },
        ],
        [PointClick.POINT6] =
        [
            new("Mn2P6S2", 1) { Hand = 1 },
            new("MN3P6S1", 1) { After = 1, Hand = 1 },
        ],
        [PointClick.POINT7] =
        [
            new("Mn2P7S2", 1) { After = 2 },
            new("MN3P7S1", 1) { After = 1, Hand = 1 },
        ],
        [PointClick.POINT8] =
        [
            new("Mn2P8S1", 1),
            new("MN3P8S1", 1) { After = 1, Hand = 1, Ends = true },
        ],
        [PointClick.POINT9] =
        [
            new("MN3P9S1", 1),
            new("MN3P9S1", 1) { After = 1, Hand = 1, On = [1] },
        ],
        [PointClick.POINT10] =
        [
            new("MN3P10S1", 1) { Hand = 1 },
            new("MN3P10S1", 1) { After = 1, Hand = 1 },
        ],
        [PointClick.POINT11] =
        [
            new("MN3P11S1", 1) { Refreshes = false },
            new("MN3P11S1", 1) { After = 1, BarMoves = true, Hand = 2, On = [2], Off = [1], Done = 1 },
        ],
        [PointClick.POINT12] =
        [
            new("MN3P12S1", 2) { RefreshAfter = 2, Hand = 2, On = [3], Off = [1, 2], Done = 2 },
            new("MN3P12S2", 3) { Hand = 1, Ends = true },
        ],
    };

    /// <summary>
    /// A kind without an entry gets an empty array: it adds no credit to those needed, and Action
    /// only plays the tap sound.
    /// </summary>
    internal override CareTap[] Taps => s_script.GetValueOrDefault(pointClick, []);
}
