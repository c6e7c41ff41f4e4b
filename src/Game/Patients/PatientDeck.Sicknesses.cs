namespace Lumaren.Game;

// Sicknesses follow the doctors: nobody should have to wait because all of one speciality are busy.
public sealed partial class PatientDeck
{
    private readonly int[] _doctors = new int[DoctorController.Specialities + 1];

    /// <summary>The last sickness that was dealt out into a deck; -1 before the first.</summary>
    private int _idSickLast = -1;

    /// <summary>Reads which doctors there are, and fills the bag of sicknesses.</summary>
    private void LoadLevelUnlockItem()
    {
        for (var id = 1; id <= DoctorController.Specialities; id++)
        {
            _doctors[id] = GameData.GetDataDoctor(id).numDoctor;
        }
        FillBag();
    }

    /// <summary>Puts each sickness into the bag once for every doctor who heals it.</summary>
    private void FillBag()
    {
        GameSetting.Lst_Sick.Clear();
        for (var id = 1; id <= DoctorController.Specialities; id++)
        {
            GameSetting.Lst_Sick.AddRange(Enumerable.Repeat(id, _doctors[id]));
        }
    }

    private void RandomSick()
    {
        var isPair = GameSetting.Lst_Sick.Count == 2;
        while (Lst_AllSick.Count < Lst_AllNumCusOrder.Count)
        {
            Lst_AllSick.Add(isPair ? NextOfPair(GameSetting.Lst_Sick) : Draw(GameSetting.Lst_Sick));
        }
        _idSickLast = Lst_AllSick[^1];
    }

    /// <summary>With two doctors, they take turns.</summary>
    private int NextOfPair(List<int> bag) => Lst_AllSick.Count == 0 ? bag[Chance.Range(0, 2)]
        : bag[0] != Lst_AllSick[^1] ? bag[0]
        : bag[1];

    /// <summary>Takes a sickness out of the bag: one that comes too soon only if nothing else is left.</summary>
    private int Draw(List<int> bag)
    {
        var fitting = bag.FindAll(sickness => !ComesTooSoon(sickness));
        var choice = fitting.Count > 0 ? fitting : bag;
        var drawn = choice[Chance.Range(0, choice.Count)];
        bag.Remove(drawn);
        if (bag.Count == 0)
        {
            FillBag();
        }
        return drawn;
    }

    private bool ComesTooSoon(int sickness)
    {
        if (Lst_AllSick.Count == 0)
        {
            return sickness == _idSickLast;
        }
        return _doctors[sickness] == 1
            ? sickness == Lst_AllSick[^1]
            : Lst_AllSick.TakeLast(3).Count(before => before == sickness) >= 2;
    }
}
