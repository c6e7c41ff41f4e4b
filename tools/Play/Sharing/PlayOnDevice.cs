using Lumaren.Play.Simulations;

namespace Lumaren.Play.Sharing;

/// <summary>An evening on one device: the game starts, the player signs in, does a few things, and leaves.</summary>
/// <param name="Folder">The device.</param>
/// <param name="Server">Where the server is.</param>
/// <param name="Name">Begins the names of all deeds of this evening.</param>
/// <param name="Seed">What the evening is like.</param>
/// <param name="Deeds">How often the player does something.</param>
internal sealed record PlayOnDevice(string Folder, Uri Server, string Name, int Seed, int Deeds) : IJob<Sighting>
{
    private const float LongestPause = 8;
    private const float Quiet = 40;
    private const float UntilPushed = 12;

    public IEnumerable<Sighting> Do()
    {
        var chance = new Random(Seed);
        using var progress = new PreferenceFile(Folder);
        using var game = HeadlessGame.Start(Seed, progress, folder: Folder);
        var server = new WitnessedServer(Server);
        Connection.Server = server;
        APIServerManager.Social = new SameName();
        GameStart.OpenDownloads();
        foreach (var seen in Pass(game, server, 6, chance))
        {
            yield return seen;
        }
        if (DataLoginUtils.SyncLoginType == 0)
        {
            APIServerManager.Instance.LoginByFacebook();
        }
        for (var deed = 1; deed <= Deeds; deed++)
        {
            server.IsAway = chance.Next(4) == 0;
            var name = $"{Name}.{deed}{(chance.Next(3) == 0 ? 'b' : 'w')}";
            // Within a frame, so that all of it is saved or nothing.
            UIController.Instance.InvokeSafe(() => Deed.Do(name), 0);
            game.Run(0.1);
            yield return Look(SightingKind.Deed);
            foreach (var seen in Pass(game, server, chance.NextSingle() * LongestPause, chance).Concat(TakeGifts(game, server, chance)))
            {
                yield return seen;
            }
        }
        server.IsAway = false;
        foreach (var seen in Pass(game, server, Quiet, chance).Concat(TakeGifts(game, server, chance)).Concat(Pass(game, server, UntilPushed, chance)))
        {
            yield return seen;
        }
        yield return Look(SightingKind.End);
    }

    /// <summary>Lets time pass. Whoever is asked whose progress counts gives some answer.</summary>
    private static IEnumerable<Sighting> Pass(HeadlessGame game, WitnessedServer server, float seconds, Random chance)
    {
        const string Question = "Prefabs/UI/Social/UIConfirmLogin";
        const int MostTries = 30;
        var tries = 0;
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end;)
        {
            game.Run(1 / 60.0);
            while (server.Seen.TryDequeue(out var seen))
            {
                yield return seen.What();
                seen.HandOver();
                // A question may follow, and nobody plays on before it is answered.
                end = Math.Max(end, Clock.RealTime + 1);
            }
            if (UIController.Instance.GetActiveUIPopup(Question) is ConfirmLogin { isShow: true })
            {
                game.Run(1);
                if (++tries > MostTries)
                {
                    throw new InvalidOperationException($"Nobody can answer the question: {string.Join(", ", UIController.Instance.OpenPopups.Select(static popup => popup.Name))} are open{(UIController.Instance.imgOverlay.Active ? ", and taps are kept away" : "")}.");
                }
                if (UIController.Instance.OpenPopups[^1].Get<PopWindowsBase>() is { } top and not ConfirmLogin)
                {
                    // A letter, a gift or a warning has come in front of the question.
                    top.OnBackKey();
                }
                else
                {
                    game.Tap(chance.Next(2) == 0 ? "KeepLocal" : "KeepServer");
                    // An answer may lead to the next question.
                    tries = UIController.Instance.IsActivePopup(Question) ? tries : 0;
                }
                end = Math.Max(end, Clock.RealTime + 1);
            }
        }
    }

    /// <summary>Reads all letters, and takes what they bring.</summary>
    private static IEnumerable<Sighting> TakeGifts(HeadlessGame game, WitnessedServer server, Random chance)
    {
        MailManage.GetListMail();
        foreach (var seen in Pass(game, server, 1, chance))
        {
            yield return seen;
        }
        for (var letters = MailManage.instance?.lstEmailItem.Count ?? 0; letters > 0; letters--)
        {
            MailManage.instance?._mailDetail.ClaimGift();
            foreach (var seen in Pass(game, server, 0.2f, chance))
            {
                yield return seen;
            }
        }
        foreach (var screen in (string[])["Prefabs/UI/Social/UIMailbox", "Prefabs/UI/Map/UIWarning"])
        {
            UIController.Instance.GetActiveUIPopup(screen)?.OnHide(true);
        }
    }

    private static Sighting Look(SightingKind what)
    {
        var map = DataManager.Instance.GetDataWorldmap(1);
        return new(what, Deed.In(DataManager.GetDataModel().common.GetString(Deed.Key))) { Level = map.Level, Points = DataManager.Instance.GetDataHospital(1).GetInt(Deed.Key), Letters = Present.Taken(), Dollars = DataManager.GetDataModel().currency.CurrentUSD };
    }
}
