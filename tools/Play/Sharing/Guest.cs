using Lumaren.Play.Lives;

namespace Lumaren.Play.Sharing;

/// <summary>Whoever sits before a device: answers what shows itself, reads letters, looks around, and may leave at any question.</summary>
/// <param name="game">What he plays.</param>
/// <param name="server">Where he is known.</param>
/// <param name="takesServerCopy">Answers the question whose progress counts.</param>
/// <param name="chance">What comes to his mind.</param>
internal sealed class Guest(HeadlessGame game, WitnessedServer server, Func<bool> takesServerCopy, Random chance)
{
    private const float Reaction = 0.8f;

    /// <summary>Nobody looks closely here, and many evenings go by.</summary>
    private const float Frame = 1 / 20f;

    /// <summary>Nobody is asked so often, even if the other device plays on.</summary>
    private const int MostQuestions = 30;

    private readonly Hand _hand = new(game) { TakesServerCopy = takesServerCopy };
    private int _questions;

    public HeadlessGame Game => game;

    /// <summary>Closes the question or leaves the game instead of an answer, now and then.</summary>
    public bool MayLeave { get; init; }

    /// <summary>The game was closed while it asked whose progress counts.</summary>
    public bool HasLeft { get; private set; }

    /// <summary>Lets time pass. Questions are answered before anybody plays on.</summary>
    public IEnumerable<Sighting> Pass(float seconds)
    {
        var pause = Reaction;
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end && !HasLeft;)
        {
            game.World.Step(Frame);
            while (server.Seen.TryDequeue(out var seen))
            {
                yield return seen.What();
                seen.HandOver();
                // A question may follow.
                end = Math.Max(end, Clock.RealTime + 1);
            }
            if (!Hand.IsFree)
            {
                end = Math.Max(end, Clock.RealTime + 1);
            }
            if ((pause -= Frame) < 0)
            {
                pause = Reaction;
                foreach (var seen in Tap())
                {
                    yield return seen;
                }
            }
        }
    }

    /// <summary>Looks at a screen and closes it again.</summary>
    public IEnumerable<Sighting> LookAt(string screen)
    {
        UIController.Instance.OpenPopupWindows("Prefabs/UI/" + screen);
        return Pass(2 * Reaction);
    }

    /// <summary>Reads all letters, and takes what they bring.</summary>
    public IEnumerable<Sighting> TakeGifts()
    {
        MailManage.Fetch(static _ => UIController.Instance.InitMailPopup());
        game.Run(Reaction);
        for (var letters = MailManage.instance?.lstEmailItem.Count ?? 0; letters > 0; letters--)
        {
            MailManage.instance?._mailDetail.ClaimGift();
            game.Run(Reaction / 4);
        }
        return Pass(Reaction);
    }

    private IEnumerable<Sighting> Tap()
    {
        if (Hand.Top is not ConfirmLogin question)
        {
            _hand.Tap();
            yield break;
        }
        if (!question.IsRead)
        {
            yield break;
        }
        if (++_questions > MostQuestions)
        {
            throw new InvalidOperationException("The question whose progress counts never ends.");
        }
        switch (chance.Next(8))
        {
            case 0 when MayLeave:
                game.Press(Key.Back);
                break;
            case 1 when MayLeave:
                UIController.Instance.ClearAllPopWindows();
                break;
            case 2 when MayLeave:
                HasLeft = true;
                game.World.Quit();
                break;
            default:
                yield return server.Look(SightingKind.Answered);
                _hand.Tap();
                break;
        }
    }
}
