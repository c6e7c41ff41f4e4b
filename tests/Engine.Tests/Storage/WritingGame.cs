using System.Diagnostics;
using System.Globalization;

namespace Lumaren.Engine.Tests;

/// <summary>A game of its own that counts, writes each number and says so, until it is told to end or killed.</summary>
internal static class WritingGame
{
    public static void Main(string[] arguments)
    {
        if (arguments is not [var folder, var name, var last])
        {
            return;
        }
        using var file = new PreferenceFile(folder);
        for (var i = 1; i <= int.Parse(last, CultureInfo.InvariantCulture); i++)
        {
            var text = i.ToString(CultureInfo.InvariantCulture);
            file.Set(name + i % 7, text);
            file.Set(name + "Save", new string('x', 5000) + text);
            Console.Out.WriteLine(text);
        }
    }

    public static Process Start(string folder, string name, int last = int.MaxValue)
    {
        string[] arguments = [typeof(WritingGame).Assembly.Location, folder, name, last.ToString(CultureInfo.InvariantCulture)];
        return Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
    }
}
