using System.Text;

namespace Lumaren.Engine;

/// <summary>
/// Where a text may go on in the next line: after blanks and hyphens, and between Japanese letters. A blank without width
/// (U+200B) shows where a long row of hiragana may part.
/// </summary>
internal static class LineBreaks
{
    private const string NeverFirst = "、。，．・：；？！‥…ー～〜）」』】］｝〕〉》〙〗’”々ゝゞヽヾぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ%％,.:;!?)]}";
    private const string NeverLast = "（「『【［｛〔〈《〘〖‘“([{$¥￥";

    /// <summary>The small grammar with which Japanese phrases end. Other hiragana before kanji are the inside of a word.</summary>
    private const string PhraseEnds = "をがはにでともへのたるいくてらなんばかずつだ";

    private const int Seam = 0x200B;

    public static bool IsBlank(int code) => code is ' ' or '\t' or 0x3000;

    /// <summary>Whether a text has Japanese letters.</summary>
    public static bool HasWide(string text)
    {
        foreach (var letter in text)
        {
            if (IsWide(letter))
            {
                return true;
            }
        }
        return false;
    }

    public static bool MayPart(int left, int right)
    {
        if (IsBlank(right))
        {
            return false;
        }
        if (IsBlank(left) || left is '-' or Seam)
        {
            return true;
        }
        return (IsWide(left) || IsWide(right)) && !Has(NeverFirst, right) && !Has(NeverLast, left);
    }

    /// <summary>
    /// Whether a reader would pause here as well. Japanese has no blanks, but its phrases end with small grammar in hiragana and
    /// begin with another script.
    /// </summary>
    public static bool PartsPhrases(int left, int right)
    {
        if (!IsWide(left))
        {
            return IsBlank(left) || left is '-' or Seam;
        }
        return IsEnd(left) || (!IsHiragana(right) && (IsKatakana(left) ? IsWide(right) && !IsKatakana(right) : Has(PhraseEnds, left)));
    }

    private static bool IsHiragana(int code) => code is >= 0x3041 and < 0x30A0;

    private static bool IsKatakana(int code) => code is >= 0x30A0 and < 0x3100;

    private static bool IsEnd(int code) => code is '。' or '、' or '！' or '？' or '」' or '：' or '）';

    private static bool IsWide(int code) => code is >= 0x2E80 and < 0xAC00 or >= 0xF900 and < 0xFB00 or >= 0xFE30 and < 0xFE50
        or >= 0xFF00 and < 0xFFE7 or >= 0x20000 and < 0x40000;

    private static bool Has(string set, int code) => Rune.IsValid(code) && code <= char.MaxValue && set.Contains((char)code);
}
