namespace Lumaren.Game;

/// <summary>Asks with a card of the game's own.</summary>
public sealed partial class ConsentCard : PopWindowsBase
{
    public Button btnYes = null!;
    public Button btnNo = null!;

    private Action<ConsentStatus>? _answered;

    private void Answer(ConsentStatus status)
    {
        _answered?.Invoke(status);
        OnHide(true);
    }

    /// <summary>The service behind the card.</summary>
    public sealed class Service : IConsent
    {
        /// <summary>It never answers.</summary>
        public bool Fails { get; set; }

        public void Ask(Action<ConsentStatus> answered)
        {
            if (!Fails)
            {
                UIController.Instance.Open<ConsentCard>("Prefabs/UI/Map/UIConsent", card => card._answered = answered);
            }
        }
    }
}
