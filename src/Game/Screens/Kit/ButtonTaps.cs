namespace Lumaren.Game;

/// <summary>Buttons get their taps where they are drawn: <c>new PushButton("Common/OK") { Tapped = popup.Accept }</c>.</summary>
public static class ButtonTaps
{
    /// <summary>So long it takes to see that a window has opened, or a price has changed. Some click twice as slowly.</summary>
    internal const float UntilRead = 0.75f;

    extension(Button button)
    {
        /// <summary>What a tap does. It plays the click too; while the popup around the button still opens, nothing happens.</summary>
        public Action Tapped
        {
            set => button.Clicked = () =>
            {
                if (PopupAround(button) is not { Answers: false })
                {
                    value();
                    // Last, so that it is heard when the tap has switched sound on.
                    AudioManager.PlaySoundClickBtn();
                }
            };
        }

        /// <summary>What a tap does as soon as the popup around the button can be read: one before that was meant for what lay there.</summary>
        public Action OnceRead
        {
            set => button.Tapped = () =>
            {
                if (PopupAround(button) is not { IsRead: false })
                {
                    value();
                }
            };
        }

        /// <summary>
        /// What a tap buys or gives up, without another question. Whoever clicks twice wants it once, and not at all if the window
        /// around the button has only opened between both clicks.
        /// </summary>
        public Action Buys
        {
            set
            {
                var soldAt = double.NegativeInfinity;
                button.OnceRead = () =>
                {
                    if (Clock.SeenTime >= soldAt + UntilRead)
                    {
                        value();
                        soldAt = Clock.SeenTime;
                    }
                };
            }
        }
    }

    private static PopWindowsBase? PopupAround(Button button)
    {
        for (SceneObject? around = button.Object; around is not null; around = around.Parent)
        {
            if (around.Get<PopWindowsBase>() is { } popup)
            {
                return popup;
            }
        }
        return null;
    }
}
