/*
 * Sends two tables and a text file through EncryptEditor and back, in a temporary folder with a
 * subfolder. Both directions must leave alone what is already in the wanted state, and the text
 * file must stay as it is throughout.
 */
using Lumaren.Game;

namespace Lumaren.Play.Tests;

public sealed class EncryptTests
{
    [Fact]
    public void Tables_are_encrypted_once_and_come_back_as_they_were()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-");
        try
        {
            var tables = new Dictionary<string, string> { ["Snow.json"] = """{ "1": { "Balls": 3 } }""", ["more/Eis.json"] = """["Grüße"]""", ["notes.txt"] = "Snow" };
            folder.CreateSubdirectory("more");
            foreach (var (name, text) in tables)
            {
                File.WriteAllText(Path.Combine(folder.FullName, name), text);
            }
            // Nothing is encrypted yet, so this must change nothing.
            EncryptEditor.DecryptAllFilesInFolder(folder.FullName);
            EncryptEditor.EncryptAllFilesInFolder(folder.FullName);
            // If the second run encrypted again, decrypting once below would not bring back the
            // text.
            EncryptEditor.EncryptAllFilesInFolder(folder.FullName);
            Assert.Equal(tables["Snow.json"], EncryptUtils.DecryptStringDefault(Read("Snow.json")));
            Assert.Equal("Snow", Read("notes.txt"));
            EncryptEditor.DecryptAllFilesInFolder(folder.FullName);
            Assert.All(tables, each => Assert.Equal(each.Value, Read(each.Key)));
        }
        finally
        {
            folder.Delete(recursive: true);
        }

        string Read(string name) => File.ReadAllText(Path.Combine(folder.FullName, name));
    }
}
