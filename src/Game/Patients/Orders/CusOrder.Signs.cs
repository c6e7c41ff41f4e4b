namespace Lumaren.Game;

// Which signs are seen.
public sealed partial class CusOrder
{
    /// <summary>The screen of the bed that a sign hides.</summary>
    private SceneObject? _screen;

    /// <summary>The sign that says what is wanted now.</summary>
    public Box? ShownSign => Array.Find([_doctor, _service, _checkup], static sign => sign.ActiveInScene);

    /// <summary>Shows these parts and hides the others. What has been earned fades by itself.</summary>
    /// <param name="isObjStick">Patience and sickness of someone who waits.</param>
    /// <param name="isObjDoctor">The wish for a doctor.</param>
    /// <param name="isObjOrder">The order of someone in bed.</param>
    /// <param name="isObjOrderCheckup">The order at a checkup.</param>
    public void SetShowObj(
        bool isObjStick = false, bool isObjDoctor = false, bool isObjOrder = false, bool isObjOrderCheckup = false)
    {
        _cus.isShowOrderProcess = _waiting.Active = isObjStick;
        _waiting.Smile.Active |= isObjStick && GameSetting.Type == GoalType.Smiles;
        Show(_doctor, isObjDoctor);
        Show(_service, isObjOrder);
        Show(_checkup, isObjOrderCheckup);
        CoverScreen(LiesInBed && (isObjDoctor || isObjOrder));
    }

    /// <summary>Shows nothing any more, unless the next order has come meanwhile.</summary>
    public void HideUnlessAsking() => Object.Active = _cus.isCheckOrder;

    /// <summary>All has been brought to the bed.</summary>
    public void CloseOrder() => _service.Leave();

    /// <summary>All has been brought to the checkup.</summary>
    public void CloseCheckup() => _checkup.Leave();

    /// <summary>Lets all that the patient asks for fly to the sign.</summary>
    public void BringItems(Vector2 from)
    {
        foreach (var sign in (ReadOnlySpan<OrderSign>)[_service, _checkup])
        {
            foreach (var (picture, place) in sign.Wanted)
            {
                EffectController.Instance.MoveObject(() => new Icon(picture), from, place, number: 1, duration: 0.5f, delay: 0, action: null);
            }
        }
    }

    protected override void OnDisable()
    {
        CoverScreen(false);
        ShowBusy(false);
    }

    /// <summary>A sign at the bed takes the place of the bed's own screen.</summary>
    private void CoverScreen(bool isCovered)
    {
        if (_screen.Exists())
        {
            _screen.Active = true;
        }
        _screen = isCovered ? Bed.Look.Part("screen") : null;
        if (_screen is not null)
        {
            _screen.Active = false;
        }
    }

    private void Show(OrderSign sign, bool isShown)
    {
        if (isShown)
        {
            sign.At = !LiesInBed ? GameSetting.IDHospital is 3 or 4 ? s_beforeCounter : s_atCheckup : _cus.isSoS ? s_besideEmergency : s_besideBed;
            sign.Appear();
        }
        else
        {
            sign.Hide();
        }
    }
}
