namespace Lumaren.Game;

/// <summary>Somebody who keeps shelves or machines going: walks up to them and works there.</summary>
public sealed class Assistant : SceneObject
{
    private readonly Figure _figure;
    private string _pose = "";

    /// <param name="skin">Who it is.</param>
    /// <param name="place">Where the day begins.</param>
    public Assistant(string skin, Spot place) : base(skin)
    {
        _figure = new Figure("people", skin) { Order = place.Order, Stands = true };
        Add(_figure);
        LocalPosition = place.LocalPosition;
        Rest();
    }

    public bool IsFrozen
    {
        set => _figure.Speed = value ? 0 : 1;
    }

    /// <summary>Looks into the ward, which at Fernwood lies to the right.</summary>
    public void Rest() => Show(GameSetting.IDHospital == 4 ? "Lose2" : "Lose");

    public void Show(string pose)
    {
        if (_pose != pose)
        {
            _figure.Play(0, _pose = pose, loop: true, 1);
        }
    }

    /// <summary>Walks for one frame. True once there.</summary>
    /// <param name="to">Where to.</param>
    /// <param name="speed">Units of the room a second.</param>
    public bool GoTo(Spot to, float speed)
    {
        var (from, place) = (LocalPosition, to.LocalPosition);
        if (from.IsAt(place))
        {
            return true;
        }
        Show(Walks.OfAssistants.Towards(from, place));
        _figure.Order = to.Order;
        LocalPosition = from.MovedTowards(place, speed * Clock.Delta);
        return false;
    }
}
