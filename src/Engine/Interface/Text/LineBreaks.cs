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

    /// <summary>
    /// Whether a reader would pause here as well. Japanese has no blanks, but its phrases end with small grammar in hiragana and
    /// begin with another script; the polite "o" and "go" belong to the word behind them.
    /// </summary>
    public static bool PartsPhrases(int left, int right)
    {
        if (!IsWide(left) || !IsWide(right))
        {
            return IsBlank(left) || left == '-' || IsHiragana(left);
        }
        return IsEnd(left) || (!IsHiragana(right) && (IsKatakana(left) ? !IsKatakana(right) : IsHiragana(left) && left is not ('お' or 'ご')));
    }

    private static bool IsHiragana(int code) => code is >= 0x3041 and < 0x30A0;

    private static bool IsKatakana(int code) => code is >= 0x30A0 and < 0x3100;

    private static bool IsEnd(int code) => code is '。' or '、' or '！' or '？' or '」' or '：' or '）';

    private static bool IsWide(int code) => code is >= 0x2E80 and < 0xAC00 or >= 0xF900 and < 0xFB00 or >= 0xFE30 and < 0xFE50
        or >= 0xFF00 and < 0xFFE7 or >= 0x20000 and < 0x40000;

    private static bool Has(string set, int code) => Rune.IsValid(code) && code <= char.MaxValue && set.Contains((char)code);
}
