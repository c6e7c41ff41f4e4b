namespace Lumaren.Game;

/// <summary>The line over which a team talks. It opens by itself, and again after it was lost.</summary>
public interface IChannel : IDisposable
{
    /// <summary>Says something. While the line is lost it is gone.</summary>
    /// <param name="name">"team_chat_send_message".</param>
    /// <param name="what">One text, JSON within.</param>
    void Emit(string name, string what);

    /// <summary>What has come since the last call, in its order. Other threads bring it; the game hears it once a frame.</summary>
    IReadOnlyList<ChannelNews> Take();
}
