Console.WriteLine("Lumaren");
