namespace Lumaren.Game;

/// <summary>
/// What a patient shows: patience and sickness while waiting, the wish for a doctor and for things while in bed, and what has
/// just been earned. Switched off, its object shows nothing at all.
/// </summary>
public sealed partial class CusOrder : Component
{
    public CusObject _cus = null!;

    /// <summary>Shown while the patient still brings a smile.</summary>
    public SceneObject objSmile = null!;

    /// <summary>Shown while the boost against impatience runs.</summary>
    public SceneObject EffBoot1 = null!;

    /// <summary>Shown while the weather makes waiting harder.</summary>
    public SceneObject _imgWeather = null!;

    /// <summary>Shown when the patient waits for water.</summary>
    public SceneObject _ShowOrderWater = null!;

    /// <summary>A doctor has been called.</summary>
    public bool isClickOderDoctor;

    /// <summary>The patient waits for a doctor to be called.</summary>
    public bool isOderDoctor;

    /// <summary>The coins for the place have been paid.</summary>
    public bool _isCheckAddCoin;

    /// <summary>The hint that a machine is busy is seen.</summary>
    public bool isCheckShowSuggest;

    /// <summary>The ring of patience and its face.</summary>
    /// <param name="mood">How the patient bears the waiting.</param>
    /// <param name="left">What is left of the patience, from 0 to 1.</param>
    public void ShowPatience(Mood mood, float left)
    {
    }

    /// <summary>Shows these parts and hides the others.</summary>
    /// <param name="isObjStick">Patience and sickness of someone who waits.</param>
    /// <param name="isObjDoctor">The wish for a doctor.</param>
    /// <param name="isObjOrder">The order of someone in bed.</param>
    /// <param name="isObjOrderCheckup">The order at a checkup.</param>
    /// <param name="isShowObjCoin">The coins for a place.</param>
    /// <param name="isShowObjCoinWin">The coins for being healed.</param>
    public void SetShowObj(
        bool isObjStick = false,
        bool isObjDoctor = false,
        bool isObjOrder = false,
        bool isObjOrderCheckup = false,
        bool isShowObjCoin = false,
        bool isShowObjCoinWin = false)
    {
        _cus.isShowOrderProcess = isObjStick;
    }

    public void LoadBoolCusOrder() => isClickOderDoctor = isOderDoctor = _isCheckAddCoin = isCheckShowSuggest = false;
}
