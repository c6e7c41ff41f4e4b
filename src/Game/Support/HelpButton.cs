namespace Lumaren.Game;

/// <summary>Leads to help from any screen. A dot says that an answer has come.</summary>
public sealed class HelpButton : Box
{
    /// <param name="at">Its place.</param>
    /// <param name="anchor">Its side.</param>
    /// <param name="open">Opens the help, if not as usual.</param>
    public HelpButton((float X, float Y) at = default, Anchor? anchor = null, Action? open = null) : base("Help", (76, 83), at, anchor)
    {
        var dot = new Dot();
        Add(new RoundButton("ui/help-white", ButtonColour.Violet) { Name = "Help", Tapped = open ?? SupportChat.Open, Face = { dot } });
        Add(new Watch(dot));
    }

    private sealed class Watch(Dot dot) : Component
    {
        protected override void OnEnable()
        {
            EventManager.onCheckNotiMessageSupport += Refresh;
            Refresh();
        }

        protected override void OnDisable() => EventManager.onCheckNotiMessageSupport -= Refresh;

        private void Refresh() => dot.Active = SupportChat.hasNewMessage;
    }
}
