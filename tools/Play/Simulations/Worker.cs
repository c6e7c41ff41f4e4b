using System.Diagnostics;
using System.Text.Json;

namespace Lumaren.Play.Simulations;

/// <summary>
/// A process that does one job after another: a game on one device, or the server. What a job has left running goes on until the
/// process ends, at the latest with the simulation.
/// </summary>
/// <param name="isShort">It will be killed before long.</param>
internal sealed class Worker(bool isShort = false) : IDisposable
{
    public const string Command = "work";

    /// <summary>Stands behind each answer. Whoever is killed in the middle of one has not given it.</summary>
    private const char Whole = '\u0003';

    private readonly Process _process = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "Lumaren.Play.exe" : "Lumaren.Play"), Command)
    {
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
        // Whatever is killed soon does not pay for code that runs fast.
        Environment = { ["DOTNET_TieredCompilation"] = isShort ? "1" : "0", ["DOTNET_TieredPGO"] = "0" },
    })!;

    /// <summary>The other side. Jobs and answers are lines; an empty one says that the job is done.</summary>
    public static int Serve()
    {
        while (Console.ReadLine() is { } line)
        {
            var name = line[..line.IndexOf(' ')];
            var job = (IJob<object>)JsonSerializer.Deserialize(line[name.Length..], Type.GetType(name, throwOnError: true)!)!;
            foreach (var answer in job.Do())
            {
                Console.WriteLine(JsonSerializer.Serialize(answer) + Whole);
            }
            Console.WriteLine();
        }
        return 0;
    }

    /// <summary>Begins a job and returns its answers as they come, until it is done or the process has ended.</summary>
    public IEnumerable<TAnswer> Do<TAnswer>(IJob<TAnswer> job)
        where TAnswer : class
    {
        try
        {
            _process.StandardInput.WriteLine($"{job.GetType()} {JsonSerializer.Serialize<object>(job)}");
        }
        catch (IOException)
        {
            // It was killed before it could begin, and there is nothing to listen to.
        }
        return Listen<TAnswer>();
    }

    /// <summary>Ends the process in the middle of whatever it does.</summary>
    public void Kill()
    {
        _process.Kill();
        _process.WaitForExit();
    }

    public void Dispose()
    {
        if (!_process.HasExited)
        {
            // It ends with its last line.
            _process.StandardInput.Close();
            _process.WaitForExit();
        }
        _process.Dispose();
    }

    private IEnumerable<TAnswer> Listen<TAnswer>()
    {
        while (_process.StandardOutput.ReadLine() is { Length: > 0 } line && line[^1] == Whole)
        {
            yield return JsonSerializer.Deserialize<TAnswer>(line[..^1])!;
        }
    }
}
