/*
 * Carries out the boosts behind the button: Use picks the effect, and its answer decides whether a
 * boost is spent. Freeze and ServeAll start timers in GameSetting, which TimeLeft reads back so
 * that another tap is ignored while they last. CleanAll does the cleaning both for a single tap
 * and for the free time that FollowTime keeps up.
 */
namespace Lumaren.Game;

// What each boost does.
public sealed partial class ModelBooster
{
    private const float UntilBed = 0.5f;

    private bool IsWorking => TimeLeft > 0 || _freeTime.Active;

    /// <summary>
    /// Cleaning falls through to 0, so only its free time can make IsWorking true.
    /// </summary>
    private float TimeLeft => boostType switch
    {
        BOOST_TYPE.Freeze when GameSetting.isUsingFreeze => GameSetting.TimeBoostFreeze,
        BOOST_TYPE.RobotService when GameSetting.isUsingRobotService => GameSetting.TimeBoostRobotService,
        _ => 0,
    };

    /// <summary>Lets the boost work. False when there was nothing to do for it.</summary>
    private bool Use() => boostType switch
    {
        BOOST_TYPE.Freeze => Freeze(),
        BOOST_TYPE.RobotService => ServeAll(),
        BOOST_TYPE.CleanMachine => CleanBeds(),
        _ => false,
    };

    private bool Freeze()
    {
        GameSetting.isUsingFreeze = true;
        GameSetting.TimeBoostFreeze = Row.TimeOfEffect;
        GameController.numUsingFreeze++;
        EffectController.Instance.InsEffect(
            EffectInit.Lullaby(Row.TimeOfEffect), default, Row.TimeOfEffect, GameController.Instance!.Object);
        if (CusController.Instance._ListCus.Count == 1 && GameController.Instance!.NumCus == 1)
        {
            Deeds.LastPatientSoothed();
        }
        return true;
    }

    private bool ServeAll()
    {
        CusController.Instance.UseBootRobotService(Object.Position, () =>
        {
            AudioManager.Sound_RobotSevice();
            GameSetting.isUsingRobotService = true;
            GameSetting.TimeBoostRobotService = Row.TimeOfEffect;
            GameController.numUsingInstantCare++;
        });
        // The flag goes up in the callback, so the callback has to run before the call returns for
        // this use to be counted and spent.
        return GameSetting.isUsingRobotService;
    }

    /// <summary>For some time on the player's clock, beds may never stay dirty.</summary>
    public void FollowTime()
    {
        var seconds = TimeUtils.CountTime(Purse.GetBoostInfi(REWARD_TYPE.CLEANMACHINE_INFI));
        var runs = seconds > 0;
        (_freeTime.Active, _count.Active) = (runs, !runs);
        _freeTime.Label.Text = GameUtils.GetShortTimeString(seconds);
        _freeTime.Fit(92);
        // The label is kept up to date in a pause too, but beds are cleaned only while the level
        // runs.
        if (runs && GameSetting.IsRunning)
        {
            CleanAll();
        }
        GameSetting.isUsingCleanMachine = runs;
    }

    private bool CleanBeds()
    {
        var hasCleaned = CleanAll();
        // CleanAll has raised the flag; a single use lowers it at once, while free time leaves it
        // up.
        GameSetting.isUsingCleanMachine = false;
        if (hasCleaned)
        {
            AudioManager.Sound_Clean();
            GameController.numUsingClearMachine++;
        }
        return hasCleaned;
    }

    /// <summary>Cleans every bed that waits for it, also the one that the nurse is busy with.</summary>
    private bool CleanAll()
    {
        var hasCleaned = false;
        foreach (var bed in DevicesController.Instance._Devices_Bed)
        {
            // A null entry fails the pattern as well, so it is skipped like a ready, automatic or
            // locked bed.
            if (bed is not { isReady_Bed: false, isAutomatic: false, isUnlock: true })
            {
                continue;
            }
            // One dirty bed is enough for true; with none, the tap costs no boost.
            hasCleaned = GameSetting.isUsingCleanMachine = true;
            if (bed.isNurseClearActive)
            {
                NurseController.Instance.nurseMovement.UsingBoostClearMachine();
            }
            bed.UsingBoostCleanMachine();
            EffectController.Instance.MoveObject(
                () => new Icon(_sign.Image.Picture), Object.Position, bed.Object.Position, 1, UntilBed, 0, null);
        }
        return hasCleaned;
    }
}
