/*
 * Turns samples into the bytes of a sound file and back, and checks how exact and how small the
 * result is. The sound is made up of a sine, with noise in one case, and ends with the largest
 * jump that 16 bits allow.
 */
namespace Lumaren.Content.Tests;

public class SoundFileTests
{
    [Theory]
    [InlineData(1, 0.2f, 0)]
    [InlineData(2, 0.9f, 0)]
    [InlineData(2, 0.4f, 0.6f)]
    public void What_is_stored_comes_back_but_for_the_last_two_bits(int channels, float tone, float noise)
    {
        // A fixed seed, so that a failure comes back in the next run.
        var chance = new Random(5);
        short[] samples = [.. Enumerable.Range(0, 20_001 * channels).Select(i =>
            (short)(short.MaxValue * (tone * MathF.Sin(i * 0.05f) + noise * (chance.NextSingle() * 2 - 1)))), short.MaxValue, short.MinValue];

        var bytes = new SoundFile(32000, channels, true, samples).ToBytes();
        var sound = SoundFile.Read(bytes);

        Assert.Equal((32000, channels, true, samples.Length), (sound.Rate, sound.Channels, sound.Loops, sound.Samples.Length));
        // Losing two bits can change a sample by up to 3.
        Assert.All(samples.Zip(sound.Samples), static pair => Assert.InRange(pair.First - pair.Second, -3, 3));
    }

    [Fact]
    public void Soft_tones_take_less_than_half_the_space()
    {
        short[] samples = [.. Enumerable.Range(0, 32_000).Select(static i => (short)(3000 * MathF.Sin(i * 0.08f)))];
        // A sample takes two bytes in memory, so one byte for each is half the space.
        Assert.InRange(new SoundFile(32000, 1, false, samples).ToBytes().Length, 1, samples.Length);
    }
}
