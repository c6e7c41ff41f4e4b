using System.Globalization;

namespace Lumaren.Game;

/// <summary>The card of a hospital in the chooser. A tap leads there, or says why it does not.</summary>
public sealed class MapNaviItemController : Box
{
    private const float Width = 276;

    /// <summary>From this part of its levels on the count turns teal.</summary>
    private const float NearlyDone = 0.6f;

    private static readonly Colour s_closed = Colour.Hex("B9B2C6");

    private readonly MapNavigationController _chooser;
    private readonly HospitalItemData _row;
    private readonly ProgressBar _arrived = new(216, at: (0, -100));
    private readonly Caption _percent = new("", Lettering.Number, (200, 50), at: (0, 36), anchor: Anchor.Bottom);

    public MapNaviItemController(MapNavigationController chooser, HospitalItemData row) : base("Hospital" + row.ID, (Width, 460))
    {
        (_chooser, _row) = (chooser, row);
        var picture = Pictures.Get($"hospitals/hospital-{(IsAnnounced ? 0 : row.ID)}");
        var name = IsAnnounced ? "Commingsoon" : row.Name;
        Add(new Frame("ui/tile", (80, 80)));
        Add(new Box("Picture", (Width - 24, 200), at: (0, -12), anchor: Anchor.Top)
        {
            new Image(picture) { KeepShape = true, Colour = IsLocked ? s_closed : Colour.White },
        });
        // News is told once, in the middle of the free paper.
        Add(new Caption("MapNavigation/" + name, Lettering.Number, (Width - 28, 84), at: (0, IsAnnounced ? -116 : -34)));
        if (HasToCome)
        {
            AddDownload();
        }
        else if (IsLocked)
        {
            var padlock = new Icon("ui/lock", 84, at: (0, 118));
            Add(padlock);
            Explain("MapNavigation/Locked", "MapNavigation/Tut_Decor_Unlock_hos2", () =>
            {
                padlock.StopTweens(atEnd: true);
                padlock.ShakeAngle(14, 0.5f, swings: 4);
            });
        }
        else if (IsAnnounced || !MapScene.IsThere(row.ID))
        {
            Explain("MapNavigation/Commingsoon", "MapNavigation/Comming_soon");
        }
        else
        {
            AddProgress();
            Add(btnSelect = IsHere
                ? new PushButton("MapNavigation/Here", ButtonColour.Blue, at: (0, 22), anchor: Anchor.Bottom) { Tapped = OnClickBtnSelect }
                : new PushButton("MapNavigation/Go", at: (0, 22), anchor: Anchor.Bottom) { Tapped = OnClickBtnSelect });
            this.PartOf(btnSelect.Button);
        }
    }

    /// <summary>Leads there; only an open hospital has it.</summary>
    public PushButton? btnSelect { get; }

    /// <summary>Shows how much of its art has come, from 0 to 1.</summary>
    public void ShowProgress(float share)
    {
        _arrived.Value = share;
        _percent.Label.SetTextI18n("Loading_process", I18nExtension.Number((int)(100 * share)));
    }

    /// <summary>Not a hospital yet, only the news of one.</summary>
    private bool IsAnnounced => _row.ComingSoon == 1;

    private bool IsLocked => !IsAnnounced && DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).HospitalUnlocked < _row.ID;

    /// <summary>The server has newer art, without which nobody can go there. The next hospital can be fetched before it opens.</summary>
    private bool HasToCome => !IsAnnounced && _row.ID <= DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).HospitalUnlocked + 1 && !DownloadBundleHospital.IsCurrent(_row);

    private bool IsOpen => !IsLocked && !IsAnnounced && MapScene.IsThere(_row.ID);

    private bool IsHere => _row.ID == GameSetting.IDHospital;

    /// <summary>Draws the player's eye to this card, and his hand if it leads away.</summary>
    public void PointOut()
    {
        if (IsOpen && !IsHere)
        {
            Add(new Icon("level/hand", 72, at: (84, -2), anchor: Anchor.Bottom));
        }
        this.ScaleTo(1.04f, 0.5f).With(Ease.InOutSine).OnRealTime().Swing();
    }

    /// <summary>Goes there, or stays.</summary>
    public void OnClickBtnSelect()
    {
        if (IsHere)
        {
            _chooser.OnClickBtnClose();
        }
        else if (IsOpen)
        {
            _chooser.Enter(_row);
        }
    }

    /// <summary>Nobody can go there: a tap tells why.</summary>
    private void Explain(string state, string reason, Action? clicked = null)
    {
        if (!IsAnnounced)
        {
            Add(new Note(state, 230, (0, 44), Anchor.Bottom));
        }
        Add(new Button(clicked));
        Add(new CounterHint(reason));
    }

    private void AddDownload()
    {
        if (DownloadBundleHospital.Instance.itemDownloading?.ID == _row.ID)
        {
            Add(_arrived);
            Add(_percent);
            ShowProgress(0);
        }
        else
        {
            Add(new PushButton("MapNavigation/Download", ButtonColour.Blue, size: (240, 84), at: (0, 22), anchor: Anchor.Bottom) { Tapped = () => _chooser.Download(_row) });
        }
    }

    private void AddProgress()
    {
        var done = Math.Clamp(GameData.OnGetLevel() - _row.UnlockLevel - 1, 0, _row.TotalLevel);
        if (done == _row.TotalLevel)
        {
            Add(new Note("MapNavigation/Endless", 200, at: (0, -100)));
            return;
        }
        var count = string.Create(CultureInfo.InvariantCulture, $"{done}/{_row.TotalLevel}");
        var share = (float)done / _row.TotalLevel;
        Add(new ProgressBar(150, at: (-44, -100)) { Value = share });
        Add(new Caption(count, Lettering.Small with { Colour = share > NearlyDone ? Palette.DeepTeal : Palette.Ink }, (88, 36), at: (80, -100)));
    }
}
