/*
 * Checks which look, kept as idPatient, each arriving patient gets and how many new looks a level
 * introduces. Some tests fill the list of unlocked looks and let a ward bring patients. Others
 * start only the headless game, call SetDataNewPatient and read the lists that it leaves in the
 * static fields of CusController. The draw depends on the level and on the unlocked looks, so both
 * must be set before it.
 */
namespace Lumaren.Game.Tests.Patients;

public sealed class LookTests
{
    [Fact]
    public void New_faces_come_first_with_stars_around_them()
    {
        using var ward = new Ward(level: 6, static () =>
        {
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeInit, GameSetting.ListTimeInitWay) = (LevelMode.Patients, 4, 1, [1]);
            PatientData.SetListUnlockedPatient([1, 2, 3, 4, 5, 6, 7, 8]);
        });
        // The new looks are drawn in this mode, and the mode is set back before the ward moves on.
        GameSetting.ModeGameplay = PlayKind.Rush;
        CusController.SetDataNewPatient();
        GameSetting.ModeGameplay = PlayKind.Level;
        ward.RunUntil(() => ward.Patients.MaxCusInit == 4);
        var looks = ward.Patients._ListCus.ConvertAll(static cus => cus.idPatient);
        // Looks 1 to 8 are unlocked, so anything above 8 must be new. One new face comes first and
        // three known ones follow.
        Assert.Equal([true, false, false, false], looks.ConvertAll(static look => look > 8));
        Assert.All(ward.Patients._ListCus, static cus => Assert.Equal(cus.idPatient > 8, cus.isCheckNewPatient));
    }

    [Fact]
    public void Nobody_comes_twice_while_somebody_else_is_free()
    {
        using var ward = new Ward(level: 6, static () =>
        {
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeInit, GameSetting.ListTimeInitWay) = (LevelMode.Patients, 30, 1, [1]);
            GameSetting.TimeWait = 8;
            PatientData.SetListUnlockedPatient([1, 2, 3, 4, 5, 6, 7, 8]);
        });
        ward.RunUntil(() =>
        {
            // Checking inside the condition looks at the ward again and again on the way to twenty
            // arrivals, so a pair that is there only for a while is caught too.
            Assert.Distinct(ward.Patients._ListCus.ConvertAll(static cus => cus.idPatient));
            return ward.Patients.MaxCusInit == 20;
        });
    }

    [Fact]
    public void When_everybody_is_here_already_nobody_meets_himself_in_the_line()
    {
        using var ward = Ward.Full(change: static () => PatientData.SetListUnlockedPatient([1, 2, 3, 4]));
        ward.Tap(ward[0]);
        ward.Tap(ward[1]);
        ward.RunUntil(() => ward.Patients._ListCus.Count == 6);
        // Four looks cannot serve six patients without repeating. With two in bed, four are left
        // in the line, and just these must differ.
        Assert.Distinct(ward.Patients._ListCus.FindAll(static cus => !cus.isSleep).ConvertAll(static cus => cus.idPatient));
    }

    [Fact]
    public void Whoever_is_new_today_comes_again_before_others_meet_themselves()
    {
        using var ward = new Ward(level: 6, static () =>
        {
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeInit, GameSetting.ListTimeInitWay) = (LevelMode.Patients, 5, 1, [1]);
            PatientData.SetListUnlockedPatient([1, 2, 3]);
        });
        // Together with the three unlocked looks this makes four for five patients. The fifth can
        // only take the look of the one sent to bed, or somebody would meet himself in the line.
        CusController.lstNewPatient = [4];
        CusController.lstCurrentPatient = [4];
        ward.RunUntil(() => ward.Patients._ListCus.Count == 4 && ward[0].isInBar);
        ward.Tap(ward[0]);
        ward.RunUntil(() => ward.Patients._ListCus.Count == 5);
        Assert.Distinct(ward.Patients._ListCus.FindAll(static cus => !cus.isSleep).ConvertAll(static cus => cus.idPatient));
    }

    [Theory]
    [InlineData(1, 0, 0, 11, 11)]
    [InlineData(7, 8, 5, 0, 2)]
    [InlineData(7, 11, 5, 0, 0)]
    public void A_level_brings_as_many_new_faces_as_are_due(int level, int known, int due, int least, int most)
    {
        using var game = HeadlessGame.Start();
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        GameConfigManager.Instance.tableUnlockPatient.datas = [new() { Level = 7, Num_patient_unlock = due }];
        PatientData.SetListUnlockedPatient([.. Enumerable.Range(1, known)]);
        // How many come is left to chance within the given range, so the draw is repeated.
        for (var tries = 0; tries < 20; tries++)
        {
            CusController.SetDataNewPatient();
            Assert.InRange(CusController.lstNewPatient.Count, least, most);
            // New faces replace the known ones in the current list; only a draw without any falls
            // back on the unlocked list.
            Assert.Equal(CusController.lstNewPatient.Count > 0 ? CusController.lstNewPatient : CusController.lstUnlockedPatient, CusController.lstCurrentPatient);
        }
        // What is due is capped by who is still unknown: with 8 known and 5 due it is min(5, 3) =
        // 3. On level 1 it is 0, although all 11 looks are new there.
        Assert.Equal(Math.Min(due, 11 - known), CusController.newPatientCount);
    }

    /// <summary>Chance may bring nobody new to a level that could, so that there must be enough of them.</summary>
    [Fact]
    public void Whoever_wins_all_levels_has_met_everybody()
    {
        using var game = HeadlessGame.Start();
        for (var player = 0; player < 50; player++)
        {
            List<int> known = [];
            PatientData.newPatientCount = 0;
            for (var level = 1; level <= 220; level++)
            {
                DataManager.Instance.GetDataWorldmap(1).Level = level;
                PatientData.SetListUnlockedPatient(known);
                CusController.SetDataNewPatient();
                // Of the new faces at most three count as met in one level, so even level 1 with
                // its eleven leaves eight for later.
                var met = CusController.lstNewPatient.Take(3).ToList();
                known.AddRange(met);
                // Those who were due but not met are carried over to the next level: 3 due and 2
                // met leave 1. When nobody was met, the number from before stays.
                PatientData.newPatientCount = met.Count > 0 ? CusController.newPatientCount - met.Count : PatientData.newPatientCount;
            }
            // Comparing the sorted list with the total shows both that nobody is missing and that
            // nobody was met as new twice.
            Assert.Equal(CusController.lstTotalPatient, known.Order());
        }
    }
}
