using Lumaren.Benchmarks;

new EmptyWindow().Run();
