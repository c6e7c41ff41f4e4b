using Lumaren.Play;
using Lumaren.Play.Balancing;

try
{
    return args switch
    {
        ["balance", .. var words] => new Balance(PlayOptions.Read(words)).Run(),
        ["speed", .. var words] => SpeedTest.Run(PlayOptions.Read(words)),
        ["watch", .. var words] => Watching.Run(PlayOptions.Read(words)),
        [Workers.Command] => Workers.Serve(),
        _ => Explain(PlayOptions.Help),
    };
}
catch (FormatException wrong)
{
    return Explain($"{wrong.Message}\n\n{PlayOptions.Help}");
}

static int Explain(string text)
{
    Console.Error.WriteLine(text);
    return 2;
}
