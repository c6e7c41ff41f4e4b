namespace Lumaren.Play.Lives;

/// <summary>What can happen to a question on its way to the server.</summary>
internal enum Mishap
{
    None,

    /// <summary>It never arrives.</summary>
    QuestionLost,

    /// <summary>The server has done what was asked, but the game never hears of it.</summary>
    AnswerLost,

    /// <summary>It arrives twice.</summary>
    Doubled,

    /// <summary>The next question overtakes it, and its answer comes only after that.</summary>
    Late,
}
