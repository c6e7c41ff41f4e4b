/*
 * Checks where the parts of a figure lie and which ones are seen, by comparing PointOf and Seen
 * with values worked out from the skeleton in Dummy. The first animation played shows its pose at
 * once, while a later one grows out of the pose before it and needs Advance. Higher tracks and
 * skins change only what they name.
 */
namespace Lumaren.Engine.Tests;

public class PoseTests
{
    private const string Still = """
        "still": { "length": 1 },
        "right": { "like": "still", "mirrored": true },
        "away": { "like": "still", "view": "back" },
        "point": { "length": 1, "keys": { "arm.angle": 90 } },
        "lean": { "length": 1, "keys": { "hips.angle": 90 } },
        "crouch": { "length": 1, "keys": { "hips.y": [0, 12], "hips.x": [0, 5] } },
        "kick": { "length": 1, "keys": { "thigh.free": 1, "thigh.angle": 90 } },
        "carry": { "length": 1, "keys": { "arm.angle": 45 } }
        """;

    [Theory]
    [InlineData("still", 10, 70, 10, 50)]
    [InlineData("right", -10, 70, -10, 50)]
    [InlineData("away", -8, 70, -8, 50)]
    [InlineData("point", 10, 70, -10, 70)]
    [InlineData("lean", 30, 30, 10, 30)]
    public void Joints_carry_each_other(string animation, float armX, float armY, float flagX, float flagY)
    {
        var figure = Dummy.Make(Still);
        figure.Play(0, animation);
        // Lean turns the arm's offset of 10 right and 30 up into 30 right and 10 down from the
        // hips at height 40, so it lies at 30, 30; the flag then lies 20 to its left.
        AssertNear(new(armX, armY), figure.PointOf("stick"));
        AssertNear(new(flagX, flagY), figure.PointOf("cloth"));
    }

    [Fact]
    public void Feet_stay_where_they_stand_while_the_body_moves()
    {
        var figure = Dummy.Make(Still);
        figure.Play(0, "still");
        var heel = new Vector2(0, -15);
        var stands = figure.PointOf("boot", heel);
        AssertNear(new(5, 5), stands);
        figure.Play(0, "crouch");
        for (var i = 0; i < 10; i++)
        {
            figure.Advance(0.1f);
            // The hips sink by 12 and shift by 5, yet the heel stays, during the blend too.
            AssertNear(stands, figure.PointOf("boot", heel));
        }
        figure.Play(0, "kick");
        figure.Advance(0.5f);
        // With thigh.free the foot lets go of the ground: the leg, 20 + 15 long, points left from
        // the thigh at 5, 40.
        AssertNear(new(5 - 35, 40), figure.PointOf("boot", heel));
    }

    [Fact]
    public void Higher_tracks_move_only_what_they_name_and_bring_what_goes_with_them()
    {
        var figure = Dummy.Make(Still);
        figure.Play(0, "lean");
        Assert.DoesNotContain("board", figure.Seen());
        figure.Play(1, "carry");
        figure.Advance(1);
        Assert.Contains("board", figure.Seen());
        AssertNear(new(30, 30), figure.PointOf("stick"));
        // The angles add up, 90 from the hips and 45 from the arm, while the arm's joint stays
        // where lean put it.
        AssertNear(new(30 - 20 * MathF.Sqrt(0.5f), 30 + 20 * MathF.Sqrt(0.5f)), figure.PointOf("stick", new(0, -20)));
        figure.Stop(1);
        figure.Advance(1);
        AssertNear(new(10, 30), figure.PointOf("stick", new(0, -20)));
        Assert.DoesNotContain("board", figure.Seen());
    }

    [Fact]
    public void One_animation_grows_out_of_the_other()
    {
        var figure = Dummy.Make(Still);
        figure.Play(0, "still");
        Assert.Equal(-20, Hand().Y, 0.01f);
        figure.Play(0, "point");
        Assert.Equal(-20, Hand().Y, 0.01f);
        figure.Advance(0.07f);
        // After 0.07 s the arm is between the two poses; after 0.27 s the blend is over.
        Assert.InRange(Hand().Y, -19, -5);
        figure.Advance(0.2f);
        AssertNear(new(-20, 0), Hand());

        Vector2 Hand() => figure.PointOf("stick", new(0, -20)) - figure.PointOf("stick");
    }

    [Fact]
    public void Skins_go_over_each_other_and_the_game_over_them()
    {
        var figure = Dummy.Make(Still, "plain", "tall");
        figure.Play(0, "away");
        Assert.Equal(["cloth", "stick", "long-pole"], figure.Seen());
        // The hips of "tall" are 60 up and the arm 30 more; from behind, its 12 counts as -12.
        AssertNear(new(-12, 90), figure.PointOf("stick"));
        figure.Hide("flag");
        figure.Show("pole", "pole.red");
        Assert.Equal(["stick", "pole.red"], figure.Seen());
        figure.ShowAsWorn("flag");
        figure.Wear("plain");
        Assert.Equal(["cloth", "stick", "pole.red"], figure.Seen());
        AssertNear(new(-8, 70), figure.PointOf("stick"));
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.05f, $"expected {expected}, not {actual}");
}
