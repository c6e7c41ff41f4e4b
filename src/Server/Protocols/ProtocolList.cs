/*
 * Builds the tables, rules and protocols of the server on one database, and answers what games
 * post to it. A request goes from Answer to the first AnswerTo, which finds the protocol by name
 * and limits the size of the form, and on to the second, which reads the form, waits for a turn,
 * finds the device and calls the protocol. Refusals and failures become an Answer too, but a wait
 * that is given up leaves as an exception. Open makes the list, AddTo puts it on the web
 * application, and Close and Dispose end it.
 */
using System.Net;
using System.Net.Http.Headers;
using Lumaren.Server.Accounts;
using Lumaren.Server.Calendar;
using Lumaren.Server.Channels;
using Lumaren.Server.Deeds;
using Lumaren.Server.Economy;
using Lumaren.Server.Events;
using Lumaren.Server.Files;
using Lumaren.Server.Mails;
using Lumaren.Server.Saves;
using Lumaren.Server.Storage;
using Lumaren.Server.Teams;
using Lumaren.Server.Village;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Protocols;

/// <summary>Everything that games can ask. A newer game may ask for more, and is refused.</summary>
internal sealed class ProtocolList : IDisposable
{
    private const string Path = "/apix/";

    /// <summary>Only whole saves are larger.</summary>
    private const int LargestUsualForm = 32 << 10;

    private const int LargeFormsAtOnce = 32;
    /// <summary>
    /// Half of all, so that one address can't take every place. The same goes for questions below.
    /// </summary>
    private const int LargeFormsOfOneAddress = 16;

    /// <summary>All wait for one file, each on a thread.</summary>
    private const int QuestionsAtOnce = 4;
    private const int QuestionsOfOneAddress = 2;

    private readonly IAccounts _accounts;
    private readonly Newcomers _newcomers = new();
    private readonly TeamChannel _channel;
    /// <summary>
    /// By the last word of the address, in its exact case. It is filled once, in the constructor,
    /// and requests only read it.
    /// </summary>
    private readonly Dictionary<string, Protocol> _all;

    /// <summary>Whoever opens many lines and never ends what he says there would fill the memory otherwise.</summary>
    private readonly Turns _largeForms = new(LargeFormsAtOnce, LargeFormsOfOneAddress);

    /// <summary>Whoever asks for his save on many lines and never reads it would fill the memory, too.</summary>
    private readonly Turns _toldSaves = new(int.MaxValue, LargeFormsOfOneAddress);

    /// <summary>For what has no turns of its own.</summary>
    private readonly Turns _questions = new(QuestionsAtOnce, QuestionsOfOneAddress);

