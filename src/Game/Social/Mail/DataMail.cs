using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// Which gifts of the mail this progress has in it. Gift and note are saved and restored together, so that a gift comes once,
/// whatever happens on the way and whichever progress is chosen later.
/// </summary>
public sealed class DataMail : DataManagerBase
{
    public override string StorageKeyPrefix => "mail";

    public bool IsClaimed(int id) => GetInt(Key(id)) == 1;

    public void SetClaimed(int id) => SetInt(Key(id), 1);

    private static string Key(int id) => id.ToString(CultureInfo.InvariantCulture);
}
