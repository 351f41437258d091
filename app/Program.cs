using App;
using Engine;

if (args is ["--help"])
{
    Console.WriteLine(Options.Help);
    return 0;
}
try
{
    return Command.Run(Options.Read(args));
}
catch (Exception exception) when (exception is ArgumentException or FormatException or ContentException)
{
    Console.Error.WriteLine(exception.Message);
    return 2;
}
