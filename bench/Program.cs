Console.WriteLine("frame COUNT SIZE | tree | rest | start");
