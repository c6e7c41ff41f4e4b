/*
 * Notice watches what appears, on the map and elsewhere, and ChooseOnMap picks the next tap there.
 * A visit starts when Notice meets another MapController and ends at the next one or with the
 * evening; EndVisit then files the names gathered in _new. Only what shows up before his first
 * choice of the visit counts as introducing itself, which _hasChosen keeps track of.
 */
namespace Lumaren.Play.Evenings;

// The map: what shows itself there, and what he chooses.
internal sealed partial class Newcomer
{
    /// <summary>
    /// One entry for each visit that has ended, empty ones included, so that shares of visits can
    /// be worked out.
    /// </summary>
    private readonly List<string[]> _introductions = [];
    private readonly HashSet<string> _new = [];
    /// <summary>
    /// Holds popup instances, not names: a popup created anew is noticed again.
    /// </summary>
    private readonly HashSet<Component> _seen = [];
    private MapController? _visit;
    private bool _hasChosen;
    private SceneObject? _followed;

    /// <summary>Dots that were still there afterwards.</summary>
    private readonly HashSet<string> _dull = [];

    private static DataCommon Marks => DataManager.GetDataModel().common;

    /// <summary>Follows what has a dot, and plays on. A dot that has led to nothing is left alone that evening.</summary>
    private void ChooseOnMap()
    {
        _hasChosen = true;
        var buttons = MapButtonController.Instance!;
        // The button he followed last time still has an active dot, so it led to nothing and
        // IsDull will pass over it from now on.
        if (_followed?.Children.Any(static child => child is Dot { Active: true }) == true)
        {
            _dull.Add(NameOf(_followed));
        }
        _followed = _hand.NextDot(buttons.Object, IsDull);
        if (_followed is { } dotted)
        {
            Tell("follows the dot on " + NameOf(dotted));
            if (dotted is MapButtonBase)
            {
                buttons.Reveal(dotted.Name);
                _game.Run(0.5);
            }
            _game.TapAt(_game.World.Camera.ToWindow(dotted.Position));
        }
        else if (HeartController.CheckHasTimeInfinity() || HeartController.GetCurrentHeart() > 0)
        {
            // Without a dot to follow he plays the next level, which takes a life or unlimited
            // time.
            _game.TapAt(_game.World.Camera.ToWindow(buttons.btnPlay.Position));
        }
        else if (_moments[^1].What != NoLives)
        {
            Tell(NoLives);
        }
    }

    private const string NoLives = "waits for a life";

    /// <summary>Decorations need stars, whatever the dot says.</summary>
    private bool IsDull(SceneObject dotted) =>
        NameOf(dotted) == "Map/Decorate" ? !DecorateManager.Open.Any(DecorateManager.IsAffordable) : _dull.Contains(NameOf(dotted));

    /// <summary>Dots of large buttons lie on their faces.</summary>
    private static string NameOf(SceneObject dotted) => dotted.Name == "Face" ? dotted.Parent!.Parent!.Name : dotted.Name;

    /// <summary>Notes what is there that wasn't before.</summary>
    private void Notice()
    {
        if (GameUtils.InSceneMap() && MapController.Instance is { } map && map != _visit)
        {
            // Files the old visit's names before the new one starts to gather its own.
            EndVisit();
            (_visit, _hasChosen) = (map, false);
            _hand.ForgetDots();
            Tell($"comes to the map, level {GameData.OnGetLevel()} is next");
        }
        foreach (var popup in UIController.Instance.OpenPopups.Select(static screen => screen.Get<PopWindowsBase>()).OfType<PopWindowsBase>().Where(_seen.Add))
        {
            // Keeps what follows the last slash: "A/UIShop" gives "UIShop", and a name without a
            // slash stays whole.
            var name = popup.popupName[(popup.popupName.LastIndexOf('/') + 1)..];
            Tell("sees " + name);
            if (popup is GameWinController or GameLoseController)
            {
                // The level is over, so TreatPatients will make a new player for the next one.
                _player = null;
            }
            // What a hint has led him to, he has opened himself.
            if (!_hasChosen && !IsTaught && popup.typeShow == TYPE_POPUP.AUTO_SHOW && GameUtils.InSceneMap()
                && MapFeatures.All.FirstOrDefault(feature => name.StartsWith("UI" + feature.Name, StringComparison.Ordinal)) is { Name: var feature } && IsFirst(feature))
            {
                _new.Add(feature);
            }
        }
        // IsFirst is asked before _hasChosen here, so a lesson that comes after his choice is told
        // and marked as seen, but not counted as an introduction.
        if (IsTaught && TutorialManage.Instance!.KeySaveTut is var lesson && IsFirst(lesson))
        {
            Tell("is taught " + lesson);
            if (!_hasChosen && GameUtils.InSceneMap())
            {
                _new.Add(lesson);
            }
        }
    }

    /// <summary>
    /// Asking also marks it as seen, so a second call with the same name gives false. Callers
    /// therefore put it last in their conditions.
    /// </summary>
    private bool IsFirst(string what)
    {
        var isFirst = Marks.GetInt("Seen " + what) == 0;
        Marks.SetInt("Seen " + what, 1);
        return isFirst;
    }

    /// <summary>
    /// Does nothing before the first visit. Live calls it too, as no further map comes to close the
    /// last one.
    /// </summary>
    private void EndVisit()
    {
        if (_visit is not null)
        {
            _introductions.Add([.. _new]);
            _new.Clear();
        }
    }
}
