namespace Lumaren.Game;

/// <summary>The boosts that work for a whole level, side by side: before it, and in its pause.</summary>
public sealed class ManageBoostLevel : Box
{
    private readonly List<BoostButton> _boosts = [];

    /// <param name="location">The screen they stand on, for the reports.</param>
    /// <param name="at">Where they stand.</param>
    public ManageBoostLevel(string location, (float X, float Y) at = default) : base("Boosts", (560, 150), at)
    {
        Add(new Row(20) { Align = Anchor.Centre });
        foreach (var boost in LevelBoost.All)
        {
            var button = new BoostButton(boost, location);
            _boosts.Add(button);
            Add(button);
        }
        Add(new Follower());
    }

    /// <summary>The player has to get further before there is anything to choose.</summary>
    public bool IsLocked => _boosts.TrueForAll(static boost => boost.IsLocked);

    /// <summary>Pays for what was chosen here.</summary>
    public void CheckMinusBoost() => _boosts.ForEach(static boost => boost.Spend());

    /// <summary>Switches a boost on that the player has just got.</summary>
    public void Choose(BOOST_TYPE type) => ButtonOf(type)?.SwitchOn();

    /// <summary>Chooses what was chosen there.</summary>
    public void ChooseLike(ManageBoostLevel other) => other._boosts.FindAll(static boost => boost.WasChosen).ForEach(boost => Choose(boost.Type));

    public BoostButton? ButtonOf(BOOST_TYPE type) => _boosts.Find(boost => boost.Type == type);

    /// <summary>Takes back what was chosen here.</summary>
    public void Forget() => _boosts.ForEach(static boost => boost.Forget());

    private void Refresh() => _boosts.ForEach(static boost => boost.Refresh());

    /// <summary>Counts what is bought meanwhile, and the time of boosts that are free.</summary>
    private sealed class Follower : Component
    {
        private ManageBoostLevel Panel => (ManageBoostLevel)Object;

        protected override void OnEnable()
        {
            DataManagerEvent.onBoostChange += Panel.Refresh;
            Follow();
            this.InvokeRepeatingSafe(Follow, Wait.RealSeconds(1), Wait.RealSeconds(1));
        }

        protected override void OnDisable() => DataManagerEvent.onBoostChange -= Panel.Refresh;

        private void Follow()
        {
            LevelBoost.FollowTimes();
            Panel.Refresh();
        }
    }
}
