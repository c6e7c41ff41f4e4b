/*
 * Feeds command lines to Options.Read and compares either the values it yields or the whole
 * message of the OptionException. The wrong lines also go through CheckPlace, so a case passes
 * whichever of the two calls throws.
 */
namespace Lumaren.Desktop.Tests;

public sealed class OptionsTests
{
    private const string PasswordAtHome = "--password is for whoever plays on this computer: leave out --server and whatever only looks around.";

    [Fact]
    public void All_options_together_are_understood()
    {
        var options = Options.Read(["--level", "7", "--hospital", "1", "--size", "1280x720", "--shot", "ward.png", "--after", "2.5", "--save", "here"]);
        Assert.Equal((7, 1, (1280, 720), 2.5f), (options.Level, options.Hospital, options.Size, options.After));
        // Relative paths come back as full ones, resolved against the current directory.
        Assert.Equal((Path.GetFullPath("ward.png"), Path.GetFullPath("here")), (options.Shot, options.Save));
    }

    /// <summary>
    /// Each case is split at single spaces, so no value can contain one: "--password Anna Maria"
    /// becomes three words, and the last is refused as an option. The lowest level depends on the
    /// hospital: without one 1 is the bound, with hospital 2 it is 41, so 40 is refused.
    /// </summary>
    [Theory]
    [InlineData("--sise 1280x720", "There is no option \"--sise\".")]
    [InlineData("--size 1280", "--size wants a width and a height from 100 to 8192 like 1280x720, not \"1280\".")]
    [InlineData("--size 0x0", "--size wants a width and a height from 100 to 8192 like 1280x720, not \"0x0\".")]
    [InlineData("--hospital 5", "--hospital wants a whole number from 1 to 4, not \"5\".")]
    [InlineData("--hospital 2 --level 40", "--level wants a whole number from 41 on in this hospital, not \"40\".")]
    [InlineData("--level", "--level wants a whole number from 1 on.")]
    [InlineData("--after 1,5", "--after wants seconds like 2.5, not \"1,5\".")]
    [InlineData("--save --level 3", "--save wants a folder, not \"--level\".")]
    [InlineData("--without ads,sun", "--without wants server, analytics, ads, consent or purchases, not \"ads,sun\".")]
    [InlineData("--password Anna Maria", "There is no option \"Maria\".")]
    [InlineData("--password --save here", "--password wants the name by which somebody signs in, not \"--save\".")]
    [InlineData("--password Ada --server https://school", PasswordAtHome)]
    [InlineData("--level 3 --password Ada", PasswordAtHome)]
    [InlineData("--shot ward.jpg", "--shot wants a file that ends in .png, not \"ward.jpg\".")]
    public void A_wrong_option_is_told_with_what_is_right(string words, string message) =>
        Assert.Equal(message, Assert.Throws<OptionException>(() => Options.Read(words.Split(' ')).CheckPlace()).Message);
}
