using System.Reflection;

namespace Lumaren.Game.Tests.Screens;

public sealed class GalleryTests
{
    public static TheoryData<string> Paths => [.. Templates.DifferentPaths];

    /// <summary>Each screen opens with its examples, even in a narrow window, and every text finds room in every language.</summary>
    [Theory]
    [MemberData(nameof(Paths))]
    public void Screens_hold_their_texts(string path)
    {
        foreach (var language in new[] { "en", "de", "ja" })
        {
            using var game = HeadlessGame.Start();
            game.World.Resize(1334, 1000);
            Words.Language = language;
            Samples.Show(path);
            game.Run(2);
            game.World.Draw(new DrawBatch());
            var cut = game.World.Roots.SelectMany(static root => root.FindAll<Label>())
                .Where(static label => label is { IsOn: true, Hidden: false, Text.Length: > 0 } && IsCut(label));
            Assert.Empty(cut.Select(static label => $"\"{label.Text}\" on {label.Object}"));
        }
    }

    /// <summary>A button without a tap, or a part that nobody has written into the template, is found here and not by a player.</summary>
    [Theory]
    [MemberData(nameof(Paths))]
    public void Every_part_is_bound(string path)
    {
        if (path.StartsWith("Gallery/", StringComparison.Ordinal))
        {
            return;
        }
        using var game = HeadlessGame.Start();
        Samples.Show(path);
        var parts = game.World.Roots.SelectMany(static root => root.FindAll<Component>()).ToList();
        Assert.Empty(parts.OfType<Button>().Where(static button => button.Clicked is null).Select(static button => $"{button.Object} does nothing"));
        Assert.Empty(parts.SelectMany(MissingParts));
    }

    private static IEnumerable<string> MissingParts(Component screen)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var nullability = new NullabilityInfoContext();
        return screen.GetType().GetFields(Own)
            .Where(field => (field.FieldType.IsAssignableTo(typeof(SceneObject)) || field.FieldType.IsAssignableTo(typeof(Component)))
                && field.GetValue(screen) is null && nullability.Create(field).WriteState == NullabilityState.NotNull)
            .Select(field => $"{screen.GetType().Name}.{field.Name}");
    }

    private static bool IsCut(Label label)
    {
        var (text, box, camera) = (label.ContentSize, (Box)label.Object, World.Current.Camera);
        var isTooLong = label.LeastSize > 0 && (text.X > box.Size.X + 1 || text.Y > Math.Max(box.Size.Y, label.Size * label.LineHeight) + 1);
        var place = camera.ToWindow(box.Position);
        var isOutside = place.X < 0 || place.Y < 0 || place.X > camera.Window.X || place.Y > camera.Window.Y;
        return isTooLong || (isOutside && !IsInList(box));
    }

    private static bool IsInList(SceneObject? thing) => thing is not null && (thing.Get<Clipping>() is not null || IsInList(thing.Parent));
}
