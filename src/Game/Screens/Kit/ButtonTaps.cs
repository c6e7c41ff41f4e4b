namespace Lumaren.Game;

/// <summary>Buttons get their taps where they are drawn: <c>new PushButton("Common/OK") { Tapped = popup.Accept }</c>.</summary>
public static class ButtonTaps
{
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
    }

    internal static PopWindowsBase? PopupAround(Button button)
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
