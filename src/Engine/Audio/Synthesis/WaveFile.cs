namespace Quorin.Engine;

/// <summary>Writes sound to listen to or to measure outside the game.</summary>
public static class WaveFile
{
    public static void Write(string path, ReadOnlySpan<short> samples, int channels)
    {
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        file.Write(36 + samples.Length * 2);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels);
        file.Write(Signal.Rate);
        file.Write(Signal.Rate * channels * 2);
        file.Write((short)(channels * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(samples.Length * 2);
        foreach (var sample in samples) file.Write(sample);
    }
}
