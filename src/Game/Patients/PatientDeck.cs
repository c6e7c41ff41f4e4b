namespace Lumaren.Game;

/// <summary>
/// Who comes next: for each coming patient the kind, the sickness, and how often something is asked for in bed.
/// </summary>
public sealed partial class PatientDeck
{
    /// <summary>0 for someone sick, 1 for someone who wants a checkup.</summary>
    public List<int> Lst_ALLTypeCus { get; } = [];

    /// <summary>How often each patient asks for something in bed, 0 to 3.</summary>
    public List<int> Lst_AllNumCusOrder { get; } = [];

    /// <summary>The sickness of each patient.</summary>
    public List<int> Lst_AllSick { get; } = [];

    public bool IsEmpty => Lst_AllNumCusOrder.Count == 0;

    /// <summary>Makes the deck of this level.</summary>
    public void Make()
    {
        Lst_AllNumCusOrder.Clear();
        Lst_AllSick.Clear();
        RandomList();
        LoadLevelUnlockItem();
        RandomSick();
        Lst_ALLTypeCus.Clear();
        AddTypeCus(GameSetting.Check, sinceCheckup: 0);
    }

    /// <summary>Tells a new patient what to suffer from. An emergency comes between the others, and leaves them their kinds.</summary>
    public void Deal(CusObject cus, bool isSos = false)
    {
        cus.Cus_NumOrder = Take(Lst_AllNumCusOrder);
        cus.id_Sick = Take(Lst_AllSick);
        cus.Type_Cus = isSos ? 2 : Take(Lst_ALLTypeCus);
    }

    /// <summary>Draws the kinds anew; the next patient's is settled.</summary>
    public void AddTypeCusTut(int idOrder)
    {
        Lst_ALLTypeCus.Clear();
        Lst_ALLTypeCus.Add(idOrder);
        AddTypeCus(GameSetting.Check - idOrder, sinceCheckup: idOrder);
    }

    private static int Take(List<int> cards)
    {
        var card = cards[0];
        cards.RemoveAt(0);
        return card;
    }

    /// <summary>
    /// Draws how often patients ask for something, within the numbers of the level. The first one asks once, so that there is
    /// something to do.
    /// </summary>
    private void RandomList()
    {
        var wanted = GameSetting.CusOrder;
        List<int> left = [GameSetting.AllCus - wanted.Sum(), wanted[0], .. wanted.Skip(1).Where(static count => count > 0)];
        left[1]--;
        Lst_AllNumCusOrder.Add(1);
        const int LevelOfLullaby = 11;
        var isLesson = GameData.OnGetLevel() == LevelOfLullaby && !TutorialManage.HasTutorial("GamePlay1-11");
        while (Lst_AllNumCusOrder.Count < GameSetting.AllCus)
        {
            if (isLesson)
            {
                Lst_AllNumCusOrder.Add(1);
                continue;
            }
            var orders = Chance.Range(0, left.Count);
            if (left[orders] > 0)
            {
                left[orders]--;
                Lst_AllNumCusOrder.Add(orders);
            }
        }
    }

    /// <summary>Mixes checkups among the sick, with a wave of sick patients between them as long as there are any.</summary>
    private void AddTypeCus(int checkups, int sinceCheckup)
    {
        var sick = GameSetting.AllCus - GameSetting.Check;
        while (sick > 0 || checkups > 0)
        {
            var isHeads = Chance.Range(0, 2) == 0;
            var isDue = Lst_ALLTypeCus.Count == 0 || sinceCheckup >= GameSetting.ListCusWays[0];
            if (checkups > 0 && (sick <= 0 || (!isHeads && isDue)))
            {
                Lst_ALLTypeCus.Add(1);
                checkups--;
                sinceCheckup = 0;
            }
            else
            {
                Lst_ALLTypeCus.Add(0);
                sick--;
                sinceCheckup += isHeads || sinceCheckup > 0 ? 1 : 0;
            }
        }
    }
}
