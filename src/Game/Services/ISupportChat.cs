namespace Lumaren.Game;

/// <summary>The service where players find help.</summary>
public interface ISupportChat
{
    /// <summary>Begins to count the answers that the player has not read yet. It may be asked again after each outage.</summary>
    void Start(Action<int> counted);

    /// <summary>Tells the service who asks.</summary>
    void SetUser(SupportUser user);

    /// <summary>Shows all questions that many have.</summary>
    void ShowAnswers();

    /// <summary>Shows the answer to the question with this number.</summary>
    void ShowAnswer(int question);

    /// <summary>Opens the conversation.</summary>
    /// <param name="welcome">The term of its first words.</param>
    void ShowConversation(string welcome);
}
