using static Quorin.Engine.Sources;
using static Quorin.SoundTable;

namespace Quorin;

/// <summary>Music made of drums, plucked strings and pads.</summary>
static class MusicSounds
{
    public static IEnumerable<SoundEvent> All =>
    [
        (Loop("event:/Music/battle_music", 19.2f, -25, Battle) with { FadeOut = 2.5f }).OutsideEffects(),
        Once("event:/UI/PVP/BATTLE/ui_pvp_battle_start_music", 4.8f, -22, (s, r) => Stinger(s, r, [50, 57, 62, 65, 69], 50)).OutsideEffects(),
        Once("event:/UI/PVP/BATTLE/ui_pvp_battle_win_music", 5.5f, -21, (s, r) => Stinger(s, r, [60, 64, 67, 72, 76, 79, 84], 48)).OutsideEffects(),
        Once("event:/UI/PVP/BATTLE/ui_pvp_battle_lose_music", 5.5f, -23, (s, r) => Stinger(s, r, [69, 65, 62, 57, 53], 38)).OutsideEffects(),
    ];

    /// <summary>Eight bars in D minor: urgent, but it leaves room for the sounds that matter in a fight.</summary>
    static void Battle(Signal sound, Random random)
    {
        const float beat = 0.6f;
        int[] roots = [38, 38, 34, 34, 36, 36, 41, 33];
        for (var step = 0; step * beat / 2 < sound.Seconds; step++)
        {
            var at = step * beat / 2;
            var root = roots[step / 8 % roots.Length];
            sound.Add(Pluck(0.7f, Notes.Hertz(root + (step % 8 is 3 or 6 ? 12 : 0)), 0.35f, random), at, step % 2 == 0 ? 0.9f : 0.6f);
            if (step % 8 is 0 or 3 or 6) sound.Drum(random, at, 54, 0.9f);
            if (step % 8 is 4) sound.Drum(random, at, 92, 0.7f);
            sound.Add(Noise(0.06f, random).HighPass(5000).Struck(0.004f, 0.05f), at, 0.08f);
            if (step % 8 == 0) sound.Chord(at, beat * 4.6f, 0.2f, root + 12, root + 19, root + (root is 38 or 33 ? 27 : 28));
        }
        sound.Room(1.4f, 0.25f);
    }

    static void Stinger(Signal sound, Random random, int[] notes, int root)
    {
        sound.Drum(random, 0, 52, 0.9f).Run(random, 0, 0.16f, 0.8f, notes);
        var end = notes.Length * 0.16f;
        sound.Drum(random, end, 50, 0.9f).Chime(end, 0.02f, 0.3f, notes[^1], notes[^2] + 12);
        sound.Chord(end, sound.Seconds - end - 0.6f, 0.3f, root, root + 7, notes[^1] - 12, notes[0]).Room(1.8f, 0.45f);
    }
}
