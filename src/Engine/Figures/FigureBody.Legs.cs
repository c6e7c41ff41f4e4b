/*
 * Bends a leg by the law of cosines so that its foot meets the ground. Solve calls this on
 * reaching a hip bone, once all angles are filled in and before it places that bone. The results
 * go into the shared angles and stretches, which Solve reads for hip, knee and foot.
 */
namespace Lumaren.Engine;

internal sealed partial class FigureBody
{
    /// <summary>A leg may get so much longer before the foot leaves its place.</summary>
    private const float MostStretch = 1.25f;

    /// <summary>Turns hip and knee so that the foot comes to its place; the knee bends forwards.</summary>
    private void Stand(int number, FigurePose pose, Vector2[] joints, Vector2 hip)
    {
        var leg = _model.Legs[number];
        var hips = _model.Bones[leg.Hip].Parent;
        var size = _outfit.Sizes[leg.Hip];
        var thigh = joints[leg.Knee].Length() * size;
        var shin = _model.Bones[leg.Foot].Pivot.Length() * size;
        var foot = pose.Values.AsSpan(leg.Foot * FigureModel.ChannelCount, FigureModel.ChannelCount);

        var hipsPlace = HipsPlace(hips, pose, joints);
        // Straight below the unmoved hip; the foot's X and Y count from here, so Solve leaves them
        // out.
        var stands = joints[hips] + hip - new Vector2(0, thigh + shin);
        var target = stands + new Vector2(foot[(int)Channel.X], foot[(int)Channel.Y]) * _outfit.Stature;
        var way = target - Vector2.Transform(hip, hipsPlace);

        var reach = way.Length();
        // Taken before reach is clamped: a leg of 60 reaching 66 stretches by 1.1, and beyond 75
        // the foot falls short.
        var stretch = Math.Clamp(reach / (thigh + shin), 1, MostStretch);
        reach = Math.Clamp(reach, MathF.Abs(thigh - shin) + 1, thigh + shin - 0.01f);
        // Thigh and shin 30, reach 40: the thigh leads by about 48 degrees and the knee bends 96.
        var ahead = MathF.Acos(Math.Clamp((thigh * thigh + reach * reach - shin * shin) / (2 * thigh * reach), -1, 1));
        var knee = MathF.PI - MathF.Acos(Math.Clamp((thigh * thigh + shin * shin - reach * reach) / (2 * thigh * shin), -1, 1));
        var turned = MathF.Atan2(way.X, -way.Y) - ahead - _angles[hips];

        var free = pose.Values[_model.FreeLeg(number)];
        _angles[leg.Hip] += (turned - _angles[leg.Hip]) * (1 - free);
        _angles[leg.Knee] += (knee - _angles[leg.Knee]) * (1 - free);
        // Cancels the turns inherited from above, so a planted foot keeps its own angle to the
        // ground.
        _angles[leg.Foot] -= (_angles[hips] + turned + knee) * (1 - free);
        _stretches[leg.Hip] = 1 + (stretch - 1) * (1 - free);
        // Undoes the stretch inherited from the hip.
        _stretches[leg.Foot] = 1 / _stretches[leg.Hip];
    }

    /// <summary>The hips as seen from the ground they stand on.</summary>
    private Matrix3x2 HipsPlace(int hips, FigurePose pose, Vector2[] joints)
    {
        var values = pose.Values.AsSpan(hips * FigureModel.ChannelCount, FigureModel.ChannelCount);
        var at = joints[hips] + new Vector2(values[(int)Channel.X], values[(int)Channel.Y]) * _outfit.Stature;
        return Place(at, Vector2.Zero, _angles[hips], 1 + values[(int)Channel.Wide], 1 + values[(int)Channel.Tall], values[(int)Channel.Skew]);
    }
}
