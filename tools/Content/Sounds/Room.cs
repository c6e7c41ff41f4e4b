/*
 * Answers each sample with the echo that is due at that moment. Hear takes off the lows, blurs the
 * sound in three short delays and feeds it to eight longer ones, whose outputs are softened, mixed
 * and put back in. The state stays between calls, so samples have to come in order, and a room
 * that is used for a second round still rings from the first.
 */
namespace Lumaren.Content;

/// <summary>A small, warm room: eight echoes that feed each other and lose their highs on the way.</summary>
internal sealed class Room
{
    private const float FadesIn = 1.1f;
    private const float Softness = 0.45f;
    private const float Deepness = 0.05f;
    private static readonly float[] s_echoes = [0.0237f, 0.0293f, 0.0341f, 0.0389f, 0.0433f, 0.0479f, 0.0531f, 0.0599f];
    private static readonly float[] s_smears = [0.0049f, 0.0073f, 0.0113f];

    private readonly Delay[] _echoes;
    private readonly Delay[] _smears;
    private readonly float[] _gains;
    private readonly float[] _soft = new float[s_echoes.Length];
    private float _deep;

    public Room(int rate)
    {
        _echoes = [.. s_echoes.Select(seconds => new Delay((int)(seconds * rate)))];
        _smears = [.. s_smears.Select(seconds => new Delay((int)(seconds * rate)))];
        // The longer an echo, the more it loses on each pass, so that all fade at one pace, to a
        // thousandth in 1.1 s: 0.0433 s gives 0.76.
        _gains = [.. s_echoes.Select(static seconds => MathF.Pow(10, -3 * seconds / FadesIn))];
    }

    /// <summary>What comes back from the walls, left and right.</summary>
    public (float Left, float Right) Hear(float sound)
    {
        // What is deep does not echo: it would only boom.
        _deep += Deepness * (sound - _deep);
        sound -= _deep;
        foreach (var smear in _smears)
        {
            var old = smear.Now;
            // Together with the 0.6 added back below, this lets all frequencies through equally
            // strong and only spreads them in time.
            var fresh = sound - 0.6f * old;
            smear.Put(fresh);
            sound = old + 0.6f * fresh;
        }
        var (left, right, all) = (0f, 0f, 0f);
        for (var i = 0; i < _echoes.Length; i++)
        {
            _soft[i] += (1 - Softness) * (_echoes[i].Now * _gains[i] - _soft[i]);
            all += _soft[i];
            left += i % 2 == 0 ? _soft[i] : 0;
            right += i % 2 == 0 ? 0 : _soft[i];
        }
        for (var i = 0; i < _echoes.Length; i++)
        {
            // Needs the finished sum, hence a second loop. Taking off a quarter of it mixes the
            // echoes without adding energy: eight of 1 become eight of -1.
            _echoes[i].Put(sound + _soft[i] - all * 2 / _echoes.Length);
        }
        return (left, right);
    }

    private sealed class Delay(int length)
    {
        private readonly float[] _samples = new float[length];
        private int _place;

        /// <summary>
        /// What was put in length calls of Put ago, or 0 before that, so it has to be read before
        /// Put. The length must be at least 1.
        /// </summary>
        public float Now => _samples[_place];

        public void Put(float sample)
        {
            _samples[_place] = sample;
            _place = _place + 1 < _samples.Length ? _place + 1 : 0;
        }
    }
}
