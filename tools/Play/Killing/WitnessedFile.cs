using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Lumaren.Play.Killing;

/// <summary>The player's progress, which also keeps how often it was written, and a sum of all values. So the next game sees what is missing.</summary>
internal sealed class WitnessedFile : PreferenceFile
{
    private const string MomentKey = "witness/moment";
    private const string SumKey = "witness/sum";

    private int _moment;

    public WitnessedFile(string folder)
        : base(folder)
    {
        _moment = GetInt(MomentKey, 0);
        Last = new(_moment);
        IsWhole = _moment == 0 || GetText(SumKey, "") == Sum();
    }

    /// <summary>All values that were found belong to the same moment.</summary>
    public bool IsWhole { get; }

    /// <summary>The last time that something was written, and is surely there.</summary>
    public Saved Last { get; private set; }

    protected override void Save(params ReadOnlySpan<string> keys)
    {
        _moment++;
        Remember(MomentKey, _moment.ToString(CultureInfo.InvariantCulture));
        Remember(SumKey, Sum());
        base.Save([.. keys, MomentKey, SumKey]);
        if (IsKept)
        {
            Last = new(_moment);
        }
    }

    private string Sum()
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var key in Keys.Where(static key => key != SumKey).Order(StringComparer.Ordinal))
        {
            sum.AppendData(Encoding.UTF8.GetBytes($"{key}={Find(key)}\n"));
        }
        return Convert.ToHexStringLower(sum.GetHashAndReset());
    }
}
