/*
 * Sends a group of icons to the target in two stages. Multi spawns them one after the other around
 * the start, and Gathered counts those that are ready. The last one triggers SetOff, which gives
 * each icon a bow and a delay, and the last landing calls Landed. Both counts are locals held by
 * the callbacks, so flights under way at the same time do not mix.
 */
namespace Lumaren.Game;

// Several icons: first they gather around the start, then each flies when its turn comes.
public sealed partial class MoveControl
{
    /// <summary>The time between two icons.</summary>
    private static float GetTime() => Chance.ForLooks(0.025f, 0.05f);

    /// <summary>
    /// The count must be at least 1, as only an icon that has gathered can start the second stage,
    /// and at least 2 for Multi_Bezier_Double.
    /// </summary>
    private void Multi(Flight flight, GiftMoveType type, int count)
    {
        // However many they are, they spread over the time of six.
        var pace = type == GiftMoveType.Multi_Bezier_Numerous ? count / 6f : 1;
        var items = new List<Box>();
        var arrived = 0;
        var delay = 0f;
        for (var i = 0; i < count; i++)
        {
            // One alone leaves from where it was seen.
            var item = Spawn(flight, count == 1 ? flight.Start : StartOf(flight, type));
            items.Add(item);
            if (type == GiftMoveType.Multi_Bezier_Expand)
            {
                // No callback here: these icons count as gathered only when their burst outwards
                // has ended.
                Appear(item, flight, hasTrail: true, delay, null);
                item.MoveToWorld(flight.Start + Chance.InDisc(), PopIn).With(Ease.OutBack).After(delay).Then(Gathered);
            }
            else
            {
                Appear(item, flight, hasTrail: true, delay, Gathered);
            }
            delay += GetTime() / pace;
        }

        void Gathered()
        {
            if (++arrived == count)
            {
                // Sorted by distance, the icon nearest to the target leaves first.
                SetOff(flight, type, SortByDistance(items, flight.Target), pace);
            }
        }
    }

    private static Vector2 StartOf(Flight flight, GiftMoveType type) => type switch
    {
        GiftMoveType.Multi_Bezier_Expand => flight.Start,
        GiftMoveType.Multi_Bezier_Double => flight.Start + Chance.InDisc() / 2,
        _ => flight.Start + Chance.InDisc(),
    };

    private static List<Box> SortByDistance(List<Box> items, Vector2 target) =>
        [.. items.OrderBy(item => Vector2.DistanceSquared(item.Position, target))];

    private void SetOff(Flight flight, GiftMoveType type, List<Box> items, float pace)
    {
        var landed = 0;
        if (type == GiftMoveType.Multi_Bezier_Double)
        {
            // Each stream shares one middle point, taken from its first icon, and the opposite
            // signs bend the two apart.
            var left = GetPath(items[0].Position, flight.Target, 0.5f);
            var right = GetPath(items[1].Position, flight.Target, -0.25f);
            for (var k = 0; k < items.Count; k++)
            {
                // Later ones fly faster, so that all land close together.
                var wait = 0.1f + 0.075f * k;
                // The landing comes at duration plus a third of the wait: six icons leave 0.375 s
                // apart from first to last, but land within 0.125 s.
                Fly(items[k], k % 2 == 0 ? left : right, duration - wait / 1.5f, wait);
            }
            return;
        }
        var widest = type == GiftMoveType.Multi_Bezier_Appear ? 0.25f : 0.5f;
        var delay = 0f;
        foreach (var item in items)
        {
            Fly(item, GetPath(item.Position, flight.Target, Chance.ForLooks(-widest, widest)), duration, delay);
            delay += GetTime() / pace;
        }

        // A long wait can use up the whole flight time in the double stream; the full duration
        // then takes its place.
        void Fly(Box item, Vector2 middle, float seconds, float wait) =>
            item.FollowWorld([middle, flight.Target], seconds > 0 ? seconds : duration).With(Ease.InOutQuad).After(wait).Then(() =>
            {
                Enqueue(item);
                if (++landed == items.Count)
                {
                    flight.Landed?.Invoke();
                }
            });
    }
}
