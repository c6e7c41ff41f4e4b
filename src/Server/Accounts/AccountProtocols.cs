/*
 * Pairs each account protocol with the arguments it takes and the handler that turns a Call into
 * an Answer. Both logins end in Welcome, which weighs the game's footing against the newest save
 * and tells the game whether to push, pull or ask. Signing in with a password only yields a token;
 * a login by name presents it to move the device to that name's account. That move and a deletion
 * run inside deeds.Together, and lasting state lives behind IAccounts and ISaves.
 */
using System.Text.Json;
using Lumaren.Server.Deeds;
using Lumaren.Server.Protocols;
using Lumaren.Server.Saves;
using Lumaren.Server.Teams;

namespace Lumaren.Server.Accounts;

/// <summary>How devices and players come in, what others see of them, and how they leave.</summary>
internal sealed class AccountProtocols(IAccounts accounts, Newcomers newcomers, ISaves saves, Farewells farewells, DeedBook deeds, TimeProvider time)
{
    /// <summary>
    /// AccountTable also keeps to this when it adds a space and a digit: a name of 29 letters would
    /// reach 31, so it gets none beside it.
    /// </summary>
    public const int LongestName = 30;

    /// <summary>In this header games say where they are.</summary>
    private const string Region = "Region";

    private const int PasswordsAtOnce = 2;
    private const int ShortestSecret = 32;
    private const int LongestWord = 200;

    /// <summary>
    /// Each read builds the list anew, with new Turns for user_sign_in, so turns are shared only
    /// among users of one list.
    /// </summary>
    public IEnumerable<Protocol> All =>
    [
        new("user_login_by_device_id", ["username", "user_id", "client_info", "device_id"], LogInDevice) { NeedsLogin = false, TellsSaves = true },
        new("user_login_by_cloud_username", ["login_type", "username", "token", "user_id"], call => deeds.Together(() => LogInPlayer(call))) { NeedsLogin = false, TellsSaves = true },
        new("user_sign_in", ["name", "password", "found"], SignIn) { Turns = new(PasswordsAtOnce, PasswordsAtOnce) },
        new("user_change_profile", ["new_profile"], ChangeProfile),
        new("user_delete_data", ["user_id"], call => deeds.Together(() => Delete(call))),
        new("country", [], TellCountry) { NeedsLogin = false },
    ];

    /// <summary>
    /// A device that nobody knows gets an account. One that is known proves itself by its secret, even if it has got another name
    /// elsewhere since.
    /// </summary>
    private Answer LogInDevice(Call call)
    {
        var id = call["device_id"];
        if (call.Secret.Length < ShortestSecret || id.Length is 0 or > LongestWord)
        {
            return Answer.No("form");
        }
        if (call.Device is not { } device)
        {
            // Only a call without a recognised device comes here, so a known id belongs to another
            // secret and must not be taken over.
            if (accounts.HasDevice(id))
            {
                return Answer.No("", new() { ["need_create_new_device"] = 1 });
            }
            newcomers.LetIn(call.Address);
            device = accounts.AddDevice(id, call.Secret, VersionIn(call["client_info"]));
        }
        // A device asks for the choice by 0, a name by 1.
        return Welcome(call, device.Account, choice: 0, none: 1);
    }

    private Answer LogInPlayer(Call call)
    {
        // Asks before anything is changed. FindAccount gives nothing for a wrong token or a name
        // without an account, so a first login skips the question and goes on to Join, as does a
        // game whose footing is not strange to the copy.
        if (call.Device is { } guest && accounts.FindAccount(call["username"], call["token"]) is { } named && named != guest.Account
            && saves.Read(named) is { } copy && Footing.Of(call).IsStrangeTo(copy.About))
        {
            // Whoever has played on this device so far stays there until the player has been asked.
            var choice = SaveProtocols.Choose(copy);
            // Small children click before they have weighed a promise with an "if".
            choice.Data["stays"] = saves.IsWorthKeeping(named) && saves.IsWorthKeeping(guest.Account) ? accounts.NameBeside(named) : null;
            return choice;
        }
        if (call.Device is not { } device || accounts.Join(device, call["username"], call["token"]) is not var (account, isFirst))
        {
            return Answer.No("sign_in", new() { ["need_sign_in"] = 1 });
        }
        if (isFirst && account != device.Account)
        {
            // The device's own account is somebody else's, so this name has got another one.
            newcomers.LetIn(call.Address);
        }
        if (account != device.Account)
        {
            // Join has already moved the device in the database, while this record still holds the
            // account before. Called ahead of Join, Leave would find the old account reachable
            // through this very device and stop there.
            farewells.Leave(device, account, Footing.Of(call));
        }
        var answer = Welcome(call, account, choice: 1, none: 0);
        // It brings a gift. An answer may be lost, so the save tells whether the player has it, and one who takes another name has it too.
        answer.Data["is_first_login_cloud"] = isFirst && !HasGift(account) && !HasGift(device.Account) ? 1 : 0;
        return answer;
    }

