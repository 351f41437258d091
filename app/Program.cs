using System.Globalization;
using App;

// the same game under every system language: some write a minus sign or a year in a way of their own
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

if (args is ["--help"])
{
    Console.Write(Options.Help);
    return 0;
}
Options? options = null;
try
{
    options = Options.Read(args);
    CrashLog.Watch(options.Data ?? DataFolder.Usual("kodama"));
    return await Command.Run(options);
}
catch (Exception exception) when (NotStarting.Explain(exception) is var (sentence, exitCode))
{
    Console.Error.WriteLine(sentence);
    // whoever has started it from the desktop sees no console
    if (options is { Steps: null, Shot: null, Sheet: [] } && exitCode != NotStarting.BrokenOff)
        Engine.GameWindow.Tell("こだまステージ", sentence.Replace(": ", ":\n", StringComparison.Ordinal));
    return exitCode;
}
