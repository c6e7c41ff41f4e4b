namespace Lumaren.Game;

/// <summary>
/// Lets the player hire a doctor: the first one of a speciality that opens, or a second one where help is needed most. Then it
/// is chosen who comes.
/// </summary>
public sealed partial class UIChooseDoctor : OneScreen<UIChooseDoctor>
{
    /// <summary>The chosen speciality.</summary>
    public int Id_Sick { get; private set; }

    /// <summary>The level that has brought a second doctor; 0 for the first one of a speciality.</summary>
    public int LvUnlock { get; private set; }

    private int _gender;

    protected override bool CoversMap => true;

    /// <param name="speciality">The speciality that is new; 0 lets the player choose among those with one doctor.</param>
    /// <param name="level">The level that has brought a second doctor, or 0.</param>
    public void SetData(int speciality, int level)
    {
        LvUnlock = level;
        var offered = speciality != 0 ? [speciality] : Enumerable.Range(1, DoctorController.Specialities)
            .Where(static each => GameData.GetDataDoctor(each).numDoctor == 1).ToArray();
        specialityStep.Title!.SetTextI18n(speciality != 0 ? "ChooseDoctor/New_speciality" : "ChooseDoctor/Second_doctor");
        txtQuestion.Active = speciality == 0;
        // Without a question above it, the card has its room.
        cards.At = new(0, txtQuestion.Active ? 0 : 46);
        specialityStep.Size = specialityStep.Size with { X = offered.Length > 1 ? WidthOfMany : WidthOfOne };
        foreach (var each in offered)
        {
            cards.Add(new SpecialityCard(each, () => SetNumDoctor(each)));
        }
        if (offered is [var first, ..])
        {
            SetNumDoctor(first);
            if (speciality == 0 && offered.Length == 1)
            {
                // There is nothing to choose between: it only remains who it is.
                BtnSaveSetDoctor();
            }
        }
        else
        {
            // Everybody is there already.
            CallLater(nameof(OnHide), 0, () => OnHide(true));
        }
    }

    /// <summary>Chooses a speciality.</summary>
    public void SetNumDoctor(int id)
    {
        Id_Sick = id;
        foreach (var card in cards.Children.OfType<SpecialityCard>())
        {
            card.IsChosen = card.Speciality == id;
        }
    }

    /// <summary>The speciality is settled: now who it is.</summary>
    public void BtnSaveSetDoctor()
    {
        specialityStep.Active = false;
        personStep.Active = true;
        // A double click hires nobody whom the player has not seen.
        MarkUnread();
        bag.Image.Picture = UpgradePictures.OfDoctor(Id_Sick);
        foreach (var gender in (ReadOnlySpan<int>)[0, 1])
        {
            people.Add(new DoctorCard(Id_Sick, gender, () => SetGenderDoctor(gender)));
        }
        SetGenderDoctor(0);
        if (!TutorialManage.HasTutorial("TutorialChoosePT"))
        {
            TutorialManage.SetTutorial("TutorialChoosePT", 1);
            bubleChosePT.Active = true;
            // The hint hides nobody's feet.
            (people.LocalScale, people.At) = (new(0.88f), new(0, 62));
        }
    }

    /// <summary>0 is the man, 1 the woman.</summary>
    public void SetGenderDoctor(int id)
    {
        _gender = id;
        foreach (var card in people.Children.OfType<DoctorCard>())
        {
            card.IsChosen = card.Gender == id;
        }
    }

    /// <summary>Hires the doctor.</summary>
    public void BtnSaveGenderDoctor()
    {
        // He waits at the door of every copy.
        SyncMemory.Give(() =>
        {
            if (LvUnlock != 0)
            {
                DataManager.Instance.GetDataHospital(GameSetting.IDHospital).Lv_UpDoctor = LvUnlock;
            }
            GameData.SetDataDoctor(Id_Sick, _gender);
        });
        OnHide(true);
    }

    public override void OnClickBtnOutside() { }

    /// <summary>Somebody has to come.</summary>
    public override void OnBackKey() { }
}
