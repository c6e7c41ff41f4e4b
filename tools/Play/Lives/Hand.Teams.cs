namespace Lumaren.Play.Lives;

// What a player taps in the letter box: every gift for which there is room.
internal sealed partial class Hand
{
    /// <summary>Letters whose gifts were asked for: whoever gets nothing leaves them alone.</summary>
    private readonly HashSet<EmailData> _asked = [];

    private void Answer(Mailbox letters)
    {
        var box = letters.Object.FindAll<MailManage>().First();
        var open = box._mailDetail;
        if (open.Object.Active && CanTake(open.email) && !open.CheckFullHeart() && _asked.Add(open.email))
        {
            game.Tap("ClaimMail");
        }
        else
        {
            var next = box.lstEmailItem.Find(item => !item.IsChosen && !_asked.Contains(item.emailData) && CanTake(item.emailData) && !(HeartController.CheckMaxHeart() && BringsLife(item.emailData)));
            var (list, place) = (letters.Object.FindAll<ScrollView>().First(), next is null ? 0 : 1 - box.lstEmailItem.IndexOf(next) / Math.Max(1f, box.lstEmailItem.Count - 1));
            if (next is not null && list.Range.Y > 0 && Math.Abs(list.VerticalPosition - place) > 0.01f)
            {
                // Brought into sight first.
                list.VerticalPosition = place;
                return;
            }
            Tap(next ?? letters.btnClose!.Object);
        }
    }

    private static bool CanTake(EmailData mail) => mail is { HasGift: true, isClaim: 0 } && mail.TryParseExpireTime() is var end && !(end <= TimeUtils.GetStableServerTime());

    private static bool BringsLife(EmailData mail) => mail.ParseRewards() is [{ type: (int)REWARD_TYPE.HEART }];
}
