namespace Lumaren.Game;

/// <summary>
/// Downloads the art of hospitals, of which the chooser shows how much has come. Each has up to three addresses.
/// </summary>
public sealed class DownloadBundleHospital : BundleQueue<DownloadBundleHospital>
{
    /// <summary>The hospitals before it are in every game, and never wait for anything.</summary>
    private const int FirstWithBundle = 4;

    /// <summary>Whether a hospital can be entered as it is. Some players get a state of their own.</summary>
    public static bool IsCurrent(HospitalItemData row) => row.ID < FirstWithBundle || row.flagDownload.Length == 0
        || ArtBundles.IsCurrent(NameOf(row.ID), KeyOf(row), row.flagDownload)
            && (!row.ListUser.Contains(DataLoginUtils.SyncUserId) || ServerFiles.StateOf(UserKeyOf(row)) == Words.Digits(row.flagUser));

    /// <summary>Shows a hospital in its latest state. Its map is about to open.</summary>
    public static void Open(int hospital) => ArtBundles.Open(NameOf(hospital));

    /// <summary>Fetches a hospital, and then whatever else waits.</summary>
    public void Fetch(HospitalItemData row)
    {
        string[] links = [.. ((string[])[row.Link1And, row.Link2And, row.Link3And]).Where(static link => link.Length > 0)];
        if (links.Length > 0)
        {
            Queue(new DownLoadItem(row.ID, NameOf(row.ID), row.flagDownload, KeyOf(row), links)
            {
                timeOut = row.TimeOut,
                flagUser = row.flagUser,
                UserKeyDownHos = UserKeyOf(row),
            });
        }
    }

    /// <summary>Whoever is halfway through a hospital finds the next one ready when he gets there.</summary>
    public void QueueNext(IReadOnlyList<HospitalItemData> rows)
    {
        foreach (var (row, next) in rows.Zip(rows.Skip(1)))
        {
            if (row.ID >= FirstWithBundle - 1 && GameData.OnGetLevel() >= row.UnlockLevel + row.TotalLevel / 2 && next.ComingSoon == 0 && !IsCurrent(next))
            {
                Fetch(next);
                return;
            }
        }
    }

    /// <summary>The village that is open keeps its art; the next map shows the new one.</summary>
    protected override void OnSavedToDisk(DownLoadItem item)
    {
        if (item.ID != GameSetting.IDHospital)
        {
            base.OnSavedToDisk(item);
            MapScene.AddTo(World.Current.Scenes);
        }
    }

    protected override void OnDownloadError(DownLoadItem item)
    {
        if (Connection.IsThere && Failures < item.Links.Length)
        {
            Next();
        }
        else if (!Connection.IsThere && MapNavigationController.Instance.Exists())
        {
            UIController.Instance.InitUIWarning(warning =>
            {
                warning.SetTextContent(WARNING_TYPE.NO_INTERNET, 0);
                warning.onHideCallBack += () => Run(Reload());
            });
        }
    }

    private static string NameOf(int hospital) => "hos" + Words.Digits(hospital);

    private static string KeyOf(HospitalItemData row) => "DownloadBundleHos" + Words.Digits(row.ID);

    private static string UserKeyOf(HospitalItemData row) => "UserIDBundleHos" + Words.Digits(row.ID);
}
