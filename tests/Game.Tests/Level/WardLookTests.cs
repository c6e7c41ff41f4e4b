/*
 * Puts up a ward at a chosen level, lets its frames run and checks what the scene then shows: dust
 * sheets, comforts, the nurse's pose, small movements and the doctors' board. Tests that compare
 * before and after pass begins: false, look once, call PlayGame themselves and look again. Saved
 * purchases are written in the change callback given to the ward. Results come from the
 * controllers' shared instances and from sprites, so the ward has to stand before they are asked,
 * and using takes it down at the end.
 */
using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Level;

public sealed class WardLookTests
{
    /// <summary>
    /// Chair and Plant are rows of GameSetting.PatienceID. The save keys that mark a comfort as
    /// known count differently: the plant in row 1 goes with "LV_Unlock1Patience2", while chairs
    /// are numbered from 0 by piece.
    /// </summary>
    private const int Chair = 0;
    private const int Plant = 1;

    // The x-ray opens at level 19.
    [Theory]
    [InlineData(18, false, false)]
    [InlineData(19, false, true)]
    [InlineData(20, true, true)]
    public void Behind_the_card_only_what_opens_with_this_level_is_still_covered(int level, bool isOpenBefore, bool isOpenAfter)
    {
        // The ward still waits when the first check is made. At 19 the station is locked then and
        // open three seconds after PlayGame; at 20 both checks find it open, at 18 neither does.
        using var ward = new Ward(level, begins: false);
        var station = DevicesController.Instance._Devices_All[7]!;
        ward.Run(0.1);
        Assert.Equal((isOpenBefore, isOpenBefore), (station.isUnlock, IsUncovered()));
        GameController.Instance!.PlayGame();
        ward.Run(3);
        // The flag and the sprite are compared together, so a station that unlocks but stays
        // covered fails as well.
        Assert.Equal((isOpenAfter, isOpenAfter), (station.isUnlock, IsUncovered()));

        // Under a dust sheet nothing is seen of the parts that move.
        bool IsUncovered() => !station.Look.Part("front")!.Get<Sprite>()!.Hidden;
    }

    /// <summary>
    /// The station opens at 19, so its sheet is due at 15. At 14 the parts named "before" still
    /// stand there, at 15 the main part is seen with its front hidden, and at 30 the front is seen
    /// too.
    /// </summary>
    [Theory]
    [InlineData(14, true, true, false)]
    [InlineData(15, true, false, true)]
    [InlineData(30, false, false, true)]
    public void Four_levels_before_a_station_opens_its_dust_sheet_takes_the_place_of_something_quiet(
        int level, bool isLocked, bool isSomethingElse, bool isStation)
    {
        using var ward = new Ward(level);
        ward.Run(3);
        var look = DevicesController.Instance._Devices_All[7]!.Look;
        Assert.Equal((isSomethingElse, isStation, isLocked), (IsSeen("before"), IsSeen(StationLook.Main), !IsSeen("front")));
        Assert.Equal(isSomethingElse, IsSeen("before-lights"));

        bool IsSeen(string part) => !look.Part(part)!.Get<Sprite>()!.Hidden;
    }

    [Theory]
    [InlineData(false, false, false, false)]
    [InlineData(true, false, false, true)]
    [InlineData(true, true, true, true)]
    public void Comforts_stand_there_once_they_are_bought_and_new_ones_appear_as_the_level_begins(
        bool isBought, bool isKnown, bool isThereBefore, bool isThereAfter)
    {
        // A bought comfort that is also known stands there at once. One that is bought but not yet
        // known waits for PlayGame, and one that was not bought never appears.
        using var ward = new Ward(40, begins: false, change: () =>
        {
            foreach (var row in (ReadOnlySpan<int>)[Chair, Plant])
            {
                GameData.SetPatience(GameSetting.PatienceID[row], isBought ? 1 : 0);
            }
            Preferences.SetInt("LV_Unlock1_Chair0", isKnown ? 1 : 0);
            GameData.SetRankUpgrade("LV_Unlock1Patience2", isKnown ? 1 : 0);
        });
        Assert.Equal((isThereBefore, isThereBefore), Seen());
        GameController.Instance!.PlayGame();
        // No time runs between PlayGame and this check, so new comforts have to appear within the
        // call itself.
        Assert.Equal((isThereAfter, isThereAfter), Seen());

        (bool, bool) Seen() => (Array.Exists(ward.Patients._Chair, static chair => chair.Active), ward.Patients._Patience[0].Active);
    }

