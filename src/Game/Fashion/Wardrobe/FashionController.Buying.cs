namespace Lumaren.Game;

// What was bought is shown for a moment, and then counts for the collection.
public sealed partial class FashionController
{
    private const float ScoreDelay = 0.5f;

    /// <summary>The hanger that flies to the collection.</summary>
    private Box? objFly;

    /// <summary>Shows what the player has just bought.</summary>
    internal void ShowItemBuyDone(Picture? picture, string name)
    {
        imgItem.Image.Picture = picture;
        txtNameItem.Term = name;
        objBuyDone.Appear();
        imgItem.LocalScale = new(0.3f);
        imgItem.ScaleTo(1, 0.4f).With(Ease.OutBack);
        objFly = World.Place(new Box("FashionScore", (0, 0), at: (0, -230)) { new Icon("ui/hanger", 110) }.Later(), root!);
        CallLater(nameof(ShowItemBuyDone), ScoreDelay, () => objFly?.Active = true);
    }

    /// <summary>Goes back to the lists, as soon as there is something that can fly.</summary>
    public void CloseBuyComplete()
    {
        const float FlyTime = 0.5f;
        if (objFly is not { Active: true } score)
        {
            return;
        }
        AudioManager.PlaySoundClickBtn();
        // The second click of two would buy what lies behind.
        MarkUnread();
        objBuyDone.FadeAway();
        objFly = null;
        AudioManager.PlaySoundSmileFly();
        EffectController.Instance.FlyObject(score, btnFashionQuest.Position, FlyTime, 0, () =>
        {
            if (this.Exists())
            {
                btnFashionQuest.ShakeAngle(8, 0.5f, swings: 4);
                LoadRankButton();
            }
        });
    }

    /// <summary>Shows the rank of the collection, and how near the next gift is.</summary>
    internal void LoadRankButton()
    {
        var rank = DataManager.GetDataModel().fashion.CurrentRank;
        imgFasQuest.Image.Picture = FashionCollection.BadgeOf(rank);
        GrStart.Show(FashionCollection.StarsOf(FashionCollection.FirstGift(rank)));
        noti.Active = FashionCollection.CanClaim;
    }
}
