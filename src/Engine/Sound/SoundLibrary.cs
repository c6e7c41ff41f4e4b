using System.Collections.Concurrent;

namespace Lumaren.Engine;

/// <summary>The sounds of the game's content by name.</summary>
public static class SoundLibrary
{
    private static readonly ConcurrentDictionary<(string Name, int Edition), float?> s_lengths = [];

    /// <summary>Seconds of a sound; null if there is none of this name.</summary>
    public static float? Length(string name) =>
        s_lengths.GetOrAdd((name, ContentStore.Shared.Edition), static sound => Read(sound.Name, static bytes => (float?)SoundFile.ReadSeconds(bytes)));

    /// <summary>Unpacks a sound, for the window that plays it. It takes a moment for long ones.</summary>
    public static SoundFile? Load(string name) => Read(name, static bytes => SoundFile.Read(bytes));

    private static T? Read<T>(string name, Func<byte[], T> read) => ContentStore.Shared.Read($"sounds/{name}{SoundFile.Ending}", read);
}
