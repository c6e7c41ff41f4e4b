namespace Lumaren.Game;

/// <summary>A line of the chat as it is seen. The player's own lines stand on the right.</summary>
public abstract class MessageItemBase : Box
{
    /// <summary>Width of the chat.</summary>
    public const float Width = 1216;

    /// <summary>Names can be long, and stand in one line.</summary>
    protected const float LeastNameSize = 14;

    protected const float FaceSize = 84;

    /// <summary>From the edge to what is said.</summary>
    protected const float FaceRoom = 106;

    /// <summary>So large is a face with a crown: several lines in a row leave no more room.</summary>
    private const float Crowned = 0.84f;

    private readonly FriendPortrait? _face;

    /// <param name="isMine">The player has said it.</param>
    /// <param name="hasFace">Whoever has said it stands beside it.</param>
    protected MessageItemBase(bool isMine, bool hasFace = true) : base("Line", (Width, 0), anchor: Anchor.Top)
    {
        IsMine = isMine;
        if (hasFace)
        {
            _face = new FriendPortrait(FaceSize, (isMine ? -10 : 10, -8), isMine ? Anchor.TopRight : Anchor.TopLeft);
            Add(_face);
        }
    }

    public MessageData data { get; private set; } = new();

    /// <summary>The face beside it, or its own middle.</summary>
    public Vector2 Speaker => (_face ?? (SceneObject)this).Position;

    protected bool IsMine { get; }

    /// <summary>The edge at which what is said begins.</summary>
    protected Anchor Side => IsMine ? Anchor.TopRight : Anchor.TopLeft;

    protected float Inset => IsMine ? -FaceRoom : FaceRoom;

    public void Init(MessageData msgData)
    {
        data = msgData;
        if (_face is not null)
        {
            var isLeader = SocialDataManager.GetMyTeamData()?.owner_id == data.user_id;
            _face.Show(data.user_id, data.avatar_id, data.avatar_frame, isLeader, data.avatar_url);
            _face.LocalScale = new(isLeader ? Crowned : 1);
        }
        UpdateUi();
    }

    /// <summary>Moves when it has just arrived.</summary>
    public virtual void PlayAnimation()
    {
    }

    protected abstract void UpdateUi();
}
