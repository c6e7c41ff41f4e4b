namespace Lumaren.Game;

/// <summary>
/// A feature that the map leads to: by a button at its side, and by opening its screen from time to time. A feature without
/// rules is not in the game yet. It keeps its place, and nothing is seen or stored of it. Whoever asks it has only looked, not
/// played.
/// </summary>
/// <param name="Name">What code, tutorials and reports call it.</param>
/// <param name="Opener">Which of the screens is the right one now.</param>
public sealed record MapFeature(string Name, Func<UIController, ScreenOpener> Opener)
{
    /// <summary>The picture on its button. A feature without one has no button.</summary>
    public string? Icon { get; init; }

    /// <summary>Another picture on it, if what it is about changes from time to time.</summary>
    public Func<string>? Sign { get; init; }

    /// <summary>The colour of that button; each offer has its own.</summary>
    public ButtonColour Colour { get; init; } = ButtonColour.Teal;

    /// <summary>A button of its own, in place of colour and picture, if what it leads to changes with the months.</summary>
    public Func<string>? Look { get; init; }

    /// <summary>Offers stand on the right of the map, everything else on the left.</summary>
    public bool IsOffer { get; init; }

    /// <summary>It is gone after a few days, so its button stands above all others.</summary>
    public bool LastsForDays { get; init; }

    /// <summary>Whether its button is there now.</summary>
    public Func<bool>? CanShowButton { get; init => field = DataSyncUtils.Looking(value); }

    /// <summary>Whether something new waits behind the button.</summary>
    public Func<bool>? HasNews { get; init => field = DataSyncUtils.Looking(value); }

    /// <summary>Seconds until it ends, written on its button; negative without an end. When they are over, the map asks again whether it is there.</summary>
    public Func<int>? TimeLeft { get; init; }

    /// <summary>The term that stands there when it is over and something is left to be taken.</summary>
    public Func<string?>? Ended { get; init; }

    /// <summary>What its button stands out with, like "-40%".</summary>
    public Func<string>? Badge { get; init; }

    /// <summary>How far the player is on the way to the next gift, from 0 to 1, and what that is.</summary>
    public Func<(float Way, Picture? Gift)>? Progress { get; init; }

    /// <summary>Where the player's progress notes that the feature has introduced itself.</summary>
    public string FirstShowKey { get; init; } = "";

    /// <summary>Whether it may introduce itself now.</summary>
    public Func<bool>? FirstShow { get; init => field = DataSyncUtils.Looking(value); }

    /// <summary>Called when it introduces itself.</summary>
    public Action? Introduced { get; init; }

    /// <summary>Whether its screen is due now. Asking may change what the feature remembers, so it is asked once.</summary>
    public Func<bool>? CanAutoShowPopup { get; init => field = DataSyncUtils.Looking(value); }

    /// <summary>
    /// It has no time of its own to introduce itself: it is asked whether it is due even when something else has, and the first
    /// time that it opens by itself is its introduction.
    /// </summary>
    public bool IntroducesItselfWhenDue { get; init; }

    /// <summary>What reports call the place where it opens by itself.</summary>
    public string OpensAt { get; init; } = "Map";

    /// <summary>What reports call its screen and the button that leads there, if not by its name and theirs.</summary>
    public (string Popup, string Location)? ReportedAs { get; init; }

    /// <summary>Reports tell who looks at an offer; not those that are part of something else.</summary>
    public bool IsReported { get; init; } = true;

    /// <summary>What is seen there comes from outside: without a connection its button only says so.</summary>
    public Func<bool>? NeedsConnection { get; init; }

    /// <summary>The player has opened it by its button.</summary>
    public Action? Visited { get; init; }

    /// <summary>The pack that its screen sells. With it come the rules of its button, and of opening by itself.</summary>
    public TimedOffer Offer
    {
        init
        {
            IsOffer = true;
            CanShowButton = value.CanShowButton;
            TimeLeft = value.SecondsLeft;
            CanAutoShowPopup = value.CanAutoShowPopup;
            FirstShow = value.CanAutoShowPopup;
        }
    }

    /// <summary>What it leads to runs for some days. With it come the rules of its button, and how long it still lasts.</summary>
    public LiveEvent Event
    {
        init
        {
            CanShowButton = () => value.Runs;
            TimeLeft = () => value.SecondsLeft;
        }
    }

    /// <summary>The kind of the map's lessons that lead there.</summary>
    public int? Lesson { get; init; }

    /// <summary>The player can go there now.</summary>
    public bool IsThere => CanShowButton?.Invoke() ?? false;

    /// <summary>It has introduced itself some time.</summary>
    public bool IsIntroduced => Common.GetInt(FirstShowKey, 0) == 1;

    private static DataCommon Common => DataManager.GetDataModel().common;

    /// <summary>It introduces itself, which is not the player's doing.</summary>
    public void Introduce() => DataSyncUtils.ByItself(() =>
    {
        Common.SetInt(FirstShowKey, 1);
        Introduced?.Invoke();
    });

    /// <summary>The player has tapped its button.</summary>
    public void OpenByButton()
    {
        if (NeedsConnection?.Invoke() != true || Connection.IsThereOrWarn())
        {
            if (IsOffer && IsReported)
            {
                Reminders.CheckUserIAP();
            }
            Open(typeShow: TYPE_POPUP.CLICK_OPEN, location: "Click_ButtonMap");
        }
    }

    /// <summary>Opens its screen.</summary>
    /// <param name="closed">Called when it has closed again.</param>
    /// <param name="typeShow">Whether the player has asked for it.</param>
    /// <param name="location">Where, for the reports of offers. Without it nothing is reported.</param>
    public void Open(Action? closed = null, TYPE_POPUP typeShow = TYPE_POPUP.AUTO_SHOW, string? location = null)
    {
        Opener(UIController.Instance)(closed, popup => popup.typeShow = typeShow);
        if (IsOffer && IsReported && location is not null)
        {
            var (name, place) = ReportedAs ?? (Name, location);
            Analytics.TrackOfferShown(name, typeShow, place);
        }
        if (typeShow == TYPE_POPUP.CLICK_OPEN)
        {
            Visited?.Invoke();
        }
    }
}
