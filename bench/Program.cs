switch (args)
{
    case ["pictures", var output, .. var names]: Bench.ContactSheet.Write(output, names); break;
    default: Console.WriteLine("frame COUNT SIZE | tree | rest | start | pictures OUT.png [NAME|FOLDER ...] [@SCALE]"); break;
}