    private bool HasGift(long account) => saves.Read(account, "social_i", "RewardLoginFB") == "1";

    private Answer SignIn(Call call)
    {
        if (call["name"].Trim().Length is 0 or > LongestName || call["name"].Any(char.IsControl) || call["password"].Length is 0 or > LongestWord)
        {
            return Answer.No("form");
        }
        // The device stays with its account here. For " Mia " the id comes back as "mia", the form
        // that the token is stored with, and the name as "Mia".
        var signIn = accounts.SignIn(call["name"], call["password"], mayFound: call["found"] == "1", call.Address, call.Device!.Id);
        return signIn.Result switch
        {
            SignInResult.Right => Answer.Yes(new() { ["id"] = signIn.Id, ["name"] = call["name"].Trim(), ["token"] = signIn.Token }),
            SignInResult.Unknown => Answer.No("unknown"),
            SignInResult.Wrong => Answer.No("wrong"),
            _ => Answer.No("too_often"),
        };
    }

    /// <summary>Says who the player is, and whose progress counts.</summary>
    private Answer Welcome(Call call, long id, int choice, int none)
    {
        // A region missing from the table reads as empty and leaves the stored country alone.
        if (Countries.Read(call.Header(Region)) is { Length: > 0 } country)
        {
            accounts.SetCountry(id, country);
        }
        var account = accounts.Get(id);
        var footing = Footing.Of(call);
        if (call.Device is { } device)
        {
            saves.EndRun(device, footing.Run);
        }
        var newest = saves.Read(id);
        var isKnown = newest is null || footing.IsOnNewest(newest.About);
        var isBehind = newest is not null && footing.GivesWayTo(newest.About);
        // Describe can rely on a save: without one, isKnown is true and the game's own history is
        // the revision.
        var data = isKnown
            ? new() { ["revision"] = (newest?.About.History.With(footing.History) ?? footing.History).ToString() }
            : SaveProtocols.Describe(newest!);
        // Without any save the game is told to push, not to pull, and gets none. With a save that
        // it neither builds on nor gives way to, push and pull are both 0 and it gets choice: 0
        // for a device, 1 for a name.
        data["show_choice_popup"] = isKnown || isBehind ? none : choice;
        data["need_force_push"] = isKnown ? 1 : 0;
        data["need_pull"] = isBehind ? 1 : 0;
        data["user_id"] = account.Id;
        data["username"] = accounts.NameOf(id);
        data["login_type"] = data["username"] is null ? 0 : 1;
        data["fullname"] = account.FullName;
        data["avatar_id"] = account.Avatar;
        data["avatar_frame"] = account.Frame;
        data["start_version"] = account.StartVersion;
        data["TestButton"] = account.IsTester ? 1 : 0;
        data["server_time"] = time.GetUtcNow().Exact();
        return Answer.Yes(data);
    }

    private static Answer TellCountry(Call call)
    {
        var code = Countries.Read(call.Header(Region));
        return Answer.Yes(new() { ["countryCode"] = code, ["country"] = Countries.NameOf(code) }) with { IsBare = true };
    }

    private Answer ChangeProfile(Call call)
    {
        try
        {
            var account = accounts.Get(call.Account);
            // Stored only once the text has been parsed, so malformed JSON changes nothing. A
            // blank name keeps the present one, but a missing avatar or frame becomes 1, so games
            // send both each time.
            accounts.SetProfile(Json.Parse(call["new_profile"], profile => account with
            {
                FullName = ((string?)profile["fullname"] ?? "").Trim() is { Length: > 0 } name ? Text.OneLine(name, LongestName) : account.FullName,
                Avatar = (int?)profile["avatar_id"] ?? 1,
                Frame = (int?)profile["avatar_frame"] ?? 1,
            }));
            return Answer.Yes();
        }
        catch (JsonException)
        {
            return Answer.No("form");
        }
    }

    private Answer Delete(Call call)
    {
        // Must come before the deletion, because it finds the other names through this account's
        // own name and salt, which go with it. The account is the call's own, not the user_id
        // argument.
        var stay = accounts.StayBeside(call.Account);
        farewells.Say(call.Account);
        accounts.Delete(call.Account);
        return Answer.Yes(new() { ["stays"] = string.Join(", ", stay) });
    }

    private static string VersionIn(string client)
    {
        try
        {
            // A version that is missing, too long or unreadable becomes empty, so it does not keep
            // a new device out.
            return Json.Parse(client, static about => (string?)about["app_version"]) is { Length: <= LongestWord } version ? version : "";
        }
        catch (JsonException)
        {
            return "";
        }
    }
}
