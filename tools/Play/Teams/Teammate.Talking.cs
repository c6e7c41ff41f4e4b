using Lumaren.Play.Lives;

namespace Lumaren.Play.Teams;

// What he says, asks for, gives and takes.
internal sealed partial class Teammate
{
    /// <summary>Whoever has asked lately does not wait: he watches an ad, or pays.</summary>
    private TeamNewsKind Ask()
    {
        if (!Open(SocialPage.Chat))
        {
            return TeamNewsKind.Refused;
        }
        var (button, kind) = _chance.Next(2) == 0 ? ("ui/heart", MESSAGE_TYPE.HEART) : ("ui/coin", MESSAGE_TYPE.BOOST);
        var last = LastOwn(kind);
        Tap(button);
        if (Pass(2, Speed, static () => Hand.Top is UISpeedUp { Answers: true }))
        {
            Tap("SpeedUpGems");
        }
        if (LastOwn(kind) == last && Pass(2, Speed, static () => Hand.Top is SocialManager && !IsWaiting))
        {
            Tap(button);
        }
        return Await(() => LastOwn(kind) > last);
    }

    private static int LastOwn(MESSAGE_TYPE kind) => Chat.LastOrDefault(line => line.IsMine && line.Type == kind)?.request_id ?? 0;

    private TeamNewsKind Help(out int line)
    {
        line = 0;
        var before = Helped();
        // Lines may move while he aims.
        if (!Open(SocialPage.Chat) || !Tap("HelpTeam", static _ => Hand.Top is { IsRead: true }))
        {
            return TeamNewsKind.Refused;
        }
        var result = Await(() => Helped().Except(before).Any() || !IsIn(SocialPage.Chat));
        line = Helped().Except(before).FirstOrDefault();
        return line == 0 ? TeamNewsKind.CutOff : result;
    }

    private static int[] Helped() => [.. Chat.Where(static line => line.HasHelped(Me)).Select(static line => line.request_id)];

    /// <summary>As long as his line still stands in the field, it has not been said, and after a while he presses the key again.</summary>
    private TeamNewsKind Say(string word, out int line)
    {
        const int MostTries = 3;
        const double Reaction = 12;
        line = 0;
        if (!Open(SocialPage.Chat) || !Pass(Patience, Speed, static () => ChatController.instance is { btnChat.Button.Interactable: true }))
        {
            return TeamNewsKind.Refused;
        }
        Write("ChatField", Mischief.Line(word, _chance));
        for (var tries = 0; tries < MostTries; tries++)
        {
            // A warning may have taken the keyboard.
            FieldOf("ChatField")?.StartWriting();
            _game.Press(Key.Enter);
            if (Pass(Reaction, Speed, () => FieldOf("ChatField") is { Text: "" }))
            {
                // A line that was thought lost may have come first, and emptied the field.
                Pass(Reaction, Speed, () => LineOf(word) > 0);
                line = LineOf(word);
                return line == 0 ? TeamNewsKind.CutOff : TeamNewsKind.Done;
            }
            if (!Open(SocialPage.Chat))
            {
                break;
            }
        }
        return TeamNewsKind.CutOff;
    }

    private static int LineOf(string word) => Chat.LastOrDefault(line => line.IsMine && Entry.WordOf(line.msg) == word)?.request_id ?? 0;

    private TeamNewsKind TakeGifts()
    {
        MailManage.GetListMail();
        if (!Pass(Patience, Speed, static () => Hand.Top is Mailbox { Answers: true } or WarningController) || Hand.Top is WarningController)
        {
            return TeamNewsKind.Refused;
        }
        var before = Taken();
        for (var letters = MailManage.instance?.lstEmailItem.Count ?? 0; letters > 0; letters--)
        {
            MailManage.instance?._mailDetail.ClaimGift();
            Pass(0.5, Speed);
        }
        return Taken() > before ? TeamNewsKind.Done : TeamNewsKind.Refused;

        static int Taken() => DataManager.GetDataModel().mail.IntValuesToJson().Length;
    }
}
