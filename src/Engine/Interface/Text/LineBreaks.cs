using System.Text;

namespace Lumaren.Engine;

/// <summary>Where a text may go on in the next line: after blanks and hyphens, and between Japanese letters.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "、。，．・：；？！‥…ー～〜）」』】］｝〕〉》〙〗’”々ゝゞヽヾぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ%％,.:;!?)]}";
    private const string NeverLast = "（「『【［｛〔〈《〘〖‘“([{$¥￥";

    public static bool IsBlank(int code) => code is ' ' or '\t' or 0x3000;

    public static bool MayPart(int left, int right)
    {
        if (IsBlank(right))
        {
            return false;
        }
        if (IsBlank(left) || left == '-')
        {
            return true;
        }
        return (IsWide(left) || IsWide(right)) && !Has(NeverFirst, right) && !Has(NeverLast, left);
    }

    private static bool IsWide(int code) => code is >= 0x2E80 and < 0xAC00 or >= 0xF900 and < 0xFB00 or >= 0xFE30 and < 0xFE50
        or >= 0xFF00 and < 0xFFE7 or >= 0x20000 and < 0x40000;

    private static bool Has(string set, int code) => Rune.IsValid(code) && code <= char.MaxValue && set.Contains((char)code);
}
