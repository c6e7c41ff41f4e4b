/*
 * Finds targets and fields by name under the roots of the game's world, and acts on them as soon
 * as the screen answers. Open goes step by step to a page, Tap waits for one target and hits it,
 * Write replaces the text of a field, and Await sorts the outcome into done, refused or cut off.
 * The waiting goes through Pass, which steps the game itself.
 */
using Lumaren.Play.Lives;

namespace Lumaren.Play.Teams;

// Where he taps, and what he writes.
internal sealed partial class Teammate
{
    private static bool IsWaiting => World.Find<LoadSocial>() is { IsOn: true };

    /// <summary>Goes to a page of the team's screen, and closes whatever lies above it.</summary>
    private bool Open(SocialPage page)
    {
        const int MostTaps = 30;
        for (var taps = 0; taps < MostTaps; taps++)
        {
            // One step a round, then a fresh look: a tab if the panel answers, the way in if
            // nothing is in front, otherwise a tap at what lies above.
            if (Hand.Top is SocialManager { Answers: true } panel && !IsWaiting)
            {
                if (panel.Page == page)
                {
                    return true;
                }
                Tap("Social/Tab_" + (page == SocialPage.Create ? "create" : page == SocialPage.Join ? "join" : page == SocialPage.Team ? "team" : "chat"));
            }
            else if (Hand.IsFree && !IsWaiting)
            {
                Tap("Teams");
            }
            else if (!IsWaiting)
            {
                _hand.Tap();
            }
            Pass(0.6, Speed);
        }
        return false;
    }

    /// <summary>Taps it as soon as it is there.</summary>
    /// <returns>False if it never was.</returns>
    private bool Tap(string name, Func<TapTarget, bool>? which = null)
    {
        const double Longest = 3;
        TapTarget? target = null;
        // The target is looked up again after each step, so the tap goes to where it stands now.
        if (!Pass(Longest, Speed, () => Hand.Top is null or { Answers: true } && !IsWaiting && (target = Find(name, which)) is not null))
        {
            return false;
        }
        _game.TapAt(_game.World.Camera.ToWindow(target!.Object.Position));
        return true;
    }

    private TapTarget? Find(string name, Func<TapTarget, bool>? which = null) => _game.World.Roots.SelectMany(static root => root.FindAll<TapTarget>())
        .LastOrDefault(each => each.IsOn && each.Object.Name == name && which?.Invoke(each) != false);

    /// <summary>Writes something into a field, in place of what stands there.</summary>
    private void Write(string field, string text)
    {
        if (FieldOf(field) is not { } found)
        {
            return;
        }
        // Selecting everything first lets the text event replace the old words instead of adding
        // to them.
        found.StartWriting();
        _game.Press(Key.SelectAll);
        _game.World.Input.Post(new TextEvent(text));
        Pass(Frame, Speed);
    }

    private TextField? FieldOf(string name) =>
        _game.World.Roots.SelectMany(static root => root.FindAll<TextField>()).LastOrDefault(each => each.IsOn && each.Object.Parent!.Name == name);

    /// <summary>Waits for what a tap has led to.</summary>
    private TeamNewsKind Await(Func<bool> isDone)
    {
        // Asked again after the wait, because a warning ends it too; if both hold, done wins.
        if (Pass(Patience, Speed, () => isDone() || Hand.Top is WarningController) && isDone())
        {
            return TeamNewsKind.Done;
        }
        return Hand.Top is WarningController warning && warning.txtContent.Text != I18nExtension.GetTextI18n("Social/Server_error")
            && warning.txtContent.Text != I18nExtension.GetTextI18n("No_internet_content2") ? TeamNewsKind.Refused : TeamNewsKind.CutOff;
    }
}
