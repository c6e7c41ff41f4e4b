/*
 * Reuses the script of ClickPointMiniGame4 with three places replaced: clips and credits stay the
 * same, but no tap sets BarMoves or Done, so the bar refreshes without celebrating a step.
 */
namespace Lumaren.Game;

/// <summary>The fifth script: like the fourth, with a calmer bar.</summary>
public sealed class ClickPointMiniGame5(CareSpot spot) : PointClickBase(spot)
{
    /// <summary>
    /// The copy is made first and the indexers then overwrite its entries, where Add would throw on
    /// the existing keys. Places not replaced share their arrays with the fourth script.
    /// </summary>
    private static readonly Dictionary<PointClick, CareTap[]> s_script = new(ClickPointMiniGame4.Script)
    {
        [PointClick.POINT3] =
        [
            new("MN4P3S1", 1) { RefreshAfter = 2, Hand = 1, On = [2], Off = [1] },
            new("MN4P3S2", 2) { Hand = 2, On = [3], Off = [1, 2] },
        ],
        [PointClick.POINT5] =
        [
            new("MN4P5S1", 3) { After = 2, Hand = 2, On = [1] },
            new("MN4P5S2", 4) { Hand = 2, On = [1] },
        ],
        [PointClick.POINT6] =
        [
            new("MN4P6S1", 3) { Hand = 2, On = [4], Off = [1, 2, 3] },
            new("MN4P6S2", 4) { Hand = 2, Ends = true },
        ],
    };

    internal override CareTap[] Taps => s_script.GetValueOrDefault(pointClick, []);
}
