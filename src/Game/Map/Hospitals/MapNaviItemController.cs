using System.Globalization;

namespace Lumaren.Game;

/// <summary>The card of a hospital in the chooser. A tap leads there, or says why it does not.</summary>
public sealed class MapNaviItemController : Box
{
    private const float Width = 276;

    private readonly MapNavigationController _chooser;
    private readonly HospitalItemData _row;

    public MapNaviItemController(MapNavigationController chooser, HospitalItemData row) : base("Hospital" + row.ID, (Width, 460))
    {
        (_chooser, _row) = (chooser, row);
        var isAnnounced = row.ComingSoon == 1;
        Add(new Frame("ui/tile", (80, 80)));
        Add(new Box("Picture", (Width - 24, 200), at: (0, -12), anchor: Anchor.Top)
        {
            new Image(Pictures.Get($"hospitals/hospital-{(isAnnounced ? 0 : row.ID)}")) { KeepShape = true, Colour = IsUnlocked || isAnnounced ? Colour.White : Colour.Hex("B9B2C6") },
        });
        Add(new Caption("MapNavigation/" + (isAnnounced ? "Commingsoon" : row.Name), Lettering.Number, (Width - 28, 84), at: (0, -34)));
        if (!isAnnounced && !IsUnlocked)
        {
            Add(new Icon("ui/lock", 84, at: (0, 118)));
        }
        if (IsOpen)
        {
            AddProgress();
        }
        AddButton();
    }

    private static int Level => GameData.OnGetLevel();

    private bool IsUnlocked => DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).HospitalUnlocked >= _row.ID;

    /// <summary>Its map and its ward are in the game.</summary>
    private bool IsOpen => _row.ComingSoon != 1 && IsUnlocked && MapScene.IsThere(_row.ID);

    /// <summary>Draws the player's eye to this card.</summary>
    public void PointOut() => this.ScaleTo(1.04f, 0.5f).With(Ease.InOutSine).OnRealTime().Swing();

    private void AddProgress()
    {
        var done = Math.Clamp(Level - _row.UnlockLevel - 1, 0, _row.TotalLevel);
        if (done == _row.TotalLevel)
        {
            Add(new Note("MapNavigation/Endless", 200, at: (0, -100)));
            return;
        }
        var share = string.Create(CultureInfo.InvariantCulture, $"{done}/{_row.TotalLevel}");
        Add(new ProgressBar(150, at: (-44, -100)) { Value = (float)done / _row.TotalLevel });
        Add(new Caption(share, Lettering.Small, (88, 36), at: (80, -100)));
    }

    private void AddButton()
    {
        if (!IsOpen)
        {
            var why = new Button { Look = static _ => { } };
            Add(new Note(IsUnlocked || _row.ComingSoon == 1 ? "MapNavigation/Commingsoon" : "MapNavigation/Locked", 230, (0, 44), Anchor.Bottom));
            Add(why);
            Add(new CounterHint(IsUnlocked || _row.ComingSoon == 1 ? "MapNavigation/Comming_soon" : "MapNavigation/Tut_Decor_Unlock_hos2"));
            return;
        }
        var isHere = _row.ID == GameSetting.IDHospital;
        var enter = new PushButton(isHere ? "MapNavigation/Here" : "MapNavigation/Go", isHere ? ButtonColour.Blue : ButtonColour.Green, at: (0, 22), anchor: Anchor.Bottom);
        enter.Button.Clicked = OnClickBtnSelect;
        Add(enter);
    }

    private void OnClickBtnSelect()
    {
        AudioManager.PlaySoundClickBtn();
        if (_row.ID == GameSetting.IDHospital)
        {
            _chooser.OnClickBtnClose();
        }
        else
        {
            _chooser.Enter(_row);
        }
    }
}
