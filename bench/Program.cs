using System.Globalization;

switch (args)
{
    case ["frame", var count, var size]: Bench.FrameBench.Run(Number(count), Number(size)); break;
    case ["pictures", var output, .. var names]: Bench.ContactSheet.Write(output, names); break;
    default: Console.WriteLine("frame COUNT SIZE | tree | rest | start | pictures OUT.png [NAME|FOLDER ...] [@SCALE]"); break;
}

static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
