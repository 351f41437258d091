using App;
using Engine;

if (args is ["--help"])
{
    Console.WriteLine(Options.Help);
    return 0;
}
try
{
    return await Command.Run(Options.Read(args));
}
catch (Exception exception) when (exception is ArgumentException or FormatException or ContentException or IOException)
{
    Console.Error.WriteLine(exception.Message);
    return 2;
}
