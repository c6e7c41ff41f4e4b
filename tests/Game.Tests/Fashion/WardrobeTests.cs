/*
 * Plays the wardrobe and its collection of gifts through taps, then reads the player's data to see
 * what changed. The test framework creates this class anew for each test, so every test has its
 * own game, and Dispose ends it. Wardrobe and Purse look up the current player on each use. Gems
 * and progress are set directly, and Open shows the screen and lets it settle before the first
 * tap. Buttons are named by what they do, the type of the part and its id, so "Buy1-2" buys hair
 * 2.
 */
namespace Lumaren.Game.Tests.Fashion;

/// <summary>The wardrobe as the player uses it: by taps.</summary>
public sealed class WardrobeTests : IDisposable
{
    private const int BakerHat = 2;

    private readonly HeadlessGame _game = HeadlessGame.Start();

    private static DataFashion Wardrobe => DataManager.GetDataModel().fashion;

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Everybody_owns_the_uniform_and_the_clothes_of_a_day_off()
    {
        // Marks the tutorial as not done, so that its being done at the end can only come from
        // opening the wardrobe.
        TutorialManage.SetTutorial("OpenWardrobe", 0);
        Open();
        Assert.Equal((1, 1, 0), (Owns(0), Owns(1), Owns(BakerHat)));
        // What everybody is given does not count for the collection, only what is bought.
        Assert.Equal(0, Wardrobe.countItemCollect);
        // Nobody has to be shown the way any more.
        Assert.True(TutorialManage.HasTutorial("OpenWardrobe"));
    }

    [Fact]
    public void A_part_that_costs_exactly_what_she_has_is_bought_once_and_counts_for_the_collection()
    {
        Own(gems: PriceOfHat);
        Open();
        _game.Tap("Buy1-2");
        _game.Run(1);
        Assert.Equal((1, 0, 1), (Owns(BakerHat), Purse.CurrentGem, Wardrobe.countItemCollect));
        Assert.True(FashionController.Instance!.objBuyDone.Active);
        // The message about the purchase lies on top, so Back closes that and leaves the wardrobe
        // open, where the sign for news now shows.
        _game.Press(Key.Back);
        _game.Run(1);
        Assert.False(FashionController.Instance.objBuyDone.Active);
        Assert.True(FashionController.Instance.noti.Active);
    }

    [Fact]
    public void Whoever_clicks_twice_on_what_he_has_bought_buys_nothing_behind_it()
    {
        Own(gems: 100_000);
        Open();
        // The place is taken before the purchase, because afterwards the message covers this
        // button and only the bare position can be tapped.
        var other = _game.PlaceOf("Buy1-3");
        _game.Tap("Buy1-2");
        _game.Run(1);
        _game.TapAt(other);
        _game.Run(0.25);
        // The first tap closes the message. This one follows a quarter of a second later on the
        // place of the next part and must not buy it, though there are gems enough.
        _game.TapAt(other);
        _game.Run(1);
        Assert.Equal((1, 0, false), (Owns(BakerHat), Owns(3), FashionController.Instance!.objBuyDone.Active));
    }

    [Fact]
    public void With_a_gem_too_few_the_shop_opens_and_nothing_is_bought()
    {
        Own(gems: PriceOfHat - 1);
        Open();
        _game.Tap("Buy1-2");
        _game.Run(1);
        Assert.True(StoreSmallController.Instance.Exists());
        Assert.Equal((0, PriceOfHat - 1), (Owns(BakerHat), Purse.CurrentGem));
    }

    [Fact]
    public void A_tap_tries_on_what_is_not_owned_and_only_the_button_puts_on()
    {
        Open();
        _game.Tap("Try1-2");
        // Trying on changes only what the screen remembers; the hair that is worn stays 0.
        Assert.Equal((BakerHat, 0), (FashionController.Instance!.Tried[FashionKind.Hair], Wardrobe.currentHead));
        _game.Tap("Wear1-1");
        Assert.Equal((1, 0), (Wardrobe.currentHead, Wardrobe.currentBody));
        // A new figure takes its clothes from the stored wardrobe, so this shows that the choice
        // was saved and not only drawn on the screen.
        var nurse = new Figure("people");
        NurseFashions.LoadIndexSkin(nurse);
        Assert.Contains("home-hair", nurse.Worn);
    }