    /// <summary>
    /// The order matters: each object gets those made before it, and all share one database and one
    /// clock. No game can ask yet, since AddTo comes later.
    /// </summary>
    private ProtocolList(Database database, ServerOptions options, ArtShelf art)
    {
        Database = database;
        var (time, hasVillage) = (options.Time, options.HasVillage);
        _accounts = new AccountTable(database, time);
        var saves = new SaveTable(database, _accounts, time);
        var mails = new MailTable(database, time);
        var (villagers, wards, translations) = (new Villagers(ContentStore.BuiltIn), new Wards(ContentStore.BuiltIn), new Translations(ContentStore.BuiltIn));
        var names = new VillageNames(villagers, translations);
        IPeople people = hasVillage ? new Everybody(new PeopleTable(database), villagers, wards, time) : new PeopleTable(database);
        var (teams, talks) = (new TeamTable(database, time), new TalkTable(database, time));
        talks.LeaveOutOldNumbers();
        if (hasVillage)
        {
            // The village is settled here, before the rules and protocols exist that work on the
            // same teams and talks.
            new Settlers(database, teams, talks, villagers, names).Settle();
        }
        // It gets the same turns as protocols without their own, so whatever it takes there counts
        // toward the same four.
        _channel = new TeamChannel(_accounts, time, _questions);
        var helps = new HelpRules(teams, talks, people, mails, new HelpTable(ContentStore.BuiltIn), time);
        var teamRules = new TeamRules(teams, talks, people);
        var guests = new VillageGuests(teams, talks, people, teamRules, villagers, time);
        var levels = new MeasuredLevels(ContentStore.BuiltIn);
        var (contests, choices) = (new ContestTable(database, time), new ChoiceTable(database));
        var (runs, draws) = (new MeasuredRuns(ContentStore.BuiltIn), options.Chance ?? Random.Shared);
        var races = new ContestRules(contests, VillageRace.Make(villagers, levels), time, draws);
        var lines = new VillageLines(translations, wards, ContentStore.BuiltIn);
        var village = new VillageChat(teams, talks, people, helps, guests, villagers, lines, new VillageRacers(races), time);
        // With a village, each team and chat rule is wrapped by village.Before, and the village
        // adds a deed of its own. The help rules stay as they are either way.
        var deeds = new DeedBook(database, _channel,
        [
            .. teamRules.All.Concat(new ChatRules(teams, talks, people).All).Select(rule => hasVillage ? village.Before(rule) : rule),
            .. helps.All,
            .. hasVillage ? [village.Passing] : Array.Empty<(string, Func<Deed, Outcome>)>(),
        ]);
        // The book needs the channel and the channel needs the book, so one of them has to be set
        // afterwards.
        _channel.Deeds = deeds;
        // Answers about races and rushes run inside database.Together. The copy made by "with"
        // keeps the name, form and turns, and its new answer calls that of the protocol it was
        // copied from, not itself. Two protocols of one name would make ToDictionary throw, and
        // the server would not start.
        _all = ((Protocol[])
        [
            .. new AccountProtocols(_accounts, _newcomers, saves, new Farewells(_accounts, saves, mails, contests, choices, deeds, _channel), deeds, time).All,
            .. new SaveProtocols(saves).All,
            .. new CalendarProtocols(time, art).All,
            .. new EventProtocols(new Missions(ContentStore.BuiltIn, choices, people, levels), time).All,
            .. new RaceProtocols(races, people, villagers, wards, levels, time).All
                .Select(protocol => protocol with { Answer = call => database.Together(() => protocol.Answer(call)) }),
            .. new RushProtocols(new ContestRules(contests, VillageRush.Make(villagers, runs), time, draws), choices, people, villagers, new RushWards(ContentStore.BuiltIn), runs, time).All
                .Select(protocol => protocol with { Answer = call => database.Together(() => protocol.Answer(call)) }),
            .. new EconomyProtocols(new EconomyTable(database, time)).All,
            .. new MailProtocols(mails, new Occasions(ContentStore.BuiltIn, saves, time), translations, names).All,
            .. new TeamProtocols(deeds, new Boards(teams, people, time), people, saves, names, new VillageAchievements(ContentStore.BuiltIn, wards)).All,
        ]).ToDictionary(static protocol => protocol.Name);
    }

    public Database Database { get; }

    public IReadOnlyCollection<Protocol> All => _all.Values;

    /// <summary>Opens the server's file, and founds the village in it if there is to be one.</summary>
    public static ProtocolList Open(ServerOptions options, ArtShelf art)
    {
        var database = new Database(options.Folder);
        try
        {
            return new(database, options, art);
        }
        catch
        {
            // The constructor has failed, so there is no list whose Dispose could close the
            // database.
            database.Dispose();
            throw;
        }
    }

    /// <summary>
    /// One route serves all protocols; the name is looked up at each request. The channel adds its
    /// own.
    /// </summary>
    public void AddTo(WebApplication app)
    {
        app.MapPost(Path + "{name}", Answer);
        _channel.AddTo(app);
    }

    /// <summary>Ends the lines that are open, which would hold up the server's end.</summary>
    public void Close() => _channel.Close();

    /// <summary>
    /// The database goes last, after the turns and the newcomers. The channel's lines are not ended
    /// here but by Close.
    /// </summary>
    public void Dispose()
    {
        foreach (var protocol in All)
        {
            protocol.Turns?.Dispose();
        }
        _largeForms.Dispose();
        _toldSaves.Dispose();
        _questions.Dispose();
        _newcomers.Dispose();
        Database.Dispose();
    }

    /// <summary>
    /// A refusal is sent as an ordinary response, too: the game finds the no in the status within
    /// the JSON.
    /// </summary>
    private async Task Answer(HttpContext context)
    {
        var answer = await AnswerTo((string)context.Request.RouteValues["name"]!, context.Request);
        context.Response.ContentType = "application/json";
        await context.Response.WriteAsync(answer.ToJson());
    }

