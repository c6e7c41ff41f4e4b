/*
 * Checks how pictures are fetched by address, kept on the device and dropped when old, in a
 * headless game whose server is a double that records what it is asked for. Load asks
 * SocialResouces for a picture, lets 0.2 seconds of game time pass for the callback and returns
 * what came, or null. Pictures kept on the device lie in "user_datas" under the game's data
 * folder, which the tests look into directly.
 */
using Lumaren.Game.Tests.StartUp;

namespace Lumaren.Game.Tests.Social;

public sealed class OwnPictureTests : IDisposable
{
    internal const string Png = "iVBORw0KGgoAAAANSUhEUgAAAAgAAAAEAQMAAACJA+yzAAAAA1BMVEXoSG/lJgUGAAAAC0lEQVQI12NggAAAAAgAAS8g3TEAAAAASUVORK5CYII=";
    private const string Jpeg = "/9j/4AAQSkZJRgABAQAAAQABAAD/2wBDABsSFBcUERsXFhceHBsgKEIrKCUlKFE6PTBCYFVlZF9VXVtqeJmBanGQc1tdhbWGkJ6jq62rZ4C8ybqmx5moq6T/2wBDARweHigjKE4rK06kbl1upKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKT/wAARCAAIAAgDASIAAhEBAxEB/8QAFQABAQAAAAAAAAAAAAAAAAAAAAH/xAAUEAEAAAAAAAAAAAAAAAAAAAAA/8QAFQEBAQAAAAAAAAAAAAAAAAAAAwX/xAAUEQEAAAAAAAAAAAAAAAAAAAAA/9oADAMBAAIRAxEAPwCgETn/2Q==";

    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly ServerDouble _server = new();

    public OwnPictureTests() => Connection.Server = _server;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(Png)]
    [InlineData(Jpeg)]
    public void A_picture_is_fetched_once_and_lies_on_the_device_from_then_on(string file)
    {
        const string Address = "https://pictures.example/anna";
        _server.Files[Address] = Task.FromResult(Convert.FromBase64String(file));
        Assert.NotNull(Load(Address));
        Assert.NotNull(Load(Address));
        // Empties what is held in memory, so the third load has to find the picture on the device:
        // the server must still have been asked just once.
        SocialResouces.Instance.ClearAvatarCache();
        var kept = Load(Address);
        Assert.Single(_server.Asked, Address);

        var page = Pages.Get(kept!.Regions[0].Page);
        // Four bytes make a pixel and the fourth is its opacity. For a page of 8 by 8 this is
        // pixel 32 + 4 = 36, at byte 144. The middle must be opaque and the first corner clear.
        var middle = page.Pixels.AsSpan((page.Width * page.Height / 2 + page.Width / 2) * 4, 4);
        Assert.True(middle[3] == 255 && page.Pixels[3] == 0);
    }

    [Theory]
    [InlineData("https://pictures.example/text", "no picture")]
    [InlineData("https://pictures.example/cut", Png)]
    [InlineData("file:///etc/hostname", Png)]
    [InlineData("", Png)]
    public void What_is_no_picture_leaves_no_file(string address, string file)
    {
        // Rows with Png get the picture without its last 30 bytes, the other row gets plain text.
        _server.Files[address] = file == Png ? Task.FromResult(Convert.FromBase64String(Png)[..^30]) : ServerDouble.Text(file);
        Assert.Null(Load(address));
        Assert.False(Directory.Exists(Path.Combine(_game.World.Options.DataFolder, "user_datas")));
    }

    [Theory]
    [InlineData(3.99, true)]
    [InlineData(4.01, false)]
    public void Pictures_go_from_the_device_after_four_days(double days, bool isKept)
    {
        var folder = Directory.CreateDirectory(Path.Combine(_game.World.Options.DataFolder, "user_datas")).FullName;
        var file = Path.Combine(folder, "anna.jpg");
        File.WriteAllBytes(file, Convert.FromBase64String(Jpeg));
        // The age counts from the game's clock. 0.01 days are about 14 minutes on either side of
        // the limit.
        File.SetLastWriteTimeUtc(file, Clock.UtcNow.UtcDateTime.AddDays(-days));
        World.Place(new SceneObject("next start") { new SocialResouces() });
        _game.Run(0.1);
        Assert.Equal(isKept, File.Exists(file));
    }

    private Picture? Load(string address)
    {
        Picture? loaded = null;
        SocialResouces.Load(address, picture => loaded = picture);
        _game.Run(0.2);
        return loaded;
    }
}