    [Fact]
    public void Two_chairs_bought_at_once_are_both_known_from_then_on()
    {
        // The amount 2 stands for two chairs, and no key marks either as known, so both are new.
        // Afterwards each has its own key set to 1.
        using var ward = new Ward(40, begins: false, change: static () => GameData.SetPatience(GameSetting.PatienceID[Chair], 2));
        Assert.DoesNotContain(ward.Patients._Chair, static chair => chair.Active);
        GameController.Instance!.PlayGame();
        Assert.All(ward.Patients._Chair, static chair => Assert.True(chair.Active));
        Assert.Equal((1, 1), (Preferences.GetInt("LV_Unlock1_Chair0"), Preferences.GetInt("LV_Unlock1_Chair1")));
    }

    [Theory]
    [InlineData(3, "hi")]
    [InlineData(4, "idle")]
    public void The_nurse_waves_unless_she_begins_with_pills_on_her_tray(int level, string pose)
    {
        using var ward = new Ward(level);
        ward.Run(0.5);
        Assert.Equal(pose, NurseController.Instance.nurseMovement.anmin.Playing(0));
    }

    [Fact]
    public void Whatever_lives_in_the_ward_moves_a_little_and_never_far()
    {
        const float Furthest = 6;
        using var ward = new Ward(40, begins: false, change: static () =>
        {
            // Row 0, the chairs, is left out. The other comforts are saved as bought and as known,
            // so they stand there from the first frame.
            for (var row = 1; row < GameSetting.PatienceID.Count; row++)
            {
                GameData.SetPatience(GameSetting.PatienceID[row], 1);
                GameData.SetRankUpgrade($"LV_Unlock1Patience{row + 1}", 1);
            }
        });
        // The list is taken once, because index i has to mean the same thing in places and colours
        // through all 360 frames.
        var things = ManagerHospital.Instance!.Object.FindAll<Liveliness>().Select(static life => life.Object).ToList();
        var nurse = NurseController.Instance.nurseMovement;
        var places = things.ConvertAll(static _ => new List<Vector2[]>());
        var colours = things.ConvertAll(static _ => new HashSet<Colour>());
        for (var frame = 0; frame < 6 * 60; frame++)
        {
            // She passes the plant, then the mouse.
            var passed = frame < 3 * 60 ? "plant-leaves" : "toy-train-mouse";
            // Her place and isMoving are set again before every frame, so that her own movement in
            // the step before cannot carry her away from the thing she is to pass.
            nurse.Object.LocalPosition = things.Single(thing => thing.Name == passed).LocalPosition;
            nurse.isMoving = true;
            ward.Run(1 / 60.0);
            for (var i = 0; i < things.Count; i++)
            {
                places[i].Add(Corners(things[i]));
                colours[i].Add(things[i].Get<Sprite>()!.Colour);
            }
        }
        Assert.Equal(16, things.Count);
        for (var i = 0; i < things.Count; i++)
        {
            // Takes the longest way between any two frames for each corner, times 100 for pixels.
            // Corners also show turning and scaling, which a position would miss. A thing that
            // stays put passes if its colour changed; one that moves by half a pixel in one colour
            // fails, and so does one that moves by 6.
            var way = Enumerable.Range(0, 4).Max(corner => places[i].Max(one => places[i].Max(other => Vector2.Distance(one[corner], other[corner])))) * 100;
            Assert.True(way < Furthest && (way > 1 || colours[i].Count > 1), $"{things[i].Name} moves by {way} pixels.");
        }
    }

    [Fact]
    public void The_board_shows_who_is_free_and_who_is_out()
    {
        using var ward = new Ward(40);
        Assert.Equal([(true, 1), (true, 1)], Badges());
        DoctorController.Instance.InsDoctor(3, 1);
        Assert.Equal([(true, 1), (false, 0.4f)], Badges());

        static IEnumerable<(bool HasTick, float Opacity)> Badges()
        {
            var icons = DoctorController.Instance.Board.Children.OfType<Icon>().ToList();
            var ticks = icons.Where(static icon => icon.Active && icon.Image.Picture!.Name == "orders/free").Select(static icon => icon.At).ToList();
            // A tick belongs to the heart it lies less than 20 away from. Opacity is rounded to
            // one decimal so that it can be compared with 0.4 exactly.
            return icons.Where(static icon => icon.Active && icon.Image.Picture!.Name == "orders/heart")
                .Select(badge => (ticks.Exists(tick => Vector2.Distance(tick, badge.At) < 20), MathF.Round(((IColoured)badge.Image).Opacity, 1)));
        }
    }

    /// <summary>
    /// Gives the picture's corners in world units, in a fixed order, so that the same index is the
    /// same corner in every frame.
    /// </summary>
    private static Vector2[] Corners(SceneObject thing)
    {
        var seen = thing.Get<Sprite>()!.Picture!.Bounds;
        return [.. ((ReadOnlySpan<Vector2>)[new(seen.Left, seen.Bottom), new(seen.Right, seen.Bottom), new(seen.Left, seen.Top), new(seen.Right, seen.Top)])
            .ToArray().Select(corner => Vector2.Transform(corner / 100, thing.Matrix))];
    }
}
