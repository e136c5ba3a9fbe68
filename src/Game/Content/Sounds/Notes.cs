namespace Quorin;

/// <summary>Music for the sound table. Notes are numbered by half tones, 60 is the middle C.</summary>
static class Notes
{
    public static float Hertz(int note) => 440 * MathF.Pow(2, (note - 69) / 12f);

    /// <summary>Plucks the notes one after the other.</summary>
    public static Signal Run(this Signal sound, Random random, float start, float gap, float gain, params ReadOnlySpan<int> notes)
    {
        for (var i = 0; i < notes.Length; i++)
            sound.Add(Sources.Pluck(1.6f, Hertz(notes[i]), 0.35f, random), start + i * gap, gain);
        return sound;
    }

    /// <summary>Strikes small wooden bars, each with a soft tone below it.</summary>
    public static Signal Chime(this Signal sound, float start, float gap, float gain, params ReadOnlySpan<int> notes)
    {
        for (var i = 0; i < notes.Length; i++)
        {
            var hertz = Hertz(notes[i]);
            sound.Add(Sources.Tone(1.2f, hertz).Struck(0.004f, 0.9f), start + i * gap, gain);
            sound.Add(Sources.Tone(0.4f, hertz * 4).Struck(0.002f, 0.16f), start + i * gap, gain * 0.18f);
        }
        return sound;
    }

    public static Signal Chord(this Signal sound, float start, float seconds, float gain, params ReadOnlySpan<int> notes)
    {
        foreach (var note in notes)
            sound.Add(Sources.Pad(seconds, Hertz(note)).Swell(seconds * 0.25f, seconds * 0.4f), start, gain);
        return sound;
    }

    public static Signal Drum(this Signal sound, Random random, float start, float hertz, float gain)
    {
        var drum = Sources.Tone(0.5f, t => hertz * (1 + 0.8f * MathF.Exp(-t * 40))).Struck(0.002f, 0.32f).Scale(0.7f);
        drum.Add(Sources.Struck(0.5f, hertz * 2.1f, Resonance.Skin, random), 0, 0.6f);
        return sound.Add(drum, start, gain);
    }
}
