namespace Lumaren.Game.Tests.Level;

/// <summary>Plays a level as a player does: sees who wants what, and taps. One tap, then a look.</summary>
internal sealed class LevelPlayer(HeadlessGame game)
{
    private const double Look = 0.4;

    private readonly Finger _finger = new(game.World);

    private static bool NurseIsIdle =>
        NurseController.Instance is { _l_End.Count: 0, nurseMovement: { isNurseBusy: false, isMoving: false } };

    /// <summary>Plays until something is so, four minutes at most.</summary>
    public void PlayUntil(Func<bool> isSo)
    {
        for (var looks = 0; looks < 240 / Look && !isSo(); looks++)
        {
            TapSomething();
            game.Run(Look);
        }
        Assert.True(isSo());
    }

    private void TapSomething()
    {
        var stations = DevicesController.Instance;
        foreach (var cus in CusController.Instance._ListCus)
        {
            if (cus is { isInBar: true, isSleep: false, isLeave: false } && Array.Exists(stations._Devices_Bed, static bed => bed is { isUnlock: true, isReady_Bed: true, isStart_Bed: false }))
            {
                Tap(cus.Object, 0.6f);
                return;
            }
            if (cus.isSleep && cus._CusOrder.isOderDoctor && DoctorController.Instance.Team(cus.id_Sick).HasFreeDoctor)
            {
                Tap(stations._Devices_Bed[cus.id_Bed]!.Object, 0.25f);
                return;
            }
            if (cus is { isSleep: true, Lst_IdOrder: [not 0 and var order, ..] } && NurseIsIdle)
            {
                Tap(stations._Devices_All[order]!.Object, 0.25f);
                Tap(stations._Devices_Bed[cus.id_Bed]!.Object, 0.25f);
                return;
            }
        }
        if (Array.Find(stations._Devices_Bed, static bed => bed is { isUnlock: true, isBedClean: true }) is { } dirty && NurseIsIdle)
        {
            Tap(dirty.Object, 0.25f);
        }
    }

    private void Tap(SceneObject thing, float height)
    {
        _finger.Press(thing, y: height);
        _finger.Release();
    }
}
