using System.Globalization;

namespace Lumaren.Game;

/// <summary>A rank of the collection: its badge, its three gifts as stars, and what the next one needs.</summary>
internal sealed class ItemFashionQuest : Box
{
    public static readonly (float X, float Y) Usual = (360, 480);

    private const float SizeAside = 0.8f;
    private const float StepToSize = 0.1f;

    /// <summary>Badge and stars of a card that says no more fill it.</summary>
    private const float Alone = 1.5f;

    private static readonly Vector2 s_badge = new(0, 128);
    private static readonly Vector2 s_badgeAlone = new(0, 90);

    private static readonly Colour s_aside = Colour.White.WithOpacity(0.5f);

    private readonly int _rank;
    private readonly Frame _paper = new("upgrades/card", (80, 80));
    private readonly Icon _badge;
    private readonly GiftStars _stars = new(68, at: (0, -6));
    private readonly Box _next = new("Next");
    private readonly ProgressBar _bar = new(230, at: (-26, -66));
    private readonly Caption _count = new("", Lettering.Number with { Size = 28 }, (220, 38), at: (-26, -102));
    private readonly PushButton _claim;
    private readonly Box _present;

    /// <summary>In the place of the button, where there will never be one.</summary>
    private readonly Caption _look = new("Fashion/Only_look", Lettering.Body, (300, 84), at: (0, 24), anchor: Anchor.Bottom);

    /// <summary>Aside, the card only says whether there is more in it.</summary>
    private readonly Icon _rest = new("ui/gift", 84, at: (0, -174));

    /// <summary>So many things the gift needs that the card is about.</summary>
    private int _piece;
    private bool _isFocused;

    public ItemFashionQuest(int rank) : base("Rank" + rank, Usual)
    {
        _rank = rank;
        _badge = new Icon(FashionCollection.BadgeOf(rank), 170) { At = s_badgeAlone, LocalScale = new(Alone) };
        _claim = new PushButton("Common/Claim", size: (216, 84), at: (0, 24), anchor: Anchor.Bottom) { Name = "ClaimRank" + rank, Tapped = OnClickBtnAddReward };
        _present = new Box("Present" + rank, (84, 84), at: (126, -80)) { new Icon("ui/gift", 76) };
        _present.Add(new Button { Tapped = OnClickShowReward }.Grows(_present));
        Add(_paper);
        Add(_badge);
        Add(_stars);
        _next.Add(_bar);
        _next.Add(_count);
        _next.Add(_present);
        _next.Add(_claim);
        _next.Add(_look);
        Add(_next);
        Add(_rest);
        LocalScale = new(SizeAside);
        Refresh();
    }

    private static DataFashion Store => DataManager.GetDataModel().fashion;

    private int FirstGift => FashionCollection.FirstGift(_rank);

    /// <summary>The gift that the card is about: the player's next one, or its own first one while that is still to come.</summary>
    private int Gift => Math.Max(FirstGift, Store.receivingGifts);

    private bool IsFinished => Store.receivingGifts >= FirstGift + FashionCollection.GiftsInRank;

    /// <summary>Grows in the middle of the strip, and draws back beside it.</summary>
    public void Focus(bool isFocused)
    {
        var size = isFocused ? 1 : SizeAside;
        LocalScale += (new Vector2(size) - LocalScale) * StepToSize;
        _badge.LocalScale += (new Vector2(_next.Active ? 1 : Alone) - _badge.LocalScale) * StepToSize;
        _badge.At += ((_next.Active ? s_badge : s_badgeAlone) - _badge.At) * StepToSize;
        if (_isFocused != isFocused)
        {
            _isFocused = isFocused;
            Refresh();
        }
    }

    private void Refresh()
    {
        _piece = FashionCollection.PieceOf(Gift);
        _paper.Colour = _isFocused ? Colour.White : s_aside;
        _stars.Show(FashionCollection.StarsOf(FirstGift));
        _next.Active = _isFocused && !IsFinished;
        _rest.Active = !_next.Active;
        _stars.At = new(0, _next.Active ? -6 : -88);
        _stars.LocalScale = new(_next.Active ? 1 : 1.2f);
        _rest.Image.Picture = Pictures.Get(IsFinished ? "ui/check" : "ui/gift");
        _count.Label.Text = string.Create(CultureInfo.InvariantCulture, $"{Store.countItemCollect}/{_piece}");
        _bar.Value = Store.countItemCollect / (float)_piece;
        _claim.Active = Store.receivingGifts >= FirstGift && !IsFinished && FashionCollection.CanClaim;
        _look.Active = !FashionCollection.IsGiven(Gift);
    }

    /// <summary>Takes the next gift.</summary>
    private void OnClickBtnAddReward()
    {
        if (!FashionCollection.CanClaim || Store.countItemCollect < _piece)
        {
            return;
        }
        var rewards = FashionCollection.RewardsOf(Store.receivingGifts);
        SyncMemory.Give(() =>
        {
            GameUtils.SaveListGameRewardItem(rewards, "Reward_Fashion", TYPE_ECONOMY.SPENT, "Reward_Fashion", false);
            Store.SetRank();
        });
        Refresh();
        FashionController.Instance?.LoadRankButton();
        UIController.Instance.ShowRewards(rewards);
    }

    private void OnClickShowReward() => UIController.Instance.ShowBubbleReward(
        BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.REWARD, _present, _present.Position, new(0, 44), FashionCollection.RewardsOf(Gift));
}
