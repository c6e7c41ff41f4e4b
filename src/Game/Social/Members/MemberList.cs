namespace Lumaren.Game;

/// <summary>
/// Players one below the other. While the player's own row is out of sight, it stands below them once more. The leader of the
/// team can manage its members here.
/// </summary>
public sealed class MemberList : Box
{
    /// <summary>The leader's crown reaches so far above his row.</summary>
    private const float CrownHeight = 16;

    private readonly TeamList<ItemMember> _list;
    private readonly ItemMember memberMe;
    private IReadOnlyList<MemberData> _members = [];
    private TeamData? _team;
    private int _own = -1;

    /// <summary>Whom the leader looks at.</summary>
    private int _open;

    public MemberList((float X, float Y) at) : base("Members", (TeamList<ItemMember>.RowWidth + 36, TeamColumn.Height), at)
    {
        _list = new(() => new ItemMember(ShowDetails), Fill, air: CrownHeight);
        memberMe = new ItemMember(ShowDetails) { Name = "Own", Active = false };
        Add(new Signals(this));
        Add(_list);
        _list.AddOwn(memberMe);
    }

    /// <param name="team">Their team; nothing on boards.</param>
    /// <param name="members">The players, the best one first.</param>
    /// <param name="word">The term of what stands there if there is nobody.</param>
    public void Show(TeamData? team, IReadOnlyList<MemberData> members, string word = "")
    {
        (_team, _members, _open) = (team, members, 0);
        _own = members.Select(static member => member.id).ToList().IndexOf(DataLoginUtils.SyncUserId);
        _list.Show(members.Count, word, _own);
        if (_own >= 0)
        {
            Fill(memberMe, _own);
        }
    }

    /// <summary>Lets the leader choose what to do with a member; 0 for nobody.</summary>
    internal void Manage(int member)
    {
        _open = member;
        _list.Refresh();
    }

    private void Fill(ItemMember row, int place) =>
        row.SetUI(_members[place], _team?.owner_id ?? 0, _team, place + 1, isOpen: _open != 0 && _open == _members[place].id);

    private void ShowDetails(MemberData member)
    {
        if (!Connection.IsThereOrWarn())
        {
            return;
        }
        var me = DataLoginUtils.SyncUserId;
        var canManage = _team is not null && _team.owner_id == me && member.id != me;
        Manage(canManage && _open != member.id ? member.id : 0);
        if (!canManage)
        {
            UIController.Instance.InitUIMemberAbout(_team, member);
        }
    }

    private void HandOverMember(EventName signal, object? leader)
    {
        _team?.owner_id = (int)leader!;
        Manage(0);
    }

    /// <summary>He is gone at once, before the server tells who is left.</summary>
    private void KickMember(EventName signal, object? removed)
    {
        if (_team is not null && _members.Any(member => member.id == (int)removed!))
        {
            Show(_team, [.. _members.Where(member => member.id != (int)removed!)]);
        }
    }

    /// <summary>What a list can only hear as long as it is there.</summary>
    private sealed class Signals(MemberList list) : Component
    {
        protected override void OnEnable()
        {
            EventDispatcher.instance.AddListener(EventName.HandOverMember, list.HandOverMember);
            EventDispatcher.instance.AddListener(EventName.KickMember, list.KickMember);
        }

        protected override void OnDisable()
        {
            EventDispatcher.instance.RemoveListener(EventName.HandOverMember, list.HandOverMember);
            EventDispatcher.instance.RemoveListener(EventName.KickMember, list.KickMember);
        }

        protected override void OnLateFrame() => list.memberMe.Active = list._own >= 0 && !list._list.IsInSight(list._own);
    }
}
