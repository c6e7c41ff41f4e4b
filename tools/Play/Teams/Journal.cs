using Lumaren.Server.Storage;

namespace Lumaren.Play.Teams;

/// <summary>
/// A journal within the server's file. It is written together with each deed, so it knows who was in which team when a line was
/// said, also when line and team are long gone.
/// </summary>
internal static class Journal
{
    private const string Begin = """
        CREATE TABLE journal (
            place INTEGER PRIMARY KEY AUTOINCREMENT, what TEXT NOT NULL, team INTEGER NOT NULL, player INTEGER NOT NULL,
            number INTEGER NOT NULL DEFAULT 0, kind INTEGER NOT NULL DEFAULT 0, text TEXT NOT NULL DEFAULT '');
        CREATE TRIGGER note_line AFTER INSERT ON lines BEGIN
            INSERT INTO journal (what, team, player, number, kind, text) VALUES ('line', NEW.team, NEW.player, NEW.id, NEW.kind, NEW.text);
        END;
        CREATE TRIGGER note_newcomer AFTER INSERT ON members BEGIN
            INSERT INTO journal (what, team, player) VALUES ('came', NEW.team, NEW.player);
        END;
        CREATE TRIGGER note_farewell AFTER DELETE ON members BEGIN
            INSERT INTO journal (what, team, player) VALUES ('left', OLD.team, OLD.player);
        END;
        CREATE TRIGGER note_help AFTER INSERT ON helps BEGIN
            INSERT INTO journal (what, team, player, number, kind) VALUES ('help', 0, NEW.player, NEW.line, NEW.kind);
        END;
        CREATE TRIGGER note_letter AFTER INSERT ON mails WHEN NEW.sent_by = 'Social' BEGIN
            INSERT INTO journal (what, team, player, number, text) VALUES ('letter', 0, NEW.account, NEW.id, NEW.gift);
        END;
        CREATE TRIGGER note_team AFTER INSERT ON teams BEGIN
            INSERT INTO journal (what, team, player, text) VALUES ('team', NEW.id, NEW.leader, NEW.name);
        END;
        CREATE TRIGGER note_change AFTER UPDATE ON teams BEGIN
            INSERT INTO journal (what, team, player, text) VALUES ('change', NEW.id, NEW.leader, NEW.name);
        END;
        """;

    /// <summary>Lets the server's file keep one from now on.</summary>
    public static void BeginIn(Database database) => database.Together(() => database.Run(Begin));

    public static IReadOnlyList<Entry> Read(Database database) => database.Read(
        "SELECT place, what, team, player, number, kind, text FROM journal ORDER BY place",
        static row => new Entry(row.GetInt32(0), row.GetString(1), row.GetInt32(2), row.GetInt64(3), row.GetInt32(4), row.GetInt32(5), row.GetString(6)));
}