    [Fact]
    public void What_cannot_be_bought_says_where_it_comes_from()
    {
        Open();
        foreach (var (id, part) in ConnectDB.GetTableFashion(1)!)
        {
            FashionController.Instance!.CellsOf(FashionKind.Hair)[id].ClickSelItem();
            // A bubble belongs to parts that are still to come or that an event gives now. For Buy
            // and Locked there must be none.
            Assert.Equal(FashionMonth.Now().OfferOf(part) is FashionOffer.None or FashionOffer.Event, UIController.Instance.showingBubbleReward);
            // Long enough for the bubble to go away; otherwise it would still be showing when the
            // next cell is checked.
            _game.Run(6);
        }
    }

    [Fact]
    public void Her_pose_ends_before_she_takes_another_one()
    {
        Open();
        _game.Tap("Wear1-1");
        _game.Run(0.5);
        _game.Tap("Wear1-0");
        // The choice is stored at once, even though the pose from the first one is still running.
        Assert.Equal(0, Wardrobe.currentHead);
        _game.Run(1.7);
        Assert.Contains(World.Current.Roots.SelectMany(static root => root.FindAll<Figure>()), static figure => figure.IsPlaying("pose1-idle"));
    }

    [Fact]
    public void The_gift_for_bought_parts_is_given_once_and_three_of_them_bring_the_next_rank()
    {
        Open();
        (Wardrobe.countItemCollect, Wardrobe.receivingGifts) = (FashionCollection.PieceOf(3), 3);
        var gems = Purse.CurrentGem;
        UIController.Instance.InitUIFashionQuest();
        _game.Run(1);
        _game.Tap("ClaimRank1");
        // Gift 3 is the last of rank 1, so taking it moves on to gift 4 and lifts the rank to 2.
        Assert.Equal((4, 2), (Wardrobe.receivingGifts, Wardrobe.CurrentRank));
        Assert.True(Purse.CurrentGem > gems);
        // The bought parts were just enough for gift 3 and do not reach gift 4.
        Assert.False(FashionCollection.CanClaim);
    }

    [Theory]
    [InlineData(1, 1, 1, 0f)]
    [InlineData(2, 2, 1, 0f)]
    [InlineData(11, 1000, 4, 1f)]
    public void The_next_star_fills_up_with_the_collection(int gift, int bought, int rank, float least)
    {
        Open();
        (Wardrobe.receivingGifts, Wardrobe.countItemCollect) = (gift, bought);
        var stars = FashionCollection.StarsOf(FashionCollection.FirstGift(rank));
        // The place of the next gift within its rank, from 0. With three gifts to a rank, gift 11
        // gives 10 % 3 = 1, the second star.
        var next = (gift - 1) % FashionCollection.GiftsInRank;
        Assert.All(stars[..next], static star => Assert.Equal(1, star));
        Assert.True(stars[next] >= least);
        // Later stars stay empty however much was bought: with 1000 parts the star after that of
        // gift 11 is still 0.
        Assert.All(stars[(next + 1)..], static star => Assert.Equal(0, star));
    }

    [Fact]
    public void Gifts_after_the_eleventh_are_not_offered_and_say_so()
    {
        Open();
        (Wardrobe.receivingGifts, Wardrobe.CurrentRank, Wardrobe.countItemCollect) = (11, 4, 1000);
        Assert.Equal((true, false), (FashionCollection.CanClaim, IsOnlyToLookAt()));
        // Moves on past gift 11 as a claim would. There are still parts enough, but no gift is
        // left to offer.
        Wardrobe.SetRank();
        Assert.Equal((false, true), (FashionCollection.CanClaim, IsOnlyToLookAt()));

        bool IsOnlyToLookAt()
        {
            UIController.Instance.InitUIFashionQuest();
            _game.Run(2);
            // The label is found by its term and not by its text, and it counts only when it can
            // be seen, since it may be there but switched off.
            var says = FashionQuest.Instance!.Object.FindAll<Label>().Any(static label => label.Term == "Fashion/Only_look" && label.Object.ActiveInScene);
            // Closes the screen, so that the second call opens it afresh and reads the new state.
            FashionQuest.Instance.OnHide(true);
            _game.Run(1);
            return says;
        }
    }

    /// <summary>
    /// Read from the table, so the tests for exact and missing gems hold whatever the hat costs.
    /// The game must have started first.
    /// </summary>
    private static int PriceOfHat => ConnectDB.GetTableFashion(1)![BakerHat].Price;

    private static int Owns(int hair) => Wardrobe.GetFashionData(hair, 1).Unlock;

    private static void Own(int gems) => Purse.CurrentGem = gems;

    private void Open()
    {
        UIController.Instance.InitUIFashion();
        _game.Run(1);
    }
}
