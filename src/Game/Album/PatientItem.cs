/*
 * Draws one album page as a card: a caption, a row of photos and one of three endings. The
 * constructor reads the page's state once, then adds a check mark for a claimed page, or the gifts
 * with either a claim button or a count of patients met. A tap on the button runs Claim, which
 * hides it, has PatientManager store the reward, and only then lets the gifts fly from their
 * places on the card.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>A page of the patient album: photos of those who have been healed, and a gift for the full page.</summary>
public sealed class PatientItem : Box
{
    public static readonly (float X, float Y) Usual = (780, 346);

    private readonly PatientItemData _page;
    private readonly PushButton _claim = new("Common/Claim", size: (170, 80), at: (-16, 30), anchor: Anchor.BottomRight);
    private readonly Box _gifts = new("Gifts", (150, 120), at: (-28, 38), anchor: Anchor.Right) { new Column(4) };

    public PatientItem(PatientItemData page) : base("PatientItem", Usual)
    {
        _page = page;
        var met = PatientData.GetListUnlockedPatient();
        var (canClaim, isClaimed) = (PatientManager.CanClaim(page), PatientManager.IsClaimed(page));
        Add(new Frame(canClaim ? "upgrades/card-best" : "upgrades/card", (80, 80)));
        Add(new Caption("Patient/Content" + page.ID.ToString(CultureInfo.InvariantCulture), Lettering.Heading, (560, 48), at: (36, -22), anchor: Anchor.TopLeft, align: Anchor.Left));
        for (var i = 0; i < page.ListPatient.Count; i++)
        {
            var id = page.ListPatient[i];
            // Photos stand 186 apart from x = 32, so the third is at 404. An ID without a row
            // hands null to PatientPhoto.
            Add(new PatientPhoto(PatientData.GetPatientData(id), met.Contains(id)) { At = new(32 + i * 186, -22), LocalAngle = i % 2 == 0 ? 1.5f : -1.5f });
        }
        if (isClaimed)
        {
            Add(new Icon("ui/check", 84, at: (-60, 0), anchor: Anchor.Right));
            // Ends here for a claimed page, so neither _gifts nor _claim joins the card.
            return;
        }
        foreach (var reward in page.Rewards)
        {
            _gifts.Add(new Box("Gift", (130, 54))
            {
                new Icon(GameUtils.GetRewardIcon((REWARD_TYPE)reward.type, REWARD_SIZE.SMALL, reward.quantity), 48, at: (-28, 0)),
                new Caption(GameUtils.GetRewardQuantityFormat((REWARD_TYPE)reward.type, reward.quantity), Lettering.Number, (66, 48), at: (34, 0), align: Anchor.Left),
            });
        }
        Add(_gifts);
        _claim.Tapped = Claim;
        Add(canClaim
            ? _claim
            : new Note($"{page.ListPatient.Count(met.Contains)}/{page.ListPatient.Count}", at: (-44, 48), anchor: Anchor.BottomRight));
    }

    /// <summary>Takes the gift of a full page.</summary>
    public void Claim()
    {
        // Asked again because the button shows the state at construction; once the page is
        // claimed, a further call gives nothing.
        if (!PatientManager.CanClaim(_page))
        {
            return;
        }
        _claim.Active = false;
        PatientManager.Claim(_page);
        // Rewards and boxes match by order, since the constructor added one box for each reward in
        // turn.
        foreach (var (reward, place) in _page.Rewards.Zip(_gifts.Children))
        {
            AchievementController.Instance?.FlyReward(reward, place.Position);
        }
    }
}
