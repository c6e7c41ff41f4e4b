using Lumaren.Desktop;
using Lumaren.Engine;
using Lumaren.Engine.MonoGame;

Log.Written += (level, text) => Console.WriteLine($"{level}: {text}");
var starting = Task.Run(() =>
{
    var world = new World(new WorldOptions { Background = true, Date = () => DateTimeOffset.UtcNow });
    World.Place(new SceneObject("test card") { new TestCard() });
    return world;
});
using var window = new DesktopWindow("Lumaren", 1600, 900, starting);
window.Run();
