namespace Lumaren.Game;

// Where patients wait. Whoever is behind moves up.
public sealed partial class CusController
{
    /// <summary>The places, from the front. 0 and 1 lead to the chairs.</summary>
    public required CusPoint[] _NextPoint;

    /// <summary>Where the chairs are taken.</summary>
    public required Spot[] _PointChair;

    /// <summary>Outside the door, just inside, and where patients disappear.</summary>
    public required Spot _pointIns;
    public required Spot _pointIn;
    public required Spot _PointOut;

    /// <summary>The first step from a checkup station, and the place whose way out follows it.</summary>
    public required Spot _PointOutQK;
    public required int _OffPointQK;

    /// <summary>The way between the places and the door: a point for each place.</summary>
    public required Spot[] _OffPoint;

    /// <summary>How many can wait.</summary>
    public int Point_Cus;

    /// <summary>The draw order of those who wait.</summary>
    public int LayerCusInts => _pointIns.Order;

    /// <summary>Gives a patient the first free place.</summary>
    public void SetPoint(CusObject cus)
    {
        if (Array.Find(_NextPoint, static point => point.IsFree) is { } point)
        {
            point.Take(cus);
            cus.CusMoveTo();
        }
    }

    /// <summary>Someone has left this place: those behind move up.</summary>
    public void SetNextPoint(int id_Point)
    {
        _NextPoint[id_Point].Free();
        foreach (var point in _NextPoint)
        {
            if (point.IsFree && _ListCus.Find(cus => cus.MovesUp && cus.id_Point > point.idPoint) is { } next)
            {
                _NextPoint[next.id_Point].Free();
                point.Take(next);
                next.CusMoveTo();
            }
        }
    }
}
