/*
 * Checks the clock and state of sounds without playing any file. The world is given a function for
 * lengths: one second for a sound, and null for "none", which makes that name unknown. The static
 * Sounds calls act on this world, and Step moves the sources on.
 */
namespace Lumaren.Engine.Tests;

public sealed class SoundTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Strict = true, SoundLength = static name => name == "none" ? null : 1 });

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_sound_lasts_its_time_and_starts_over_when_it_is_played_again()
    {
        Sounds.Play("bell", 0.5f);
        var bell = Sounds.Find("bell")!;
        // Sounds run on real time, so they go on while game time stands still.
        Clock.Scale = 0;
        _world.Step(0.75);
        Assert.Equal((true, 0.75f, 0.5f), (bell.IsPlaying, bell.Time, bell.Volume));
        Sounds.Play("bell");
        // Playing the same name again rewinds the one source and counts another start; it adds no
        // second source.
        Assert.Equal((0, 2), (bell.Time, bell.Starts));
        Assert.Same(bell, Assert.Single(_world.Sounds.Sources));
        _world.Step(0.75);
        _world.Step(0.75);
        Assert.False(bell.IsOn);
    }

    [Fact]
    public void Music_goes_on_until_it_is_stopped_and_waits_while_it_is_paused()
    {
        Sounds.Play("music", loop: true);
        var music = Sounds.Find("music")!;
        _world.Step(2.25);
        // The sound lasts one second, so 2.25 seconds of looping leave it at 0.25.
        Assert.Equal(0.25f, music.Time);
        music.Pause();
        _world.Step(0.25);
        Assert.Equal((true, false, 0.25f), (music.IsOn, music.IsPlaying, music.Time));
        music.Resume();
        _world.Step(0.25);
        Assert.Equal((true, 0.5f), (music.IsPlaying, music.Time));
        Sounds.Stop("music");
        Assert.False(music.IsOn);
        // Resume only ends a pause. It must not bring back a stopped sound.
        music.Pause();
        music.Resume();
        Assert.False(music.IsPlaying);
    }

    [Fact]
    public void The_length_is_known_without_unpacking() =>
        Assert.Equal(0.5f, SoundFile.ReadSeconds(new SoundFile(1000, 2, Loops: false, new short[1000]).ToBytes()));

    [Fact]
    public void An_unknown_sound_is_silent()
    {
        Sounds.Play("none");
        Sounds.Stop("none");
        Assert.Null(Sounds.Find("none"));
        Assert.Empty(_world.Sounds.Sources);
    }
}
