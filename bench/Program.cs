Console.WriteLine("Lanternfall's bench");
