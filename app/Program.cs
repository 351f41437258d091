using App;

if (args is ["--help"])
{
    Console.Write(Options.Help);
    return 0;
}
try
{
    var options = Options.Read(args);
    CrashLog.Watch(options.Data ?? DataFolder.Usual("kodama"));
    return await Command.Run(options);
}
catch (Exception exception) when (NotStarting.Explain(exception) is var (sentence, exitCode))
{
    Console.Error.WriteLine(sentence);
    return exitCode;
}
