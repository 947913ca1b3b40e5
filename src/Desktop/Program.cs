Console.WriteLine("Tin Brigade");
