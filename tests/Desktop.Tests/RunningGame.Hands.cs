using System.Diagnostics;

namespace Lumaren.Desktop.Tests;

// What a player does with mouse and keyboard.
internal sealed partial class RunningGame
{
    /// <summary>Clicks these places of its window round and round until the log says this.</summary>
    public void ClickUntil(string text, params Vector2[] places)
    {
        const int MostRounds = 40;
        var window = FindWindow();
        foreach (var pixel in Enumerable.Repeat(places, MostRounds).SelectMany(static round => round))
        {
            Click(window, pixel);
            if (Says(text, within: TimeSpan.FromSeconds(1)))
            {
                return;
            }
        }
        throw Missing(text);
    }

    /// <summary>Clicks where somebody says who hears the log, until it says this.</summary>
    public void ClickUntil(string text, Func<Vector2> next, Action<string> hear)
    {
        const int MostClicks = 400;
        var pause = TimeSpan.FromSeconds(0.7);
        var window = FindWindow();
        for (var clicks = 0; clicks < MostClicks; clicks++)
        {
            Click(window, next());
            var watch = Stopwatch.StartNew();
            while (pause - watch.Elapsed is var left && left > TimeSpan.Zero)
            {
                if (_log.TryTake(out var line, left))
                {
                    hear(line);
                    if (line.Contains(text))
                    {
                        return;
                    }
                }
            }
        }
        throw Missing(text);
    }

    /// <summary>Presses a key, which closes what lies above, and clicks there, again and again until the log says this.</summary>
    public void PressUntil(string text, string key, Vector2 place)
    {
        const int MostRounds = 40;
        var window = FindWindow();
        for (var round = 0; round < MostRounds; round++)
        {
            Click(window, place);
            if (Says(text, within: TimeSpan.FromSeconds(2)))
            {
                return;
            }
            _screen!.Do("key", key);
        }
        throw Missing(text);
    }

    /// <summary>
    /// Clicks there and waits until the log says this. Only a click that has long remained without an answer is made again, as the
    /// next one may hit something else. On a busy machine the game hears it late, so what counts is how long the game has worked since.
    /// </summary>
    public string Click(Vector2 place, string until)
    {
        var work = TimeSpan.FromSeconds(3);
        var clicked = -work;
        var window = FindWindow();
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < s_patience;)
        {
            if (_process.TotalProcessorTime - clicked >= work)
            {
                Click(window, place);
                clicked = _process.TotalProcessorTime;
            }
            if (Hear(until, within: TimeSpan.FromSeconds(4)) is { } line)
            {
                return line;
            }
        }
        throw Missing(until);
    }

    /// <summary>Writes something into the field that is there.</summary>
    public void Write(Vector2 field, string text)
    {
        Click(FindWindow(), field);
        // A busy game would otherwise find the first letters together with the click, and give them to the field before.
        var clicked = _process.TotalProcessorTime;
        SpinWait.SpinUntil(() => _process.TotalProcessorTime - clicked >= TimeSpan.FromSeconds(0.5), s_patience);
        Write(text);
    }

    /// <summary>Writes a line where the game waits for one, and again if the log does not say this.</summary>
    public void WriteLine(string text, string until)
    {
        const int MostTries = 15;
        for (var tries = 0; tries < MostTries; tries++)
        {
            Write(text);
            _screen!.Do("key", "Return");
            if (Says(until, within: TimeSpan.FromSeconds(8)))
            {
                return;
            }
        }
        throw Missing(until);
    }

    private string FindWindow() => _screen!.Do("search", "--name", "^Lumaren$").Split('\n')[0];

    private void Click(string window, Vector2 pixel) =>
        _screen!.Do("mousemove", "--window", window, $"{pixel.X:0}", $"{pixel.Y:0}", "click", "1");

    private void Write(string text) => _screen!.Do("type", "--delay", "60", text);
}