    /// <summary>
    /// A form that does not tell its length may have any, so it waits for a room like a large one.
    /// With 32768 bytes a form needs none, with 32769 it does.
    /// </summary>
    private async Task<Answer> AnswerTo(string name, HttpRequest request)
    {
        if (!_all.TryGetValue(name, out var protocol))
        {
            return Protocols.Answer.No("not_now");
        }
        // The limit can be set only until the body is being read; after that the feature is
        // read-only, and setting it would throw. Some hosts don't offer it at all.
        if (!protocol.IsLarge && request.HttpContext.Features.Get<IHttpMaxRequestBodySizeFeature>() is { IsReadOnly: false } size)
        {
            size.MaxRequestBodySize = LargestUsualForm;
        }
        // Callers without an address all count as one, and share its limits.
        var address = request.HttpContext.Connection.RemoteIpAddress ?? IPAddress.None;
        // A game of its own: on a slow line it takes long, and its player asks for other things meanwhile.
        using var room = request.ContentLength is null or > LargestUsualForm
            ? await _largeForms.Take(address, request.GetHashCode(), request.HttpContext.RequestAborted)
            : null;
        // Awaited here, not handed on as a task: otherwise the room would be given back at once,
        // while the form is still being read.
        return await AnswerTo(protocol, request, address);
    }

    /// <summary>
    /// The form is read before a turn is taken, so that a slow line does not hold one of the few
    /// turns. A place among the told saves is kept until the request is over, the turn only until
    /// the answer is made.
    /// </summary>
    private async Task<Answer> AnswerTo(Protocol protocol, HttpRequest request, IPAddress address)
    {
        IFormCollection form;
        // A broken form is answered with a no. A BadHttpRequestException, as for a body over the
        // limit, is an IOException as well, but is let through, so that it keeps its own HTTP
        // status.
        try
        {
            // A form without fields comes without a type.
            form = request.HasFormContentType ? await request.ReadFormAsync() : FormCollection.Empty;
        }
        catch (Exception wrong) when (wrong is InvalidDataException or IOException and not BadHttpRequestException)
        {
            return Protocols.Answer.No("form");
        }
        // Whoever asks within the game always reads the answer.
        if (protocol.TellsSaves && request.HttpContext.Connection.RemoteIpAddress is not null)
        {
            // Until the answer has gone out.
            request.HttpContext.Response.RegisterForDispose(await _toldSaves.Take(address, request.HttpContext.GetHashCode(), request.HttpContext.RequestAborted));
        }
        // What follows the scheme, whichever that is: "Bearer abc" gives "abc". A header that is
        // missing or has one word alone gives an empty secret.
        var secret = AuthenticationHeaderValue.TryParse(request.Headers.Authorization, out var proof) ? proof.Parameter ?? "" : "";
        // If the wait for a turn is given up, neither catch below takes the
        // OperationCanceledException, so no JSON is written. Turns.TellWhoGotNone can make a 503
        // of it.
        try
        {
            // Requests with the same secret from one address go one after another. So do those
            // without any, as if they were one game.
            using var turn = await (protocol.Turns ?? _questions).Take(address, secret.GetHashCode(), request.HttpContext.RequestAborted);
            // Looked up within the turn, as it asks the database. A protocol that needs no login
            // may get a null device, and must not read Call.Account then, which would throw.
            var device = secret.Length == 0 ? null : _accounts.FindDevice(secret);
            return protocol.NeedsLogin && device is null ? Protocols.Answer.No("login", new() { ["need_relogin"] = 1 })
                : protocol.Form.Any(field => !form.ContainsKey(field)) ? Protocols.Answer.No("form")
                : protocol.Answer(new Call(form, request.Headers, secret, device) { Address = address });
        }
        catch (SqliteException failure)
        {
            // A full disk, for example. What is there stays, and the game tries again.
            Log.Error($"\"{protocol.Name}\" could not be answered", failure);
            return Protocols.Answer.No("storage");
        }
        catch (Exception failure) when (failure is not OperationCanceledException)
        {
            Log.Error($"\"{protocol.Name}\" failed", failure);
            return Protocols.Answer.No("failure");
        }
    }
}
